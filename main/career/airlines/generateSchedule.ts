/*
 * Turns an airline's route list into a roster block for one aircraft type. The routes are first
 * filtered into a map from departure airport to flyable routes, then a starting airport is chosen,
 * one of the ROUTE_WALKS strings routes together, and each becomes a pending leg. The choice of
 * start and the walk share one generator seeded from the input, so equal input gives equal legs.
 * Their order of drawing is therefore part of the result.
 */
import type { AircraftByCode, AircraftType } from '#shared/aircraft/aircraftType.ts';
import { generateRegistration } from '#shared/aircraft/registration.ts';
import type { Airline } from '#shared/airlines/airline.ts';
import type { AirlineSchedule, ScheduleLeg } from '#shared/airlines/airlineSchedule.ts';
import { toIcaoFlightNumber } from '#shared/airlines/flightNumber.ts';
import type { RouteEntry, RouteFile } from '#shared/airlines/routeFile.ts';
import {
  clampLegCount,
  DEFAULT_SCHEDULE_PREFS,
  SCHEDULE_LENGTH_BANDS,
  type ScheduleLength,
  type SchedulePrefs,
} from '#shared/airlines/schedulePrefs.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { wholeNmBetween } from '#shared/geo/distance.ts';
import { missionBandFor } from '#shared/geo/missionBand.ts';
import { canOperate, type RunwayLookup } from '#shared/geo/suitability.ts';
import { hash32 } from '#shared/random/hash.ts';
import { isNonEmpty, Rng } from '#shared/random/Rng.ts';
import { type Departures, ROUTE_WALKS, type RouteNetwork, type UsableRoute } from './routeWalks.ts';

/** The reference data that routes are judged against. */
export interface ScheduleWorld {
  airportByIata: ReadonlyMap<string, Airport>;
  /**
   * Both maps are needed because routes name airports by IATA code, while hubs and the wanted
   * start come as ICAO codes.
   */
  airportByIcao: ReadonlyMap<string, Airport>;
  aircraftByCode: AircraftByCode;
  longestRunwayM: RunwayLookup;
}

export interface ScheduleGenerationInput extends ScheduleWorld {
  pilotId: number;
  airline: Pick<Airline, 'id' | 'iata' | 'icao' | 'fleet' | 'hubIcaos'>;
  aircraft: AircraftType;
  registration: string;
  routes: readonly RouteEntry[];
  startIcao: string | null;
  seed: string;
  /** With preferences a route need only be physically flyable; without, it must also suit the type's role. */
  prefs?: Partial<SchedulePrefs>;
}

function usableNetwork(input: ScheduleGenerationInput, length: ScheduleLength): RouteNetwork {
  const { aircraft, airline, airportByIata, aircraftByCode, longestRunwayM } = input;
  const sectors = input.routes.flatMap((route) => {
    const dep = airportByIata.get(route.dep);
    const arr = airportByIata.get(route.arr);
    // A route with an airport missing from the reference data is dropped rather than treated as an
    // error.
    return dep && arr ? [{ route, dep, arr, distanceNm: wholeNmBetween(dep, arr) }] : [];
  });
  const distances = sectors.map(({ distanceNm }) => distanceNm);
  const rigour = input.prefs ? 'physical' : 'scheduled';
  // The band is drawn from the distances of all sectors between known airports, before the length
  // filter below narrows them. Even an empty preferences object switches it off and relaxes the
  // rigour.
  const missionBand = input.prefs ? null : missionBandFor(aircraft, airline.fleet, aircraftByCode, distances);
  const { minNm, maxNm } = SCHEDULE_LENGTH_BANDS[length];

  // Both ends of the length band are included.
  const usable = sectors
    .filter(({ distanceNm }) => distanceNm >= minNm && distanceNm <= maxNm)
    .filter(
      ({ dep, arr, distanceNm }) =>
        canOperate({ aircraft, dep, arr, distanceNm, longestRunwayM, rigour, missionBand }).ok,
    )
    .map(({ route, distanceNm }) => ({ ...route, distanceNm }));
  // An airport becomes a key only if it has at least one usable departure. The walks rely on this:
  // a missing key means a dead end, and a key that is present can be picked from at once.
  const network = new Map<string, Departures>();
  for (const [dep, routes] of Map.groupBy(usable, (route) => route.dep)) {
    if (isNonEmpty(routes)) network.set(dep, routes);
  }
  return network;
}

/** The wanted airport, else the first hub, else anywhere, as long as the type has a route out of it. */
function pickStart(
  input: ScheduleGenerationInput,
  wantedIcao: string | null,
  network: RouteNetwork,
  rng: Rng,
): Departures | null {
  // A null wish, an unknown code and an airport without usable departures all simply pass the turn
  // to the next candidate.
  for (const icao of [wantedIcao, ...input.airline.hubIcaos]) {
    const iata = icao && input.airportByIcao.get(icao)?.iata;
    const departures = iata && network.get(iata);
    if (departures) return departures;
  }
  // An empty network leaves nothing to pick, and the resulting null makes generateSchedule give
  // up.
  return rng.pick([...network.values()]) ?? null;
}

function legFromRoute(
  route: UsableRoute,
  previous: UsableRoute | undefined,
  airline: Pick<Airline, 'iata' | 'icao'>,
): ScheduleLeg {
  // The positioning key is added only where the aircraft is not already in place: after arriving
  // at LHR, a leg from CDG gets it and a leg from LHR does not. The first leg has no predecessor
  // and never gets it.
  return {
    fl: toIcaoFlightNumber(route.fl, airline.iata, airline.icao),
    dep: route.dep,
    arr: route.arr,
    depT: route.depT,
    arrT: route.arrT,
    distanceNm: route.distanceNm,
    status: 'pending',
    ...(previous && previous.arr !== route.dep && { positioning: true }),
  };
}

/** Builds a roster block for one aircraft type; null when the airline has no route that the type can fly. */
export function generateSchedule(input: ScheduleGenerationInput): AirlineSchedule | null {
  const prefs = { ...DEFAULT_SCHEDULE_PREFS, ...input.prefs };
  const network = usableNetwork(input, prefs.length);
  const rng = new Rng(hash32(input.seed));
  // An empty hub preference falls through to `startIcao` just as null does, because of `||`.
  const base = pickStart(input, prefs.startHubIcao || input.startIcao, network, rng);
  if (!base) return null;

  const flown = ROUTE_WALKS[prefs.pattern]({ network, base, legCount: clampLegCount(prefs.legCount), rng });
  return {
    pilotId: input.pilotId,
    airlineId: input.airline.id,
    aircraftCode: input.aircraft.code,
    registration: input.registration,
    generatedAt: Date.now(),
    legs: flown.map((route, index) => legFromRoute(route, flown[index - 1], input.airline)),
  };
}

/** Seeded by the airline alone, so the pilot keeps one tail number from block to block. */
export function pickRegistration(routeFile: RouteFile, airline: Pick<Airline, 'icao' | 'country'>): string {
  const rng = new Rng(hash32(`${airline.icao}-${routeFile.iata}`));
  // `next` is handed over detached from its object, so it must keep working without being called
  // as a method of `rng`.
  return generateRegistration(airline.country, rng.next);
}
