import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { ensureResources } from './ensureResources.ts';

/** Runs once before the unit tests; what it returns runs after them. */
export async function setup(): Promise<() => void> {
  await ensureResources();
  const folder = mkdtempSync(join(tmpdir(), 'velantra-tests-'));
  process.env.VL_TEST_FOLDER = folder;
  return () => rmSync(folder, { recursive: true, force: true, maxRetries: 3 });
}
