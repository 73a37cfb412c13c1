/*
 * Drives the real program and a real browser page through whole journeys: launch, a lost link,
 * closing in mid-flight, crashes, shutdown and failed starts. Calls made through `app.call` act on
 * the page's `api`, while results are checked where they surface: in the page, in the printed
 * output, in the exit code or in files of the user data folder. Tests that tamper with the socket
 * must set up their route before the launch, because only sockets opened later are caught. Tests
 * with a leg in the air first go through `takeOff`, and those that end well finish in
 * `expectOrderlyEnd`.
 */
import { cpSync, existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Dialog, Page } from '@playwright/test';
import type { SocketMessage } from '#api/browserShell.ts';
import { formatCurrency } from '#renderer/format/numbers.ts';
import { acceptCharter } from './support/acceptCharter.ts';
import { crashPage } from './support/crashPage.ts';
import { expectInSight } from './support/expectInSight.ts';
import { openView } from './support/openView.ts';
import { Program } from './support/Program.ts';
import type { Simulator } from './support/Simulator.ts';
import { startCareer } from './support/startCareer.ts';
import { type App, expect, test } from './support/test.ts';

/** SQLite removes it when its last connection is closed properly. */
const writeAheadLog = (app: App) => join(app.userDataDir, 'velantra.db-wal');

/** A tab is opened instead. On Linux the page that leads it to the program lies in the home folder. */
const withoutBrowser = ({ userDataDir }: App) => ({
  VL_BROWSER: join(userDataDir, 'no-such-browser'),
  HOME: userDataDir,
});

/**
 * Call it only after something has told the program to end, since it waits for the exit. The log
 * is looked at afterwards, because until then the database may still be open; exit code 0 alone
 * would not show that it was closed.
 */
async function expectOrderlyEnd(app: App): Promise<void> {
  expect(await app.exited).toBe(0);
  expect(existsSync(writeAheadLog(app))).toBe(false);
}

/**
 * The order matters: `park` reads the held flight and throws when no charter has been accepted. It
 * also waits for a first snapshot, so the simulator is already heard when the start button is
 * pressed.
 */
async function takeOff(app: App, simulator: Simulator): Promise<void> {
  await startCareer(app);
  await acceptCharter(app);
  await simulator.park();
  await openView(app.page, 'live-flight');
  await app.page.getByRole('button', { name: 'Start flight →' }).click();
  await expect(app.page.getByRole('button', { name: /^Cancel flight/ })).toBeVisible();
}

/** Presses the browser's own close button, and gives the question that follows. */
async function tryToClose(page: Page): Promise<Dialog> {
  // Waiting begins together with the close, so the question cannot appear before anyone listens.
  // The caller must answer the dialog, or the page stays blocked.
  const [question] = await Promise.all([
    page.waitForEvent('dialog', { timeout: 20_000 }),
    page.close({ runBeforeUnload: true }),
  ]);
  return question;
}

// Everything below runs on the second load, so it also shows that the page keeps its access
// without a new launch address.
test('the page makes requests, gets pushes and reads refusals, also after a reload', async ({ app }) => {
  await app.launch();
  await app.reload();
  expect(await app.call((api) => api.settings.set('display.theme', 'dark'))).toMatchObject({ 'display.theme': 'dark' });

  // The listener goes in before the check is requested, so the push cannot slip by. The promise
  // resolves with the pushed status, not with the reply to `check`.
  const pushed = await app.call(
    (api) =>
      new Promise((resolve) => {
        api.updates.onStatus(resolve);
        void api.updates.check();
      }),
  );
  expect(pushed).toMatchObject({ phase: 'unsupported' });

  // The refusal is made in the program and has to cross the socket as a rejection with its message
  // intact.
  await expect(app.call((api) => api.shell.openExternal('file:///etc/passwd'))).rejects.toThrow(
    'Refusing to open non-http(s) URL: file:',
  );
});

