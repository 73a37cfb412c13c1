import { errorMessage } from '#shared/errorMessage.ts';

const CORRUPTION_SIGNATURES = [
  'database disk image is malformed',
  'file is not a database',
  'database is corrupt',
  'disk i/o error',
  'malformed database schema',
];

export function isCorruptionError(error: unknown): boolean {
  const message = errorMessage(error).toLowerCase();
  return CORRUPTION_SIGNATURES.some((signature) => message.includes(signature));
}
