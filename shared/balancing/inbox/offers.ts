import type { AircraftCategory } from '#shared/aircraft/aircraftType.ts';
import { DAY_MS } from '#shared/math/durations.ts';

export const INBOX_OFFER_MIN_LEVEL = 2;
export const INBOX_OFFER_MIN_FLIGHTS = 3;
/** The least chance of an offer while an airline is recruiting the pilot. */
export const INBOX_OFFER_RECRUITING_CHANCE = 0.75;

/** The next offer waits for this much time or this many flights, whichever comes first. */
export const INBOX_OFFER_SPECIAL_COOLDOWN_MS = 7 * DAY_MS;
export const INBOX_OFFER_SPECIAL_COOLDOWN_FLIGHTS = 10;
/** Chance that routes already flown are offered ahead of fresh ones. */
export const INBOX_OFFER_SPECIAL_REPEAT_CHANCE = 0.2;
export const INBOX_OFFER_SPECIAL_PAYOUT_MULT = 3.2;
export const INBOX_OFFER_SPECIAL_TTL_MS = 6 * DAY_MS;

/** The bonuses of an offered job, paid from the threshold score up. */
export const INBOX_OFFER_SPECIAL_BONUS_FRACTION = 0.5;
export const INBOX_OFFER_SPECIAL_BONUS_REPUTATION = 4;
export const INBOX_OFFER_BONUS_SCORE_THRESHOLD = 80;

/** Named in an airline's recruiting mail and paid on signing. */
export const INBOX_KLM_OFFER_SIGNING_BONUS = 15_000;

export interface OfferTier {
  /** The reputation from which these terms apply. */
  floor: number;
  categories: readonly AircraftCategory[];
  payoutMult: number;
  reputationBonus: number;
  /** Chance of an offer at each delivery pass. */
  offerChance: number;
}

const SINGLES_AND_PISTONS: readonly AircraftCategory[] = ['ga_piston', 'turboprop_single'];
const PROPELLERS: readonly AircraftCategory[] = [...SINGLES_AND_PISTONS, 'turboprop'];
const UP_TO_SMALL_JETS: readonly AircraftCategory[] = [...PROPELLERS, 'regional_jet', 'very_light_jet'];
const UP_TO_NARROW: readonly AircraftCategory[] = [...UP_TO_SMALL_JETS, 'business_jet', 'narrow'];

export const OFFER_TIERS: readonly [OfferTier, ...OfferTier[]] = [
  { floor: 0, categories: SINGLES_AND_PISTONS, payoutMult: 0.7, reputationBonus: 6, offerChance: 0.3 },
  { floor: 25, categories: PROPELLERS, payoutMult: 0.85, reputationBonus: 5, offerChance: 0.4 },
  { floor: 45, categories: UP_TO_SMALL_JETS, payoutMult: 1, reputationBonus: 3, offerChance: 0.55 },
  { floor: 70, categories: UP_TO_NARROW, payoutMult: 1.25, reputationBonus: 2, offerChance: 0.7 },
  { floor: 82, categories: [...UP_TO_NARROW, 'wide'], payoutMult: 1.5, reputationBonus: 1, offerChance: 0.85 },
];

export function offerTierFor(reputation: number): OfferTier {
  return OFFER_TIERS.findLast((tier) => reputation >= tier.floor) ?? OFFER_TIERS[0];
}
