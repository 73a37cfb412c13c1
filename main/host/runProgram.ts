import { installShell, type Shell } from '#main/platform/shell.ts';
import { fatal } from './fatal.ts';
import { startHost } from './startHost.ts';

/** Makes this process the program: what both shells' entry points call. */
export async function runProgram(shell: Shell): Promise<void> {
  installShell(shell);
  process.on('uncaughtException', (error) => void fatal('uncaughtException', error));
  process.on('unhandledRejection', (error) => void fatal('unhandledRejection', error));
  if (await shell.acquireSingleInstanceLock(() => shell.window?.focus())) await startHost(shell);
  else shell.exit(0);
}
