import { readBuildSettings } from './environment.ts';

// Imported first by whatever runs the program's sources unbundled, so that they load with this build's settings.
globalThis.VELANTRA_BUILD = readBuildSettings();
