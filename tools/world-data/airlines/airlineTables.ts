/*
 * Turns the text tables of the world regions into airline records. A text is cut into blocks at
 * blank lines, and a block into a heading, a fleet line and network lines, each with a pattern and
 * a parser of its own. Errors gain the airline's heading on their way out. Whether codes exist or
 * clash is not looked at here.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { z } from 'zod';
import { VALID_ALLIANCES, VALID_TYPES } from '#shared/airlines/airline.ts';
import { errorMessage } from '#shared/errorMessage.ts';
import type { AirlineSource, CityPair } from './airlineSource.ts';

const REGIONS = ['africa', 'asia_pacific', 'europe', 'latin_america', 'middle_east', 'north_america'];

const HEADING =
  /^(?<iata>[A-Z0-9]{2}) (?<icao>[A-Z]{3}) \| (?<name>[^|]+) \| (?<callsign>[^|]+) \| (?<country>[A-Z]{2}) (?<airlineType>\w+) (?<founding>\d{4}) (?<color>#[0-9A-F]{6})(?: (?<alliance>.+))?$/;
const FLEET_LINE = /^fleet( [A-Z0-9]+:[1-9]\d*)+$/;
/**
 * The destinations may be empty, so "hub CDG:" can be read and yields a hub without pairs.
 */
const NETWORK_LINE = /^(hub|from) ([A-Z]{3}):((?: [A-Z]{3})*)$/;

const headingFields = z.object({
  iata: z.string(),
  icao: z.string(),
  name: z.string(),
  callsign: z.string().transform((callsign) => (callsign === '-' ? null : callsign)),
  country: z.string(),
  airlineType: z.enum(VALID_TYPES),
  founding: z.coerce.number(),
  alliance: z.enum(VALID_ALLIANCES).nullable().default(null),
  color: z.string(),
});

function parseHeading(line: string): z.infer<typeof headingFields> {
  // A heading that does not match leaves an empty object, which fails for its missing fields. A
  // bad pattern and an unknown type or alliance thus end in the same error.
  const fields = headingFields.safeParse({ ...HEADING.exec(line)?.groups }).data;
  if (!fields) throw new Error('cannot read the heading');
  return fields;
}

function parseFleet(line: string): AirlineSource['fleet'] {
  if (!FLEET_LINE.test(line)) throw new Error(`expected the fleet, found "${line}"`);
  // The pattern is applied again because a repeated group keeps only its last match.
  return [...line.matchAll(/(\w+):(\d+)/g)].map(([, code = '', count]) => ({ code, count: Number(count) }));
}

function parseNetworkLine(line: string): { isHub: boolean; origin: string; pairs: CityPair[] } {
  const [, kind, origin, destinations = ''] = NETWORK_LINE.exec(line) ?? [];
  if (!origin) throw new Error(`cannot read "${line}"`);
  // " LHR CDG" splits into an empty string, LHR and CDG, and the slice drops the empty one. An
  // empty list gives no pairs.
  const pairs = destinations
    .split(' ')
    .slice(1)
    .map((destination): CityPair => [origin, destination]);
  return { isHub: kind === 'hub', origin, pairs };
}

function parseAirline(block: string): AirlineSource {
  // A line break followed by four or more spaces continues the line above. Lines indented by two
  // stay separate and are trimmed.
  const [heading = '', fleet = '', ...rest] = block
    .replaceAll(/\n {4,}/g, ' ')
    .split('\n')
    .map((line) => line.trim());
  try {
    const facts = { ...parseHeading(heading), fleet: parseFleet(fleet) };
    const network = rest.map(parseNetworkLine);
    const hubs = network.filter((line) => line.isHub).map((line) => line.origin);
    return { ...facts, hubs, pairs: network.flatMap((line) => line.pairs) };
  } catch (error) {
    throw new Error(`${heading}: ${errorMessage(error)}`, { cause: error });
  }
}

/** Reads the form that `tools/world-data/README.md` describes. */
export function parseAirlineTable(text: string): AirlineSource[] {
  // Carriage returns go first, as they would hide the blank lines between blocks. An empty text
  // still gives one empty block, which throws.
  return text
    .replaceAll('\r', '')
    .trim()
    .split(/\n{2,}/)
    .map(parseAirline);
}

/** The airlines of each world region. */
export function readAirlineTables(): Map<string, AirlineSource[]> {
  const read = (region: string) => readFileSync(join(import.meta.dirname, '../tables', `${region}.txt`), 'utf8');
  return new Map(REGIONS.map((region) => [region, parseAirlineTable(read(region))]));
}
