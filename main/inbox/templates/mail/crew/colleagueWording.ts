/*
 * Supplies the letters that colleagues send, written as functions that take the pilot's first name
 * and return the finished body. Reactions are divided by seat and by smooth or rough landing,
 * milestones by seat alone, and farewells by reason. Where there are several variants,
 * colleagueMail picks one with a key and only then calls it, so the pilot's name plays no part in
 * the choice. Farewells have a single letter per reason and bring their own subject; for the
 * others the subject is written by the template. Sender and sign-off are added there too, so the
 * texts here end without a signature.
 */
import { paragraphs } from '#main/inbox/templates/prose.ts';
import type { NonEmpty } from '#shared/random/Rng.ts';

/** A letter written to the pilot by first name. */
type Letter = (first: string) => string;

/**
 * The default reaction: it is used when the meta names neither the cabin nor a rough landing. The
 * writer sits beside the pilot, so a new variant should tell only what can be seen or felt from
 * the flight deck. The airport is left to the subject line.
 */
export const REACTION_DECK_SMOOTH: NonEmpty<Letter> = [
  (first) =>
    paragraphs(
      `${first}, I was sitting a yard away from you and I still could not say when we touched. I had my call ready and was waiting for something to say it about.`,
      'Where are you looking in the last twenty feet? I will buy the coffee if you will draw it on a napkin.',
    ),
  (first) =>
    `I have been replaying that landing ever since, ${first}. I saw the power come off, I saw the nose come up a touch, and then we were simply rolling. Next time, would you talk me through it as you do it? I want that one for myself.`,
  (first) =>
    paragraphs(
      `Right, ${first}, own up. I felt nothing through the seat at all, and I only believed we were down when the speed started to unwind.`,
      'I have been flaring the way I was taught for years and getting perfectly respectable thumps. Whatever you do differently, I would like a lesson.',
    ),
];

/**
 * In each variant the writer takes a share of the blame and offers to talk the landing through.
 * Keep that in a new one, since it comes from the colleague in the other seat and not from an
 * examiner.
 */
export const REACTION_DECK_ROUGH: NonEmpty<Letter> = [
  (first) =>
    paragraphs(
      `${first}, part of that one is mine. I could see it getting untidy on final and I kept quiet, thinking you would catch it, when saying so is the very thing I am there for.`,
      'It was firm, and we both know it. Shall we look at the numbers together before the next one?',
    ),
  (first) =>
    `No lecture, ${first}; I have planted worse. But we were never really settled on that approach, and I was late with the checklist, which cannot have helped. If you want to talk it through, I am usually in the crew room well before report.`,
  (first) =>
    paragraphs(
      `Well, ${first}, they will not be in any doubt that we arrived. I had my head down with the radio when I should have been calling your sink rate, so put some of it on my account.`,
      'The trace will be up by now. I find it stings less once you have seen exactly where it began, and I am happy to go through it with you.',
    ),
];

/**
 * Told from behind the flight deck door, through what passengers said or what stayed still in the
 * galley. The second variant takes no parameter because it does not use the name; a function with
 * fewer parameters still fits Letter, and the caller passes the name regardless.
 */
export const REACTION_CABIN_SMOOTH: NonEmpty<Letter> = [
  (first) =>
    `${first}, half my cabin did not know we had landed. A lady near the front asked me how much longer it would be while we were turning off the runway. When I told her, she made me promise to pass on her compliments, so here they are.`,
  () =>
    paragraphs(
      'Message from the back: a gentleman stopped at the door, holding up the entire aisle, to say that was the best landing he had ever sat through and would I tell the pilot.',
      'I had to take his word for it. I was on my jumpseat, braced as usual, and never felt a thing.',
    ),
  (first) =>
    paragraphs(
      `We judge you all by the galley, ${first}, and today not one spoon moved. The passengers carried on reading as though we were still in the cruise.`,
      'A small boy on his way off asked me to tell the driver well done. Consider yourself told.',
    ),
];

/**
 * These speak of a cabin report, but that is story only: the template sends them with an empty
 * action list, so there is nothing to answer or claim. The first variant states that nobody was
 * hurt, which keeps the letter from implying a larger incident.
 */
export const REACTION_CABIN_ROUGH: NonEmpty<Letter> = [
  (first) =>
    paragraphs(
      `${first}, just so you hear it from me first: a cart jumped its brake when we touched down, and a few people near the back were rather shaken. Nobody was hurt.`,
      'I have had to write it up, and I kept it to the facts. The rest of the sector was lovely.',
    ),
  () =>
    'That one rattled every latch in the galley, and there was the sort of silence afterwards that we have to walk through smiling. One passenger needed a glass of water and a sit-down before the steps. My report is in. I did put that it had been a perfectly good flight until the last second of it.',
  (first) =>
    paragraphs(
      `We felt that one, ${first}. A stowage came open in the galley and I am still finding sugar sachets. A couple of first-time flyers asked me whether it was normal, and I said it was within the range.`,
      'The cabin report is done and there is nothing in it to lose sleep over. Up to then, we had had one of our easier days.',
    ),
];

