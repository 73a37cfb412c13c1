import { readFileSync } from 'node:fs';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { WebSocket } from 'ws';
import { openPageSocket } from '#tools/openPageSocket.ts';
import { installMemoryShell } from '../memory/MemoryShell.ts';
import { BrowserShell } from './BrowserShell.ts';
import { openAddress } from './systemOpener.ts';

// With no browser to be found, the page is shown in a tab.
vi.mock('./findBrowser.ts');
vi.mock('./systemOpener.ts');

let shell: BrowserShell;

const openedTabs = () => vi.mocked(openAddress).mock.calls.map(([launchPage]) => launchPage);

/** Goes where the tab's launch page leads. */
function loadTab(launchPage = ''): Promise<WebSocket> {
  const page = readFileSync(new URL(launchPage), 'utf8');
  return openPageSocket(/url=(http[^"]+)/.exec(page)?.[1] ?? '');
}

beforeEach(async () => {
  const { userDataDir, resourceDir } = installMemoryShell();
  vi.stubEnv('HOME', userDataDir);
  vi.spyOn(process, 'exit').mockReturnValue(undefined as never);
  const options = { appVersion: '', isDevelopment: false, showWindow: true, servePage() {} };
  shell = new BrowserShell({ ...options, userDataDir, resourceDir });
  await shell.whenReady();
  shell.openWindow({ mayClose: async () => true, loaded() {}, closed() {}, pageGone() {}, linkFollowed() {} });
});
afterEach(() => {
  shell.exit(0);
  vi.useRealTimers();
  vi.unstubAllEnvs();
  vi.clearAllMocks();
});

it('lets in both tabs of a program that was started twice before its first tab had loaded', async () => {
  shell.window?.focus();
  expect(openedTabs()).toHaveLength(2);
  for (const launchPage of openedTabs()) (await loadTab(launchPage)).terminate();
});

it('does not end with a closed tab when a new one was asked for since', async () => {
  const tab = await loadTab(openedTabs()[0]);
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  tab.terminate();
  await expect
    .poll(() => {
      shell.window?.focus();
      return openedTabs().length;
    })
    .toBeGreaterThan(1);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(process.exit).not.toHaveBeenCalled();
});
