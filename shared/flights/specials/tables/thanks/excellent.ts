/*
 * Holds the thank-you letters for the special jobs of the excellent tier, those with a
 * minReputation of 82 or more. The table is plain data, spread into SPECIAL_THANKS after the fair
 * and trusted letters, and specialThanksFor reads the merged result by route id. Each key must
 * therefore equal the id of a job in the same tier. Nothing here refers to the route itself, so a
 * renamed id breaks the link without a compile error, and the catalogue test is what notices.
 */
import type { ThankYouLetters } from '#shared/flights/specials/thankYouLetter.ts';

/**
 * Keep the 26 entries sorted by id, because the test compares the merged keys with the job ids in
 * order. This table is spread last, so an id repeated from another tier would replace that letter
 * silently. A subject must have 13 to 46 characters and a body 301 to 418, in exactly three
 * sentences, and no subject or body may occur twice in the merged table. A job lowered from 82 to
 * 81 becomes trusted, and its letter has to move to that table with it.
 */
export const EXCELLENT_THANKS: ThankYouLetters = {
  'bermuda-sxm': {
    subject: 'The lights are on in Cole Bay',
    body: 'We energised the first street on our second night, and heard the cheer travel up the hill from house to house as the refrigerators started. The crews say you brought them over the beach with no aids at all as if you were running down a wire, which from them is high praise. It will be six weeks before we need fetching, and you should be able to see the runway by then.',
  },
  'bullion-crossing': {
    subject: 'Every bar is accounted for',
    body: "The count in Zürich agreed with a ledger written in pencil on a quayside in 1939, and the clerk's granddaughter was there to rule it off. Our auditors observed that you went through the load sheet line by line and asked to see the locks, and they have recorded their approval. We are unable to confirm that this flight took place, but should another not take place we will call you.",
  },
  'cape-durban': {
    subject: 'Washed, rinsed and furious',
    body: 'All but three have come through the wash, and they are standing round the pool in Durban getting their waterproofing back and biting people. Our volunteers wore blankets the whole way and say that you flew in your coat without a word of complaint. The birds will be let go up the coast to swim home by themselves, so yours was the only part of the trip they did not work for.',
  },
  'changi-male': {
    subject: 'The queues have gone home',
    body: "All six plants were running on the harbour wall by morning, and the first jug went to a woman who had been holding a place for her whole stairwell. Our engineers expected to lose some membranes in so heavy a landing, and have had to find somewhere to store the spares. The city council has sent you a sealed bottle of the first day's output, and means it as an honour.",
  },
  'emergency-summit': {
    subject: 'Extended by a year',
    body: 'The truce was renewed with five hours left, and we hear that the markets along the river opened the next day as if nothing had been in doubt. You crossed each border within a minute of the time on its permit, and the interpreters, who would work for thirty hours afterwards, all got some sleep. It is not yet a peace, but a great many people will now be planting.',
  },
  'equine-dubai': {
    subject: 'The mare ran third',
    body: 'All twelve walked down the ramp and ate up that night, and the Clare mare has since run third and paid off the farm. The head groom says that not one of them had to shift a foot when you landed, and that the goat slept from Turkey onwards. Her owners have turned down a very large offer, so she will be needing a lift home, and they have asked for the same driver.',
  },
  'gridiron-london': {
    subject: 'A win, in very clean shirts',
    body: 'We won with a kick in the last four seconds, and the players carried the laundry manager round the pitch in one of her own hampers. The coaches, who think about timing all day, admired how you sat out one band of snow and were rolling before the next. She has now seen the palace and thinks its curtains need attention, and she has pressed a jersey with your name on it.',
  },
  'haneda-honolulu': {
    subject: 'The cousins knew the same steps',
    body: "We danced round the temple tower until midnight, and found that the island families had kept a verse which our own villages had forgotten. The elders slept most of the way across, and one asked at Honolulu when we would be taking off, so well had you chosen your level. A lantern with your name on it now hangs with the donors', and will be lit each summer from here on.",
  },
  'hkg-auckland': {
    subject: 'Home, and the committee is dissolved',
    body: "Everyone was through the doors at Auckland by mid-morning, and the last of the heart pills was taken, with some ceremony, over the Coral Sea. The committee's final minutes record that the pilot kept them properly informed and that no tea was spilt at the equator. They are planning a reunion, on land, and have instructed me to say that you are expected to speak.",
  },
  'island-premiere': {
    subject: 'The village has seen it first',
    body: "We put the screen up on the cricket ground, and the audience greeted each of their relations so loudly that we had to run the whole film again. The projector's lens came through without a mark, and our director, who hates flying, noticed neither the rain nor the landing. The chiefs have approved the picture for release, and have set aside a fine mat for the navigator.",
  },
  'istanbul-doha': {
    subject: 'The first pages have been turned',
    body: "The first batch has come out of the chamber, and we opened a book of star tables from 1420 to find even the owner's grumbles in the margin legible. No pallet rose above minus fifteen, thanks to your cold holds and the shortest taxi that the handlers could remember. The collection will always smell faintly of mackerel, and we find that we have grown fond of it.",
  },
  'jeddah-pilgrimage': {
    subject: 'They have all reached Mecca',
    body: "The whole party passed through Jeddah before the gates closed, and our oldest, who sold cakes for thirty years to pay for it, has seen what she came to see. You gave the half hour's notice exactly and then held the aeroplane so still that all could stand and prepare. Pilgrims carry a list of people to pray for, and you should know that you are on several hundred.",
  },
  kiritimati: {
    subject: 'Seventy-two men ashore',
    body: 'The whole island was at the fence, and one of our bosuns was introduced to a daughter who could already walk up to him and ask who he was. They are all navigators of a kind, and they thought well of the way you raised so low an island dead ahead and slipped in under the terns. The union has no money, as you know, but you will never pay for a fish on Kiritimati.',
  },
  maho: {
    subject: 'Everyone was under a roof',
    body: 'The storm took the top floor off two of our hotels, but the rooms were empty and every family in the low streets had a bed in the shelter. Guests have written from Nassau about that turn away from the hills, with the rain already on the windows and your voice perfectly ordinary. We shall be open again by Christmas, and the first room that has a ceiling is yours.',
  },
  'male-dubai': {
    subject: 'Messages from twelve countries',
    body: "Everybody made the onward flights, and my telephone has been filling ever since with pictures of kitchens in Nepal, Kenya and the Philippines. They could not see the wingtips at Dubai and did not believe you had landed until you welcomed them, by their trades, as guests. These people have carried other travellers' bags for years, and they noticed being looked after.",
  },
  mascarenes: {
    subject: 'The flowers have been dusted',
    body: 'Our botanist went up a ladder with a paintbrush an hour after you landed, and she believes that some thirty of the flowers have taken. The seedlings stood upright in their trays through all that wind off the mountain, without so much as a spoonful of soil on the floor. For fifty years we have introduced that tree as the last one, and we look forward to changing the label.',
  },
  'pago-nadi': {
    subject: 'All thirty were treated that night',
    body: 'The last patient was on a machine within three hours of landing, and by breakfast they were well enough to complain about the Fijian taro. Our charge nurse says that you gave them a lower level without being reminded, and that the oxygen went back into store unopened. They sang a hymn for you on the bus, and intend to do it properly when you bring them home.',
  },
  paro: {
    subject: 'He saw the banner unfurled',
    body: 'He was carried to the courtyard before first light and touched his forehead to the hem, as he has in eighty other years. He watched the ridges pass the window with great enjoyment, and told the younger monks that they had now seen what undivided attention looks like. A string of flags has been put up for you on the hill below the last turn, where you will see it next time.',
  },
  repatriation: {
    subject: 'The hall is empty at last',
    body: 'Every one of them was out before the amnesty closed, and at Manila a grown man held up a sign with his own baby picture so that his mother would know him. They tell me that you took every box, and that when you announced the Philippine coast you had to wait some time to finish the sentence. I have been stacking mattresses all morning and have never enjoyed a job more.',
  },
  'rescue-deployment': {
    subject: 'Eleven people brought out alive',
    body: 'We have reached eleven so far, the latest a girl who had kept her small brother talking for two days under a staircase. Three aircraft ahead of us had to divert, and it was the extra fuel you carried that put us on the ground that night instead of in India. We go back on shift in a few minutes, but the team wanted you to have the number, as a share of it is yours.',
  },
  'rhino-transfer': {
    subject: 'Thirty out, and grazing',
    body: 'The last crate was opened at sunrise, and the old cow we were most anxious about walked ten paces, sighed and began to eat. The vets had their syringes ready for the descent and never used them, since not one animal seemed to know that it had left the ground. We think that two of the cows are in calf, so you may have carried more passengers than you were paid for.',
  },
  'sfo-tahiti': {
    subject: 'We were on the beach before them',
    body: 'The sail came up over the reef exactly where her teacher had been looking, and he waded out to his waist to call her a navigator in front of everyone. He had spent your flight at a window checking the stars, and reports that you went round the storms sensibly and were never lost. He does not say that of many who use instruments, and has sent you a shell to steer by.',
  },
  'stage-freight': {
    subject: 'Twenty minutes of applause',
    body: 'The palace was standing an hour before the curtain, and our soprano sang to her mother, who sat in a box that she used to dust. The carpenters unpacked eleven hundred glass drops and found none broken, and the chorus arrived with voices rested after that long, level night. You are listed in the programme under stage machinery, which was the only heading we could think of.',
  },
  'sydney-queenstown': {
    subject: 'That is a wrap',
    body: 'We got the scene on the second morning in untouched snow, and by the afternoon it was running off the hill in streams. Our camera operator filmed your approach through a cabin window for his own amusement, and it is so steady that the director is using it under the opening titles. That makes you second unit, so there will be a credit and two seats at the first screening.',
  },
  'tahiti-cooks': {
    subject: 'The visit has been returned',
    body: "We hung the bell and sang for six hours, and our hosts produced the book in which they had written down every one of our grandparents' names. The ladies wish it known that they came through the trade wind and on to the runway without one hat being displaced. The Rarotongans have promised to visit us in return, and we have told them whom to ring, within the century.",
  },
  'zanzibar-jnb': {
    subject: 'Twenty operations, no sore ears',
    body: 'The surgeons found every ear fit to operate on, and all twenty children are now in bandages and racing each other down the ward. They loved having your announcements signed, and the doctors say that so gentle a descent saved at least two from being sent home. They have given you a name in sign, a flat hand coming slowly down to rest on the other, and it is yours for good.',
  },
};
