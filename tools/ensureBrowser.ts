import { execFileSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import { findBrowser } from '#main/platform/browser/findBrowser.ts';
import { ROOT } from './build/paths.ts';

// The journeys run in the installed browser; this fetches one only for a machine that has none.

function run(program: string, ...args: string[]): void {
  execFileSync(program, args, { stdio: 'inherit', env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' } });
}

if (!findBrowser()) {
  if (process.getuid?.() === 0 && existsSync('/etc/debian_version')) {
    run('apt-get', 'update', '-qq');
    run('apt-get', 'install', '-y', '-qq', 'chromium');
  } else {
    run(process.execPath, join(ROOT, 'node_modules/@playwright/test/cli.js'), 'install', 'chromium');
  }
}
