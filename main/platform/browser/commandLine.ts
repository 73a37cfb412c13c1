import { statSync } from 'node:fs';
import { homedir } from 'node:os';
import { join, resolve } from 'node:path';
import { parseArgs } from 'node:util';
import { errorMessage } from '#shared/errorMessage.ts';
import { userDataFolder } from '../userDataFolder.ts';

const USAGE = 'Options: --no-window (print the launch address and open nothing), --user-data <folder>';

/** The browser shell's options. An unknown one ends the process with the usage text. */
export function readCommandLine(isDevelopment: boolean): { showWindow: boolean; userDataDir: string } {
  try {
    const { values } = parseArgs({ options: { 'no-window': { type: 'boolean' }, 'user-data': { type: 'string' } } });
    const chosen = values['user-data'];
    // npm runs a script in the project's folder and remembers where it was called from.
    const userDataDir = chosen
      ? resolve(process.env.INIT_CWD ?? '', chosen)
      : userDataFolder(appDataFolder(), isDevelopment);
    if (statSync(userDataDir, { throwIfNoEntry: false })?.isFile()) throw new Error(`${userDataDir} is not a folder.`);
    return { showWindow: !values['no-window'], userDataDir };
  } catch (error) {
    console.error(`${errorMessage(error)}\n${USAGE}`);
    process.exit(2);
  }
}

/** The same folder as Electron's, so that both shells see the same careers. */
function appDataFolder(): string {
  if (process.platform === 'win32') return process.env.APPDATA ?? join(homedir(), 'AppData', 'Roaming');
  if (process.platform === 'darwin') return join(homedir(), 'Library', 'Application Support');
  return process.env.XDG_CONFIG_HOME || join(homedir(), '.config');
}
