/*
 * Puts together the contents of all the world data files in memory and leaves the writing to the
 * caller. Airline tables and packaged airports come first, then the fuller runways and frequencies
 * where there are any. The airlines are checked and their timetables built against that merged
 * result, so runway lengths in the timetables agree with those in the airports file.
 */
import { AIRPORTS_FILE, FREQUENCIES_FILE } from '#main/world/airportSeeds.ts';
import { ROUTES_FOLDER } from '#main/world/routeFiles.ts';
import { sumOf } from '#shared/math/sum.ts';
import { type AirlineSource, networkOf, toAirlineRecord } from './airlines/airlineSource.ts';
import { readAirlineTables } from './airlines/airlineTables.ts';
import { checkAirlines } from './airlines/checkAirlines.ts';
import { buildRouteFile } from './airlines/timetable.ts';
import type { AirportSource } from './airports/airportSource.ts';
import { type OurAirportsTables, withOurAirportsDetails } from './airports/ourAirportsTables.ts';
import { readPackagedAirports } from './airports/packagedAirports.ts';

interface BuiltWorld {
  /** File contents by path within the resource folder. */
  files: Map<string, string>;
  summary: string;
}

/**
 * This only ever turns the flag on: an airport that the listing calls scheduled stays so even if
 * no airline here serves it.
 */
function markScheduled(airports: AirportSource[], airlines: AirlineSource[]): AirportSource[] {
  const served = new Set<string | null>(airlines.flatMap(networkOf));
  return airports.map((airport) => (served.has(airport.iata) ? { ...airport, scheduled: true } : airport));
}

/**
 * Airports without an IATA code are left out, and if two shared one, the later would win.
 */
function indexByIata(airports: AirportSource[]): Map<string, AirportSource> {
  return new Map(airports.flatMap((airport) => (airport.iata ? [[airport.iata, airport] as const] : [])));
}

/**
 * Frequencies go into their own file. The old code is kept only where it differs: ident SPIM with
 * icao SPJC gives retired SPIM.
 */
function toAirportRecord({ frequencies: _frequencies, ident, ...airport }: AirportSource) {
  return ident === airport.icao ? airport : { ...airport, retired: ident };
}

export function buildWorld(ourAirports: OurAirportsTables | null): BuiltWorld {
  const airlinesByRegion = readAirlineTables();
  const airlines = [...airlinesByRegion.values()].flat();
  const packaged = markScheduled(readPackagedAirports(), airlines);
  const airports = ourAirports ? withOurAirportsDetails(packaged, ourAirports) : packaged;
  const airportByIata = indexByIata(airports);
  checkAirlines(airlines, airportByIata);
  const routeFiles = airlines.map((airline) => buildRouteFile(airline, airportByIata));

  // Paths must differ, since the map built from this list keeps the last content for a path. Route
  // files are named by the airline's IATA code.
  const contents: (readonly [string, unknown])[] = [
    [AIRPORTS_FILE, airports.map(toAirportRecord)],
    [FREQUENCIES_FILE, airports.flatMap(({ icao, frequencies }) => frequencies.map((entry) => ({ icao, ...entry })))],
    ...[...airlinesByRegion].map(([region, list]) => [`airlines_${region}.json`, list.map(toAirlineRecord)] as const),
    ...routeFiles.map((file) => [`${ROUTES_FOLDER}/${file.iata}.json`, file] as const),
  ];
  const routeCount = sumOf(routeFiles, (file) => file.routes.length);
  return {
    files: new Map(contents.map(([file, content]) => [file, JSON.stringify(content)])),
    summary: `${airports.length} airports, ${airlines.length} airlines and ${routeCount} routes`,
  };
}
