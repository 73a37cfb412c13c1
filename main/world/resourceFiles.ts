import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { desktop } from '#main/platform/shell.ts';

/** Parses a file of the resource folder; throws when it is missing, unreadable or not JSON. */
export function readResourceJson(...path: string[]): unknown {
  return JSON.parse(readFileSync(join(desktop().resourceDir, ...path), 'utf8'));
}

/** Runs `load` on first use and keeps its result for as long as the resource folder stays the same. */
export function loadedOnce<T>(load: () => T): () => T {
  let cached: { resourceDir: string; value: T } | null = null;
  return () => {
    const { resourceDir } = desktop();
    if (cached?.resourceDir !== resourceDir) cached = { resourceDir, value: load() };
    return cached.value;
  };
}
