import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { desktop } from '#main/platform/shell.ts';

export function readResource(...path: string[]): Buffer {
  return readFileSync(join(desktop().resourceDir, ...path));
}

/** Parses a file of the resource folder; throws when it is missing, unreadable or not JSON. */
export function readResourceJson(...path: string[]): unknown {
  return JSON.parse(readResource(...path).toString());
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
