// Installs and builds what is missing or stale. A nested npm run would take longer than the program takes to start,
// so only the very first start uses one, to get from the machine's own Node to the project's.
import './install.mjs';
import { npm } from './npm.mjs';

if (process.execPath.includes('node_modules')) await import('./build/cli.ts');
else npm('run', 'build');
