import { createHash } from 'node:crypto';
import { mkdirSync, realpathSync, rmSync } from 'node:fs';
import { connect, createServer } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

/** The lock is a local socket: the system frees it however the process ends, and connecting to it is the second launch's notice. */
export async function acquireInstanceLock(userDataDir: string, onSecondLaunch: () => void): Promise<boolean> {
  mkdirSync(userDataDir, { recursive: true });
  const address = lockAddress(userDataDir);
  if (await listen(address, onSecondLaunch)) return true;
  if (await knock(address)) return false;
  // macOS leaves the socket's file behind when its process is killed.
  if (process.platform === 'darwin') rmSync(address, { force: true });
  return listen(address, onSecondLaunch);
}

function lockAddress(userDataDir: string): string {
  const name = `velantra-${createHash('sha256').update(realpathSync.native(userDataDir)).digest('hex').slice(0, 16)}`;
  if (process.platform === 'win32') return `\\\\.\\pipe\\${name}`;
  return process.platform === 'linux' ? `\0${name}` : join(tmpdir(), `${name}.sock`);
}

function listen(address: string, onKnock: () => void): Promise<boolean> {
  return new Promise((resolve, reject) => {
    createServer((socket) => {
      socket.destroy();
      onKnock();
    })
      .on('error', (error: NodeJS.ErrnoException) => (error.code === 'EADDRINUSE' ? resolve(false) : reject(error)))
      .listen(address, () => resolve(true))
      .unref();
  });
}

function knock(address: string): Promise<boolean> {
  return new Promise((resolve) => {
    connect(address, () => resolve(true)).on('error', () => resolve(false));
  });
}
