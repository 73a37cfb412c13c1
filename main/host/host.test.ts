/*
 * Runs the whole host on an in-memory shell and checks what a player would notice: quitting,
 * damaged files, switching careers, settings, banners, analytics and the debug tools. Most tests
 * start the app, act through its request channels and read the shell's recorded boxes,
 * notifications or HTTP requests. Restarts are played by terminating one app and starting another
 * on the same userDataDir, so files on disk are what carries over. Time is advanced by hand where
 * a test depends on delayed work.
 */
import {
  copyFileSync,
  existsSync,
  mkdirSync,
  readFileSync,
  renameSync,
  rmdirSync,
  rmSync,
  writeFileSync,
} from 'node:fs';
import { join } from 'node:path';
import Database from 'better-sqlite3';
import { describe, expect, it, onTestFinished, vi } from 'vitest';
import { MEMBERS } from '#api/table.ts';
import { NEW_PILOT } from '#main/career/testing/CareerHarness.ts';
import { postCharter } from '#main/career/testing/sampleJobs.ts';
import { flyHeldLeg } from '#main/monitoring/testing/flyHeldLeg.ts';
import { installMemoryShell, type MemoryShell } from '#main/platform/memory/MemoryShell.ts';
import { SimManager } from '#main/sim/SimManager.ts';
import { maybeAutoBackup } from '#main/store/backups.ts';
import { careerFiles, getDatabase } from '#main/store/careerFile.ts';
import { WALK_DELAY_MS } from '#main/store/DamageWatch.ts';
import { foldInLogs } from '#main/store/foldInLogs.ts';
import { getAppDatabase } from '#main/store/installation/appDatabase.ts';
import { zeroPage } from '#main/store/testing/badSector.ts';
import { loggedFlight } from '#main/store/testing/samples.ts';
import { closeTestCareer } from '#main/store/testing/testCareer.ts';
import { readPilotSummary, withCareerFile } from '#main/store/transfer/pilotSummary.ts';
import { MINUTE_MS } from '#shared/math/durations.ts';
import { BUILD_SETTINGS } from '#shared/settings/buildSettings.ts';
import { startHost } from './startHost.ts';
import { startTestApp, type TestApp } from './testing/testApp.ts';

const REQUESTS = MEMBERS.filter((member) => member.kind === 'request');

/**
 * Puts the leg in the air by setting its status directly, since these tests need the state and not
 * the flying.
 */
async function startWithLegInAir() {
  const app = await startTestApp();
  await app.request('pilot:create', NEW_PILOT);
  const flight = await app.request('active-flight:accept', { contractId: postCharter(app.repos), travelConsent: true });
  app.repos.activeFlight.setStatus('in_flight');
  return { ...app, flight };
}

describe('the channel table', () => {
  it('has every request answered by a development build', async () => {
    const { shell } = await startTestApp();
    // Both sides are sorted because the order of registration does not matter. Equality catches a
    // channel without a handler and a handler that the table does not know.
    expect(shell.router.channels.sort()).toEqual(REQUESTS.map(({ channel }) => channel).sort());
  });

  it('leaves the development requests, and only those, out of a release build', async () => {
    const { shell } = await startTestApp({ isDevelopment: false });
    const released = REQUESTS.filter(({ developmentOnly }) => !developmentOnly).map(({ channel }) => channel);
    expect(shell.router.channels.sort()).toEqual(released.sort());
    // Checks the table itself: a channel that sounds like a development tool but was not marked
    // developmentOnly would show up here.
    expect(released.filter((channel) => /debug|adjust|sample|replay|logbook:clear/.test(channel))).toEqual([]);
  });
});

