import { createHash } from 'node:crypto';
import { mkdirSync, realpathSync, rmSync } from 'node:fs';
import { connect, createServer } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

/** A program that is too busy to hear of a second launch by then will hear of it later. */
const KNOCK_WAIT_MS = 3_000;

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
      onKnock();
      socket.destroy();
    })
      .on('error', (error: NodeJS.ErrnoException) => (error.code === 'EADDRINUSE' ? resolve(false) : reject(error)))
      .listen(address, () => resolve(true))
      .unref();
  });
}

/** Waits until the other instance has dealt with it. */
function knock(address: string): Promise<boolean> {
  return new Promise((resolve) => {
    let isThere = false;
    const socket = connect(address, () => {
      isThere = true;
    });
    socket.setTimeout(KNOCK_WAIT_MS, () => socket.destroy());
    socket.on('error', () => {}).on('close', () => resolve(isThere));
    socket.resume();
  });
}
