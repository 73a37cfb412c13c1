/*
 * Wraps the file system calls of a scan so that a failure turns into `null`, `false` or an empty
 * list and never rejects.
 */
import type { Dirent } from 'node:fs';
import { readdir, readFile, stat } from 'node:fs/promises';

/** Whatever a scan cannot read counts as nothing found at that place. */
export function orNothing<Value>(reading: Promise<Value>): Promise<Value | null> {
  return reading.catch(() => null);
}

export async function isFolder(path: string): Promise<boolean> {
  // `stat` follows links, so a link to a folder counts as one, and a broken link gives `false`.
  return (await orNothing(stat(path)))?.isDirectory() ?? false;
}

export async function isFile(path: string): Promise<boolean> {
  return (await orNothing(stat(path)))?.isFile() ?? false;
}

export function readText(path: string): Promise<string | null> {
  return orNothing(readFile(path, 'utf8'));
}

export async function listNames(folder: string): Promise<string[]> {
  // Callers can loop over the result without checking it.
  return (await orNothing(readdir(folder))) ?? [];
}

export async function listEntries(folder: string): Promise<Dirent[]> {
  return (await orNothing(readdir(folder, { withFileTypes: true }))) ?? [];
}