describe('quitting', () => {
  it('asks only while a leg is in the air, and only until the player agrees', async () => {
    const { shell, flight } = await startWithLegInAir();
    // No button has been queued, so the box answers with staying and the quit is refused.
    expect(await shell.quit()).toBe(false);
    expect(shell.messageBoxes).toMatchObject([{ message: `${flight.callsign} is still airborne.`, defaultId: 1 }]);

    shell.pressedButtons.push('Close anyway');
    await shell.request('window:close');
    // The request may return before the window has gone, hence the wait.
    await vi.waitFor(() => expect(shell.window).toBeNull());
    expect(await shell.quit()).toBe(true);
    // One box for the refused attempt and one for the agreed one. The last quit added none.
    expect(shell.messageBoxes).toHaveLength(2);
  });

  it('stops every service although one of them fails to stop', async () => {
    const { shell, trackRecorder, foqaTracker } = await startTestApp();
    // The recorder's failure comes before the tracker's turn, so the later stop is reached only if
    // the error is contained.
    vi.spyOn(trackRecorder, 'stop').mockImplementation(() => {
      throw new Error('disk I/O error');
    });
    const laterStop = vi.spyOn(foqaTracker, 'stop');
    expect(await shell.quit()).toBe(true);
    expect(laterStop).toHaveBeenCalledOnce();
  });
});

describe('a damaged career file', () => {
  // Looks up the path when called, so it removes the backups of whichever career is open at that
  // moment.
  const removeBackups = () => rmSync(careerFiles().backups, { recursive: true });

  // Leaves behind a user data directory whose career file is ruined, for a second start to find.
  async function damage(backUp: boolean): Promise<string> {
    const { shell, request } = await startTestApp();
    await request('pilot:create', NEW_PILOT);
    if (!backUp) removeBackups();
    shell.terminate();
    // Plain text of 7,000 characters, so the file lacks the header by which SQLite knows its own
    // databases.
    writeFileSync(join(shell.userDataDir, 'velantra.db'), 'not a database'.repeat(500));
    return shell.userDataDir;
  }

  it('is restored from its backup, with a notice', async () => {
    const { shell, request } = await startTestApp({ userDataDir: await damage(true) });
    expect(shell.messageBoxes).toMatchObject([{ title: 'Career restored from a backup' }]);
    expect(await request('pilot:get')).toMatchObject({ name: NEW_PILOT.name });
  });

  it('leaves the other careers within reach when there is no backup', async () => {
    const first = await startTestApp();
    await first.request('careers:create', { slot: 2, pilot: NEW_PILOT, tutorialSeen: [] });
    // Creating the second career also opened it, so these are the paths of slot 2. They have to be
    // fetched before the app is terminated.
    const { database } = careerFiles();
    removeBackups();
    first.shell.terminate();
    zeroPage(database, 'pilot_license');

    const { shell, repos } = await startTestApp({ userDataDir: first.shell.userDataDir });
    expect(shell.messageBoxes).toMatchObject([{ message: expect.stringContaining('slot 2 could not be read') }]);
    // Slot 2 was the open one, so slot 1 being active shows that start-up moved to the readable
    // career.
    expect(repos.careers.active()?.slot).toBe(1);
  });

  // Fills the logbook, makes or removes the backup, then wipes one page of the table and starts
  // again. The order matters: the backup has to be taken while the file is still whole.
  async function startWithBadLogbookPage(which: 'first' | 'last', backUp: boolean) {
    const { shell, request, repos } = await startTestApp();
    await request('pilot:create', NEW_PILOT);
    // The table has to span several pages, or its first and last page would be the same one.
    for (let flight = 0; flight < 200; flight++) repos.flightLog.insert(loggedFlight());
    if (backUp) maybeAutoBackup(getDatabase(), 200);
    else removeBackups();
    shell.terminate();
    zeroPage(join(shell.userDataDir, 'velantra.db'), 'flight_log', which);
    return startTestApp({ userDataDir: shell.userDataDir });
  }

  it('stays open as it is, with a notice, when there is no backup and its pilot can be read', async () => {
    // Damage on the first page is met during start-up itself, unlike damage on the last page in
    // the next test.
    const { shell, request } = await startWithBadLogbookPage('first', false);
    expect(shell.messageBoxes).toMatchObject([{ detail: expect.stringContaining('no backup to restore') }]);
    expect(await request('pilot:get')).toMatchObject({ name: NEW_PILOT.name });
  });

  // The bad page is met either by the background check within a minute of advanced time or by two
  // logbook requests at once. Those may reject, so allSettled waits for both, and the two failures
  // must still lead to a single box.
  it.each<[string, (app: TestApp) => Promise<unknown>]>([
    ['the background check', () => vi.advanceTimersByTimeAsync(MINUTE_MS)],
    ['a screen', ({ request }) => Promise.allSettled([request('logbook:list'), request('logbook:list')])],
  ])('whose bulk start-up does not read is found by %s, and restored at the next start', async (_, meet) => {
    const app = await startWithBadLogbookPage('last', true);
    // Start-up did not touch the last page, so nothing has been reported yet.
    expect(app.shell.messageBoxes).toEqual([]);
    await meet(app);
    expect(app.shell.messageBoxes).toMatchObject([{ detail: expect.stringContaining('Restart Velantra') }]);
    app.shell.terminate();

    const { shell, request } = await startTestApp({ userDataDir: app.shell.userDataDir });
    expect(shell.messageBoxes).toMatchObject([{ title: 'Career restored from a backup' }]);
    // All 200 flights were logged before the backup was taken, so none may be missing.
    expect(await request('logbook:list')).toHaveLength(200);
  });

  it('does not come of losing the log after a flight that ended during the background check', async () => {
    const { request, repos } = await startTestApp();
    await request('pilot:create', NEW_PILOT);
    // Brings the background check to its start, so that the following writes fall into its run.
    await vi.advanceTimersByTimeAsync(WALK_DELAY_MS);
    for (let flight = 0; flight < 50; flight++) repos.flightLog.insert(loggedFlight());
    repos.pilot.adjustXp(1000);
    foldInLogs();
    // Copies the main file without its write-ahead log. The pilot can be read from the copy only
    // if foldInLogs has moved the changes into the main file.
    const copy = `${careerFiles().database}.copy`;
    copyFileSync(careerFiles().database, copy);
    expect(withCareerFile(copy, readPilotSummary)).toMatchObject({ name: NEW_PILOT.name });
  });

  it('leaves the player a slot to begin in when it is the only one and has no backup', async () => {
    const { shell, request } = await startTestApp({ userDataDir: await damage(false) });
    expect(shell.messageBoxes).toMatchObject([{ message: expect.stringContaining('made room for a new one') }]);
    await request('pilot:create', NEW_PILOT);
    const { careers } = await request('careers:overview');
    // The damaged career keeps its place in the list, marked unreadable, and the new pilot goes to
    // slot 2.
    expect(careers).toMatchObject([{ unreadable: 'The career file is damaged.' }, { slot: 2, active: true }]);
  });
});

