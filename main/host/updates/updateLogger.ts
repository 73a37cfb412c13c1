/*
 * Sends the updater's messages to a log file in the user data folder, and in development to the
 * console too. The four methods share one function, which measures the file before each line it
 * appends.
 */
import { appendFileSync, renameSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { format } from 'node:util';
import { desktop } from '#main/platform/shell.ts';
import type { UpdaterLog } from '#main/platform/updater.ts';

const MAX_LOG_BYTES = 1024 * 1024;

/** Writes `updater.log`. At its cap the file becomes `updater.old.log` and starts again. */
export const updateLogger: UpdaterLog = {
  debug: (...parts) => log('debug', parts),
  info: (...parts) => log('info', parts),
  warn: (...parts) => log('warn', parts),
  error: (...parts) => log('error', parts),
};

function log(level: keyof UpdaterLog, parts: unknown[]): void {
  const { isDevelopment, userDataDir } = desktop();
  if (isDevelopment) console[level]('[updater]', ...parts);
  // Debug lines reach the console in development and are not kept in the file.
  if (level === 'debug') return;
  const line = `[${new Date().toISOString()}] [${level}] [updater] ${format(...parts)}\n`;
  const file = join(userDataDir, 'updater.log');
  try {
    const size = statSync(file, { throwIfNoEntry: false })?.size ?? 0;
    // The new line counts towards the cap. A missing or empty file is not renamed, even for a line
    // longer than the cap.
    if (size > 0 && size + Buffer.byteLength(line) > MAX_LOG_BYTES)
      renameSync(file, join(userDataDir, 'updater.old.log'));
    appendFileSync(file, line);
  } catch (error) {
    console.error('[updater] the log could not be written:', error);
  }
}
