import { ensureLibrary } from '#tools/library/ensureLibrary.ts';
import { ensureWorldData } from '#tools/world-data/ensureWorldData.ts';

/** Generates what is missing or stale in resources/. */
export async function ensureResources({ forRelease = false } = {}): Promise<void> {
  await ensureWorldData({ forRelease });
  await ensureLibrary();
}
