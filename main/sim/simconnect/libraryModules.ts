import { createRequire } from 'node:module';

/** Loads modules as the SimConnect library itself does: its unexported files and its own copy of the registry reader. */
export function requireInsideLibrary(): NodeJS.Require {
  return createRequire(createRequire(import.meta.url).resolve('node-simconnect'));
}
