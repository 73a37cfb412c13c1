/*
 * Works out whether a rating group is owned, locked or available to a pilot, and at what price.
 * The base price feeds the airline's discount, and the result feeds the locks, since the funds
 * lock needs the final price. An owned group returns early at price 0. The standing passed in is
 * read and not changed.
 */
import type { AircraftByCode, AircraftTier } from '#shared/aircraft/aircraftType.ts';
import { isAircraftRated, isTierUnlocked, type RatingGroup } from '#shared/aircraft/ratingGroups.ts';
import { TIERS } from '#shared/aircraft/tiers.ts';
import { TIER_UNLOCK_COST } from '#shared/balancing/ratings.ts';
import { canAfford } from '#shared/pilot/funds.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import type { LicenseGroupEvaluation, LicenseTunables, LockReasonCode } from '#shared/ratings/licenseStore.ts';

/** Everything about the career that a rating's price and locks depend on. */
export interface LicenseStanding {
  pilot: Pick<Pilot, 'level' | 'money' | 'licenses'>;
  /** Empty without an airline. */
  airlineFleetCodes: readonly string[];
  aircraftByCode: AircraftByCode;
  tunables: LicenseTunables;
  /** The airline still owes the initial rating of its contract. */
  airlineCoversRating: boolean;
}

interface LockReason {
  code: LockReasonCode;
  message: string;
}

export function evaluateLicenseGroup(group: RatingGroup, standing: LicenseStanding): LicenseGroupEvaluation {
  const { pilot, aircraftByCode, airlineFleetCodes, airlineCoversRating, tunables } = standing;
  // The first member speaks for the group's level and for whether it is held, so a group needs at
  // least one member.
  const [lead] = group.members;
  const minLevel = lead.minPilotLevel;
  const tierUnlocked = isTierUnlocked(group.tier, pilot.licenses, aircraftByCode);
  // In an unlocked tier the dearest member sets the price: ratings of 4000 and 6000 give 6000. A
  // tier still locked costs its own unlock price instead.
  const basePrice = tierUnlocked
    ? Math.max(0, ...group.members.map((type) => type.typeRatingCost))
    : TIER_UNLOCK_COST[group.tier];

  if (isAircraftRated(lead, pilot.licenses, aircraftByCode)) {
    return {
      status: 'owned',
      isTierUnlock: false,
      tierUnlocked: true,
      price: 0,
      basePrice,
      sponsored: false,
      lockReason: null,
      lockMessage: null,
      minLevel,
    };
  }

  // One member in the airline's fleet sponsors the whole group. With a base of 10000 and a ratio
  // of 0.25 the price is 2500, or 0 while the airline owes the initial rating.
  const sponsored = group.members.some(({ code }) => airlineFleetCodes.includes(code));
  const sponsoredPrice = airlineCoversRating ? 0 : Math.round(basePrice * tunables.sponsoredRatio);
  const price = sponsored ? sponsoredPrice : basePrice;
  // Once the tier is open its prerequisite no longer matters, so null skips that test.
  const lock = firstLockReason(standing, minLevel, tierUnlocked ? null : TIERS[group.tier].prereq, price);
  return {
    status: lock ? 'locked' : 'available',
    isTierUnlock: !tierUnlocked,
    tierUnlocked,
    price,
    basePrice,
    sponsored,
    lockReason: lock?.code ?? null,
    lockMessage: lock?.message ?? null,
    minLevel,
  };
}

/**
 * The first lock found wins, and funds come last. resolveContext relies on this order: when it
 * sees insufficient-funds, the level and the prerequisite have already passed.
 */
function firstLockReason(
  { pilot, aircraftByCode }: LicenseStanding,
  minLevel: number,
  prereq: AircraftTier | null,
  price: number,
): LockReason | null {
  if (pilot.level < minLevel) return { code: 'level', message: `Unlocks at Level ${minLevel}.` };
  if (prereq && !isTierUnlocked(prereq, pilot.licenses, aircraftByCode)) {
    return { code: 'tier-prereq', message: `Unlock the ${TIERS[prereq].label} tier first.` };
  }
  if (!canAfford(pilot, price))
    return { code: 'insufficient-funds', message: 'Insufficient funds for this type rating.' };
  return null;
}
