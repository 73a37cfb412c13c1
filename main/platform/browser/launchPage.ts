import { rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { errorMessage } from '#shared/errorMessage.ts';
import type { Shell } from '../shell.ts';

/** What the window shows until the program's own page arrives: on a dark desktop it is dark. */
const EMPTY_PAGE = '<!doctype html><title>Velantra</title><meta name="color-scheme" content="light dark">';

/**
 * Writes a page that leads on to the launch address, and gives its path. Any user of the PC can read a browser's command
 * line, so the address itself stays off it; the page can be read by its owner alone. Each launch has a page of its own,
 * with a number: a browser may be slow to read it.
 */
export function writeLaunchPage(
  { platform, homeDir, userDataDir }: Pick<Shell, 'platform' | 'homeDir' | 'userDataDir'>,
  launchAddress: string,
  number: number,
): string {
  // Another copy of the program, with a data folder of its own, may be starting too.
  const name = `velantra-launch-${new URL(launchAddress).port}-${number}.html`;
  const page = `${EMPTY_PAGE}<meta http-equiv="refresh" content="0;url=${launchAddress}">`;
  // Linux often packs a browser so that it sees nothing hidden in the home folder, as the data folder is.
  if (platform === 'linux') {
    try {
      return writeOwnFile(join(homeDir, name), page);
    } catch (error) {
      // It can be full or read-only while the data lies elsewhere.
      console.warn('[shell] no launch page in the home folder:', errorMessage(error));
    }
  }
  return writeOwnFile(join(userDataDir, name), page);
}

function writeOwnFile(file: string, text: string): string {
  // A file that exists would keep its own mode.
  rmSync(file, { force: true });
  writeFileSync(file, text, { mode: 0o600, flag: 'wx' });
  return file;
}
