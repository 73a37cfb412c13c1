import { DAY_MS, HOUR_MS } from '#shared/math/durations.ts';

export const INBOX_SCAM_INVESTMENT = 10_000;
export const INBOX_SCAM_MIN_MONEY = 25_000;
export const INBOX_SCAM_COOLDOWN_MS = 60 * DAY_MS;
export const INBOX_SCAM_POLICE_DELAY_MS = 8 * HOUR_MS;

export const INBOX_FANMAIL_MIN_SCORE = 90;
export const INBOX_FANMAIL_CHANCE = 0.1;
export const INBOX_FANMAIL_REPUTATION = 1;

export const INBOX_COMPLAINT_MAX_SCORE = 45;
export const INBOX_COMPLAINT_CHANCE = 0.1;
export const INBOX_COMPLAINT_REPUTATION = -1;

/** Employee of the month, judged on the previous calendar month. */
export const INBOX_EOM_MIN_FLIGHTS = 5;
export const INBOX_EOM_MIN_SCORE = 85;
export const INBOX_EOM_BONUS = 5_000;
export const INBOX_EOM_REPUTATION = 2;

export const INBOX_JUMPSEAT_CHANCE = 0.2;
export const INBOX_JUMPSEAT_REPUTATION = 1;

export const INBOX_SCHEDULE_SWAP_CHANCE = 0.06;
export const INBOX_SCHEDULE_SWAP_REPUTATION = 1;
export const INBOX_SCHEDULE_SWAP_MIN_PENDING = 3;
export const INBOX_SCHEDULE_SWAP_COOLDOWN_MS = 10 * DAY_MS;
/** Legs flown together from which the colleague is named, and from which the colleague writes in person. */
export const INBOX_SCHEDULE_SWAP_KNOWN_LEGS = 8;
export const INBOX_SCHEDULE_SWAP_DIRECT_LEGS = 20;

export const INBOX_CREW_REACTION_CHANCE = 0.45;
export const INBOX_CREW_REACTION_COOLDOWN_MS = 6 * DAY_MS;
export const INBOX_CREW_REACTION_MIN_LEGS = 3;
/** Nobody writes about a touchdown between these two rates. */
export const INBOX_CREW_REACTION_SMOOTH_FPM = 120;
export const INBOX_CREW_REACTION_ROUGH_FPM = 500;
