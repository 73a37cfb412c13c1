import { installShell, type Shell } from '#main/platform/shell.ts';
import { simConnectLibrary } from '#main/sim/simconnect/libraryModules.ts';
import type { Repositories } from '#main/store/repositories.ts';
import { errorMessage } from '#shared/errorMessage.ts';
import { fatal } from './fatal.ts';

/** Makes this process the program: what both shells' entry points call. */
export async function runProgram(shell: Shell): Promise<void> {
  installShell(shell);
  // The terminal or program that started this one may end first. What is printed then is lost, and nothing else.
  for (const stream of [process.stdout, process.stderr]) stream.on('error', () => {});
  process.on('uncaughtException', (error) => void fatal('uncaughtException', error));
  process.on('unhandledRejection', (error) => void fatal('unhandledRejection', error));
  if (!(await shell.acquireSingleInstanceLock(() => shell.window?.focus()))) {
    // Not every window can be brought to the front, and a program without one has none to show.
    console.log('Velantra is already running.');
    return shell.exit(0);
  }
  await shell.whenReady();
  // Nearly all of the program is loaded only now, side by side with whatever the shell has started.
  const { startHost } = await import('./startHost.ts');
  const services = await startHost(shell);
  if (services) setImmediate(loadWhileWindowOpens, services.repos);
}

/** Loaded on first use, these would hold up the answers that the first page waits for. */
function loadWhileWindowOpens(repos: Repositories): void {
  try {
    repos.airports.listAll();
    repos.airlines.listAll();
  } catch (error) {
    // The page's own request will fail too, and it says so.
    console.warn('[db] the world could not be read:', errorMessage(error));
  }
  simConnectLibrary();
  // Node loads its HTTP client when any of its classes is first used, and its certificates with the first TLS context.
  new Headers();
  process.getBuiltinModule('node:tls').createSecureContext();
}
