/*
 * Holds the stock phrases that the debrief draws on: openers that are called with a route and an
 * aircraft, and three lists of landing comments, one for each feel that earns a remark. The
 * `NonEmpty` type keeps every list from being emptied, so a pick has something to return.
 */
import type { NonEmpty } from '#shared/random/Rng.ts';

/**
 * An opener may ignore the aircraft, as the third does, but each one names the route.
 */
export const DEBRIEF_OPENERS: NonEmpty<(route: string, aircraft: string) => string> = [
  (route, aircraft) => `Your flight from ${route} in ${aircraft} is closed and on file.`,
  (route, aircraft) => `We have read the recorder from ${aircraft} and filed the sector from ${route}.`,
  (route) => `The paperwork for ${route} is in, and the flight has been closed.`,
  (route, aircraft) => `With ${aircraft} on chocks, ${route} is signed off and entered in your record.`,
];

export const DEBRIEF_SMOOTH: NonEmpty<string> = [
  'We had to look twice at the trace to find where the wheels met the runway.',
  'The sink rate came off at just the right height, which is harder than you made it look.',
  'That is the sort of arrival we show to new joiners.',
  'Nobody in engineering will need to look at those tyres on your account.',
];

/**
 * Shared by landings graded Floating and Hard, so the advice has to suit both.
 */
export const DEBRIEF_ROUGH: NonEmpty<string> = [
  'Go back over the last 500 feet, because a landing like that usually starts well before the flare.',
  'Check your speed over the threshold against the target, as a few knots either way will spoil a flare.',
  'Next time, try moving your eyes to the far end of the runway as you round out; it makes the sink much easier to judge.',
  'It is worth asking yourself when the power came off, and whether the approach was properly settled by then.',
];

export const DEBRIEF_SEVERE: NonEmpty<string> = [
  'That is well outside the band we accept, and too far outside to put down to a gust.',
  'A reading of that size goes beyond this office, so expect to be asked about it.',
  'Please talk that approach through with a training captain before you fly the type again.',
];
