import { installShell, type Shell } from '#main/platform/shell.ts';
import { simConnectLibrary } from '#main/sim/simconnect/libraryModules.ts';
import { fatal } from './fatal.ts';

/** Makes this process the program: what both shells' entry points call. */
export async function runProgram(shell: Shell): Promise<void> {
  installShell(shell);
  process.on('uncaughtException', (error) => void fatal('uncaughtException', error));
  process.on('unhandledRejection', (error) => void fatal('unhandledRejection', error));
  if (!(await shell.acquireSingleInstanceLock(() => shell.window?.focus()))) return shell.exit(0);
  await shell.whenReady();
  // Nearly all of the program is loaded only now, side by side with whatever the shell has started.
  const { startHost } = await import('./startHost.ts');
  if (await startHost(shell)) setImmediate(loadWhileWindowOpens);
}

/** Loaded on first use, these would hold up the answers that the first page waits for. */
function loadWhileWindowOpens(): void {
  simConnectLibrary();
  // Node loads its HTTP client when any of its classes is first used.
  new Headers();
}
