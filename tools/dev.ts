/*
 * Runs the program from its sources for development: the command-line options and a listener that
 * answers page requests go into a browser shell, which `runProgram` then runs. The listener is
 * awaited first, so when Vite serves the page the shell is not built until that server is ready.
 * Modules are evaluated in import order, which puts the bare settings import ahead of the rest of
 * the program.
 */
import './build/applySettings.ts';
import { once } from 'node:events';
import { createServer as createHttpServer, type RequestListener } from 'node:http';
import { join } from 'node:path';
import { runProgram } from '#main/host/runProgram.ts';
import { BrowserShell } from '#main/platform/browser/BrowserShell.ts';
import { serveBuiltPage } from '#main/platform/browser/builtPage.ts';
import { readCommandLine } from '#main/platform/browser/commandLine.ts';
import manifest from '../package.json' with { type: 'json' };
import { ensureResources } from './build/ensureResources.ts';
import { readBuildSettings } from './build/environment.ts';
import { DIST, RESOURCES } from './build/paths.ts';

// A development build: the main process runs from its sources, and `VL_PAGE` chooses the page.
// "built" serves dist/page, "still" serves the sources without reloading, "none" serves no page, and the
// default reloads on every edit.

async function servePage(mode: string | undefined, userDataDir: string): Promise<RequestListener> {
  if (mode === 'built') return serveBuiltPage(join(DIST, 'page'));
  if (mode === 'none') return (_request, response) => response.writeHead(204).end();
  await ensureResources();
  const { createServer } = await import('vite');
  const { pageConfig } = await import('./build/viteConfigs.ts');
  // In middleware mode Vite has no HTTP server of its own, so the reload socket gets this one.
  // Port 0 takes a free port, whose number is known only after `listening`.
  const reloadServer = createHttpServer().listen(0, '127.0.0.1');
  await once(reloadServer, 'listening');
  const { port } = reloadServer.address() as { port: number };
  // Keys after the spread win, so `base` is `/` here and not the page's `./`.
  const vite = await createServer({
    ...pageConfig(readBuildSettings()),
    base: '/',
    cacheDir: join(userDataDir, 'vite-cache'),
    server: {
      middlewareMode: true,
      hmr: { server: reloadServer, clientPort: port },
      ...(mode === 'still' && { watch: null }),
    },
  });
  return vite.middlewares;
}

const options = readCommandLine(true);
await runProgram(
  new BrowserShell({
    ...options,
    appVersion: manifest.version,
    isDevelopment: true,
    resourceDir: RESOURCES,
    servePage: await servePage(process.env.VL_PAGE, options.userDataDir),
  }),
);
