/*
 * Holds the two halves of a jumpseat request: who is asking and how they ask. Any of the six roles
 * can meet any of the three asks, so each has to fit all of the other, which gives 18 letters per
 * route.
 */
import type { NonEmpty } from '#shared/random/Rng.ts';

export const JUMPSEAT_ROLES: NonEmpty<string> = [
  'an off-duty captain trying to get home for a birthday',
  'a first officer deadheading out to pick up an aircraft',
  'a dispatcher due my yearly familiarisation ride',
  'a cadet on my way to my first simulator course',
  'a flight attendant commuting in for an early report',
  "a check airman travelling back from a week of other people's line checks",
];

export const JUMPSEAT_ASKS: NonEmpty<(role: string, route: string) => string> = [
  (role, route) =>
    `I am ${role}, and I see you have ${route}. Might I take the flight-deck jumpseat? I know the sterile cockpit rule and am very good at looking out of the window in silence. If you would sooner have the place to yourself, just say, and I will find another way.`,
  (role, route) =>
    `A small favour to ask, as ${role}: is the jumpseat spoken for on ${route}? I would board early, have my bag stowed before you start your checks and touch nothing but my own harness. It is your flight deck, and a no needs no reason.`,
  (role, route) =>
    `The desk tells me you are the one to ask about riding up front on ${route}. I am ${role}. You would get a spare pair of eyes if you want them, and not a word below ten thousand feet. There is a later flight I can take, so please do not feel you have to.`,
];
