import { join } from 'node:path';
import { runProgram } from '#main/host/runProgram.ts';
import manifest from '../../../package.json' with { type: 'json' };
import { BrowserShell } from './BrowserShell.ts';
import { serveBuiltPage } from './builtPage.ts';
import { readCommandLine } from './commandLine.ts';

// This file runs from its bundle in dist/main.
const dist = join(import.meta.dirname, '..');

await runProgram(
  new BrowserShell({
    ...readCommandLine(false),
    appVersion: manifest.version,
    isDevelopment: false,
    resourceDir: join(dist, '../resources'),
    servePage: serveBuiltPage(join(dist, 'page')),
  }),
);