describe('a career that fails to open, beside another', () => {
  // Leaves two careers on disk with slot 1 active. A pilot is created only in slot 2, which later
  // tells the two apart.
  async function closeBesideAnother() {
    const { shell, request, repos } = await startTestApp();
    const { id = '' } = repos.careers.active() ?? {};
    await request('careers:create', { slot: 2, pilot: NEW_PILOT, tutorialSeen: [] });
    // Creating slot 2 opened it, so the first career has to be chosen again before the app ends.
    await request('careers:switch', id);
    shell.terminate();
    return { userDataDir: shell.userDataDir, file: join(shell.userDataDir, 'velantra.db') };
  }

  it('ends start-up with a logged error while the system withholds its file, and opens afterwards', async () => {
    const { userDataDir, file } = await closeBesideAnother();
    renameSync(file, `${file}.away`);
    // A directory in the file's place makes opening fail while the career itself lies unharmed
    // under another name.
    mkdirSync(file);
    const shell = installMemoryShell({ userDataDir });
    // Null means that start-up gave up. It must not move on to the other career, because this
    // failure may pass.
    expect(await startHost(shell)).toBeNull();
    expect(shell).toMatchObject({ exitCode: 1, errorBoxes: [{ title: 'Velantra, Database initialisation failed' }] });
    // Matches the form of a log record: the time in brackets, then the stage on the same line,
    // then the message.
    expect(readFileSync(join(userDataDir, 'fatal.log'), 'utf8')).toContain('] Database initialisation\n');
    closeTestCareer();

    rmdirSync(file);
    renameSync(`${file}.away`, file);
    // Slot 1 is still the active career, so the failed start changed nothing about the choice.
    expect((await startTestApp({ userDataDir })).repos.careers.active()?.slot).toBe(1);
  });

  it('leaves the other within reach when trying again would not help', async () => {
    const { userDataDir, file } = await closeBesideAnother();
    // The file stays a valid database but lacks a table that is needed, so a retry would meet the
    // same error.
    new Database(file).exec('DROP TABLE airport').close();
    const { shell, request } = await startTestApp({ userDataDir });
    expect(shell.messageBoxes).toMatchObject([{ detail: expect.stringContaining('no such table') }]);
    // Slot 1 never got a pilot, so finding one here proves that slot 2 was opened.
    expect(await request('pilot:get')).toMatchObject({ name: NEW_PILOT.name });
  });
});

