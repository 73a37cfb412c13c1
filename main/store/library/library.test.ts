/*
 * Runs the whole program against a small HTTP server on the loopback address that offers an export
 * of the program's own career. The tests change the server's file map to stage a good catalogue, a
 * broken one or a bad download, then look at the result through the same requests the user
 * interface makes. They cover listing, starting, recovery after a reset and refusal.
 */
import { once } from 'node:events';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import { expect, it, onTestFinished, vi } from 'vitest';
import { NEW_PILOT } from '#main/career/testing/CareerHarness.ts';
import { postCharter } from '#main/career/testing/sampleJobs.ts';
import { startTestApp } from '#main/host/testing/testApp.ts';
import { DAY_MS } from '#shared/math/durations.ts';
import type { PilotIdentity } from '#shared/pilot/pilot.ts';
import { maybeAutoBackup } from '../backups.ts';
import { careerFiles, getDatabase } from '../careerFile.ts';
import { loggedFlight } from '../testing/samples.ts';
import { exportCareer } from '../transfer/exportCareer.ts';
import { sha256Of } from './libraryFile.ts';

type StartedApp = Awaited<ReturnType<typeof startWithServer>>;

/** The program with one career of its own, and a loopback library server that offers a copy of that career. */
async function startWithServer({ briefed = true } = {}) {
  // Only the date is faked and stands still, which allows exact comparisons with `Date.now()`.
  // Real timers keep running for the HTTP traffic.
  vi.useFakeTimers({ toFake: ['Date'] });
  const app = await startTestApp();
  await app.request('pilot:create', NEW_PILOT);
  // 1830 minutes and 12 flights, which the dossier later reports as 31 hours over 12 flights.
  app.repos.pilot.setPriorExperience(1_830, 12);
  if (briefed) await app.request('active-flight:accept', { contractId: postCharter(app.repos), travelConsent: true });
  const archive = readFileSync(exportCareer(app.repos, join(app.shell.userDataDir, 'source.vlcareer')).path);
  // Dated one day back, so a start has to move the career's dates forward by exactly `DAY_MS`.
  const entry = {
    id: 'ada',
    file: 'ada.vlcareer',
    sha256: sha256Of(archive),
    schemaVersion: 1,
    generatedAt: Date.now() - DAY_MS,
    bio: 'Ada grew up beside a grass strip.',
    portrait: 'ada.jpg',
  };
  const files = new Map<string, string | Buffer>([
    ['/ada.vlcareer', archive],
    ['/portraits/ada.jpg', 'face'],
  ]);
  // Replaces the served catalogue, so a test can call it again with other entries.
  const list = (...careers: unknown[]) => files.set('/index.json', JSON.stringify({ careers }));
  list(entry);

  // The query string is cut off before the lookup, and a path missing from the map answers 404.
  // Port 0 lets the system pick a free port, which is why the address is read only after the
  // server listens.
  const server = createServer((request, response) => {
    const body = files.get(request.url?.replace(/\?.*/, '') ?? '');
    response.writeHead(body ? 200 : 404).end(body);
  }).listen(0, '127.0.0.1');
  await once(server, 'listening');
  vi.stubEnv('VL_CAREER_LIBRARY_URL', `http://127.0.0.1:${(server.address() as AddressInfo).port}/`);
  // Requests to the loopback server really go out; every other host fails as if the network were
  // down.
  app.shell.respond = (url, init) => (url.hostname === '127.0.0.1' ? fetch(url, init) : Response.error());
  onTestFinished(() => {
    server.close();
    vi.unstubAllEnvs();
  });
  const start = (identity?: PilotIdentity, slot: 'open' | 2 = 2) =>
    app.request('career-library:start', { careerId: 'ada', slot, tutorialSeen: ['welcome'], identity });
  return { ...app, entry, files, list, start };
}

it('lists the usable entries of the server, and its last answer once it is out of reach', async () => {
  const { request, entry, files, list } = await startWithServer();
  // Three entries must vanish: the null, the file name that leads out of the folder and the date
  // that is no number. The one with schema version 999 stays listed but needs an update, and its
  // portrait is dropped because the name does not fit the allowed pattern.
  list(
    null,
    entry,
    { ...entry, id: 'escape', file: '../x.vlcareer' },
    { ...entry, id: 'undated', generatedAt: 'soon' },
    { ...entry, id: 'future', schemaVersion: 999, portrait: '../app.db' },
  );
  const downloads = async () => {
    const { careers, offline } = await request('career-library:catalog');
    return { offline, careers: careers.filter(({ source }) => source === 'download') };
  };
  const careers = [
    { id: 'ada', needsUpdate: false, portraitSrc: `data:image/jpeg;base64,${btoa('face')}` },
    { id: 'future', needsUpdate: true, portraitSrc: null },
  ];
  expect(await downloads()).toMatchObject({ offline: false, careers });
  // The server still answers, but with something that is no catalogue. That has to count as
  // offline, with careers and portrait coming from the earlier answer.
  files.clear();
  files.set('/index.json', '{"careers":"none"}');
  expect(await downloads()).toMatchObject({ offline: true, careers });
});

