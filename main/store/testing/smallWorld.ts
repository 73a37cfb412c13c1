/*
 * Writes a tiny set of resource files that the store can be seeded from instead of the shipped
 * ones. Among the plain entries are deliberate oddities: an airport without an IATA code, runways
 * without a length or closed, a frequency of an unknown airport, a lower-case hub beside one that
 * matches no airport here, and a fleet entry without a count. Regions without airlines still get a
 * file, holding an empty list.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

/**
 * Gives a large, scheduled airport with one long runway. An entry that differs, such as EGTF,
 * spreads this result and then replaces fields.
 */
const airport = (icao: string, iata: string, city: string, country: string, lat: number, lon: number) => ({
  icao,
  iata,
  name: `${city} Airport`,
  city,
  country,
  lat,
  lon,
  elev: 100,
  type: 'large',
  scheduled: true,
  runways: [{ length: 10000, width: 150, surface: 'ASP', le_id: '09', he_id: '27' }],
});

/** Five airports and two airlines, by resource file. */
const SMALL_WORLD = {
  'airports.json': [
    airport('EGLL', 'LHR', 'London', 'GB', 51.4706, -0.4619),
    airport('EHAM', 'AMS', 'Amsterdam', 'NL', 52.3086, 4.7639),
    airport('LFPG', 'CDG', 'Paris', 'FR', 49.0128, 2.55),
    airport('KJFK', 'JFK', 'New York', 'US', 40.6398, -73.7789),
    {
      ...airport('EGTF', '', 'Woking', 'GB', 51.3481, -0.5589),
      type: 'small',
      scheduled: false,
      runways: [{ le_id: '01' }, { length: 3000, le_id: '06' }, { length: 5000, le_id: '12', closed: true }],
    },
  ],
  'airport_frequencies.json': [
    { icao: 'EGLL', type: 'FIRE', description: null, mhz: 121.6 },
    { icao: 'EGLL', type: 'TWR', description: 'Tower north', mhz: 118.7 },
    { icao: 'EGLL', type: 'TWR', description: 'Tower south', mhz: 118.5 },
    { icao: 'EGLL', type: 'ATIS', description: 'Information', mhz: 128.075 },
    { icao: 'ZZZZ', type: 'TWR', description: 'Not an airport of this world', mhz: 118 },
  ],
  'airlines_europe.json': [
    {
      icao: 'TST',
      iata: 'T1',
      name: 'Test Air',
      callsign: 'TESTER',
      country: 'GB',
      size: 30,
      level: 10,
      hub: ['lhr', 'XXX'],
      destinations: ['CDG', 'AMS'],
      fleet: [{ code: 'A320', count: 10 }, { code: 'B738', count: 20 }, { code: 'NONE' }],
    },
  ],
  'airlines_north_america.json': [
    {
      icao: 'OCN',
      iata: 'O1',
      name: 'Ocean Lines',
      country: 'US',
      size: 5,
      level: 17,
      hub: ['JFK'],
      destinations: ['LHR'],
      fleet: [{ code: 'B789', count: 5 }],
    },
  ],
  'airlines_africa.json': [],
  'airlines_asia_pacific.json': [],
  'airlines_latin_america.json': [],
  'airlines_middle_east.json': [],
};

/** Writes the small world's resource files; an override replaces a file's text. */
export function writeSmallWorld(folder: string, overrides: Record<string, string> = {}): string {
  mkdirSync(folder, { recursive: true });
  for (const [name, content] of Object.entries(SMALL_WORLD)) {
    // Only the names in SMALL_WORLD are written, so an override under another name has no effect.
    // An empty string still counts as an override and leaves an empty file, which a test can use
    // for unreadable input.
    writeFileSync(join(folder, name), overrides[name] ?? JSON.stringify(content));
  }
  return folder;
}
