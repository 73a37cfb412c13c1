/*
 * Checks the instance lock with real sockets, all within one process.
 */
import { join } from 'node:path';
import { expect, it } from 'vitest';
import { acquireInstanceLock } from './instanceLock.ts';
import { installMemoryShell } from './memory/MemoryShell.ts';

it('admits one instance to each data folder, and tells it of a second launch', async () => {
  const folder = join(installMemoryShell().userDataDir, 'not yet made');
  const secondLaunch = Promise.withResolvers<void>();
  expect(await acquireInstanceLock(folder, secondLaunch.resolve)).toBe(true);
  // The same folder spelled differently: both resolve to one real path and so to one lock address,
  // and this refused attempt is the knock awaited below.
  expect(await acquireInstanceLock(`${folder}/.`, () => {})).toBe(false);
  await secondLaunch.promise;
  expect(await acquireInstanceLock(`${folder} either`, () => {})).toBe(true);
});