test('a spent launch address admits no other browser, and a second launch says why', async ({ app, request }) => {
  const address = await app.launch();
  // The page has already used this address up, and `request` keeps cookies of its own, so it comes
  // as a stranger.
  expect((await request.get(address)).status()).toBe(403);
  const second = new Program(app.userDataDir);
  expect(await second.exited).toBe(0);
  // `exited` resolves once the output streams have closed, so the text is complete and can be
  // compared in full.
  expect(second.output).toBe('Velantra is already running.\n');
  // The first page still gets answers. The pilot is null because no career has been started.
  expect(await app.call((api) => api.pilot.get())).toBeNull();

  await test.step('once that browser is closed, it gives a new address', async () => {
    await app.page.goto('about:blank');
    // The program may take a moment to notice that the page has left. Until then a new launch ends
    // without an address, `launchAddress` throws, and the next round starts another one.
    await expect(async () => {
      const third = new Program(app.userDataDir);
      await app.page.goto(await third.launchAddress());
    }).toPass();
    await expect(app.page.getByRole('button', { name: 'Get started' })).toBeVisible();
  });
});

test('a lost socket fails what was pending, and the page catches up when it is back', async ({
  app,
  page,
  simulator,
}) => {
  // These three steer the link from the test: `cutLink` closes the current socket, `hearsPushes`
  // set to false drops pushes but lets replies through, and `lastRequest` names a channel whose
  // next request is swallowed and cuts the link.
  let cutLink = () => {};
  let hearsPushes = true;
  let lastRequest = '';
  await page.routeWebSocket('**/socket', (socket) => {
    // Runs for each new socket, so a reconnected page hears pushes again and `cutLink` acts on the
    // newest link.
    hearsPushes = true;
    cutLink = () => void socket.close();
    const program = socket.connectToServer();
    // With a handler in place Playwright no longer forwards messages by itself, so whatever is not
    // sent on here is lost.
    program.onMessage((text) => {
      if (hearsPushes || JSON.parse(String(text)).kind !== 'push') socket.send(text);
    });
    socket.onMessage((text) => {
      if (JSON.parse(String(text)).channel !== lastRequest) return program.send(text);
      // Cleared before the cut, so that the same request gets through when the page repeats it on
      // the next socket.
      lastRequest = '';
      cutLink();
    });
  });
  await app.launch({ development: true });
  await startCareer(app);
  // Deliberately not awaited: the request stays open as long as the file chooser does, which makes
  // it the pending one when the link goes.
  const pending = app.call((api) => api.careers.inspectImport());
  const chooser = page.getByRole('dialog').filter({ has: page.getByLabel('File name') });
  await expect(chooser).toBeVisible();

  cutLink();
  await expect(pending).rejects.toThrow('lost its link');
  // Calls fail while the link is down, so this repeats until the page has a new socket.
  await expect(() => app.call((api) => api.pilot.get())).toPass();
  await chooser.getByRole('button', { name: 'Cancel' }).click();
  await expect(chooser).toBeHidden();

  await test.step('what changed unheard is fetched', async () => {
    await simulator.connect();
    await expect(page.getByRole('banner').first()).toContainText('Connected');
    // From here the page gets replies but no pushes. The simulator stops and the money changes
    // unheard, and the route does not repeat the dropped pushes later, so the right figures after
    // the cut must come from fetching again.
    hearsPushes = false;
    await app.call((api) => api.sim.stop());
    const pilot = await app.call((api) => api.pilot.adjustMoney(777));
    cutLink();
    await expect(page.getByRole('button', { name: 'Open finance' })).toContainText(formatCurrency(pilot?.money ?? 0));
    await expect(page.getByRole('banner').first()).toContainText('Reconnect');
  });

  await test.step('a page stays, half-typed text and all, when the pilot was just being read', async () => {
    await openView(page, 'charter');
    await page.getByRole('searchbox').fill('half');
    // Read before `lastRequest` is set, or this very call would be swallowed and cut the link.
    const money = (await app.call((api) => api.pilot.get()))?.money ?? 0;
    lastRequest = 'pilot:get';
    // The link may go before the answer comes.
    await app.call((api) => api.pilot.adjustMoney(888).catch(() => null));
    // Counted from the earlier balance, because the reply to `adjustMoney` may have been lost with
    // the link.
    await expect(page.getByRole('button', { name: 'Open finance' })).toContainText(formatCurrency(money + 888));
    // The typed text lives only in the page, so it would be gone had the view been built anew.
    await expect(page.getByRole('searchbox')).toHaveValue('half');
  });

  await test.step('what the program says at its end lies above a celebration', async () => {
    await app.call(async (api) => {
      await api.pilot.adjustXp(3000);
      await api.pilot.adjustMoney(1);
    });
    const celebration = page.getByRole('dialog', { name: 'Level up' });
    await expect(celebration).toBeVisible();
    await app.stopProgram();
    const close = page.getByRole('dialog', { name: 'Link lost' }).getByRole('button', { name: 'Close' }).last();
    // Visibility in Playwright's sense also holds for a covered element, so a plain `toBeVisible`
    // would not show which dialog lies on top.
    await expectInSight(close);
    await close.press('Enter');
    await expect(close).toHaveCount(0);
    // Closing the message must leave the celebration beneath it open.
    await expect(celebration).toBeVisible();
  });
});