/**
 * The keys are the departure reasons that colleagueMail looks up. A new reason needs an entry here
 * and a place in the condition there, or it will get the transfer letter. "satisfies" checks the
 * shape and types the first parameter while keeping the exact keys, so looking up a reason that is
 * not listed fails to compile.
 */
export const DEPARTURE_LINES = {
  upgrade: {
    subject: 'Moving to the left seat',
    // Speaks of a command course and of the pilot's right seat, so it suits a first officer, which
    // is the role the fixed sample pairs with this reason.
    body: (first) =>
      paragraphs(
        `${first}, the letter finally came: I start my command course next month. So that was my last rotation in your right seat, and I did not know it at the time, or I would have made more of a fuss.`,
        'When they asked at the interview whether I felt ready, I thought of all the sectors I have spent watching you decide things, and found that I did. Listen out for me on the frequency. I will be the one trying to sound calm.',
      ),
  },
  transfer: {
    subject: 'Transferring out',
    // Also the fallback for a missing or unknown reason. It says that the two flew together often
    // but gives no number; the template adds that in a postscript when legs is above 0, so 50
    // becomes "We flew 50 legs together".
    body: (first) =>
      paragraphs(
        `${first}, I wanted to tell you before the roster does. My transfer has been approved and I move to another base at the end of the month. It is the right thing for home, but I may as well admit now that it was no accident we flew together so often. I have been bidding your legs for ages.`,
        'If you ever get a night-stop my way, look me up. By then I will know where to eat.',
      ),
  },
  retired: {
    subject: 'Last leg',
    // Names no seat or rank, so it can come from the flight deck or from the cabin alike.
    body: (first) =>
      paragraphs(
        `Well, ${first}, that is that. I have flown my last and handed in my pass, and the alarm clock is going in a drawer. After all these years I thought I would be used to it, but walking out to the aircraft that final time still caught me in the throat, exactly as it did on the first.`,
        'Thank you for the flying. I could not have asked for better company to finish in.',
      ),
  },
} satisfies Record<string, { subject: string; body: Letter }>;

/**
 * Takes the leg count as well as the name. The wording around the number is plural, so it expects
 * two legs or more, and the number is printed as given, without grouping.
 */
type MilestoneLetter = (first: string, legs: number) => string;

/**
 * Chosen for any role that isCabinRole turns down. The variants count legs "in your right seat",
 * so 50 reads "50 legs in your right seat", and the writer is taken to be the pilot's first
 * officer.
 */
export const MILESTONE_DECK: NonEmpty<MilestoneLetter> = [
  (first, legs) =>
    paragraphs(
      `${first}, I was bringing my logbook up to date and it turns out I have now flown ${legs} legs in your right seat. I know what you are going to ask for before you ask, and I am still bidding your rotations, so draw your own conclusions.`,
      'See you at the aircraft. It is your turn to do the walkaround if it is raining.',
    ),
  (first, legs) =>
    paragraphs(
      `The crew app has just congratulated me on ${legs} legs in your right seat, ${first}, which is more than it has ever done for my birthday. I went straight on and bid for your rotations next month, and that was not the app's idea.`,
      'I will be at the aircraft early, as usual. Somebody has to hide the good headset.',
    ),
  (first, legs) =>
    paragraphs(
      `${first}, Training asked me who I fly with most. I looked it up, and it is ${legs} legs in your right seat by now. They wondered whether I would like a change. I have put in for your rotations again.`,
      'Until the next one, then. I will meet you at the aircraft, with coffee if the queue allows.',
    ),
];

/**
 * Chosen for a purser or a role with "Cabin" in it. Here the count is of flights worked "behind
 * your flight deck", although the subject line speaks of legs for both groups. As with the other
 * lists, NonEmpty means that at least one variant has to remain for pick to choose from.
 */
export const MILESTONE_CABIN: NonEmpty<MilestoneLetter> = [
  (first, legs) =>
    paragraphs(
      `${first}, by my diary that is ${legs} flights I have worked behind your flight deck. We do compare notes back here, you know. Crews notice who warns them before the bumps and who makes a long day easier, and yours is a name people are pleased to see on the sheet.`,
      'Long may it continue.',
    ),
  (first, legs) =>
    paragraphs(
      `That makes ${legs} flights behind your flight deck, ${first}. New joiners ask us whose name to hope for on the crew sheet, and we tell them: somebody who briefs us properly, and remembers that we have not eaten either.`,
      'Please do not change a thing.',
    ),
  (first, legs) =>
    paragraphs(
      `${first}, I keep a tally inside the cover of my manual, and I have now worked ${legs} flights behind your flight deck. Some pilots make a long day shorter, and the whole crew bus knows which ones they are.`,
      'Here is to the next page of it.',
    ),
];
