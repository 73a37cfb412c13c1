// An empty file beside a career says that damage was seen, so that its next opening checks the whole of it. It is a
// file because a damaged database cannot be trusted to take a write.

import { existsSync, rmSync, writeFileSync } from 'node:fs';

const notePath = (database: string) => `${database}.suspect`;

/** Never fails: its callers have a failure of their own in hand. */
export function noteDamage(database: string): void {
  try {
    writeFileSync(notePath(database), '');
  } catch (error) {
    console.error('[db] the damage could not be noted:', error);
  }
}

export function hasDamageNote(database: string): boolean {
  return existsSync(notePath(database));
}

export function clearDamageNote(database: string): void {
  rmSync(notePath(database), { force: true });
}
