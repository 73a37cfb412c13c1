import { storageFailure } from '#main/platform/storageFailure.ts';
import { errorMessage } from '#shared/errorMessage.ts';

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
