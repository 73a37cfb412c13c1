/*
 * Decides which landings get a reaction, who writes it, and who leaves the pool and why. Nothing
 * here rolls dice or touches the store: callers pass the rolls in, so the same arguments give the
 * same answer.
 */
import {
  INBOX_CREW_REACTION_MIN_LEGS,
  INBOX_CREW_REACTION_ROUGH_FPM,
  INBOX_CREW_REACTION_SMOOTH_FPM,
} from '#shared/balancing/inbox/social.ts';
import type { CrewLeftReason, CrewMember } from '#shared/people/crewMember.ts';

export const CREW_MILESTONE_LEGS = [10, 25, 50, 100, 200];

const MIN_LEGS_BEFORE_LEAVING = 25;
const DEPARTURE_CHANCE_PER_FLIGHT = 0.06;
const DEPARTURE_SHORTLIST = 5;
const UPGRADE_MIN_YEARS = 6;
const RETIREMENT_AGE = 60;

/** Whether a landing was worth writing about. */
export function reactionBandFor(fpm: number | null): 'smooth' | 'rough' | null {
  if (fpm === null) return null;
  // The sign is dropped, so -120 and 120 fpm rate alike. Both limits belong to their band, and a
  // rate between them gives null.
  if (Math.abs(fpm) <= INBOX_CREW_REACTION_SMOOTH_FPM) return 'smooth';
  return Math.abs(fpm) >= INBOX_CREW_REACTION_ROUGH_FPM ? 'rough' : null;
}

/** Squaring the roll, a number in [0, 1), favours whoever has flown most with the player. */
export function reactionWriter(aboard: readonly CrewMember[], roll: number): CrewMember | null {
  const eligible = aboard
    .filter((member) => member.legsWithPlayer >= INBOX_CREW_REACTION_MIN_LEGS)
    .sort((a, b) => b.legsWithPlayer - a.legsWithPlayer || a.id - b.id);
  // With four eligible, a roll of 0.7 gives 0.49 × 4 = 1.96, the second in line. Rolls below 0.5
  // all reach the first, who thus writes half the time instead of a quarter. Nobody eligible gives
  // null.
  return eligible[Math.floor(roll * roll * eligible.length)] ?? null;
}

/** `roll` decides whether somebody leaves and `pick` who; both are numbers in [0, 1). */
export function pickDeparture(
  pool: readonly CrewMember[],
  roll: number,
  pick: number,
): { member: CrewMember; reason: CrewLeftReason } | null {
  if (roll >= DEPARTURE_CHANCE_PER_FLIGHT) return null;
  const shortlist = departureCandidates(pool).slice(0, DEPARTURE_SHORTLIST);
  // A short list spreads the pick over whoever is there; an empty one yields no member and so no
  // departure.
  const member = shortlist[Math.floor(pick * shortlist.length)];
  return member ? { member, reason: departureReasonFor(member) } : null;
}

function departureCandidates(pool: readonly CrewMember[]): CrewMember[] {
  return pool
    .filter((member) => member.leftAt === null && member.legsWithPlayer >= MIN_LEGS_BEFORE_LEAVING)
    .sort((a, b) => b.legsWithPlayer - a.legsWithPlayer);
}

export function departureReasonFor(member: CrewMember): CrewLeftReason {
  // Age goes first: a pilot of 60 with six years of service retires and is not upgraded.
  if (member.age >= RETIREMENT_AGE) return 'retired';
  return member.seat === 'pilot' && member.yearsOfService >= UPGRADE_MIN_YEARS ? 'upgrade' : 'transfer';
}
