import { execFileSync } from 'node:child_process';
import { fileURLToPath } from 'node:url';

/** Runs, in the project's folder, the npm that started this script. */
export function npm(...args) {
  const options = { cwd: fileURLToPath(new URL('..', import.meta.url)), stdio: 'inherit' };
  execFileSync(process.env.npm_node_execpath, [process.env.npm_execpath, ...args, '--loglevel=error'], options);
}
