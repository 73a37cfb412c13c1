import { join } from 'node:path';

export const ROOT = join(import.meta.dirname, '../..');
export const RESOURCES = join(ROOT, 'resources');
export const DIST = join(ROOT, 'dist');
