/*
 * Writes small resource files into a temporary folder, points the in-memory shell at it and runs
 * the real loaders on them. The cases cover normalising, required values, files that are skipped
 * and files that stop the load. Every test starts with an empty folder, so a file it does not
 * write is missing for the loader.
 */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { installMemoryShell } from '#main/platform/memory/MemoryShell.ts';
import { airlineSeedsAreComplete, loadAirlineSeeds } from './airlineSeeds.ts';
import { loadAirportSeeds, loadFrequencySeeds, loadRunwaySeeds } from './airportSeeds.ts';
import { loadRoutes } from './routeFiles.ts';

let resourceDir: string;

function write(file: string, content: unknown): void {
  // A string is written as it is, which lets a test store broken JSON; anything else is
  // serialised.
  writeFileSync(join(resourceDir, file), typeof content === 'string' ? content : JSON.stringify(content));
}

beforeEach(() => {
  resourceDir = mkdtempSync(join(tmpdir(), 'resources-'));
  mkdirSync(join(resourceDir, 'routes'));
  installMemoryShell({ resourceDir });
});

afterEach(() => {
  vi.restoreAllMocks();
  rmSync(resourceDir, { recursive: true });
});

describe('the airport files', () => {
  it('are normalised, and read once', () => {
    // Number ignores the blanks around 8000, an empty width reads as null, a numeric le_id is no
    // text, and closed takes any truthy value.
    const runways = [{ length: ' 8000 ', width: '', le_id: 1, he_id: '19', closed: 1 }];
    write('airports.json', [
      { icao: '', name: 'Nowhere', runways },
      { icao: 'ENGM', iata: 7, name: '[Duplicate]  Oslo', country: false, lat: '60.2', type: 'large_airport', runways },
    ]);
    expect(loadAirportSeeds()).toEqual([
      {
        icao: 'ENGM',
        iata: null,
        name: 'Oslo',
        city: '',
        country: 'NO',
        region: null,
        latitude: 60.2,
        longitude: 0,
        elevationFt: null,
        type: 'large',
        scheduled: false,
      },
    ]);
    // The runways below still come from the first reading, because airports and runways share one
    // loaded result.
    write('airports.json', []);
    expect(loadRunwaySeeds()).toMatchObject([
      { airportIcao: 'ENGM', lengthFt: 8000, widthFt: null, leId: null, heId: '19', closed: true },
    ]);
  });

  it('fail when one is missing or lacks a required value', () => {
    // A failed load is not remembered: after the file is written, the next call reads it and fails
    // for another reason.
    expect(loadAirportSeeds).toThrow(/ENOENT/);
    write('airports.json', [{ icao: 'ENGM' }]);
    expect(loadAirportSeeds).toThrow('The name of airport ENGM is missing.');
    write('airport_frequencies.json', [{ icao: 'ENGM', type: 'TWR' }]);
    expect(loadFrequencySeeds).toThrow('The MHz of a frequency of ENGM is missing.');
  });
});

describe('the airline files', () => {
  it('are normalised, with a level derived from the fleet unless one is given', () => {
    // The B77W line is left out of the seed's fleet for its count of 0, yet it still goes into the
    // tiers the level is derived from. NONE matches no aircraft but stays in the fleet.
    const fleet = [{ code: 'B738' }, { code: 'B77W', count: 0 }, { code: 'NONE', count: '3' }, { count: 2 }];
    // The other five regional files are absent here and merely skipped.
    write('airlines_europe.json', [
      { icao: 'AAA', name: 'Alpha', airlineType: 'Regional', alliance: 'oneworld', size: 300, hub: ['ams', 4], fleet },
      { icao: 'BBB', name: 'Bravo', level: 0, fleet },
      { icao: 'CCC', name: 'Charlie', fleet: [{ code: 'NONE' }] },
      { name: 'No code' },
      null,
    ]);
    const seeds = loadAirlineSeeds();
    // Bravo's 0 is a given level and is not replaced. Charlie has no known aircraft and no size,
    // so its 5 is derived from the default airline type with null tiers.
    expect(seeds.map((seed) => seed.minPilotLevel)).toEqual([23, 0, 5]);
    expect(seeds[0]).toMatchObject({
      airlineType: 'full_service',
      alliance: null,
      hubIatas: ['ams'],
      fleet: [
        { code: 'B738', count: 1 },
        { code: 'NONE', count: 3 },
      ],
    });
  });

  it('skip a broken file and a repeated airline with a warning', () => {
    // The spy only records; warnings still reach the console until afterEach restores it.
    const warn = vi.spyOn(console, 'warn');
    write('airlines_africa.json', [{ icao: 'AAA', name: 'First' }]);
    write('airlines_asia_pacific.json', '[{');
    write('airlines_europe.json', [{ icao: 'AAA', name: 'Second' }]);
    expect(loadAirlineSeeds().map((seed) => seed.name)).toEqual(['First']);
    expect(airlineSeedsAreComplete()).toBe(false);
    expect(warn).toHaveBeenCalledWith(expect.stringContaining('[seed:airlines] skipping airlines_asia_pacific.json: '));
    expect(warn).toHaveBeenCalledWith(
      '[seed:airlines] duplicate ICAO AAA (Second) in airlines_europe.json; kept first from airlines_africa.json',
    );
  });

  it('fail when one does not hold a list', () => {
    // This is valid JSON, so reading succeeds and the list check throws outside the guard that
    // skips broken files.
    write('airlines_africa.json', {});
    expect(loadAirlineSeeds).toThrow('airlines_africa.json does not hold a list.');
  });
});

describe('a route file', () => {
  it('is found by its code in any case, and keeps its other fields', () => {
    const route = { fl: 'KL1007', dep: 'AMS', arr: 'LHR', depT: '08:30' };
    write('routes/KL.json', { iata: 'KL', icao: 'KLM', season: 'summer', routes: [route, null] });
    // The null entry is dropped, and the arrival time the route lacks is filled in as null.
    expect(loadRoutes('kl')).toEqual({ iata: 'KL', icao: 'KLM', season: 'summer', routes: [{ ...route, arrT: null }] });
  });

  it('counts as absent when it is missing, broken or without routes, or when the code is none', () => {
    write('routes/AA.json', '{');
    write('routes/BB.json', { iata: 'BB', icao: 'BBB' });
    write('routes/KLMX.json', { routes: [] });
    write('X.json', { routes: [] });
    // KLMX and ../X both lead to a file that exists and holds a routes list, so their null cannot
    // come from a missing file. CC has no file at all.
    for (const code of ['AA', 'BB', 'CC', 'KLMX', '../X', '', null]) expect(loadRoutes(code), String(code)).toBeNull();
  });
});
