/*
 * Checks which addresses let a page in, and when a closed tab ends the program. The browser
 * search, the app window and the system opener are mocked, while the launch pages are read from
 * disk and their addresses are used against the shell's running server. Each test starts with a
 * shell that has already opened one tab.
 */
import { readFileSync } from 'node:fs';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { WebSocket } from 'ws';
import { DAY_MS } from '#shared/math/durations.ts';
import { openPageSocket } from '#tools/openPageSocket.ts';
import { installMemoryShell } from '../memory/MemoryShell.ts';
import { AppWindow } from './AppWindow.ts';
import { BrowserShell } from './BrowserShell.ts';
import { findBrowser } from './findBrowser.ts';
import { openAddress } from './systemOpener.ts';

// With no browser to be found, the page is shown in a tab.
vi.mock('./findBrowser.ts');
vi.mock('./AppWindow.ts');
vi.mock('./systemOpener.ts');

let shell: BrowserShell;

/**
 * In order of opening. The shell opened before each test accounts for the first entry.
 */
const openedTabs = () => vi.mocked(openAddress).mock.calls.map(([launchPage]) => launchPage);

/** Where a launch page leads. */
function addressIn(launchPage = ''): string {
  return /url=(http[^"]+)/.exec(readFileSync(new URL(launchPage), 'utf8'))?.[1] ?? '';
}

const loadTab = (launchPage?: string): Promise<WebSocket> => openPageSocket(addressIn(launchPage));

async function startShell(): Promise<void> {
  const { userDataDir, resourceDir } = installMemoryShell();
  vi.stubEnv('HOME', userDataDir);
  // The shell ends through process.exit, which would take the test run with it.
  vi.spyOn(process, 'exit').mockReturnValue(undefined as never);
  const options = { appVersion: '', isDevelopment: false, showWindow: true, servePage() {} };
  shell = new BrowserShell({ ...options, userDataDir, resourceDir });
  // This must come before openWindow: it starts the server and settles whether there is an app
  // window, and openWindow opens a tab when there is none.
  await shell.whenReady();
  shell.openWindow({ mayClose: async () => true, loaded() {}, closed() {}, pageGone() {}, linkFollowed() {} });
}

beforeEach(startShell);
afterEach(() => {
  shell.exit(0);
  vi.useRealTimers();
  vi.unstubAllEnvs();
  vi.clearAllMocks();
});

it('lets in both tabs of a program that was started twice before its first tab had loaded', async () => {
  // No page has connected yet, so focus opens a second tab instead of leaving the first alone.
  shell.window?.focus();
  expect(openedTabs()).toHaveLength(2);
  for (const launchPage of openedTabs()) (await loadTab(launchPage)).terminate();
});

it('does not end with a closed tab when a new one was asked for since', async () => {
  const tab = await loadTab(openedTabs()[0]);
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  tab.terminate();
  // Until the server notices the lost socket, the page still counts as connected and focus does
  // nothing, so it is repeated until a second tab opens.
  await expect
    .poll(() => {
      shell.window?.focus();
      return openedTabs().length;
    })
    .toBeGreaterThan(1);
  // Well past the 10 seconds that a closed tab is given, so a grace timer still running would have
  // called exit.
  await vi.advanceTimersByTimeAsync(60_000);
  expect(process.exit).not.toHaveBeenCalled();
});

it('lets its app window in however long the browser was held up, but no tab and no printed address', async () => {
  vi.useFakeTimers({ toFake: ['Date', 'setTimeout', 'clearTimeout'] });
  const print = vi.spyOn(console, 'log');
  vi.mocked(findBrowser).mockReturnValueOnce('chromium');
  vi.spyOn(AppWindow.prototype, 'isSteered', 'get').mockReturnValue(true);
  await startShell();
  // Both waits, 3 and 10 seconds, run out here. Each prints an address of ordinary lifetime and
  // leads the steered window to a lasting one, hence two entries in ledTo and two in printed.
  vi.advanceTimersByTime(DAY_MS);

  const [[options] = []] = vi.mocked(AppWindow).mock.calls;
  const ledTo = vi.mocked(AppWindow.prototype.goTo).mock.calls.map(([address]) => address);
  const printed = print.mock.calls.map(([line]) => /http\S+/.exec(line)?.[0] ?? '');
  const answers = (addresses: string[]) =>
    Promise.all(addresses.map(async (address) => (await fetch(address, { redirect: 'manual' })).status));
  expect(await answers([addressIn(options?.launchPage), ...ledTo])).toEqual([303, 303, 303]);
  expect(await answers([addressIn(openedTabs()[0]), ...printed])).toEqual([403, 403, 403]);
});