test('the app window asks before it closes on a leg in the air, and ends the program', async ({ app, simulator }) => {
  await app.launchInWindow();
  await takeOff(app, simulator);
  await expect(app.page.getByRole('button', { name: /^(Minimize|Maximize)$/ })).toHaveCount(0);

  await test.step('a second launch restores it', async () => {
    const browser = await app.page.context().newCDPSession(app.page);
    const { windowId } = await browser.send('Browser.getWindowForTarget');
    await browser.send('Browser.setWindowBounds', { windowId, bounds: { windowState: 'minimized' } });
    const state = async () => (await browser.send('Browser.getWindowBounds', { windowId })).bounds.windowState;
    // Makes sure the window really was minimized, so that the later change can be credited to the
    // second launch.
    expect(await state()).toBe('minimized');
    expect(await new Program(app.userDataDir).exited).toBe(0);
    // Polled, as the second process may have ended before the window has changed. Any state other
    // than minimized will do.
    await expect.poll(state).not.toBe('minimized');
  });

  // Dismissing means staying: the call that follows needs both the page and the program to be
  // alive, with the leg untouched.
  await (await tryToClose(app.page)).dismiss();
  expect(await app.call((api) => api.activeFlight.get())).toMatchObject({ status: 'in_flight' });

  await test.step('with the leg given up there is nothing to ask', async () => {
    await app.page.getByRole('button', { name: /^Cancel flight/ }).click();
    await app.page.getByRole('alertdialog').getByRole('button', { name: 'Cancel flight' }).click();
    await expect(app.page.getByRole('heading', { name: 'No active flight' })).toBeVisible();
    // Should a question come after all, dismissing it keeps the window open, and the wait for the
    // program's end fails.
    app.page.on('dialog', (question) => question.dismiss());
    await app.page.close({ runBeforeUnload: true });
  });
  await expectOrderlyEnd(app);
});

test('the app window comes and goes without the pipe, which a policy can silence', async ({ app }) => {
  await app.launchInWindow({ SILENT_PIPE: '1' });
  await expect(app.page.getByRole('button', { name: 'Get started' })).toBeVisible();
  // There is nothing to go back to.
  expect(await app.page.evaluate(() => history.length)).toBe(1);
  expect(await new Program(app.userDataDir).exited).toBe(0);
  // A session with the browser itself, not with the page, so that the whole browser closes without
  // the page being asked to.
  const browser = await app.page.context().browser()?.newBrowserCDPSession();
  await browser?.send('Browser.close');
  await expectOrderlyEnd(app);
  // It did show its page, so there is no call for a tab.
  expect(app.output).not.toContain('[desktop] opened');
});

test('without an app window a tab opens, which may reload, and ends the program once it is gone', async ({
  app,
  page,
}) => {
  const launchPage = await app.launch({ window: true, env: withoutBrowser(app) });
  // The launch address is a file here, and it has to disappear once it has led the tab to the
  // program.
  await expect.poll(() => existsSync(new URL(launchPage))).toBe(false);
  await expect(page.getByRole('button', { name: 'Get started' })).toBeVisible();
  expect(new URL(page.url()).hash).toBe('');
  // On a reload, too, Firefox withholds the cookie from a page that a file led to.
  expect((await fetch(page.url())).status).toBe(200);
  // A reload also drops the page for a moment. The program must outlive that and end only after
  // the real close.
  await app.reload();
  await page.close();
  await expectOrderlyEnd(app);
});