// SQLite accepts a file of zero length as a new, empty database, so the second case gives no error
// on opening and has to be noticed in another way.
it.each([
  ['damaged', (file: string) => zeroPage(file, 'app_settings')],
  ['cut to nothing', (file: string) => writeFileSync(file, '')],
])('says so when the installation’s settings are %s', async (_, mishap) => {
  const { shell } = await startTestApp();
  shell.terminate();
  mishap(join(shell.userDataDir, 'app.db'));
  const restarted = await startTestApp({ userDataDir: shell.userDataDir });
  expect(restarted.shell.messageBoxes).toMatchObject([{ title: 'Settings started afresh' }]);
});

// Goes from one career to a second and back. The second must show nothing of the first, and the
// first must come back complete and still able to be flown.
it('carries nothing from one career into the next', async () => {
  const app = await startTestApp();
  const { request, repos } = app;
  await request('pilot:create', NEW_PILOT);
  await request('active-flight:accept', { contractId: postCharter(repos), travelConsent: true });
  await request('logbook:insert-sample');
  const first = {
    id: repos.careers.active()?.id ?? '',
    mail: await request('inbox:list', 'mail'),
    occ: await request('occ:get'),
  };

  await request('careers:create', { slot: 2, pilot: { ...NEW_PILOT, name: 'Bo Lind' }, tutorialSeen: [] });
  expect(await request('active-flight:get')).toBeNull();
  expect(await request('logbook:list')).toEqual([]);
  expect(await request('flight-trail:get')).toEqual([]);
  // The state has to differ after the switch, as a leftover of the first career would be equal.
  expect((await request('occ:get')).state).not.toBe(first.occ.state);
  // Guards the loop below, which would pass without checking anything if the first career had no
  // mail.
  expect(first.mail).not.toEqual([]);
  for (const { id } of first.mail) expect(await request('inbox:get', id)).toBeNull();

  await request('careers:switch', first.id);
  expect(await request('active-flight:get')).not.toBeNull();
  // The one entry is the sample flight inserted before the switch.
  expect(await request('logbook:list')).toHaveLength(1);
  // The leg accepted before the switch is now flown to its end, and a track of more than ten
  // points shows that recording started again.
  const { flightLogId } = await flyHeldLeg(app, { speed: 100 });
  expect((await request('logbook:get', flightLogId))?.track.length).toBeGreaterThan(10);
});

it('lets go of a career that is left while the background check is reading it', async () => {
  const { request } = await startTestApp();
  // Taken before the switch, because careerFiles() names the files of the open career.
  const { database } = careerFiles();
  // Advances to the moment at which the check begins, so the switch happens while it holds the
  // file.
  await vi.advanceTimersByTimeAsync(WALK_DELAY_MS);
  await request('careers:create', { slot: 2, pilot: NEW_PILOT, tutorialSeen: [] });
  // Only the last connection to close removes the log, and Windows neither moves nor deletes a file that is open.
  expect(existsSync(`${database}-wal`)).toBe(false);
});

it("reconnects when the player switches to another simulator's career, and only then", async () => {
  const { request, repos, simManager } = await startTestApp();
  const createCareer = async (slot: 2 | 3) => {
    await request('careers:create', { slot, pilot: NEW_PILOT, tutorialSeen: [] });
    return repos.careers.active()?.id ?? '';
  };
  const onMsfs = repos.careers.active()?.id ?? '';
  const alsoOnMsfs = await createCareer(2);
  const onXPlane = await createCareer(3);
  // Slot 3 is open here, so this career alone moves to the other simulator.
  await request('settings:set', 'sim.simulator', 'xplane');

  // The spy is set after the setting was changed, so that change is not counted.
  const applied = vi.spyOn(simManager, 'applyConfig');
  // Three switches but two reconnections: slot 3 to slot 1 changes the simulator, slot 1 to slot 2
  // does not, and slot 2 to slot 3 changes it back.
  for (const id of [onMsfs, alsoOnMsfs, onXPlane]) await request('careers:switch', id);
  // Advancing by zero lets work that is already due finish before the calls are counted.
  await vi.advanceTimersByTimeAsync(0);
  expect(applied.mock.calls.map(([{ kind }]) => kind)).toEqual(['simconnect', 'xplane']);
  expect(await request('sim:get-state')).toMatchObject({ status: 'connected', simulator: 'xplane' });
});

