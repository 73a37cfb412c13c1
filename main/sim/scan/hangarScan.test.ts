/*
 * Tests the hangar and the aircraft scan through their IPC channels, against real files in a
 * temporary Windows-like layout. `setUp` opens a test career, points the application-data
 * variables into it and registers the handlers; a test then writes its files and sends requests.
 * The expected matches rest on the small test catalogue.
 */
import { mkdirSync, symlinkSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { afterEach, describe, expect, it, vi } from 'vitest';
import { closeTestCareer, openTestCareer } from '#main/store/testing/testCareer.ts';
import { registerHangarIpc } from './hangarIpc.ts';
import { registerHangarScanIpc } from './hangarScanIpc.ts';

// Stubbed variables, a faked date or an open career would otherwise leak into the next test.
afterEach(() => {
  vi.unstubAllEnvs();
  vi.useRealTimers();
  closeTestCareer();
});

/** A Windows PC whose application-data folders are `Local` and `Roaming` below `root`. */
function setUp(simulator: string) {
  const { shell, repos } = openTestCareer({ world: 'small', platform: 'win32' });
  const root = join(shell.userDataDir, 'pc');
  // Keeps the scan away from simulators installed on the machine that runs the tests.
  vi.stubEnv('LOCALAPPDATA', join(root, 'Local'));
  vi.stubEnv('APPDATA', join(root, 'Roaming'));
  repos.settings.set('sim.simulator', simulator);
  registerHangarIpc(repos);
  registerHangarScanIpc(repos);
  const write = (files: Record<string, string>) => {
    for (const [path, text] of Object.entries(files)) {
      mkdirSync(dirname(join(root, path)), { recursive: true });
      writeFileSync(join(root, path), text);
    }
  };
  const scanPicked = (folder: string) => {
    // Queues the answer to the next folder dialog. With nothing queued, the dialog counts as
    // cancelled.
    shell.pickedPaths.push(join(root, folder));
    return shell.request('msfs:scan-folder');
  };
  return { shell, repos, root, write, scanPicked };
}

it('keeps one hangar for each simulator', async () => {
  const { shell, repos } = setUp('msfs');
  expect(await shell.request('hangar:set', ['C172', 'A320', 'C172'])).toEqual(['A320', 'C172']);
  repos.settings.set('sim.simulator', 'xplane');
  expect(await shell.request('hangar:add', 'B738')).toEqual(['B738']);
  repos.settings.set('sim.simulator', 'msfs');
  // B738 went into the X-Plane hangar, so it must not turn up here.
  expect(await shell.request('hangar:remove', 'A320')).toEqual(['C172']);
  expect(await shell.request('hangar:get')).toEqual(['C172']);
});

it.each([
  ['msfs', 'Select your MSFS Community folder'],
  ['xplane', 'Select your X-Plane 12 folder'],
])('answers the ways of finding nothing for %s', async (simulator, title) => {
  const { shell, repos, scanPicked } = setUp(simulator);
  expect(await shell.request('msfs:scan')).toEqual({ status: 'no-install' });
  expect(await scanPicked('nowhere')).toEqual({ status: 'no-install' });
  expect(await shell.request('msfs:scan-folder')).toEqual({ status: 'cancelled' });
  // With the bridge as provider, both ways of scanning are refused.
  repos.settings.set('sim.provider', 'bridge');
  expect(await shell.request('msfs:scan')).toEqual({ status: 'remote-sim' });
  expect(await shell.request('msfs:scan-folder')).toEqual({ status: 'remote-sim' });
  // Three requests for a folder were made but only two dialogs opened: the refusal comes before
  // the player is asked.
  expect(shell.fileDialogs).toEqual([{ title }, { title }]);
});

describe('MSFS', () => {
  // `below` goes between the aircraft's folder and the file, for packages that keep `aircraft.cfg`
  // deeper down.
  const cfg = (packageName: string, below = '', community = 'Community') =>
    `Packages/${community}/${packageName}/SimObjects/Airplanes/one/${below}aircraft.cfg`;
  const designated = (code: string) => `[GENERAL]\nicao_type_designator = ${code}`;

  it('finds both Community folders and sorts out what is in them', async () => {
    const { shell, root, write } = setUp('msfs');
    const userCfg = `Version 66\r\n  InstalledPackagesPath "${join(root, 'Packages')}"\r\n`;
    // Both `UserCfg.opt` files name the same packages folder, which must not be scanned twice. The
    // last entry makes `aircraft.cfg` itself a folder, so that reading it fails.
    write({
      'Roaming/Microsoft Flight Simulator 2024/UserCfg.opt': userCfg,
      'Roaming/Microsoft Flight Simulator/UserCfg.opt': userCfg,
      'Packages/Community/readme.txt': '',
      [cfg('a-by-name')]: '[GENERAL]\nicao_manufacturer=Cessna\nicao_model=172',
      [cfg('b-by-designator')]:
        '; notes\r\n[ General ]\r\nICAO_Type_Designator = "c172" ; the type\r\nicao_type_designator = B738',
      [cfg('suggested', 'common/config/')]:
        `${designated('"TT:AIRCRAFT.ICAO"')}\n[FLTSIM.0]\nui_manufacturer=Pilatus\nui_type=PC-24`,
      [cfg('own-number')]: `${designated('"142"')}\nicao_manufacturer=BAe\nicao_model=B462`,
      [cfg('ambiguous')]: '[GENERAL]\nicao_manufacturer=Boeing\nicao_model=737',
      [cfg('livery')]: `[VARIATION]\nbase_container = "..\\base"\n${designated('B744')}`,
      [cfg('traffic')]: `${designated('B744')}\n[FLTSIM.0]\nisAirTraffic=1\n[FLTSIM.1]\nisUserSelectable=0`,
      [cfg('paint', '', 'Community2024')]: '[LIVERY]\nbase_container = "..\\base"',
      [cfg('also-traffic', '', 'Community2024')]:
        `${designated('E75S')}\n[FLTSIM.0]\nisAirTraffic=1\nisUserSelectable=1`,
      [cfg('modular')]: '[GENERAL]',
      [cfg('modular', 'attachments/maker/short/config/')]: designated('A20N'),
      [cfg('modular', 'presets/maker/long/config/')]: designated('A21N'),
      [`${cfg('unreadable')}/is-a-folder`]: '',
    });
    // Only the date stands still; timers and file access stay real. The progress check below
    // relies on no time passing and expects just the first and last report.
    vi.useFakeTimers({ toFake: ['Date'] });

    // C172 is listed once, under the package with the designator, as an exact match outranks one
    // by name. "142" is no known type, so that package is matched by its model, B462. "Boeing 737"
    // does not fit exactly one type and stays unknown. `also-traffic` counts as an aircraft
    // because the player may select it.
    expect(await shell.request('msfs:scan')).toEqual({
      status: 'ok',
      result: {
        scannedPaths: [join(root, 'Packages', 'Community'), join(root, 'Packages', 'Community2024')],
        matches: [
          { code: 'A20N', confidence: 'exact', packageName: 'modular', title: 'A20N' },
          { code: 'A21N', confidence: 'exact', packageName: 'modular', title: 'A21N' },
          { code: 'BA46', confidence: 'exact', packageName: 'own-number', title: 'BAe B462' },
          { code: 'C172', confidence: 'exact', packageName: 'b-by-designator', title: 'C172' },
          { code: 'E175', confidence: 'exact', packageName: 'also-traffic', title: 'E75S' },
          { code: 'PC24', confidence: 'suggested', packageName: 'suggested', title: 'Pilatus PC-24' },
        ],
        unknown: [{ packageName: 'ambiguous', title: 'Boeing 737', designator: null }],
        liveriesSkipped: 2,
        aiTrafficSkipped: 1,
      },
    });
    // The 12 are the eleven package folders and readme.txt.
    expect(shell.pushed('msfs:scan-progress').flat()).toEqual([
      { scanned: 0, total: 12 },
      { scanned: 12, total: 12 },
    ]);
  });

  it('goes on past an add-on with an endless name', async () => {
    const { write, scanPicked } = setUp('msfs');
    // A model name of 100,000 digits must neither stall the name matching nor keep the next
    // package from being found.
    const endless = `[GENERAL]\nicao_manufacturer=Boeing\nicao_model=${'7'.repeat(100_000)}`;
    write({ [cfg('endless')]: endless, [cfg('jet')]: designated('B738') });
    expect(await scanPicked('Packages')).toMatchObject({
      result: { matches: [{ code: 'B738' }], unknown: [{ packageName: 'endless' }] },
    });
  });

  // Picking the parent covers both Community folders, while picking one of them leaves out its
  // neighbour, and with it the A380.
  it.each([
    ['Packages', ['A380', 'B738']],
    ['Packages/Community', ['B738']],
  ])('scans the picked folder %s', async (folder, codes) => {
    const { write, scanPicked } = setUp('msfs');
    write({ [cfg('jet')]: designated('B738'), [cfg('giant', '', 'Community2024')]: designated('A388') });
    expect(await scanPicked(folder)).toMatchObject({ result: { matches: codes.map((code) => ({ code })) } });
  });
});

describe('X-Plane', () => {
  // Starts with the three header lines that the reader demands; without them a file is not taken
  // for an aircraft.
  const acf = (...properties: string[]) =>
    ['I', '1200 Version', 'ACF', '', ...properties.map((line) => `P ${line}`)].join('\r\n');
  // The repeated piece is 32 bytes long, so 32 of them make one KiB. The first line lacks its "P
  // ", which `acf` adds.
  const padding = (kib: number) =>
    `_part/0/_geo_xyz 0.0000000000${'\r\nP _part/0/_geo_xyz 0.000000000'.repeat(kib * 32)}`;

  it('walks the listed installation, within its limits and past a looping link', async () => {
    const { shell, root, write } = setUp('xplane');
    const aircraft = join(root, 'XP', 'Aircraft');
    // The list of installations holds a missing folder, a blank line and the same folder in
    // another case, yet one path may remain. In split.acf the text before the designator takes
    // 65,534 bytes, so the first read ends after "KO" and "DI" comes with the next.
    write({
      'Local/x-plane_install_12.txt': `${join(root, 'gone')}\n  \n${join(root, 'XP')}\r\n${join(root, 'xp')}\n`,
      'XP/Aircraft/bare.acf': acf(),
      'XP/Aircraft/Jets/737/b738.ACF': acf(
        padding(1800),
        'acf/_ICAO b738',
        padding(90),
        'acf/_descrip Jet',
        padding(90),
        'acf/_manufacturer Boeing',
        'acf/_name 737',
      ),
      'XP/Aircraft/Jets/737/Liveries/red/inside.acf': acf('acf/_ICAO A320'),
      'XP/Aircraft/Jets/737/Liveries/.hidden/paint.png': '',
      'XP/Aircraft/Jets/737/._b738.acf': acf('acf/_ICAO A319'),
      'XP/Aircraft/Jets/x/x.acf': acf('acf/_ICAO C750', 'acf/_manufacturer Cessna', 'acf/_name Citation X'),
      'XP/Aircraft/Jets/pc24/pc24.acf': acf('acf/_ICAO TOOLONG24', 'acf/_manufacturer Pilatus', 'acf/_name PC-24'),
      // Its designator straddles the end of the first 64 KiB read.
      'XP/Aircraft/split.acf': acf('x'.repeat(64 * 1024 - 42), 'acf/_ICAO KODI'),
      'XP/Aircraft/Jets/text.acf': 'P acf/_ICAO A321',
      'XP/Aircraft/1/2/3/4/5/6/7/8/found.acf': acf('acf/_ICAO C172'),
      'XP/Aircraft/1/2/3/4/5/6/7/8/9/too-deep.acf': acf('acf/_ICAO C182'),
    });
    // The link leads back to the folder where the walk began, which has been visited by then.
    // Windows lets ordinary users create a junction, and other systems ignore the type.
    symlinkSync(aircraft, join(aircraft, 'Jets', 'loop'), 'junction');

    // "TOOLONG24" has nine characters where seven are allowed, so that aircraft is matched by name
    // instead. C750 is a valid designator without a type in this catalogue. text.acf has no header
    // and is missing even from the unknown ones. Of the two livery folders the hidden one is not
    // counted, and the A320 inside the other is not found.
    expect(await shell.request('msfs:scan')).toEqual({
      status: 'ok',
      result: {
        scannedPaths: [aircraft],
        matches: [
          { code: 'B738', confidence: 'exact', packageName: 'Jets/737', title: 'Boeing 737' },
          { code: 'C172', confidence: 'exact', packageName: '1/2/3/4/5/6/7/8', title: 'C172' },
          { code: 'KODIAK', confidence: 'exact', packageName: '.', title: 'KODI' },
          { code: 'PC24', confidence: 'suggested', packageName: 'Jets/pc24', title: 'Pilatus PC-24' },
        ],
        unknown: [
          { packageName: '.', title: '.', designator: null },
          { packageName: 'Jets/x', title: 'Cessna Citation X', designator: 'C750' },
        ],
        liveriesSkipped: 1,
        aiTrafficSkipped: 0,
      },
    });
  });

  // The installation, its Aircraft folder and a folder directly below that are accepted. An
  // aircraft's own folder is not, although it holds an aircraft file.
  it.each([
    ['XP', 'ok'],
    ['XP/Aircraft', 'ok'],
    ['XP/Aircraft/Jets', 'ok'],
    ['XP/Aircraft/Jets/737', 'no-install'],
  ])('answers the picked folder %s with %s', async (folder, status) => {
    const { write, scanPicked } = setUp('xplane');
    write({ 'XP/Aircraft/Jets/737/b738.acf': acf('acf/_ICAO B738') });
    expect((await scanPicked(folder)).status).toBe(status);
  });
});
