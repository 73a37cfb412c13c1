/*
 * Holds the rules for the operator's job list: which jobs pass the filters, how its columns sort,
 * and which jobs connect to the selected one. These are plain functions without state, so results
 * depend on the arguments alone and callers can memoise them. Rules shared with other job lists
 * come from the route filters and the common sort rules, and this code adds those that need an
 * aircraft type, the hangar or the pilot's location.
 */
import type { AircraftByCode } from '#shared/aircraft/aircraftType.ts';
import { estimateBlockMinutes } from '#shared/flights/blockEstimate.ts';
import type { FlightContract } from '#shared/flights/flightContract.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { ANY_ROUTE, passesRouteFilters, type RouteFilters } from '../filters/routeFilters.ts';
import type { FlightColumn } from '../list/FlightListHeader.tsx';
import { COMMON_SORT_RULES, type SortRule } from '../list/jobOrder.ts';

export interface CharterFilters extends RouteFilters {
  /** In the order picked; empty for every type. */
  aircraftCodes: readonly string[];
  /** An airport that the job must touch at either end. */
  airportIcao: string | null;
  fromCurrentLocation: boolean;
  onlyInSim: boolean;
}

/**
 * Names every filter field, so merging it into the current filters resets them all, the airport
 * included.
 */
export const ANY_CHARTER: CharterFilters = {
  ...ANY_ROUTE,
  aircraftCodes: [],
  airportIcao: null,
  fromCurrentLocation: false,
  onlyInSim: false,
};

interface FilterFacts {
  locationIcao: string | null;
  hangarCodes: ReadonlySet<string>;
  airportByIcao: ReadonlyMap<string, Airport>;
}

export function filterCharters(
  jobs: readonly FlightContract[],
  filters: CharterFilters,
  { locationIcao, hangarCodes, airportByIcao }: FilterFacts,
): FlightContract[] {
  const { aircraftCodes, airportIcao, onlyInSim } = filters;
  // An unknown location turns this filter off instead of hiding every job.
  const fromIcao = filters.fromCurrentLocation ? locationIcao : null;
  return jobs.filter(
    (job) =>
      (aircraftCodes.length === 0 || aircraftCodes.includes(job.aircraftCode)) &&
      (airportIcao === null || airportIcao === job.departureIcao || airportIcao === job.arrivalIcao) &&
      (fromIcao === null || fromIcao === job.departureIcao) &&
      (!onlyInSim || hangarCodes.has(job.aircraftCode)) &&
      passesRouteFilters(job, filters, airportByIcao),
  );
}

export function charterBlockMinutes(job: FlightContract, aircraftByCode: AircraftByCode): number | null {
  const type = aircraftByCode.get(job.aircraftCode);
  // Null means that the type has no record, and so no cruise speed to estimate with.
  return type ? estimateBlockMinutes(job.distanceNm, type.cruiseSpeedKts) : null;
}

export function charterSortRules(aircraftByCode: AircraftByCode): Record<FlightColumn, SortRule<FlightContract>> {
  return {
    ...COMMON_SORT_RULES,
    aircraft: { key: (job) => job.aircraftCode, first: 'asc' },
    block: { key: (job) => charterBlockMinutes(job, aircraftByCode), first: 'asc' },
  };
}

/** The airport at which a job carries on from the selected one, or the selected one from the one selected before. */
export function chainFromIcao(
  job: FlightContract,
  selected: FlightContract | null,
  previous: FlightContract | null,
): string | null {
  // With a selected job from A to B, a job leaving B gives B. The selected row itself is compared
  // with the job selected before it. With nothing to compare, the result is null.
  const before = job.id === selected?.id ? previous : selected;
  return before?.arrivalIcao === job.departureIcao ? job.departureIcao : null;
}
