/*
 * Holds the thank-you letters for the special jobs of the fair tier, which takes in every job with
 * a minReputation below 70. They form the first part of SPECIAL_THANKS, ahead of the trusted and
 * excellent letters, and are found by route id through specialThanksFor. For example, the contract
 * id SPC-BIAR-BIRK-x1y2z3 leads to the job 'akureyri-foal', and that id in turn selects the first
 * letter below. The letters answer the stories of the jobs, so a changed story may call for a
 * changed letter.
 */
import type { ThankYouLetters } from '#shared/flights/specials/thankYouLetter.ts';

/**
 * The 28 entries stand in id order, and a new one must go in at its sorted place, with a job of
 * the same id at the matching place in the catalogue. An id made only of digits would not work,
 * since JavaScript lists such keys before all others and the order would no longer match.
 * Sentences are counted by a space after a full stop, question mark or exclamation mark, so an
 * abbreviation with a full stop inside a body would count as an extra sentence and fail the limit
 * of three.
 */
export const FAIR_THANKS: ThankYouLetters = {
  'akureyri-foal': {
    subject: 'She is on her feet and feeding',
    body: 'The surgeon closed the tear in under an hour, and by the next morning the filly was standing up and trying to suckle his sleeve. Our vet tells us that you brought her down so gradually that the drip hardly swung and the patient slept through the landing. The farmer has entered her in the stud book as Fluga, which he says is as near as he could get to naming her after you.',
  },
  'ballot-boxes': {
    subject: 'Declared, with a majority of 41',
    body: 'The result was read out after two recounts, and the margin was smaller than the contents of the box from Unst. My deputy reports that the fog closed over Sumburgh just behind you, and that every seal reached the table as it had left the polling station. Both candidates thanked the pilot in their speeches, the only matter on which they have agreed since the campaign began.',
  },
  canaries: {
    subject: 'Forty bags, forty lizards',
    body: 'All forty are basking in the university greenhouse, and the oldest female has already dug a nest under the tomato staging. The keepers came off in their shirtsleeves, pink and delighted, and said you had kept the cabin like a hillside in August all the way through the cloud. If the eggs hatch we shall need a slightly larger aeroplane for the journey home.',
  },
  corsica: {
    subject: 'We kept our promise to him',
    body: 'We sang him out of the church in three parts and left the fourth empty, and his daughter said that she could hear it all the same. You warned us about the bumps over the bay and told us when they would stop, and since they stopped when you said, nobody lost his voice or his breakfast. There is a cheese ripening for you in the village, and you will have to come and fetch it.',
  },
  cyclades: {
    subject: 'She has kept her colour',
    body: "The conservators have saved the red on both cheeks, and under their lamps they found a pair of painted eyes that none of us had noticed. We had packed a shock recorder in the case, and its trace shows that the worst jolt of the whole journey came from the museum's own lift. She goes on show next spring, and the farmer has asked to be photographed beside her in his boots.",
  },
  engadin: {
    subject: 'Forty metres, still frozen',
    body: 'The cores went into the Zürich cold store at minus twenty-six, with a few handfuls of dry ice still smoking in the bottom of each crate. Our technicians say that you used the whole length of the valley to climb and never banked hard enough to shift a strap. The lowest section fell as snow before anyone here could write, and now somebody will be able to read it after the glacier has gone.',
  },
  grenadines: {
    subject: 'Both of them have passed',
    body: 'The examiner telephoned ahead of the official list to say that both children have their places, and I rang the school bell until the neighbours came out. They tell me that you went round every shower and named each island as it passed, so that they quite forgot to be frightened. The composition title was A Journey, and I gather you appear in both at some length.',
  },
  hebrides: {
    subject: 'A girl, and then another girl',
    body: 'The twins arrived the night after you landed, the second of them feet first and with a consultant ready to meet her. Their mother remembers the spray going past the window on the strand and then nothing but a level, quiet ride, which did her blood pressure more good than I had. The island school is down to a small infant class, so you have been thanked by the council as well.',
  },
  'juneau-anchorage': {
    subject: 'The raven has been spoken to',
    body: 'The crate was opened with the proper words, and our eldest knew the hat at once from a mend her grandmother had described to her. She asks me to say that you found clear air above the weather, and that she had never before seen the whole of the coast her people paddled. It will be danced at the autumn gathering, where a seat is being kept for you among the guests.',
  },
  kerry: {
    subject: 'Second place, and best actress',
    body: "We came second by a single mark, and the woman who runs our post office is now the best amateur actress in Ireland. She had a paper bag ready from Farranfore onwards and never needed it, not even when you came into Dublin sideways and straightened up at the last. We were all home for the milking, and we have already chosen next year's play with a smaller dresser in mind.",
  },
  'keys-bahamas': {
    subject: 'Three hundred cuttings planted',
    body: 'Every cutting was cemented to the reef before the tide turned, and on our night dive they had their polyps out and were feeding. Our diver says you had the papers ready before the propeller stopped and parked with the boxes in the shade of the wing, which nobody had thought to ask. It looks like a field of twigs at present, but do fly over in ten years and look down.',
  },
  lampedusa: {
    subject: 'Everyone was met at the door',
    body: 'All seven were claimed within a minute of the door opening, and we did the paperwork afterwards on the floor because nobody would let go. Our interpreter says you explained each noise before it happened, and that by the Sicilian coast the smallest was kneeling up to look at the water. We close very few files this way, and I wanted you to hear about these ones.',
  },
  lapland: {
    subject: 'The herd came to the sledges',
    body: 'We had the sacks out on the fell the same night, and the cows came in out of the dark at the sound of the snowmobiles. Our men noticed you working out the cold-weather heights on paper before the approach, and they respect anyone who does not trust an instrument in that frost. There will be calves in May that there would not have been, and one of them will carry your earmark.',
  },
  leewards: {
    subject: 'Old rock, and nobody has to move',
    body: 'The laboratory rang at breakfast to say that there is no fresh glass in the ash, so it was only steam clearing its throat. You held well upwind of the plume and still gave our colleague one steady look into the crater side, which was worth a week of instruments. People here have left their homes once already, and it was a great pleasure to tell them to unpack.',
  },
  lofoten: {
    subject: 'Back on the grounds by Thursday',
    body: 'The new gear went in without a shim, and she came home from her first trip with nine tonnes and her rail almost in the water. The engineer watched you move that crate twice before you were content with the balance, and says he would sign you on tomorrow. A bundle of stockfish is drying for you on the racks, and we advise against opening the parcel indoors.',
  },
  'lowlands-organ': {
    subject: 'Every note spoke',
    body: 'The twelve pipes went into the chest with an hour to spare, and the organist ran up to the very top of the keyboard simply because she could. Our voicer had brought his tools expecting to reshape them all, and after your landing he needed to touch only one. It is our custom to scratch the names of those who helped inside the largest pipe, and yours is now there.',
  },
  'madeira-hop': {
    subject: 'Married, and only a little late',
    body: "She walked into the church twenty minutes behind time, which the priest said was rather early for a bride. The grandmother told her rosary all the way round the turn to the runway, and at the lunch she informed every table that the pilot had been some help too. The couple have put down a bottle of this year's wine in your name, to be opened at their silver wedding.",
  },
  micronesia: {
    subject: 'Sixty patches came off',
    body: 'We have finished the list, and the last patient was a weaver who looked for a long time at a grandson she had known only by his voice. The microscope came out of its case still in alignment, which our technician puts down to the way you eased round the squalls. She has begun a mat for you, and is being very particular about it now that she can see the pattern.',
  },
  milford: {
    subject: 'Tapping from all three shells',
    body: 'We held the eggs to a lamp on arrival and saw all three move, and the first chick has since kicked its way out looking thoroughly cross. Our ranger had stood a cup of water on the box to judge the ride, and she tells us that she drank it in Queenstown. They go back to the fiord when they are big enough to fight a stoat, and we should like you to take them.',
  },
  patagonia: {
    subject: 'They were there to take her lines',
    body: 'Her father caught the bow line himself, and she stepped ashore eight kilos lighter and asking whether anyone had brought butter. The family had braced themselves for the mountains, and were grateful that you took the longer way along the channels and kept them out of the worst. The rigger has already measured her for a new mast, though her mother has not yet been told.',
  },
  ryukyu: {
    subject: 'Eleven names were answered',
    body: "All eleven were in their seats when the roll was called, in new uniforms that their mothers had bought a size too large. Their teacher says you taxied slowly enough for each of them to find a face at the fence, and then turned so that they had the whole island in the windows. We have nine in next year's class, and their parents have already asked who will be flying.",
  },
  'saba-back': {
    subject: 'The cloth is on the altar',
    body: 'It fitted to the inch, and the bishop put on his spectacles and held up the procession to look at the border. Our eldest kept her eyes open as the runway ended, and says that she felt the aeroplane take the weight as neatly as a needle going in. She has now seen one other island and considers that sufficient, but she has started on a handkerchief with your initials.',
  },
  'saba-cliff': {
    subject: 'The taps are running again',
    body: 'The fitters had the pump turning by midnight, and the first tanker went up the hill to the care home with children running behind it. Half the department came to watch you land, and the foreman has paced out your roll and chalked the figure on the workshop door. It rained the following afternoon, naturally, but we are no less obliged to you for that.',
  },
  svalbard: {
    subject: 'Eighteen boxes on the shelf',
    body: 'The boxes are a hundred and thirty metres inside the mountain, and our senior curator slept ten hours for the first time since we left the station. She says you showed her on the chart where you would decide whether to go on, and came back to tell her when you had passed it. One day we shall ask for the seed again and sow it where it came from, and you must come and eat the bread.',
  },
  'sx-st-barths': {
    subject: 'Not one shutter out of place',
    body: 'The cake reached the terrace whole, and the old gentleman found his own hammock on the sugar veranda and had to sit down. I shut my eyes as we went over the road, but my apprentice watched the chimney throughout and swears that it never trembled. They refuse to cut the top tier, so I have baked you a separate one, which is waiting at the shop in Marigot.',
  },
  tuvalu: {
    subject: 'Every doorstep has its number',
    body: 'The team levelled four hundred houses with the water round their ankles, and the figures have gone to the fund with nothing left to argue about. Thank you for looking the runway over before you landed, which gave the under-twelves time to carry off their goal. We mean to go on living here, and it helps to have people willing to fly a long way to find us.',
  },
  vanuatu: {
    subject: 'Lessons are indoors again',
    body: 'The last sheet was nailed down as the first rain fell, and the children made so much noise cheering the sound of it that no work was done. The carpenters say you checked every lashing yourself and came in from the sea to stay out of the ash. Class Three has painted your aeroplane on the end wall, with rather more engines than we remember it having.',
  },
  westfjords: {
    subject: 'Both found, under the hay rack',
    body: 'The youngest of the dogs marked the spot within half an hour, and we dug down to find father and son alive in a pocket among the ewes. The handlers say you made the turn at the head of the fjord so evenly that the animals stayed lying down and came off ready to work. The boy has asked to meet the dog first and the pilot second, and we hope you will not mind the order.',
  },
};
