import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { errorMessage } from '#shared/errorMessage.ts';
import type { PageServer } from './PageServer.ts';

/** Listens on the same port as last time, because the page's local storage belongs to its origin. */
export async function listenOnKeptPort(server: PageServer, userDataDir: string): Promise<void> {
  const file = join(userDataDir, 'port');
  const kept = existsSync(file) ? Number(readFileSync(file, 'utf8')) : 0;
  if (!Number.isInteger(kept) || kept <= 0 || kept > 65_535) {
    writeFileSync(file, String(await server.listen(0)));
    return;
  }
  try {
    await server.listen(kept);
  } catch (error) {
    console.warn(`[shell] port ${kept} is not free, so view preferences start afresh this once:`, errorMessage(error));
    await server.listen(0);
  }
}
