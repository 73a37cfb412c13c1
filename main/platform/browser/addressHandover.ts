import { existsSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { errorMessage } from '#shared/errorMessage.ts';

// A program without a window hands a new launch address to the second launch, whose terminal the player looks at. It goes
// through a file that only its owner can read: any user of the PC can reach the socket that tells of a second launch.

const handoverFile = (userDataDir: string) => join(userDataDir, 'launch-address');

export function handOverAddress(userDataDir: string, address: string): void {
  // A file that exists would keep its own mode.
  rmSync(handoverFile(userDataDir), { force: true });
  writeFileSync(handoverFile(userDataDir), address, { mode: 0o600, flag: 'wx' });
}

export function takeAddress(userDataDir: string): string | null {
  const file = handoverFile(userDataDir);
  let address: string | null = null;
  try {
    if (existsSync(file)) {
      address = readFileSync(file, 'utf8');
      rmSync(file);
    }
  } catch (error) {
    // On Windows a virus scanner may still hold it, which is no reason not to start.
    console.warn('[shell] the new address was not taken:', errorMessage(error));
  }
  return address;
}
