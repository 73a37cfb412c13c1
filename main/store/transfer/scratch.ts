import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { desktop } from '#main/platform/shell.ts';
import { removeDatabaseFiles } from '../sqlite/databaseFiles.ts';

const TRANSFER_DIR = 'transfer';

/** Lends `work` a free database path, and removes what is left there. Transfers are synchronous and never overlap. */
export function withScratch<T>(kind: 'snapshot' | 'incoming', work: (path: string) => T): T {
  const folder = join(desktop().userDataDir, TRANSFER_DIR);
  mkdirSync(folder, { recursive: true });
  const path = join(folder, `${kind}.db`);
  removeDatabaseFiles(path);
  try {
    return work(path);
  } finally {
    removeDatabaseFiles(path);
  }
}
