/*
 * Holds the rules of the own-aircraft board as plain functions without state: which jobs pass the
 * filters, how they sort, how a job is turned into a briefing's contract, what it pays in a given
 * type and how long it takes. Inputs are left unchanged and results are new values.
 */
import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import { tierForAircraft } from '#shared/aircraft/tiers.ts';
import { payoutForByoCharterInAircraft } from '#shared/balancing/rewards.ts';
import type { ByoCharterContract, FlightContract } from '#shared/flights/flightContract.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { ANY_ROUTE, passesRouteFilters, type RouteFilters } from '../filters/routeFilters.ts';
import { COMMON_SORT_RULES, type SortRule } from '../list/jobOrder.ts';
import { compatibleAircraft, type FleetAircraft } from './fleetFit.ts';

export interface ByoFilters extends RouteFilters {
  flyableOnly: boolean;
}

export const ANY_BYO_JOB: ByoFilters = { ...ANY_ROUTE, flyableOnly: false };

export const BYO_SORT_RULES = {
  ...COMMON_SORT_RULES,
  pax: { key: (job) => job.pax, first: 'desc' },
} satisfies Record<string, SortRule<ByoCharterContract>>;

/**
 * With the toggle off, the fleet is not consulted. With it on, an empty rated list hides every
 * job, which is also the case until the fleet has loaded.
 */
export function filterByoJobs(
  jobs: readonly ByoCharterContract[],
  filters: ByoFilters,
  rated: readonly FleetAircraft[],
  airportByIcao: ReadonlyMap<string, Airport>,
): ByoCharterContract[] {
  return jobs.filter(
    (job) =>
      (!filters.flyableOnly || compatibleAircraft(rated, job).length > 0) &&
      passesRouteFilters(job, filters, airportByIcao),
  );
}

/** The job as a briefing reads it, at the board's base payout. */
export function byoToFlightContract({ pax: _pax, ...terms }: ByoCharterContract, aircraftCode: string): FlightContract {
  return { ...terms, airlineId: null, airlineIcao: null, airlineName: null, aircraftCode };
}

/** What the job pays in this type, and by how many percent that beats the board's figure. */
export function payoutInAircraft(
  job: ByoCharterContract,
  type: AircraftType,
): { payout: number; bonusPercent: number } {
  const payout = payoutForByoCharterInAircraft(job.distanceNm, job.pax, tierForAircraft(type));
  // A board figure of 10000 gives 25 for a payout of 12500 and -10 for one of 9000. A board figure
  // of zero gives 0, which avoids a division by zero.
  return { payout, bonusPercent: job.payout > 0 ? Math.round((payout / job.payout - 1) * 100) : 0 };
}

const GROUND_ALLOWANCE_HOURS = 0.4;

/** 54m, 2h or 2h 24m. */
export function blockTimeForRoute(distanceNm: number, cruiseSpeedKts: number): string {
  if (cruiseSpeedKts <= 0) return '-';
  // Rounding to whole minutes before the split keeps the minutes below 60. For 900 nm at 450 kts,
  // 2 hours plus 0.4 make 144 minutes, shown as 2h 24m.
  const total = Math.round((distanceNm / cruiseSpeedKts + GROUND_ALLOWANCE_HOURS) * 60);
  const hours = Math.floor(total / 60);
  const minutes = total % 60;
  if (hours === 0) return `${minutes}m`;
  return minutes === 0 ? `${hours}h` : `${hours}h ${minutes}m`;
}
