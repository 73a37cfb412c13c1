import { storageFailure } from '#main/platform/storageFailure.ts';
import { errorMessage } from '#shared/errorMessage.ts';
import type { Connection } from './connection.ts';

const CORRUPTION_SIGNATURES = [
  'database disk image is malformed',
  'file is not a database',
  'database is corrupt',
  'disk i/o error',
  'malformed database schema',
];

export function isCorruptionError(error: unknown): boolean {
  // A full disk also reads "disk I/O error", and a sound file must not be set aside for it.
  if (storageFailure(error)) return false;
  const message = errorMessage(error).toLowerCase();
  return CORRUPTION_SIGNATURES.some((signature) => message.includes(signature));
}

const damageListeners = new WeakMap<Connection, (error: unknown) => void>();

/** The connection's one listener hears of the damage that any statement meets, whoever catches the failure. */
export function onDamage(db: Connection, listener: (error: unknown) => void): void {
  damageListeners.set(db, listener);
}

export function reportIfDamage(db: Connection, error: unknown): void {
  if (isCorruptionError(error)) damageListeners.get(db)?.(error);
}
