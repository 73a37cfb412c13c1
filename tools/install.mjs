// Installs the dependencies when they are missing or older than the lock file.
// Plain JavaScript, because it runs on the machine's own Node before the project's is there.
import { spawnSync } from 'node:child_process';
import { statSync } from 'node:fs';
import { fileURLToPath } from 'node:url';

const root = new URL('..', import.meta.url);
const changedAt = (path) => statSync(new URL(path, root), { throwIfNoEntry: false })?.mtimeMs ?? 0;

// npm writes the two files within moments of each other, in either order.
const SLACK_MS = 5_000;

if (changedAt('node_modules/.package-lock.json') + SLACK_MS < changedAt('package-lock.json')) {
  console.log('Installing dependencies…');
  const npm = [process.env.npm_execpath, 'ci', '--include=dev', '--loglevel=error'];
  process.exitCode = spawnSync(process.execPath, npm, { cwd: fileURLToPath(root), stdio: 'inherit' }).status ?? 1;
}
