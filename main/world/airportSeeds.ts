/*
 * Turns the two shipped airport files into seeds for airports, runways, frequencies and retired
 * codes. Each file is parsed at most once after a successful load, and airports, runways and
 * retired codes come from the same pass, so they agree with each other. The count check and the
 * digest work on the raw bytes to spare that parsing.
 */
import { createHash } from 'node:crypto';
import type { Airport, AirportFrequency, AirportType, Runway } from '#shared/geo/airport.ts';
import { type JsonObject, num, objectsOf, objectsOfFile, requiredText, str, unyaml } from './readings.ts';
import { loadedOnce, readResource, readResourceJson } from './resourceFiles.ts';

export type AirportSeed = Omit<Airport, 'id'>;
export type RunwaySeed = Omit<Runway, 'id'>;
export type FrequencySeed = Omit<AirportFrequency, 'id'>;

export const AIRPORTS_FILE = 'airports.json';
export const FREQUENCIES_FILE = 'airport_frequencies.json';

/**
 * Keyed by unknown so that a raw JSON value can be looked up as it is; anything but these exact
 * spellings, numbers and missing values included, gives null.
 */
const SIZE_CLASSES = new Map<unknown, AirportType>([
  ['large', 'large'],
  ['large_airport', 'large'],
  ['medium', 'medium'],
  ['medium_airport', 'medium'],
  ['small', 'small'],
  ['small_airport', 'small'],
  ['heliport', 'heliport'],
  ['seaplane', 'seaplane'],
  ['seaplane_base', 'seaplane'],
  ['closed', 'closed'],
  ['closed_airport', 'closed'],
]);

export function normalizeType(value: unknown): AirportType | null {
  return SIZE_CLASSES.get(value) ?? null;
}

function toAirportSeed(source: JsonObject): AirportSeed {
  const icao = String(source.icao);
  // Only a missing name is fatal. Other gaps become null, an empty text or, for the coordinates,
  // 0. A country that arrives as false turns back into 'NO', and a numeric iata becomes null.
  return {
    icao,
    iata: str(unyaml(source.iata)),
    name: requiredText(source.name, `The name of airport ${icao}`).replace(/^\[Duplicate\]\s*/, ''),
    city: String(source.city ?? ''),
    country: String(unyaml(source.country) ?? ''),
    region: str(unyaml(source.region)),
    latitude: num(source.lat) ?? 0,
    longitude: num(source.lon) ?? 0,
    elevationFt: num(source.elev),
    type: normalizeType(source.type),
    scheduled: Boolean(source.scheduled),
  };
}

function toRunwaySeeds(airport: JsonObject): RunwaySeed[] {
  // Runway ends must be text: a le_id of 1 becomes null, while '19' is kept. Lengths and headings
  // may be numbers or decimal text.
  return objectsOf(airport.runways).map((runway) => ({
    airportIcao: String(airport.icao),
    lengthFt: num(runway.length),
    widthFt: num(runway.width),
    surface: str(runway.surface),
    closed: Boolean(runway.closed),
    leId: str(runway.le_id),
    leLatitude: num(runway.le_lat),
    leLongitude: num(runway.le_lon),
    leElevationFt: num(runway.le_elev),
    leHeadingDeg: num(runway.le_hdg),
    heId: str(runway.he_id),
    heLatitude: num(runway.he_lat),
    heLongitude: num(runway.he_lon),
    heElevationFt: num(runway.he_elev),
    heHeadingDeg: num(runway.he_hdg),
  }));
}

/**
 * Gives no pair or one, so that flatMap can feed a Map directly. If two airports name the same
 * retired code, the later one in the file wins.
 */
function toRetiredCode({ retired, icao }: JsonObject): [retired: string, current: string][] {
  return typeof retired === 'string' ? [[retired, String(icao)]] : [];
}

function toFrequencySeed(source: JsonObject): FrequencySeed {
  const airportIcao = String(source.icao);
  // Stricter than num: a frequency given as text is refused too, and one bad entry fails the whole
  // file.
  if (typeof source.mhz !== 'number') throw new Error(`The MHz of a frequency of ${airportIcao} is missing.`);
  return {
    airportIcao,
    type: requiredText(source.type, `The type of a frequency of ${airportIcao}`),
    description: typeof source.description === 'string' ? source.description : null,
    mhz: source.mhz,
  };
}

const airportFile = loadedOnce(() => {
  // Filtering before the three lists are built also drops the runways and retired code of an
  // airport without an ICAO code.
  const sources = objectsOfFile(readResourceJson(AIRPORTS_FILE), AIRPORTS_FILE).filter((source) => source.icao);
  return {
    airports: sources.map(toAirportSeed),
    runways: sources.flatMap(toRunwaySeeds),
    retiredCodes: new Map(sources.flatMap(toRetiredCode)),
  };
});

/**
 * Kept apart from the airport file, so that either can be loaded when the other cannot.
 */
const frequencyFile = loadedOnce(() =>
  objectsOfFile(readResourceJson(FREQUENCIES_FILE), FREQUENCIES_FILE).map(toFrequencySeed),
);

export function loadAirportSeeds(): readonly AirportSeed[] {
  return airportFile().airports;
}

/** Every start asks this, so the file is parsed only when a count of its `icao` keys does not settle it. */
export function shipsAirportCount(count: number): boolean {
  // Latin-1 turns each byte into one character, which leaves the ASCII key intact and skips
  // decoding UTF-8.
  const keys = readResource(AIRPORTS_FILE)
    .toString('latin1')
    .match(/"icao":/g);
  // The keys can outnumber the airports, since one with an empty code is dropped on loading. With
  // two keys, one of them empty, a count of 1 misses the first test and is confirmed by the parsed
  // list.
  return keys?.length === count || loadAirportSeeds().length === count;
}

/** Changes whenever the airports, runways or frequencies do, and needs neither file parsed. */
export const airportDataDigest = loadedOnce(() =>
  createHash('sha256')
    .update(readResource(AIRPORTS_FILE))
    .update(readResource(FREQUENCIES_FILE))
    .digest('hex')
    .slice(0, 12),
);

/** Today's code for each that an airport has given up. */
export function loadRetiredCodes(): ReadonlyMap<string, string> {
  return airportFile().retiredCodes;
}

export function loadRunwaySeeds(): readonly RunwaySeed[] {
  return airportFile().runways;
}

/** Every frequency of the file, including those of airports that the airport file lacks. */
export function loadFrequencySeeds(): readonly FrequencySeed[] {
  return frequencyFile();
}