it('logs a link that the system cannot open instead of failing', async () => {
  const { shell } = await startTestApp();
  const warned = vi.spyOn(console, 'warn');
  shell.openExternal = () => Promise.reject(new Error('no browser'));
  // Calls the window's hook directly, as the shell would when a link is followed. The hook's
  // result is not awaited, so the warning is waited for.
  shell.windowHooks?.linkFollowed('https://example.test', 'window-open');
  await vi.waitFor(() => expect(warned).toHaveBeenCalledWith('[window-open] refused:', 'no browser'));
});

describe('waking up', () => {
  it.each(['resume', 'unlock-screen'] as const)('renews the link to the simulator on %s', async (notice) => {
    const { shell, simulator } = await startTestApp();
    // Replaced by an empty mock, so that the call is counted without a real reconnection.
    simulator.reconnectNow = vi.fn();
    shell.emit(notice);
    expect(simulator.reconnectNow).toHaveBeenCalledOnce();
  });
});

describe('settings', () => {
  it('lets a release window write installation keys and the tour key only, as text', async () => {
    const { shell, request } = await startTestApp({ isDevelopment: false });
    expect(await request('settings:set', 'tutorial.seen_steps', '["a"]')).toMatchObject({
      'tutorial.seen_steps': '["a"]',
    });
    await expect(request('settings:set', 'charter.refreshes', '')).rejects.toThrow(
      'charter.refreshes is not a setting that can be changed from here.',
    );
    // Goes through the router with raw arguments, because the value must arrive as a number for
    // the check on text to apply.
    await expect(shell.router.answer('settings:set', ['display.theme', 1])).rejects.toThrow(
      'A value for display.theme must be text.',
    );
  });

  it('makes a change take effect at once', async () => {
    const { shell, request, repos, simManager } = await startWithLegInAir();
    await request('settings:set', 'power.prevent_sleep', 'on');
    expect(shell.displaySleepBlocks).toBe(1);
    // Deleting the setting must release the block as well, not just leave it until the next
    // change.
    await request('settings:delete', 'power.prevent_sleep');
    expect(shell.displaySleepBlocks).toBe(0);

    const applied = vi.spyOn(simManager, 'applyConfig');
    await request('settings:set', 'sim.simulator', 'xplane');
    expect(repos.careers.active()?.simulator).toBe('xplane');
    // The choice is stored with the active career and reaches the simulator link once, without a
    // restart.
    expect(applied).toHaveBeenCalledExactlyOnceWith({ kind: 'xplane', port: 8086 });
  });
});

describe('desktop banners', () => {
  it('gathers a burst into one, and obeys the switches and the focus', async () => {
    const { shell, request, notifier } = await startTestApp();
    // Pushes a number of messages, lets the gathering time run out and takes the banners shown.
    // Emptying the list with splice keeps one burst from appearing in the next result.
    const burst = (count: number, source: 'mail' | 'occ' = 'mail') => {
      for (let n = 1; n <= count; n++) notifier.push(source, `Sender ${n}`, 'Subject');
      vi.advanceTimersByTime(4_000);
      return shell.notifications.splice(0);
    };
    // The window still has the focus here, so no banner is due.
    expect(burst(1)).toEqual([]);
    shell.focused = false;
    await request('settings:set', 'notifications.native_occ', 'off');
    // The switch for OCC silences that source alone, as the mail burst after it shows.
    expect(burst(1, 'occ')).toEqual([]);
    expect(burst(1)).toEqual([{ title: 'Sender 1', body: 'Subject' }]);
    // Four senders are named and the remaining two are counted, so six messages fill five lines.
    expect(burst(6)).toEqual([{ title: '6 new messages', body: 'Sender 1\nSender 2\nSender 3\nSender 4\nand 2 more' }]);
  });
});