test('the page opens links, shows banners and keeps the display awake, which a browser leaves to it', async ({
  app,
  page,
  context,
  simulator,
}) => {
  await context.grantPermissions(['notifications', 'screen-wake-lock']);
  // `inbox.debugSpawn` is a debug channel, which only a development build answers.
  await app.launch({ development: true, window: true, env: withoutBrowser(app) });
  await takeOff(app, simulator);

  // What the page asks of the browser is noted, and done all the same.
  const asked = await page.evaluateHandle(() => {
    const notes: string[] = [];
    // Bound, because the browser's own method refuses to run without its `wakeLock` object.
    const lock = navigator.wakeLock.request.bind(navigator.wakeLock);
    navigator.wakeLock.request = (type) => {
      notes.push(`awake: ${type}`);
      return lock(type);
    };
    window.Notification = class extends Notification {
      constructor(title: string, options?: NotificationOptions) {
        super(title, options);
        notes.push(`banner: ${title}`);
      }
    };
    // The player turns to the simulator.
    document.hasFocus = () => false;
    // The page may learn of lost focus by asking or by event, so both are given.
    dispatchEvent(new Event('blur'));
    return notes;
  });
  await app.call((api) => api.settings.set('power.prevent_sleep', 'on'));
  await app.call((api) => api.inbox.debugSpawn('mail-offer-special'));
  // The whole list is compared: one wake lock, then one banner. A repeated request would fail it
  // too.
  await expect.poll(() => asked.jsonValue()).toEqual(['awake: screen', expect.stringContaining('banner: ')]);

  await openView(page, 'help');
  await page
    .getByRole('button', { name: /Briefing and dispatch/ })
    .first()
    .click();
  await page.getByRole('link', { name: 'simbrief.com' }).first().click();
  // The program prints what it opens. The line break in the pattern pins the end of the address,
  // so nothing may follow the slash.
  await expect.poll(() => app.output).toMatch(/\[desktop\] opened .*https:\/\/www\.simbrief\.com\/\n/);
});

test('the crash screen asks before closing on a leg in the air, but not before its own reload', async ({
  app,
  page,
  simulator,
}) => {
  await app.launch({ development: true });
  await takeOff(app, simulator);
  await crashPage(app);
  // A listener left on the page could answer the question before the test gets hold of it.
  page.removeAllListeners('dialog');
  await (await tryToClose(page)).dismiss();

  // A question would now hold the reload back.
  page.once('dialog', (question) => question.dismiss());
  await page.getByRole('button', { name: 'Reload' }).click();
  await expect(page.getByRole('complementary', { name: 'Sidebar' })).toBeVisible();
  page.removeAllListeners('dialog');
});

test("where the title bar is the window's frame, its close button passes the exit guard", async ({
  app,
  page,
  simulator,
}) => {
  const asked: string[] = [];
  await page.routeWebSocket('**/socket', (socket) => {
    const program = socket.connectToServer();
    // Only the greeting is replaced, so the page takes itself for a Windows one with window
    // controls on whatever system the test runs.
    const hello: SocketMessage = { kind: 'hello', facts: { platform: 'win32', windowControls: true } };
    program.onMessage((text) => socket.send(JSON.parse(String(text)).kind === 'hello' ? JSON.stringify(hello) : text));
    socket.onMessage((text) => {
      asked.push(JSON.parse(String(text)).channel);
      program.send(text);
    });
  });
  await app.launch({ development: true });
  await takeOff(app, simulator);
  const press = (name: string) => page.getByRole('banner').getByRole('button', { name, exact: true }).click();
  // Minimize is pressed on the crash screen, the other two after the reload, so the title bar has
  // to work in both.
  await crashPage(app);
  await press('Minimize');
  await app.reload();
  for (const name of ['Maximize', 'Close']) await press(name);

  const box = page.getByRole('dialog', { name: 'Flight in progress' });
  await expect(box.getByRole('button', { name: 'Keep flying' })).toBeFocused();
  // Compared before the loop, which presses Close again and would lengthen the list.
  expect(asked.filter((name) => name.startsWith('window:'))).toEqual([
    'window:minimize',
    'window:toggle-maximize',
    'window:close',
  ]);
  // Enter presses the focused "Keep flying" and Escape dismisses the box. Each round ends by
  // pressing Close, so the box is open again for the next key and finally for "Close anyway".
  for (const key of ['Enter', 'Escape']) {
    await expect(box).toContainText('is still airborne.');
    await page.keyboard.press(key);
    await expect(box).toBeHidden();
    await press('Close');
  }
  await box.getByRole('button', { name: 'Close anyway' }).click();
  await expectOrderlyEnd(app);
});

