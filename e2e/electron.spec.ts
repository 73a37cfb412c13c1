/*
 * Drives the program's Electron shell from the outside and checks what the desktop side does:
 * window confinement, permissions, redirects, sleep blocking, shutdown and updates. The fixture
 * hands a test one ElectronProgram on the app's user data directory; `call` reaches the page's
 * api, and `atDesktop` runs a callback with the window, the api and the `desk`, which queues
 * answers and records what happened. Tests that need a leg in the air go through takeOff first.
 * Those that end the program wait for its exit and then read the files it left behind.
 */
import { existsSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import Database from 'better-sqlite3';
import { errorMessage } from '#shared/errorMessage.ts';
import { ElectronProgram } from './support/electron/ElectronProgram.ts';
import { Simulator } from './support/Simulator.ts';
import { test as base, expect } from './support/test.ts';

/**
 * What follows `use` is teardown and runs after a failed test too, so a program that is still
 * running does not outlast its test. The shutdown tests end the program themselves, so `kill` is
 * also reached when the process is already gone.
 */
const test = base.extend<{ program: ElectronProgram }>({
  program: async ({ app }, use) => {
    const program = new ElectronProgram(app.userDataDir);
    await use(program);
    await program.kill();
  },
});

/**
 * Starts a career, parks the simulator, starts the flight and then closes the simulator again.
 * Callers count on the leg outlasting the simulator: the quit test still reads the status
 * `in_flight` afterwards.
 */
async function takeOff(program: ElectronProgram): Promise<void> {
  await program.call((api) => api.careerLibrary.start({ careerId: 'leonor-seixas', slot: 'open', tutorialSeen: [] }));
  const simulator = new Simulator(program);
  await simulator.park();
  await program.call((api) => api.activeFlight.start());
  await simulator.close();
}

/** Both databases were closed, and only after the task that marks the session as ended had written. */
function expectOrderlyShutdown({ userDataDir, output }: ElectronProgram): void {
  expect(output).not.toContain('[shutdown]');
  // SQLite removes the -wal file when the last connection closes properly, so one left behind
  // means a database was still open at the exit. This has to come before the database is opened
  // below, because opening and closing it here could remove the evidence.
  for (const name of ['velantra.db-wal', 'app.db-wal']) expect(existsSync(join(userDataDir, name))).toBe(false);
  const db = new Database(join(userDataDir, 'app.db'));
  // `pluck` makes `get` return the bare column value instead of a row object. A missing row gives
  // undefined, which fails the comparison below.
  const sessionOpen = db.prepare("SELECT value FROM app_settings WHERE key = 'analytics.session_open'").pluck().get();
  db.close();
  expect(sessionOpen).toBe('');
}

test('the Electron shell opens a confined window and serves its page alone', async ({ program }) => {
  // toEqual compares the whole webPreferences object, so an added preference such as
  // nodeIntegration: true fails here as well; only the path of the preload script is left open.
  expect(
    await program.atDesktop(({ window, api }) => [window.state, window.options.webPreferences, api.windowControls]),
  ).toEqual(['normal', { sandbox: true, contextIsolation: true, preload: expect.any(String) }, true]);
  // No larger than the stand-in's screen.
  expect(await program.atDesktop(({ window }) => window.options)).toMatchObject({ width: 1536, height: 816 });

  expect(await program.atDesktop(({ desk }) => desk.dictionaries)).toEqual([]);

  await test.step('an embedded frame gets no answer and no permission', async () => {
    // No career exists yet, so the main frame gets null. That it gets an answer at all shows that
    // the rejection below comes from the frame and not from the request.
    expect(await program.call((api) => api.pilot.get())).toBeNull();
    await expect(
      program.atDesktop(({ window }) => window.runPreload({ isMainFrame: false }).pilot.get()),
    ).rejects.toThrow('Only the main window');
    // The same permission is asked for by the main frame and by an embedded one, and `media` by
    // the main frame, so the expected answers show that both the kind of permission and the frame
    // count.
    const granted = await program.atDesktop(
      ({
        window: {
          webContents: { session },
        },
      }) =>
        Promise.all([
          session.grants('clipboard-sanitized-write', { isMainFrame: true }),
          session.grants('clipboard-sanitized-write', { isMainFrame: false }),
          session.grants('media', { isMainFrame: true }),
        ]),
    );
    expect(granted).toEqual([true, false, false]);
  });

  await test.step('a refusal reads as its own sentence', async () => {
    const file = join(program.userDataDir, 'holiday.jpg');
    writeFileSync(file, 'a photograph');
    // The answer is queued before the import opens its file dialog. The exact comparison below
    // also fails if Electron's own "Error invoking remote method" prefix is left in the message.
    await program.atDesktop(({ desk }, path) => desk.answers.push(path), file);
    const refusal = await program.call((api) => api.careers.inspectImport()).catch(errorMessage);
    expect(refusal).toBe('That is not a Velantra career file.');
  });

  await test.step('a redirect is followed, but not out of HTTPS', async () => {
    // The first redirect stays on HTTPS and the second leaves it, so the HTTPS address must be the
    // last one fetched. allSettled lets the lookup fail without ending the callback, since only
    // the list of fetched addresses matters.
    const fetched = await program.atDesktop(async ({ desk, api }) => {
      desk.redirects.push('https://moved.test/', 'http://plain.test/');
      await api.settings.set('simbrief.pilot_id', '123456');
      await Promise.allSettled([api.simbrief.fetchLatestOfp()]);
      return desk.fetched;
    });
    expect(fetched.at(-1)).toBe('https://moved.test/');
  });

  await test.step("the title bar's requests reach the window", async () => {
    const states = await program.atDesktop(async ({ api: { window: asks }, window }) => {
      const seen = [];
      // The state is read after each request has been answered: the first toggle maximizes, the
      // second restores, and the last request minimizes.
      for (const ask of [asks.toggleMaximize, asks.toggleMaximize, asks.minimize])
        seen.push(await ask().then(() => window.state));
      return seen;
    });
    expect(states).toEqual(['maximized', 'normal', 'minimized']);
  });

  await test.step('a lost page is loaded again, but not over and over', async () => {
    const isBack = await program.atDesktop(async ({ desk, window }) => {
      const seen = [];
      for (const _time of ['first', 'second']) {
        window.losePage();
        // `desk.opened` is read after the loss, and five turns of the event loop give a reload
        // time to happen. In the race, `isLoaded` comes first and wins if it has already resolved;
        // otherwise the plain false wins, so the second loss does not hang the test.
        const isLoaded = desk.opened.then(() => true);
        for (let turn = 0; turn < 5; turn++) await new Promise(setImmediate);
        seen.push(await Promise.race([isLoaded, false]));
      }
      return seen;
    });
    expect(isBack).toEqual([true, false]);
    // The program's answer can arrive before what it printed earlier.
    await expect.poll(() => program.output.match(/\[renderer\] process gone: crashed/g)).toHaveLength(2);
  });
});

test('a leg in the air keeps the display awake, and a file is saved where the player chose', async ({ program }) => {
  await takeOff(program);
  const sleepBlockers = () => program.atDesktop(({ desk }) => [...desk.sleepBlockers.values()]);
  // The setting changes while the leg is already under way, so the blocker has to follow the
  // setting and not just the start of a flight.
  await program.call((api) => api.settings.set('power.prevent_sleep', 'on'));
  expect(await sleepBlockers()).toEqual(['prevent-display-sleep']);
  await program.call((api) => api.settings.set('power.prevent_sleep', 'off'));
  expect(await sleepBlockers()).toEqual([]);

  const file = join(program.userDataDir, 'logbook.csv');
  await program.atDesktop(({ desk }, path) => desk.answers.push(path), file);
  expect(await program.call((api) => api.logbook.export('csv'))).toBe(file);
  expect(existsSync(file)).toBe(true);
});

for (const way of ['quit', 'close']) {
  test(`a ${way} with a leg in the air asks once, and then shuts down in order`, async ({ program }) => {
    test.skip(way === 'close' && process.platform === 'darwin', 'There the program outlives its window.');
    await takeOff(program);
    // The button to press is queued before the exit is requested, so the question finds its answer
    // waiting. `way` and `answer` travel as an argument because the callback runs in the program's
    // process, not in the test's.
    const leave = (answer: string) =>
      program.atDesktop(
        ({ desk, api }, [how, button]) => {
          desk.answers.push(button);
          // After this answer has gone out, since the process may end.
          setImmediate(how === 'quit' ? desk.quit : api.window.close);
        },
        [way, answer] as const,
      );

    await leave('Keep flying');
    // The box opens only after `leave` has returned, hence the polling. The array has one element,
    // so a second question would fail it.
    await expect
      .poll(() => program.atDesktop(({ desk }) => desk.boxes))
      .toEqual([expect.stringContaining('is still airborne.')]);
    expect(await program.call((api) => api.activeFlight.get())).toMatchObject({ status: 'in_flight' });

    await leave('Close anyway');
    // The files can be judged only once the process has ended.
    expect(await program.exited).toBe(0);
    expectOrderlyShutdown(program);
  });
}

test('the end of a Windows session shuts down in order at once, without a question', async ({ program }) => {
  await takeOff(program);
  // After this answer has gone out, since the process ends at once: a question would find nobody to answer it.
  await program.atDesktop(({ desk }) => void setImmediate(desk.endSession));
  await program.exited;
  expectOrderlyShutdown(program);
});

test('the updater gives up on a feed that is gone, and finds the program up to date', async ({ program }) => {
  const check = () => program.call((api) => api.updates.check());
  expect(await check()).toMatchObject({ phase: 'error', retryScheduled: false });
  // The variable is set inside the running program, since a change to the test's own environment
  // would not reach a process that has already started. The second check then finds a feed where
  // the first found none.
  await program.atDesktop(() => {
    process.env.PUBLISHED_RELEASE = 'version: 1.0.0';
  });
  expect(await check()).toMatchObject({ phase: 'up-to-date' });
});
