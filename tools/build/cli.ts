import './applySettings.ts';
import { join } from 'node:path';
import { DIST, RESOURCES, ROOT, SOURCES } from './paths.ts';
import { unlessUntouched } from './unlessUntouched.ts';

// Loading the generators and hashing the sources takes longer than the program takes to start, so a listing goes first.
const { OURAIRPORTS_DIR } = process.env;
await unlessUntouched(
  {
    inputs: [...SOURCES, 'tools/library', 'tools/world-data']
      .map((path) => join(ROOT, path))
      .concat(OURAIRPORTS_DIR ?? []),
    outputs: [RESOURCES, join(DIST, 'main'), join(DIST, 'page')],
    settings: JSON.stringify(globalThis.VELANTRA_BUILD),
    stampFile: join(DIST, 'listing.sha256'),
  },
  async () => (await import('./buildProgram.ts')).buildProgram(),
);
