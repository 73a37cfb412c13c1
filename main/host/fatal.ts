import { appendFileSync, mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { desktop, type Shell } from '#main/platform/shell.ts';
import { storageFailure } from '#main/platform/storageFailure.ts';
import { errorMessage } from '#shared/errorMessage.ts';

let shellIsReady = false;
/** The shell that is being ended. What fails meanwhile must not start the telling anew. */
let endingShell: Shell | null = null;

/** From now on a fatal failure can be shown in a box. */
export function markShellReady(): void {
  shellIsReady = true;
}

/** Logs a failure that nothing else took, tells the player, and ends the process without the shutdown tasks. */
export async function fatal(stage: string, error: unknown, extra: string | null = null): Promise<void> {
  const shell = desktop();
  if (shell === endingShell) return;
  endingShell = shell;
  const message = error instanceof Error ? `${error.message}\n\n${error.stack ?? ''}` : String(error);
  const isLogged = appendToFatalLog(`${stage}\n${message}`);
  try {
    if (shellIsReady) {
      const paragraphs = [
        storageFailure(error),
        message,
        `${isLogged ? 'A log was written to' : 'No log could be written to'}:\n${shell.userDataDir}/fatal.log`,
        extra,
      ];
      await shell.showErrorBox(`Velantra, ${stage} failed`, paragraphs.filter(Boolean).join('\n\n'));
    } else {
      console.error(`[fatal] ${stage}:`, storageFailure(error) ?? message);
    }
  } finally {
    shell.exit(1);
  }
}

/** Never throws, but answers false: a full disk is one of the things that end up here. */
export function appendToFatalLog(record: string): boolean {
  const { userDataDir } = desktop();
  try {
    mkdirSync(userDataDir, { recursive: true });
    appendFileSync(join(userDataDir, 'fatal.log'), `[${new Date().toISOString()}] ${record}\n\n`);
    return true;
  } catch (error) {
    console.error('[fatal] the log could not be written:', errorMessage(error));
    return false;
  }
}
