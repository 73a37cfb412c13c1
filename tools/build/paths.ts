import { join } from 'node:path';

export const ROOT = join(import.meta.dirname, '../..');
export const RESOURCES = join(ROOT, 'resources');
export const DIST = join(ROOT, 'dist');

/** What dist/ is built from, relative to the root. */
export const SOURCES = [
  'shared',
  'api',
  'main',
  'renderer',
  'src',
  'tools/build',
  'CHANGELOG.md',
  'package.json',
  'package-lock.json',
];