test('a stop signal shuts the program down in good order, and a restored or lost career is announced', async ({
  app,
  page,
}) => {
  await app.launch();
  await startCareer(app);
  // Shows that the log exists while the program runs; otherwise its absence at the end would mean
  // nothing.
  expect(existsSync(writeAheadLog(app))).toBe(true);

  // The terminal that it was started in may be gone by now.
  app.loseTerminal();
  // The page has to load again although the program's output no longer has a reader.
  await app.reload();
  await app.stopProgram();
  await expectOrderlyEnd(app);
  await expect(page.getByRole('dialog')).toContainText('start Velantra again');

  const career = join(app.userDataDir, 'velantra.db');
  // Copied after the orderly end, when the log has been merged into the database file and the copy
  // is complete by itself.
  cpSync(career, join(app.userDataDir, 'backups/auto-000-earlier.db'));
  writeFileSync(career, 'no database');
  await app.launch();
  const notice = page.getByRole('dialog', { name: 'Career restored from a backup' });
  await expect(notice).toContainText('we restored an earlier copy');
  await notice.getByRole('button', { name: 'Continue' }).click();
  await app.reload();
  // Checked before the notice, since a page that has not drawn yet would also count as hiding it.
  await expect(page.getByRole('button', { name: 'Open pilot profile' })).toContainText('Maren de Wit');
  await expect(notice).toBeHidden();

  await app.stop();
  // With the backups gone nothing can be restored, so the same damage now leads to the notice of
  // loss.
  rmSync(join(app.userDataDir, 'backups'), { recursive: true });
  writeFileSync(career, 'no database');
  await app.launch();
  const loss = page.getByRole('dialog', { name: 'Career could not be opened' });
  await loss.getByRole('button', { name: 'Continue' }).click();
  await page.getByRole('button', { name: 'Switch career' }).click();
  await expect(page.getByRole('region', { name: 'Slot 01' })).toContainText('This career could not be read');
  await expect(page.getByRole('button', { name: 'Import career' })).toBeEnabled();
});

// Each pair holds the message for `breakDown` and the stage expected in the log. `as const` keeps
// the first as the literal type that the method takes.
for (const [how, stage] of [
  ['throw', 'uncaughtException'],
  ['reject', 'unhandledRejection'],
] as const) {
  test(`an ${stage} is logged and shown, and ends the program`, async ({ app }) => {
    const env = { ...app.internet.env, ...withoutBrowser(app) };
    const program = new Program(app.userDataDir, { window: true, env });
    // Waits until the program is up, so that the failure strikes a running program and not its
    // start.
    await program.launchAddress();
    program.breakDown(how);
    expect(await program.exited).toBe(1);
    expect(readFileSync(join(app.userDataDir, 'fatal.log'), 'utf8')).toContain(`] ${stage}\nNobody caught this.`);
    // The error window is a data address on the browser's command line; its page is cut out of the
    // printed line and decoded.
    const errorWindow = Buffer.from(/--app=data:\S*base64,(\S+)/.exec(program.output)?.[1] ?? '', 'base64');
    expect(String(errorWindow)).toContain(`Velantra, ${stage} failed</h2>Nobody caught this.`);
  });
}

test('a start that fails opens the error window, and no tab for the browser that failed before it', async ({ app }) => {
  // A folder where the database file belongs keeps SQLite from opening it.
  mkdirSync(join(app.userDataDir, 'velantra.db'));
  const env = { ...app.internet.env, ...withoutBrowser(app) };
  const program = new Program(app.userDataDir, { window: true, env });
  expect(await program.exited).toBe(1);
  expect(program.output).toContain('Velantra, Database initialisation failed');
  // Ten characters are just enough for `--app=data`, which identifies the error window. The list
  // must hold that one entry, so an opened tab would show up as a second.
  expect(program.output.match(/\[desktop\] opened \S{10}/g)).toEqual(['[desktop] opened --app=data']);
});
