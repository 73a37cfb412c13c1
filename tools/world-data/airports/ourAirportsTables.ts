import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { num } from '#main/world/readings.ts';
import { errorMessage } from '#shared/errorMessage.ts';
import {
  type AirportSource,
  type FrequencyRecord,
  isVoiceFrequency,
  longestOpenRunwayFt,
  type RunwayEnd,
  type RunwayRecord,
  toRunwayRecord,
} from './airportSource.ts';
import { type CsvRow, parseCsv } from './parseCsv.ts';

const PUBLIC_ADDRESS = 'https://davidmegginson.github.io/ourairports-data/';
const DOWNLOAD_TIMEOUT_MS = 10_000;
const RUNWAYS_CSV = 'runways.csv';
const FREQUENCIES_CSV = 'airport-frequencies.csv';

const END_COLUMNS = ['ident', 'latitude_deg', 'longitude_deg', 'elevation_ft', 'heading_degT'] as const;
const RUNWAY_COLUMNS = [
  ...(['airport_ident', 'length_ft', 'width_ft', 'surface', 'closed'] as const),
  ...END_COLUMNS.flatMap((column) => [`le_${column}`, `he_${column}`] as const),
];
const FREQUENCY_COLUMNS = ['airport_ident', 'type', 'description', 'frequency_mhz'] as const;

/** Contributors spell some services in several ways; the screens sort by the code on the left. */
const FREQUENCY_TYPES = new Map(
  Object.entries({
    ATIS: ['D-ATIS'],
    CLD: ['DEL', 'DELIVERY', 'CLNC DEL'],
    GND: ['GROUND', 'SMC'],
    TWR: ['TOWER'],
    APP: ['APPROACH', 'APPR', 'ARR', 'A/D'],
    DEP: [],
    CTR: ['CNTR', 'CENTER', 'ACC', 'ARTC'],
    INFO: ['INFORMATION', 'FIS'],
    AAS: ['A/G'],
    CTAF: [],
    UNIC: ['UNICOM'],
    RDO: ['RADIO'],
    EMERG: ['EMR'],
    OTHER: ['MISC'],
  }).flatMap(([type, spellings]) => [type, ...spellings].map((spelling) => [spelling, type] as const)),
);

type RunwayRow = CsvRow<(typeof RUNWAY_COLUMNS)[number]>;
type FrequencyRow = CsvRow<(typeof FREQUENCY_COLUMNS)[number]>;

/** OurAirports' own runway and frequency rows, by the airport's `ident`. */
export interface OurAirportsTables {
  runways: Map<string, RunwayRow[]>;
  frequencies: Map<string, FrequencyRow[]>;
}

function parseTables([runways, frequencies]: [string, string]): OurAirportsTables {
  const byAirport = (row: { airport_ident: string }) => row.airport_ident;
  return {
    runways: Map.groupBy(parseCsv(RUNWAYS_CSV, runways, RUNWAY_COLUMNS), byAirport),
    frequencies: Map.groupBy(parseCsv(FREQUENCIES_CSV, frequencies, FREQUENCY_COLUMNS), byAirport),
  };
}

async function download(file: string): Promise<string> {
  const response = await fetch(new URL(file, PUBLIC_ADDRESS), { signal: AbortSignal.timeout(DOWNLOAD_TIMEOUT_MS) });
  if (!response.ok) throw new Error(`${file} answered ${response.status}`);
  return response.text();
}

function goOnWithPackage(reason: string): null {
  console.log(`[world-data] Using the packaged runways and frequencies: OurAirports' fuller files ${reason}.`);
  return null;
}

/** The two files in the folder that `OURAIRPORTS_DIR` names, or null when it is not set. */
export function localOurAirportsFiles(): [runways: string, frequencies: string] | null {
  const folder = process.env.OURAIRPORTS_DIR;
  return folder ? [join(folder, RUNWAYS_CSV), join(folder, FREQUENCIES_CSV)] : null;
}

/** Null when the files cannot be downloaded. A folder that was asked for and cannot be read is an error. */
export async function loadOurAirportsTables(forRelease: boolean): Promise<OurAirportsTables | null> {
  const local = localOurAirportsFiles();
  if (local) return parseTables([readFileSync(local[0], 'utf8'), readFileSync(local[1], 'utf8')]);
  if (process.env.CI && !forRelease) return goOnWithPackage('are not downloaded in CI');
  try {
    return parseTables(await Promise.all([download(RUNWAYS_CSV), download(FREQUENCIES_CSV)]));
  } catch (error) {
    return goOnWithPackage(`could not be downloaded (${errorMessage(error)})`);
  }
}

function toRunway(row: RunwayRow): RunwayRecord {
  const end = (side: 'le' | 'he'): RunwayEnd => ({
    id: row[`${side}_ident`],
    lat: num(row[`${side}_latitude_deg`]),
    lon: num(row[`${side}_longitude_deg`]),
    elev: num(row[`${side}_elevation_ft`]),
    hdg: num(row[`${side}_heading_degT`]),
  });
  return toRunwayRecord({
    lengthFt: num(row.length_ft),
    widthFt: num(row.width_ft),
    surface: row.surface.trim(),
    closed: row.closed === '1',
    low: end('le'),
    high: end('he'),
  });
}

/** "TOWER (01L/19R)" and "TWR01" are towers too. */
function frequencyType(written: string): string {
  const type = written.trim().toUpperCase();
  return FREQUENCY_TYPES.get(type) ?? FREQUENCY_TYPES.get(/^[A-Z]*/.exec(type)?.[0] ?? '') ?? type;
}

function toFrequency(row: FrequencyRow): FrequencyRecord {
  return {
    type: frequencyType(row.type),
    description: row.description.trim() || null,
    mhz: Number(row.frequency_mhz),
  };
}

/**
 * An airport keeps its packaged details where the tables have none. That includes one whose runways are all closed:
 * without an open runway of known length, the route rules would let any aircraft in.
 */
export function withOurAirportsDetails(airports: AirportSource[], tables: OurAirportsTables): AirportSource[] {
  return airports.map((airport) => {
    const runways = (tables.runways.get(airport.ident) ?? []).map(toRunway);
    const frequencies = (tables.frequencies.get(airport.ident) ?? [])
      .map(toFrequency)
      .filter((frequency) => frequency.type !== '' && isVoiceFrequency(frequency));
    return {
      ...airport,
      runways: longestOpenRunwayFt(runways) > 0 ? runways : airport.runways,
      frequencies: frequencies.length > 0 ? frequencies : airport.frequencies,
    };
  });
}
