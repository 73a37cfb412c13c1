/*
 * Runs ensureWorldData against the real packages in a temporary folder, with the network and the
 * environment replaced. The tests follow the choice of source for runways and frequencies:
 * packaged data, a local folder or a download. They also check when a second run rebuilds and when
 * it leaves the files alone.
 */
import { existsSync, mkdirSync, mkdtempSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { basename, join } from 'node:path';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { ensureWorldData } from './ensureWorldData.ts';

const END_COLUMNS = 'ident,latitude_deg,longitude_deg,elevation_ft,heading_degT'.split(',');
/**
 * Each row tries a rule: a length to be rounded, a closed runway beside an open one, an airport
 * under its former code, one with no open runway, doubled quotes, and frequencies outside the
 * voice band. One file ends its lines with CRLF and the other with LF.
 */
const CSV_FILES: Record<string, string> = {
  'runways.csv': [
    `airport_ident,length_ft,width_ft,surface,closed,${['le', 'he'].flatMap((end) => END_COLUMNS.map((name) => `"${end}_${name}"`))}`,
    '"EHAM",12467.4,198,"ASP",0,"18R",52.3627014,4.7119298,-13,183,"36L",,,,',
    '"EHAM",5000,,,1,"01",,,,,"19",,,,',
    '"SPIM",11000,148,"CON",0,"16",,,,,"34",,,,',
    '"EGLL",12799,164,"ASP",1,"09L",,,,,"27R",,,,',
  ].join('\r\n'),
  'airport-frequencies.csv': [
    'airport_ident,type,description,frequency_mhz',
    '"EHAM","Cntr","""Radar"", west",125.75',
    '"EHAM","a/d","",118.4',
    '"EHAM","Tower (18R/36L)","",118.28',
    '"EHAM","ATIS","",23.025',
    '"EHAM","RDO","",664.9',
  ].join('\n'),
};

let folder: string;
let resourceDir: string;
const fetchMock = vi.fn<(url: URL) => Promise<Response>>();

const read = (file: string) => readFileSync(join(resourceDir, file), 'utf8');
const runwaysOf = (icao: string) =>
  JSON.parse(read('airports.json')).find((airport: { icao: string }) => airport.icao === icao).runways;

// Each test starts with an empty folder, neither variable set and a fetch that fails, so the
// machine's own settings and connection cannot change the outcome. The reset also clears the calls
// counted so far.
beforeEach(() => {
  folder = mkdtempSync(join(tmpdir(), 'world-data-'));
  resourceDir = join(folder, 'resources');
  vi.stubEnv('OURAIRPORTS_DIR', undefined);
  vi.stubEnv('CI', undefined);
  vi.stubGlobal('fetch', fetchMock.mockReset().mockRejectedValue(new TypeError('fetch failed')));
});

afterEach(() => {
  vi.unstubAllEnvs();
  vi.unstubAllGlobals();
  rmSync(folder, { recursive: true });
});

describe('ensureWorldData', () => {
  it('builds without a network, then only when a file is missing, and to the same bytes', async () => {
    await ensureWorldData({ resourceDir });
    expect(runwaysOf('EHAM')).toContainEqual(expect.objectContaining({ le_id: '18R', he_id: '36L', length: 12467 }));
    const routes = read('routes/KL.json');
    // Nanoseconds, as a bigint, show even a rewrite that follows at once.
    const written = statSync(join(resourceDir, 'airports.json'), { bigint: true }).mtimeNs;

    await ensureWorldData({ resourceDir });
    expect(statSync(join(resourceDir, 'airports.json'), { bigint: true }).mtimeNs).toBe(written);

    rmSync(join(resourceDir, 'routes/KL.json'));
    // A route file that belongs to no airline must go when the missing one brings on a rebuild.
    writeFileSync(join(resourceDir, 'routes/00.json'), '{}');
    await ensureWorldData({ resourceDir });
    expect(read('routes/KL.json')).toBe(routes);
    expect(existsSync(join(resourceDir, 'routes/00.json'))).toBe(false);
  });

  it('stays off the network in CI, and rebuilds when OURAIRPORTS_DIR brings fuller files', async () => {
    vi.stubEnv('CI', 'true');
    await ensureWorldData({ resourceDir });
    const packagedHeathrow = runwaysOf('EGLL');

    const csvDir = join(folder, 'csv');
    mkdirSync(csvDir);
    for (const [file, text] of Object.entries(CSV_FILES)) writeFileSync(join(csvDir, file), text);
    vi.stubEnv('OURAIRPORTS_DIR', csvDir);
    await ensureWorldData({ resourceDir });

    expect(fetchMock).not.toHaveBeenCalled();
    expect(runwaysOf('EHAM')).toMatchObject([
      { length: 12467, surface: 'ASP', le_id: '18R', le_lat: 52.3627, le_hdg: 183, he_id: '36L' },
      { length: 5000, closed: true },
    ]);
    // The only row for EGLL is closed, so its longest open runway is 0 ft and the packaged runways
    // stay.
    expect(runwaysOf('EGLL')).toEqual(packagedHeathrow);
    // The table's row is filed under SPIM, the ident, while the output goes by the current code.
    expect(runwaysOf('SPJC')).toMatchObject([{ length: 11000, surface: 'CON' }]);
    const frequencies: { icao: string }[] = JSON.parse(read('airport_frequencies.json'));
    // ATIS at 23.025 and RDO at 664.9 lie outside 108 to 137 MHz and drop out. "Tower (18R/36L)"
    // is not a known spelling, but its leading letters are.
    expect(frequencies.filter(({ icao }) => icao === 'EHAM')).toEqual([
      { icao: 'EHAM', type: 'CTR', description: '"Radar", west', mhz: 125.75 },
      { icao: 'EHAM', type: 'APP', description: null, mhz: 118.4 },
      { icao: 'EHAM', type: 'TWR', description: null, mhz: 118.28 },
    ]);
  });

  // The first run has no network and warns, the second gets the files. The third must keep them
  // although fetch fails again: two runways remain and the warning count is still one.
  it('tries the download for a release, even in CI, until it has the fuller files', async () => {
    vi.stubEnv('CI', 'true');
    const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
    await ensureWorldData({ resourceDir, forRelease: true });
    expect(warn).toHaveBeenCalledWith(expect.stringContaining('THIN AIRPORT DATA'));

    fetchMock.mockImplementation(async (url) => new Response(CSV_FILES[basename(url.pathname)]));
    await ensureWorldData({ resourceDir, forRelease: true });
    fetchMock.mockRejectedValue(new TypeError('fetch failed'));
    await ensureWorldData({ resourceDir, forRelease: true });
    expect(runwaysOf('EHAM')).toHaveLength(2);
    expect(warn).toHaveBeenCalledOnce();
  });

  // The HTML page parses as a header without the needed columns, so parseCsv throws and the
  // packaged runways are used. EHAM has 6 of those, against 2 in the CSV.
  it.each([
    ['the files', (file: string) => CSV_FILES[file], 2],
    ['a page that is no table', () => '<html>Sign in to this network</html>', 6],
  ])('copes with a download that gives %s', async (_answer, body, runwayCount) => {
    fetchMock.mockImplementation(async (url) => new Response(body(basename(url.pathname))));
    await ensureWorldData({ resourceDir });
    expect(runwaysOf('EHAM')).toHaveLength(runwayCount);
  });
});
