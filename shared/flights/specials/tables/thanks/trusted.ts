/*
 * Supplies the finished letters that clients of special jobs send, as one constant table from
 * route id to subject and body. There is no logic here: a reader indexes the table with a route's
 * id and gets the text exactly as typed. Each letter speaks in its own client's voice and treats
 * the job as accomplished, thanking the pilot for how it was flown. Details such as passenger
 * counts, places and weather are written into the prose, so a change to a route's story does not
 * reach its letter by itself. The import is type-only and leaves nothing behind at run time.
 */
import type { ThankYouLetters } from '#shared/flights/specials/thankYouLetter.ts';

/**
 * The annotation checks that every entry has a subject and a body, but its keys are plain strings,
 * so a misspelt id still compiles. Looking up 'rio-shuttle' finds its letter, while 'rio' yields
 * undefined at run time; renaming a route id therefore means renaming the key here too. Repeating
 * a key in this literal is a compile error. Readonly stops entries from being replaced or added
 * through this type, yet the subject and body inside a letter stay assignable, and every importer
 * shares the same objects, so an edit made by one would be seen by all.
 */
export const TRUSTED_THANKS: ThankYouLetters = {
  'aog-palma': {
    subject: 'Signed off and flying',
    body: 'The pump was changed in five hours on a very hot apron, and the young carers came home on the day that their families were expecting them. Our lead engineer, who listens to landings for a living, said that he could find nothing to write up about yours. We keep a short list of pilots beside the night-shift telephone, and you have been added to it in ink.',
  },
  'ash-advisory': {
    subject: 'Out, with an hour in hand',
    body: 'The ash came back that evening and we are sweeping again, but everyone you carried slept in a bed in Rome or beyond it. The engineers at Fiumicino looked inside both engines and found them clean, thanks to the wide berth you gave the mountain. One lady left her umbrella at our desk for the pilot, saying that in Catania it is useful even when it does not rain.',
  },
  'aspen-jackson': {
    subject: 'Two concerts and one encore',
    body: 'They walked on at Jackson with six minutes to spare and played the slow movement as I have never heard it, with elk grazing outside the tent. The cellist says that your descent was so gradual that her instrument arrived still in tune, which it does not manage in a taxi. They have forgiven me, and have taken to calling it their Rocky Mountain tour.',
  },
  'atelier-run': {
    subject: 'The last bead went on over Burgundy',
    body: 'The gown closed the show, the room stood up, and for once the designer brought my three women out to take the bow with him. They say you changed level twice over the mountains to keep their table still, and there is not one pricked finger or spot on the silk. We found eleven beads in the turn-up of a sleeve afterwards and have sewn them on to a tie for you.',
  },
  'cairns-bali': {
    subject: 'The gongs are back in the temple',
    body: 'The village met us with a lorry covered in marigolds, and that night the instruments were played at about twice the speed they are used to. The smith tapped every gong and found no crack, after four hours in which we watched you thread between storms on both sides. We have nothing to practise on now, but they have invited us back each year, and we should like to book you.',
  },
  'city-innsbruck': {
    subject: 'Thirteen down the blue run',
    body: 'Every one of them has now come down a real mountain, several of them the right way up, and nobody will come in for lunch. They were struck that you held the departure without once looking at your watch, and that all thirteen chairs were at the door undamaged after that lovely run down the valley. The club has voted you an honorary member, with the subscription waived.',
  },
  'clay-to-grass': {
    subject: 'Signed in at ten to six',
    body: "She reached the referee's desk with red dust still on her socks, and has since won her first match on grass in three sets. Her father restrung two rackets on the way and says he never lost tension once, even when you came out of the cloud over the ridge. There will be a ground pass in your name for as long as she stays in, so we suggest coming soon.",
  },
  'courchevel-feeder': {
    subject: 'Beds made, ovens lit',
    body: 'All twenty chalets were aired and smelling of cake when the first guests came up the hill, and none of them knows how near a thing it was. Many of the staff had never seen a mountain, and they say the cabin went silent as you slid down over the lake with the peaks on either hand. There is a small room under the eaves that we never let, and it is yours any week in March.',
  },
  'cusco-quito': {
    subject: 'Planted before the new moon',
    body: "Sixty varieties are in the ground on the slopes of Cayambe, and the two sides discovered that their grandmothers' words for them are nearly the same. Our growers approved of how patiently you let the aeroplane gather itself at Cusco, as one should with any loaded animal at that height. The first basket of the harvest is owed to whoever carried the seed, so expect a heavy parcel.",
  },
  'eagle-san-diego': {
    subject: 'They found their old bunks',
    body: "All six got up the gangway, and one of them went straight to a pipe on the third deck and showed us his own initials. The nurse says you flew lower than you needed to for the sake of the cabin air, and that she never had to turn up either bottle. The yard has given them the ship's clock, and they have agreed that each shall keep it for two months of the year.",
  },
  'european-away-leg': {
    subject: 'Nil-nil, and we are through',
    body: 'We did not cross the halfway line after the interval, the goalkeeper saved a penalty with his face, and we are in the next round. The manager credits your departure, which was so much calmer than they are used to that the whole back four slept to the Danube. The draw has given us a club in Kazakhstan, and the treasurer asks me to enquire about your range.',
  },
  'florence-panel': {
    subject: 'The angel has someone to look at',
    body: 'The panels were set side by side on Monday, and the grain of the wood runs across the saw cut as though nothing had happened. Our instruments in the crate drew a line so flat through your climb and descent that the courier thought the battery had failed. She must come home in the spring, which none of us likes to think about, but we would want it to be with you.',
  },
  'gibraltar-marrakesh': {
    subject: 'Forty-four families at the barrier',
    body: 'Some six hundred relations came to Marrakesh to meet them, and the police gave up and let the drummers into the terminal. The men say that once you were through the rough air you dipped the wing over the dry docks, and each could point to a crane he had driven. They have arranged to meet for tea on the first Friday of the month, and a glass will be set out for you.',
  },
  'guatemala-cancun': {
    subject: 'The railway will go round',
    body: "We mapped the chamber in our first two dives and found a paddle still lying across the canoe, and the engineers have agreed to move their piers. Our doctor watched the cabin gauge the entire way and says that not one diver had so much as an aching elbow. Those who find a passage may name it, and the way in is now marked on the survey as the Pilot's Door.",
  },
  'haneda-load-in': {
    subject: 'Doors opened on time',
    body: 'Sixty tonnes of lights were in the roof by the afternoon, and the audience never guessed that the paint on the steps was wet. The crew chief says you left the cabin dark, made no announcements and landed without waking anyone, and calls it the best hotel of the tour. Your name went up in the closing credits between catering and pyrotechnics, where we put the people we like.',
  },
  'hardwood-backtoback': {
    subject: 'The captain plays on',
    body: 'We won by two, on a shot from a man of thirty-eight who had told the physiotherapist that his legs felt oddly fresh. He saw lightning a long way off to the left, he says, and the next thing he knew you were on the stand in Denver. The players are superstitious and now refuse to travel with anyone else, which our accountant would like to discuss with you.',
  },
  'innsbruck-crete': {
    subject: 'All off the ledge by dawn',
    body: "We rigged four hundred metres of rope and brought up nineteen children and two teachers, the last of whom was still carrying the register. My people check other people's safety margins by habit, and they liked hearing you brief the valley departure aloud before you moved. We have a badge that is given only to those who have been on a rescue, and yours is in the post.",
  },
  'innsbruck-recovery': {
    subject: 'Every connection was made',
    body: 'Munich tells us that every one of your passengers caught the evening departures, including a man who was due at his own wedding in Singapore. Several have written to say that you told them honestly how rough the föhn would be and for how long, the first accurate forecast they had heard in two days. We have folded up the camp beds, and hope to see you next in better weather.',
  },
  'jackson-sfo': {
    subject: 'The cells went in that evening',
    body: "The transplant began ninety minutes after you shut down, and the boy watched the bag empty and asked whether he would now be able to ride. Our courier has made two hundred of these trips, and says she has never been taken from the de-icing pad to the runway so promptly. Donor and patient may not learn each other's names for a year, but both have been told yours.",
  },
  'jeju-macau': {
    subject: 'Fourth, ahead of the fire brigade',
    body: 'They finished fourth of twelve, beating a crew of firemen a third of their age, and then asked the organisers what could be gathered in the harbour. They know a good deal about wind on water, and agreed among themselves that you had read the gusts at both ends correctly. Come to the shore at Seongsan when the boats are in, and do not eat beforehand.',
  },
  'krakow-innsbruck': {
    subject: 'Called back five times',
    body: 'Hardly anyone returned a ticket, and after the finale the audience stamped until our first horn, who is fifteen, was made to stand up alone. The children still talk of the moment you came out beneath the cloud with the runway exactly ahead, and the conductor now uses it to explain an entry. We are asked back next year under our own name, and we have put you in the budget.',
  },
  'larnaca-session': {
    subject: 'The street opens in June',
    body: 'The text was initialled within an hour of our sitting down, because the last clause had been settled somewhere over the Adriatic on a napkin. You kept to the filed route to the mile, and gave them such a quiet ride that there was nothing to do but talk. No communiqué will mention the flight, but a shoemaker on that street is about to get the other half of his customers back.',
  },
  'madeira-palermo': {
    subject: 'We held the ridge at Monreale',
    body: 'We were put in beside the very crew who came to us, and between us we stopped the fire at the wall of a lemon grove with the houses just behind. My people noticed that you fitted in among the water bombers without costing any of them a drop. The Sicilians say that this makes us even, we say that it does not, and so you may well be needed again.',
  },
  'monaco-spa': {
    subject: 'She brought it home sixth',
    body: 'She did her three laps with minutes left, then drove nine hours of the race, most of them in the rain, and finished sixth. She watched your landing on that flooded runway with professional interest and says that you braked exactly where she would have. We have signed her for next season, and she has asked for a small aeroplane to be painted on the back of her helmet.',
  },
  'naha-sapporo': {
    subject: 'They tried to bring some home',
    body: 'The children lay down in the first drift outside the terminal and could not be moved for half an hour, and the ice palaces came a poor second. You told them when to look out as the white coast appeared, and landed so softly on it that one boy asked if snow was always like that. We have a flask of water in the office now, which we are forbidden to pour away.',
  },
  'naples-santorini': {
    subject: 'The swarm is moving out to sea',
    body: 'With forty more stations listening we could show that the shocks are on a fault offshore and are drifting away, and the schools have reopened. One sensor was left switched on in the hold by mistake, so we can state that your landing was the smallest event recorded that day. We have framed the trace, and a copy is on its way to you with the magnitude pencilled in.',
  },
  'nice-ibiza': {
    subject: 'He played until the sun came up',
    body: 'He began with the record he had started with in 1984, and by dawn there were three generations of some families on the floor together. Not one disc had warped, and his wife says you had the cabin as cold as a wine cellar before the first crate came up the steps. We have handed back the keys, but we unscrewed one tile from the mirror ball and it is enclosed.',
  },
  'phuket-johor': {
    subject: 'Released, at their own pace',
    body: 'We set all two hundred down at the edge of the reserve, and after a very exciting three hours the last of them was out of sight. The vet found them warm and curious when the hold was opened, and is grateful that you went round the storms instead of over the bumps. Some of them may live another eighty years, which makes this the most lasting job we have ever given a pilot.',
  },
  queenstown: {
    subject: 'The last bin beat the rain',
    body: "We had the final row stripped as the first drops hit the packhouse roof, and eleven families will be able to pay the bank this year. The pickers came off your aeroplane steady enough to start the same evening, which is not how people usually look after the gorge in a nor'wester. A box of the best will reach you every January for as long as I am chairing this outfit.",
  },
  'rio-shuttle': {
    subject: 'They paraded, and we were magnificent',
    body: "Our drummers marched in the other school's colours, under protest, and the judges gave the percussion full marks for the first time in its history. The director says that you met that wet runway firmly and exactly on the beat, and he does not say so of many. We shall resume insulting them after Easter, but you are welcome at our rehearsals on any Saturday of your life.",
  },
  'tarbes-reserves': {
    subject: 'We lost by only nine points',
    body: 'The fine is avoided, the club is saved, and a plasterer of thirty-six scored a try that will be described in Tarbes for the rest of his life. The boys say that you held the aeroplane into that gale like a good tighthead, and they walked off feeling that the hard part was over. They have all signed the match ball for you, and we apologise for the state it is in.',
  },
  'test-tour': {
    subject: 'Play began on time',
    body: 'The toss was made on the stroke of half past nine before a full ground, and the captains were seen to shake hands as if they meant it. I am told that the ride was smooth enough for dominoes, and that the disputed catch was forgiven somewhere south of Hispaniola. The senior umpire judged your landing to have pitched in line, and has left a pavilion ticket at the gate.',
  },
  'teterboro-aspen': {
    subject: 'His bed faces the mountain',
    body: "He is settled by a window in an old colleague's house, and at closing time the patrol skied down in a line and raised their poles to him. His daughter says that he named every peak as you came down the valley, and did not notice that you had landed until the door opened. She cannot write just now, but asked me to tell you that he is very happy and is criticising the grooming.",
  },
  toncontin: {
    subject: 'Twenty operations on the list',
    body: 'We were scrubbed three hours after landing, and the first little girl is already pink, sitting up and demanding her shoes. Our chief surgeon watched the hillside go by the wingtip and remarked that it is restful to see somebody else doing the delicate part. We come back every year with a longer list, and the team has asked that the pilot be treated as one of the staff.',
  },
  'tromso-eclipse': {
    subject: 'Two minutes and nine seconds',
    body: 'The sky stayed clear, the shadow came racing up the sound, and our founder forgot to take a single photograph and says that she does not care. You had us on that snowy runway so close to the promised minute that the treasurer, who times everything, checked his watch against you. The next one is over Spain, and the committee has resolved that you are to be asked first.',
  },
};
