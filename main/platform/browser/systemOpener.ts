import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { dirname } from 'node:path';

/** Hands a web or mail address to the system. No command interpreter sees it. */
export function openAddress(address: string): Promise<void> {
  if (process.platform === 'win32') return launchDetached('rundll32.exe', ['url.dll,FileProtocolHandler', address]);
  return launchDetached(process.platform === 'darwin' ? 'open' : 'xdg-open', [address]);
}

export function revealPath(path: string): Promise<void> {
  if (process.platform === 'win32') return launchDetached('explorer.exe', ['/select,', path]);
  return process.platform === 'darwin'
    ? launchDetached('open', ['-R', path])
    : launchDetached('xdg-open', [dirname(path)]);
}

/** Starts a program that goes on after this one has ended. */
export async function launchDetached(program: string, args: string[]): Promise<void> {
  const child = spawn(program, args, { detached: true, stdio: 'ignore' });
  await once(child, 'spawn');
  child.unref();
}
