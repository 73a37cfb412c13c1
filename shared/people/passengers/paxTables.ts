/*
 * Holds the figures behind the passenger draws: load factors, business demand, loyalty tiers,
 * groups, meals and special-service rates. The tables by airline type share one key set, in which
 * 'none' serves flights whose airline type is null. The roster is drawn from a seed, so changing a
 * figure can change the people that an existing seed produces.
 */
import type { AirlineType } from '#shared/airlines/airline.ts';
import type { Cabin, FfStatus, PaxFlags } from '../roster.ts';

/**
 * Being a Record, it makes a new airline type a compile error until each of these tables has an
 * entry for it.
 */
type ByAirlineType<T> = Record<AirlineType | 'none', T>;

/**
 * Both bounds are fractions of the typical capacity. A regional roll of 0.7 on 80 seats gives 56
 * passengers.
 */
export const LOAD_FACTOR_RANGES: ByAirlineType<readonly [low: number, high: number]> = {
  ultra_low_cost: [0.88, 0.98],
  low_cost: [0.85, 0.95],
  hybrid: [0.75, 0.9],
  full_service: [0.78, 0.92],
  leisure: [0.8, 0.95],
  regional: [0.65, 0.85],
  none: [0.5, 0.95],
};

/** Share of the business seats sold at a full load. */
export const BUSINESS_DEMAND: ByAirlineType<number> = {
  ultra_low_cost: 0.55,
  low_cost: 0.65,
  hybrid: 0.9,
  full_service: 1,
  leisure: 0.7,
  regional: 0.85,
  none: 0.8,
};

/** Weights out of 100. */
export const FF_DISTRIBUTION: Record<Cabin, readonly (readonly [FfStatus | null, number])[]> = {
  business: [
    [null, 22],
    ['silver', 20],
    ['gold', 28],
    ['platinum', 18],
    ['diamond', 12],
  ],
  economy: [
    [null, 60],
    ['silver', 18],
    ['gold', 12],
    ['platinum', 6],
    ['diamond', 4],
  ],
};

export const CABIN_GROUPS: Record<Cabin, { share: number; maxSize: number }> = {
  business: { share: 0.2, maxSize: 2 },
  economy: { share: 0.15, maxSize: 4 },
};

export const MEAL_CODES = ['VGML', 'KSML', 'HNML', 'MOML', 'CHML', 'GFML', 'VLML', 'DBML'] as const;
export const SPECIAL_MEAL_CHANCE = 0.06;

/** Smaller types have neither frequent flyers nor special-service passengers. */
export const AIRLINER_MIN_SEATS = 50;

/**
 * The position matters: paxFlags reads index 0 for short haul and index 1 for long haul.
 */
type Rate = readonly [shortHaul: number, longHaul: number];
/**
 * Keyed by the fields of PaxFlags, so a new flag needs a rate here before the code compiles.
 */
type ServiceRates = Record<keyof PaxFlags, Rate>;

const GENERAL_RATES: ServiceRates = {
  vips: [0.012, 0.012],
  unaccompaniedMinors: [0.002, 0.002],
  wheelchairs: [0.012, 0.018],
  infants: [0.012, 0.012],
};

/**
 * The spread must come first so that the rates below it win. Only the wheelchair rates remain from
 * the general set.
 */
const FULL_SERVICE_RATES: ServiceRates = {
  ...GENERAL_RATES,
  vips: [0.015, 0.04],
  unaccompaniedMinors: [0.004, 0.004],
  infants: [0.012, 0.025],
};

/** Expected share of the passengers aboard. */
export const SPECIAL_SERVICE_RATES: ByAirlineType<ServiceRates> = {
  ultra_low_cost: { ...GENERAL_RATES, vips: [0, 0], unaccompaniedMinors: [0.0005, 0.0005], infants: [0.005, 0.005] },
  low_cost: { ...GENERAL_RATES, vips: [0.004, 0.004] },
  leisure: {
    vips: [0.006, 0.006],
    unaccompaniedMinors: [0.008, 0.008],
    wheelchairs: [0.012, 0.022],
    infants: [0.04, 0.04],
  },
  full_service: FULL_SERVICE_RATES,
  hybrid: FULL_SERVICE_RATES,
  regional: GENERAL_RATES,
  none: GENERAL_RATES,
};
