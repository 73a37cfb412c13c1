import { longestRunwayLookup } from '#main/store/repositories/world/AirportRepository.ts';
import type { Repositories } from '#main/store/repositories.ts';
import { loadRoutes } from '#main/world/routeFiles.ts';
import type { AircraftByCode, AircraftType } from '#shared/aircraft/aircraftType.ts';
import { isAircraftRated } from '#shared/aircraft/ratingGroups.ts';
import type { Airline } from '#shared/airlines/airline.ts';
import type { AirlineSchedule } from '#shared/airlines/airlineSchedule.ts';
import type { SchedulePrefs } from '#shared/airlines/schedulePrefs.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { indexAircraft } from '../indexAircraft.ts';
import { withCustomRoutes } from '../world/airlineRoutes.ts';
import { generateSchedule, pickRegistration, type ScheduleWorld } from './generateSchedule.ts';
import { preferredAircraftFor, rememberPreferredAircraft } from './preferredAircraft.ts';

/** A block that has been built but not saved. */
export interface BuiltSchedule {
  schedule: AirlineSchedule;
  /** The player's explicit pick, and only when the block was built with that very type. */
  rememberAircraftCode: string | null;
}

/** The fleet types that the pilot is rated on: the preferred one first, then the most numerous. */
function rankScheduleAircraft(
  airline: Airline,
  pilot: Pilot,
  aircraftByCode: AircraftByCode,
  preferredCode: string | null,
): AircraftType[] {
  return airline.fleet
    .toSorted((a, b) => b.count - a.count)
    .flatMap(({ aircraftCode }) => aircraftByCode.get(aircraftCode) ?? [])
    .filter((type) => isAircraftRated(type, pilot.licenses, aircraftByCode))
    .sort((a, b) => Number(b.code === preferredCode) - Number(a.code === preferredCode));
}

export function loadScheduleWorld(repos: Repositories): ScheduleWorld {
  const airports = repos.airports.listAll();
  return {
    airportByIcao: new Map(airports.map((airport) => [airport.icao, airport])),
    airportByIata: new Map(airports.flatMap((airport) => (airport.iata ? [[airport.iata, airport]] : []))),
    aircraftByCode: indexAircraft(repos),
    longestRunwayM: longestRunwayLookup(repos.airports),
  };
}

/** Null when the pilot is unemployed, or no fleet type that they are rated on can fly any of the airline's routes. */
export function buildScheduleForCurrentAirline(
  repos: Repositories,
  prefs?: Partial<SchedulePrefs>,
): BuiltSchedule | null {
  const pilot = repos.pilot.get();
  if (!pilot) return null;
  const airline = repos.airlines.findById(pilot.currentAirlineId);
  if (!airline) return null;
  const routeFile = withCustomRoutes(loadRoutes(airline.iata), airline, repos);
  if (!routeFile) return null;

  const world = loadScheduleWorld(repos);
  const request = {
    ...world,
    pilotId: pilot.id,
    airline,
    registration: pickRegistration(routeFile, airline),
    routes: routeFile.routes,
    startIcao: pilot.airlineBaseIcao ?? pilot.currentLocationIcao,
    seed: `${airline.icao}-${pilot.id}-${Date.now()}`,
    prefs,
  };
  const wantedCode = prefs?.aircraftCode || preferredAircraftFor(repos, airline.icao);
  for (const aircraft of rankScheduleAircraft(airline, pilot, world.aircraftByCode, wantedCode)) {
    const schedule = generateSchedule({ ...request, aircraft });
    if (schedule)
      return { schedule, rememberAircraftCode: aircraft.code === prefs?.aircraftCode ? aircraft.code : null };
  }
  return null;
}

/** Replaces the stored block whole, whatever the state of its legs. */
export function commitSchedule(
  repos: Repositories,
  { schedule, rememberAircraftCode }: BuiltSchedule,
): AirlineSchedule {
  repos.airlineSchedule.save(schedule);
  const airline = repos.airlines.findById(schedule.airlineId);
  if (airline && rememberAircraftCode) rememberPreferredAircraft(repos, airline.icao, rememberAircraftCode);
  return schedule;
}

/** A build that fails leaves the stored block as it was. */
export function regenerateScheduleForCurrentAirline(
  repos: Repositories,
  prefs?: Partial<SchedulePrefs>,
): AirlineSchedule | null {
  const built = buildScheduleForCurrentAirline(repos, prefs);
  return built && commitSchedule(repos, built);
}
