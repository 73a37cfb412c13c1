import { enableCompileCache } from 'node:module';
import { join } from 'node:path';
import manifest from '../../../package.json' with { type: 'json' };
import { serveBuiltPage } from './builtPage.ts';
import { readCommandLine } from './commandLine.ts';

// This file runs from its bundle in dist/main.
const dist = join(import.meta.dirname, '..');

const options = readCommandLine(false);

// The cache serves only what is loaded after this call.
enableCompileCache(join(options.userDataDir, 'compile-cache'));
const { runProgram } = await import('#main/host/runProgram.ts');
const { BrowserShell } = await import('./BrowserShell.ts');

await runProgram(
  new BrowserShell({
    ...options,
    appVersion: manifest.version,
    isDevelopment: false,
    resourceDir: join(dist, '../resources'),
    servePage: serveBuiltPage(join(dist, 'page')),
  }),
);
