/*
 * Holds the rules and wording for a course in the ladder: whether its check ride can be booked,
 * what it costs, why it is locked and who flies its types. The functions are pure and take what
 * they need as arguments. Both canBookCheckride and feeText get the charge from feeFor, so the
 * button and the displayed fee rest on the same amount, and lockText asks canBookCheckride first
 * so as not to explain a lock that doesn't stop the booking.
 */
import type { AircraftTier, AircraftType } from '#shared/aircraft/aircraftType.ts';
import { TIERS } from '#shared/aircraft/tiers.ts';
import { canAfford } from '#shared/pilot/funds.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { feeFor } from '#shared/ratings/course.ts';
import type { LicenseGroupEvaluation, LicenseStoreEntry } from '#shared/ratings/licenseStore.ts';

/**
 * How many operators flownBy names before it counts the rest.
 */
const OPERATORS_NAMED = 6;

/** A lock for want of funds goes by the course's full price, but what filing charges may be less, or nothing. */
export function canBookCheckride({ evaluation, checkride }: LicenseStoreEntry, pilot: Pick<Pilot, 'money'>): boolean {
  // Outside 'locked' the status decides alone: 'available' can be booked, 'owned' can't.
  if (evaluation.status !== 'locked') return evaluation.status === 'available';
  return evaluation.lockReason === 'insufficient-funds' && canAfford(pilot, feeFor(evaluation.price, checkride).amount);
}

export function attemptsLabel({
  checkride: { enrolled, attemptsRemaining, attemptsTotal },
}: LicenseStoreEntry): string | null {
  // Null tells the caller to leave the line out; zero attempts left is a different case and gets
  // its own words.
  if (!enrolled) return null;
  return attemptsRemaining === 0 ? 'Attempts spent' : `${attemptsRemaining} of ${attemptsTotal} attempts left`;
}

/** What the next check ride would take: one of the attempts paid for, or a fee. */
export function feeText({ evaluation, checkride }: LicenseStoreEntry, currency: (amount: number) => string): string {
  // Attempts already paid for come before the fee: with 2 remaining this says '2 left' and the
  // price isn't looked at.
  if (checkride.attemptsRemaining > 0) return `${checkride.attemptsRemaining} left`;
  const { amount } = feeFor(evaluation.price, checkride);
  if (amount > 0) return currency(amount);
  return evaluation.sponsored ? 'Covered' : 'No fee';
}

export function ratingKindLabel(groupKey: string): string {
  // A key with neither prefix counts as a single type.
  if (groupKey.startsWith('class:')) return 'Class rating';
  return groupKey.startsWith('family:') ? 'Family rating' : 'Type rating';
}

/**
 * The level and funds reasons are named directly; other reasons are put down to the tier, with its
 * prerequisite named if it has one.
 */
function shortLockLabel({ lockReason, minLevel }: LicenseGroupEvaluation, tier: AircraftTier): string {
  if (lockReason === 'level') return `Requires level ${minLevel}`;
  if (lockReason === 'insufficient-funds') return 'Not enough funds';
  const { prereq } = TIERS[tier];
  return prereq ? `Unlock ${TIERS[prereq].label} first` : 'Tier locked';
}

export function lockText(entry: LicenseStoreEntry, pilot: Pick<Pilot, 'money'>): string | null {
  if (canBookCheckride(entry, pilot)) return null;
  const { evaluation, tier } = entry;
  // Without a lock reason the result is empty, as for a held rating that has none. Otherwise the
  // entry's own message wins, and a missing or empty one is replaced by the short label.
  return evaluation.lockReason && (evaluation.lockMessage || shortLockLabel(evaluation, tier));
}

export function flownBy({ operatedBy }: LicenseStoreEntry): string | null {
  if (operatedBy.length === 0) return null;
  const names = operatedBy.slice(0, OPERATORS_NAMED).map(({ name }) => name);
  // With 8 operators, 6 are named and the text ends in 'and 2 more'; with 6 or fewer the ending is
  // dropped.
  const others = operatedBy.length - names.length;
  return `Flown by ${names.join(', ')}${others > 0 ? ` and ${others} more` : ''}`;
}

export function membersBySimFirst(members: readonly AircraftType[], hangarCodes: ReadonlySet<string>): AircraftType[] {
  // A type in the hangar counts as 1 and others as 0, so the difference puts the 1s first. The
  // sort is stable, which keeps the given order within both halves, and toSorted leaves the input
  // untouched.
  return members.toSorted((a, b) => Number(hangarCodes.has(b.code)) - Number(hangarCodes.has(a.code)));
}

export function countInSim(members: readonly AircraftType[], hangarCodes: ReadonlySet<string>): number {
  return members.filter(({ code }) => hangarCodes.has(code)).length;
}
