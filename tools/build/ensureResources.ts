import { ensureLibrary } from '../library/ensureLibrary.ts';
import { ensureWorldData } from '../world-data/ensureWorldData.ts';

/** Generates what is missing or stale in resources/. */
export async function ensureResources({ forRelease = false } = {}): Promise<void> {
  await ensureWorldData({ forRelease });
  await ensureLibrary();
}