describe('analytics', () => {
  const posted = (shell: MemoryShell) => shell.httpRequests.map(({ init }) => JSON.parse(String(init.body)));

  it('sends nothing from a build without the service', async () => {
    const { shell, request } = await startTestApp();
    await request('analytics:debug-send', 'Career.levelUp');
    expect(shell.httpRequests).toEqual([]);
  });

  it('does not end a start-up at which it can neither count the hours nor write', async () => {
    const first = await startTestApp();
    await first.request('pilot:create', NEW_PILOT);
    // Each value fits a signed 64-bit integer, whose limit is about 9.22e18, but their sum of
    // 1.8e19 does not, so adding up the hours fails.
    for (const blockMinutes of [9e18, 9e18]) first.repos.flightLog.insert(loggedFlight({ blockMinutes }));
    first.shell.terminate();

    const shell = installMemoryShell({ userDataDir: first.shell.userDataDir });
    onTestFinished(() => shell.terminate());
    // Blocks writes to the installation's database before the host starts, so both troubles meet
    // in the same start-up.
    getAppDatabase().pragma('query_only = ON');
    expect(await startHost(shell, () => new SimManager(first.simulator.managerOptions))).not.toBeNull();
  });

  it('reports an unclean exit, and without consent only the launch', async () => {
    // BUILD_SETTINGS is one shared object, so its values are copied and put back afterwards, or
    // later tests would run with the service switched on.
    const unset = { ...BUILD_SETTINGS };
    Object.assign(BUILD_SETTINGS, { analyticsUrl: 'https://signals.test', analyticsAppId: 'APP' });
    onTestFinished(() => void Object.assign(BUILD_SETTINGS, unset));
    const crashed = await startTestApp();
    // With closeSession doing nothing, the session is never marked as ended, and the next start
    // takes it for a crash.
    vi.spyOn(crashed.analytics, 'closeSession').mockReturnValue();
    crashed.shell.terminate();

    const { shell, request } = await startTestApp({ userDataDir: crashed.shell.userDataDir });
    // Not an event that the service accepts, so it is turned away while consent still stands.
    await shell.router.answer('analytics:track', [{ type: 'Pilot.named', dimensions: {} }]);
    await request('settings:set', 'analytics.enabled', 'off');
    await request('analytics:debug-send', 'Career.levelUp');
    await request('analytics:debug-send', 'App.launched');

    const { installId, recent } = await request('analytics:debug-state');
    // The crash and the launch come from start-up, the second launch from the debug request. The
    // level-up is missing because consent was withdrawn before it.
    expect(posted(shell).map(({ type }) => type)).toEqual(['App.crashed', 'App.launched', 'App.launched']);
    expect(JSON.stringify(posted(shell))).not.toContain(installId);
    // The list runs from newest to oldest. Position 0 is the last launch, followed by the
    // suppressed level-up, the rejected event and one posted at start-up.
    expect(recent.slice(1, 4).map(({ outcome }) => outcome)).toEqual(['suppressed', 'rejected', 'failed']);
  });
});

it('stages results and trips without touching the career, and grants a rating for real', async () => {
  const { shell, request } = await startTestApp();
  const pilot = await request('pilot:create', NEW_PILOT);
  await request('debug:checkride', { passed: false });
  const failedLines = shell.pushed('flight-completed')[0]?.[0].checkride?.lines.filter(({ failed }) => failed);
  // These are the two lines whose staged scores, 45 and 0, fall below the standard.
  expect(failedLines?.map(({ key }) => key)).toEqual(['landing', 'speed']);
  expect(
    (await request('debug:positioning', { fromIcao: 'EHAM', toIcao: 'KJFK', coverage: 'self' })).cost,
  ).toBeGreaterThan(0);
  // Compared with the pilot as created, so neither the staged check ride nor the trip at the
  // pilot's own cost left a mark.
  expect(await request('pilot:get')).toEqual(pilot);

  const notHeld = async () => (await request('debug:rating-groups')).map(({ groupKey }) => groupKey);
  // Checked before the grant too, as otherwise its absence afterwards would prove nothing.
  expect(await notHeld()).toContain('family:airbus-a320');
  await request('debug:grant-rating', 'family:airbus-a320');
  expect(await notHeld()).not.toContain('family:airbus-a320');
  expect((await request('debug:info')).tables).toContainEqual({ name: 'pilot', rows: 1 });
});
