/*
 * Works out the lists of the hiring board from airlines, pilot and mail: which airlines pass the
 * filters, which aircraft types can be chosen, and which airlines have made an offer. These are
 * plain functions without state, and they return new arrays, leaving their inputs as they were.
 * Airlines are matched to aircraft by type code throughout, with `fleetCodes` as the one source of
 * an airline's codes.
 */
import { fleetCodes } from '#renderer/features/airlineRecord/airlineFacts.ts';
import { queryAirlines } from '#renderer/features/worldLists/airlineQuery.ts';
import { inRegion } from '#renderer/features/worldLists/regionFilter.ts';
import type { AircraftByCode } from '#shared/aircraft/aircraftType.ts';
import type { Airline } from '#shared/airlines/airline.ts';
import { holdsFleetRating } from '#shared/airlines/fleetRatings.ts';
import type { InboxItem, InboxStatus } from '#shared/inbox/inboxItem.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import type { ContractsPageState } from './boardState.ts';

/** What the aircraft filter measures a fleet against. */
interface PilotAircraft {
  licenses: Pilot['licenses'];
  hangarCodes: ReadonlySet<string>;
  aircraftByCode: AircraftByCode;
}

/**
 * The two aircraft filters are joined by "and". A fleet must contain the chosen type, if there is
 * one, and must also satisfy the broader choice of all, rated or hangar.
 */
function fleetPasses(codes: string[], { fleetAircraft, fleetFilter }: ContractsPageState, pilot: PilotAircraft) {
  if (fleetAircraft !== null && !codes.includes(fleetAircraft)) return false;
  if (fleetFilter === 'rated') return holdsFleetRating(pilot, codes, pilot.aircraftByCode);
  // What remains besides 'all' is 'in-sim', where one shared type is enough: a fleet of A320 and
  // B738 passes with only the B738 in the hangar.
  return fleetFilter === 'all' || codes.some((code) => pilot.hangarCodes.has(code));
}

/**
 * The shared query applies its part of the state and the search first; region and fleet then only
 * remove entries, so its order is kept.
 */
export function visibleAirlines(
  airlines: readonly Airline[],
  state: ContractsPageState,
  search: string,
  pilot: PilotAircraft,
): Airline[] {
  return queryAirlines(airlines, state, search).filter(
    (airline) => inRegion(airline.country, state.regionFilter) && fleetPasses(fleetCodes(airline), state, pilot),
  );
}

export interface FleetAircraftOption {
  code: string;
  name: string;
  manufacturer: string;
  airlineCount: number;
  /** The type is in the player's hangar. */
  inSim: boolean;
}

/** Every known type that some airline flies: hangar types first, then the most widely flown. */
export function fleetAircraftOptions(
  airlines: readonly Airline[],
  aircraftByCode: AircraftByCode,
  hangarCodes: ReadonlySet<string>,
): FleetAircraftOption[] {
  const operators = new Map<string, number>();
  for (const airline of airlines) {
    // The set counts an airline once per type even if its fleet lists the code twice: A320, A320,
    // B738 adds one to each of the two.
    for (const code of new Set(fleetCodes(airline))) operators.set(code, (operators.get(code) ?? 0) + 1);
  }
  // Starting from the known types drops codes that have no aircraft record. In the sort a hangar
  // type with 2 airlines comes before another with 40, and equal counts fall back to the name.
  return [...aircraftByCode.values()]
    .map(({ code, name, manufacturer }) => ({
      code,
      name,
      manufacturer,
      airlineCount: operators.get(code) ?? 0,
      inSim: hangarCodes.has(code),
    }))
    .filter(({ airlineCount }) => airlineCount > 0)
    .sort(
      (a, b) => Number(b.inSim) - Number(a.inSim) || b.airlineCount - a.airlineCount || a.name.localeCompare(b.name),
    );
}

/**
 * Any other status counts as answered.
 */
const OPEN_STATUSES: ReadonlySet<InboxStatus> = new Set(['unread', 'read']);

function airlineIdsNamed({ airlineId, airlines }: InboxItem['meta']): unknown[] {
  // An offer can name one airline, a list, or both. The list is checked at run time because its
  // shape is not assured; an entry without an id gives undefined, which matches no airline.
  return [airlineId, ...(Array.isArray(airlines) ? airlines.map((entry) => entry?.id) : [])];
}

/** The airlines, the employer apart, that an unanswered offer names, in the order of `airlines`. */
export function offeredAirlines(
  mail: readonly Pick<InboxItem, 'category' | 'status' | 'meta'>[],
  airlines: readonly Airline[],
  currentAirlineId: number | null,
): Airline[] {
  const offers = mail.filter(({ category, status }) => category === 'Offer' && OPEN_STATUSES.has(status));
  // A set, so an airline named in several offers appears once.
  const named = new Set(offers.flatMap(({ meta }) => airlineIdsNamed(meta)));
  return airlines.filter(({ id }) => named.has(id) && id !== currentAirlineId);
}
