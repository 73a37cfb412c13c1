/*
 * Checks the command line with which the error window starts a browser. The opener module is
 * mocked, so no process starts and each test reads the arguments of the last recorded call.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { installMemoryShell } from '../memory/MemoryShell.ts';
import { openErrorWindow } from './errorWindow.ts';
import { launchDetached } from './systemOpener.ts';

vi.mock('./systemOpener.ts');
afterEach(() => void vi.unstubAllEnvs());

it('shows a long failure as plain text, with its last lines, on a command line that Windows accepts', async () => {
  const { userDataDir } = installMemoryShell();
  await openErrorWindow(
    'browser',
    userDataDir,
    'Failed',
    `at <anonymous>${'€'.repeat(50_000)}Support can restore from it.`,
  );
  const args = vi.mocked(launchDetached).mock.lastCall?.[1] ?? [];
  // Uncut, 50,000 euro signs of three bytes each would fill some 200,000 base64 characters; cut to
  // about 4,000, they need some 16,000.
  expect(args.join(' ').length).toBeLessThan(32_767);
  const html = Buffer.from(args[0]?.split('base64,')[1] ?? '', 'base64').toString();
  expect(html).toMatch(/at &lt;anonymous>.*Support can restore from it\.$/s);
});

it('finds another place for its profile when the data folder cannot be written to', async () => {
  const { userDataDir } = installMemoryShell();
  for (const name of ['TMPDIR', 'TEMP']) vi.stubEnv(name, userDataDir);
  // A file stands in for the data folder, so no profile folder can be made beneath it.
  await openErrorWindow('browser', import.meta.filename, 'Failed', '');
  expect(vi.mocked(launchDetached).mock.lastCall?.[1]).toContainEqual(
    expect.stringContaining(`--user-data-dir=${userDataDir}`),
  );
});
