import './applySettings.ts';
import { join } from 'node:path';
import { DIST, RESOURCES, ROOT, SOURCES } from './paths.ts';
import { unlessUntouched } from './unlessUntouched.ts';

const forRelease = process.argv.includes('--release');
const build = async () => (await import('./buildProgram.ts')).buildProgram({ forRelease });

// Loading the generators and hashing the sources takes longer than the program takes to start, so a listing goes first.
const { OURAIRPORTS_DIR } = process.env;
const listing = {
  inputs: [...SOURCES, 'tools/library', 'tools/world-data']
    .map((path) => join(ROOT, path))
    .concat(OURAIRPORTS_DIR ?? []),
  outputs: [RESOURCES, join(DIST, 'main'), join(DIST, 'page')],
  settings: JSON.stringify(globalThis.VELANTRA_BUILD),
  stampFile: join(DIST, 'listing.sha256'),
};
// A release may find fuller airport data with nothing changed on this machine.
await (forRelease ? build() : unlessUntouched(listing, build));
