// Installs the dependencies when they are missing or older than the lock file.
// Plain JavaScript, because it runs on the machine's own Node before the project's is there.
import { statSync } from 'node:fs';
import { npm } from './npm.mjs';

// npm writes the lock file and its own record of an install within moments of each other, in either order.
const SLACK_MS = 5_000;

const root = new URL('..', import.meta.url);
const changedAt = (path) => statSync(new URL(path, root), { throwIfNoEntry: false })?.mtimeMs ?? 0;

const installedAt = changedAt('node_modules/.package-lock.json');
if (installedAt + SLACK_MS < changedAt('package-lock.json')) {
  console.log('Installing dependencies…');
  // Once the project's Node is there this script runs on it, and `npm ci` would delete it.
  const command = installedAt ? ['install', '--no-save'] : ['ci'];
  // Left to itself npm would try to compile the SQLite binding, which ships ready-made, and players have no compiler.
  npm(...command, '--include=dev', '--ignore-scripts');
}
if (!changedAt('node_modules/node/bin/node') && !changedAt('node_modules/node/bin/node.exe')) npm('rebuild', 'node');