it('starts a downloaded career under the player’s name, with its dates moved and its dossier pinned', async () => {
  const { request, start } = await startWithServer();
  // Read before the start, while the original career is open, as the base for the one-day shift
  // checked below.
  const { createdAt } = (await request('pilot:get')) ?? { createdAt: 0 };
  await start({ name: ' Bo Lind ', avatarId: '02', callsign: ' LIND1 ', nationality: 'SE' });

  expect(await request('pilot:get')).toMatchObject({
    name: 'Bo Lind',
    callsign: 'LIND1',
    createdAt: createdAt + DAY_MS,
  });
  expect((await request('settings:get-all'))['tutorial.seen_steps']).toBe('["welcome"]');
  const [letter] = await request('inbox:list', 'mail');
  expect(letter).toMatchObject({ templateId: 'mail-career-dossier', pinnedAt: Date.now() });
  expect(letter?.body).toContain('Ada grew up beside a grass strip.');
  expect(letter?.body).toContain('Experience: 31 hours over 12 flights');
});

it.each<[string, (app: StartedApp) => Promise<unknown>, string]>([
  ['a new one', ({ request }) => request('pilot:create', { ...NEW_PILOT, name: 'Cy Park' }), 'Cy Park'],
  ['a ready-made one', ({ start }) => start({ ...NEW_PILOT, name: 'Bo Lind' }, 'open'), 'Bo Lind'],
])('brings back no pilot from before a reset once there is %s', async (_, begin, name) => {
  const app = await startWithServer();
  for (let flight = 0; flight < 2; flight++) app.repos.flightLog.insert(loggedFlight());
  // Runs while the old pilot still exists. The name check at the end fails if the restore falls
  // back to a state from before the reset.
  maybeAutoBackup(getDatabase(), 2);
  await app.request('pilot:reset');
  await begin(app);
  // The path is taken while the program runs, and the file is overwritten only after it has ended.
  // The next start in the same folder then finds a damaged career and has to turn to a backup.
  const { database } = careerFiles();
  app.shell.terminate();
  writeFileSync(database, 'not a database');

  const { shell, request } = await startTestApp({ userDataDir: app.shell.userDataDir });
  expect(shell.messageBoxes).toMatchObject([{ title: 'Career restored from a backup' }]);
  expect(await request('pilot:get')).toMatchObject({ name });
});

// Without an accepted charter the dossier cannot be built. The start must still succeed and make
// slot 2 the active one.
it('starts a career that has no briefed flight, without the letter', async () => {
  const { request, start } = await startWithServer({ briefed: false });
  await start();
  expect((await request('careers:overview')).careers.find(({ active }) => active)?.slot).toBe(2);
  expect((await request('inbox:list', 'mail')).map(({ templateId }) => templateId)).not.toContain(
    'mail-career-dossier',
  );
});

const JUNK = Buffer.from('not an archive');
/**
 * One byte more than 8 MiB. Its row lists the matching checksum, so the refusal cannot come from a
 * wrong hash but has to come from the size.
 */
const HUGE = Buffer.alloc(8 * 1024 * 1024 + 1);

it.each<[string, object, Buffer | null]>([
  ['is not in the library', { id: 'other' }, null],
  ['listed without a file', { sha256: undefined }, null],
  ['needs a newer version', { schemaVersion: 999 }, null],
  ['could not be downloaded', { file: 'gone.vlcareer' }, null],
  ['did not match the library', {}, JUNK],
  ['did not match the library', { sha256: sha256Of(HUGE) }, HUGE],
])('refuses a career that "%s" and leaves every slot as it was', async (sentence, change, body) => {
  const { request, shell, entry, files, list, start } = await startWithServer();
  // A checksum set to undefined disappears when the catalogue is turned into JSON, so that row
  // really serves an entry without one.
  list({ ...entry, ...change });
  if (body) files.set('/ada.vlcareer', body);
  const before = await request('careers:overview');
  await expect(start()).rejects.toThrow(sentence);
  expect(await request('careers:overview')).toEqual(before);
  // A refused download must not stay behind in the library folder either, where a later start
  // could pick it up.
  expect(existsSync(join(shell.userDataDir, 'career-library/ada.vlcareer'))).toBe(false);
});
