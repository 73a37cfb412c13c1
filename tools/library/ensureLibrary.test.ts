/*
 * Drives `ensureLibrary` with a counted build that copies the library from the resources, so no
 * career is played. The steps share one temporary folder and build on each other: a first build, a
 * damaged folder, then a build that fails.
 */
import { cpSync, mkdtempSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test, vi } from 'vitest';
import { RESOURCES } from '#tools/build/paths.ts';
import { ensureLibrary } from './ensureLibrary.ts';

test('the library is rebuilt only when stale, and survives rival, killed and failed builds', async () => {
  const parent = mkdtempSync(join(process.env.VL_TEST_FOLDER ?? tmpdir(), 'library-'));
  const folder = join(parent, 'careers');
  const build = vi.fn(async (draft: string) => cpSync(join(RESOURCES, 'careers'), draft, { recursive: true }));
  onTestFinished(() => void vi.unstubAllEnvs());

  // The id is meant to match no process: probing it fails, so the lock counts as abandoned and is
  // removed instead of waited for.
  const deadProcess = 2 ** 30;
  writeFileSync(join(parent, '.careers.lock'), String(deadProcess));
  await Promise.all([ensureLibrary(folder, build), ensureLibrary(folder, build)]);
  const whole = readdirSync(folder);
  await ensureLibrary(folder, build);
  expect(build).toHaveBeenCalledOnce();

  rmSync(join(folder, 'juno-tarrant.vlcareer'));
  await ensureLibrary(folder, build);
  expect(readdirSync(folder)).toEqual(whole);

  // Another key changes the stamp, so a build is tried although no file is missing.
  vi.stubEnv('ARCHIVE_KEY_MATERIAL', 'another key');
  await expect(ensureLibrary(folder, () => Promise.reject(new Error('No engine')))).rejects.toThrow('No engine');
  expect(readdirSync(folder)).toEqual(whole);
  expect(readdirSync(parent)).toEqual(['careers']);
});
