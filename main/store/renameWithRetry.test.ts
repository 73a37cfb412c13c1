/*
 * Drives the rename through refusals that end, that never end and that are not retried, with the
 * file system mocked and the waits returning at once.
 */
import { renameSync } from 'node:fs';
import { expect, it, vi } from 'vitest';
import { renameWithRetry } from './renameWithRetry.ts';

vi.mock('node:fs');
vi.spyOn(Atomics, 'wait').mockReturnValue('timed-out');

it.each([
  { code: 'EPERM', refusals: 3, renamed: true },
  { code: 'EBUSY', refusals: 3, renamed: true },
  { code: 'EBUSY', refusals: Number.POSITIVE_INFINITY, renamed: false },
  { code: 'ENOENT', refusals: 1, renamed: false },
])('renames a file that answers $code $refusals times: $renamed', ({ code, refusals, renamed }) => {
  let attempts = 0;
  vi.mocked(renameSync).mockImplementation(() => {
    // Three refusals let the fourth attempt succeed, while infinitely many outlast all eight.
    if (++attempts <= refusals) throw Object.assign(new Error(code), { code });
  });
  const rename = () => renameWithRetry('backup.part', 'backup.db');
  if (renamed) expect(rename).not.toThrow();
  else expect(rename).toThrow(code);
});
