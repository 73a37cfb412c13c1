/*
 * Holds the passengers' notes that fan mail and complaints quote, along with the conditions under
 * which each one rings true. A note states the smallest aircraft it could come from and whether it
 * speaks of the touchdown. The letters themselves read only the sender, subject and body, so a
 * note has to be matched to the flight before its index goes into the meta.
 */
import type { NonEmpty } from '#shared/random/Rng.ts';

/**
 * One passenger's note, with what must be true of the flight for it to make sense.
 */
export interface PassengerNote {
  /** How the writer is described, in place of an organisation. */
  sender: string;
  /**
   * Stands alone in fan mail, but follows "Passenger complaint: " in a complaint, so it should
   * read well after a colon.
   */
  subject: string;
  /**
   * A complaint puts this between double quotes, so the text should hold none of its own.
   */
  body: string;
  /** The fewest seats of an aircraft that it could be about. */
  seats: number;
  /** It names the touchdown, so that one must have been what the note says. */
  aboutTouchdown?: true;
}

/**
 * Where the sender is a seat, the count is the row times the seats abreast: 14C takes 14 rows of
 * 4, or 56, and 3A takes 3 rows of 4, or 12. Elsewhere it is the number of people in the story,
 * such as 3 for a parent with twins. Two notes need one seat and make no claim about the
 * touchdown, so there is something to fit the smallest aircraft and a landing of any kind. Letters
 * refer to a note by index, so reordering can change what a waiting letter says.
 */
export const FANMAIL_VARIANTS: NonEmpty<PassengerNote> = [
  {
    seats: 56,
    aboutTouchdown: true,
    sender: 'Seat 14C',
    subject: 'I missed the landing entirely',
    body: 'I was on the last clue of the crossword, waiting for the bump, when the man beside me started putting his coat on. I have flown most weeks for eleven years and that has never happened before. Thank you, whoever you are.',
  },
  {
    seats: 1,
    sender: 'A nervous flyer',
    subject: 'Thank you for a calm flight',
    body: 'It took me six years and a course of evening classes to get on your aeroplane. The ride was so steady that somewhere past halfway I let go of the armrest and looked out of the window. I have already booked again.',
  },
  {
    seats: 1,
    sender: 'A new grandparent',
    subject: 'You got me there in time',
    body: 'There was one train that would get me to the hospital before visiting closed, and I had put my chances of catching it at nil. You had me on the platform with a minute to spare. She is called Edie and she weighs seven pounds. I thought you should know you had a hand in it.',
  },
  {
    seats: 12,
    aboutTouchdown: true,
    sender: 'Seat 3A',
    subject: 'From one who used to do it',
    body: 'I flew freight for thirty-one years and am, my wife says, an unbearable passenger. I listened to every power change on your approach and waited for something to tut at, and then you rolled it on like that. Very nicely done.',
  },
  {
    seats: 3,
    aboutTouchdown: true,
    sender: 'A parent travelling with twins',
    subject: 'They both stayed asleep',
    body: 'It took most of the flight to get two one-year-olds off to sleep at once, and I was dreading the wheels touching. Neither of them so much as stirred. I would have shaken your hand, but I did not have one free.',
  },
];

/**
 * The seats follow the same sums: 22F takes 22 rows of 6, or 132, 9D takes 9 rows of 4, or 36, and
 * the cellist needs 2 because the cello has a seat too. The missed connection and the unusual
 * arrival complain of the way in and not of the touchdown, so they are unmarked and can follow a
 * soft landing. The missed connection is the only one here that fits a single seat, so removing it
 * would leave the smallest aircraft without a complaint.
 */
export const COMPLAINT_VARIANTS: NonEmpty<PassengerNote> = [
  {
    seats: 132,
    aboutTouchdown: true,
    sender: 'Seat 22F',
    subject: 'Was that a landing?',
    body: 'We hit the runway so hard that my glasses ended up two rows ahead of me. I do not expect luxury at the fare I paid, but I did expect to arrive only once.',
  },
  {
    seats: 1,
    sender: 'A passenger with an onward ticket',
    subject: 'Connection missed',
    body: 'After all that wandering about on the way in, I reached my next gate in time to watch the aircraft being pushed back. I spent the night on a bench and my suitcase spent it somewhere else. Nobody has yet said sorry.',
  },
  {
    seats: 2,
    sender: 'A regular on the route',
    subject: 'Not the usual standard',
    body: 'I make this trip twice a month and know how the arrival normally goes. This time we lurched down in steps, with a great roar one moment and silence the next, and by the end nobody aboard was talking. Please tell me it is being looked into.',
  },
  {
    seats: 36,
    aboutTouchdown: true,
    sender: 'Seat 9D',
    subject: 'My back has still not forgiven you',
    body: 'I was returning from a fortnight of rest prescribed for a slipped disc. Your pilot undid the whole of it in about a second. I am writing this standing up.',
  },
  {
    seats: 2,
    aboutTouchdown: true,
    sender: 'A cellist on tour',
    subject: 'An alarming arrival',
    body: 'I buy my instrument a seat of its own precisely so that it will not be thrown about. The final minutes of your flight, and the thump that ended them, knocked the bridge clean out of place. I played that evening on a borrowed cello and it showed.',
  },
];
