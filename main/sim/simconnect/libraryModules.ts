import { createRequire } from 'node:module';

const require = createRequire(import.meta.url);

/** The library's hundred files are loaded at the first call, so that the window need not wait for them. */
export function simConnectLibrary(): typeof import('node-simconnect') {
  return require('node-simconnect');
}

/** Loads modules as the SimConnect library itself does: its unexported files and its own copy of the registry reader. */
export function requireInsideLibrary(): NodeJS.Require {
  return createRequire(require.resolve('node-simconnect'));
}
