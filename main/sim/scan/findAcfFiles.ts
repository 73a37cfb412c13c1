/*
 * Searches one level of folders at a time: links already followed are weeded out, the remaining
 * folders are listed, and their subfolders form the next level. The listings are added up at the
 * end.
 */
import type { Dirent } from 'node:fs';
import { realpath } from 'node:fs/promises';
import { join } from 'node:path';
import { sumOf } from '#shared/math/sum.ts';
import { isFolder, listEntries, orNothing } from './disk.ts';
import { mapLimit } from './mapLimit.ts';

/** Folder levels below the root. */
const MAX_DEPTH = 8;

interface FolderListing {
  files: string[];
  subfolders: string[];
  liveries: number;
}

/** Walks an X-Plane Aircraft folder breadth first for its aircraft files, sorted, and its number of liveries. */
export async function findAcfFiles(root: string): Promise<{ files: string[]; liveries: number }> {
  const listings: FolderListing[] = [];
  const visited = new Set<string>();
  let level = [root];
  // The root is depth 0, so a file in 1/2/3/4/5/6/7/8 is still found and one in a ninth folder is
  // not.
  for (let depth = 0; depth <= MAX_DEPTH && level.length > 0; depth++) {
    const listed = await mapLimit(await claimUnvisited(level, visited), listDirectory);
    listings.push(...listed);
    level = listed.flatMap(({ subfolders }) => subfolders);
  }
  return {
    files: listings.flatMap(({ files }) => files).sort(),
    liveries: sumOf(listings, ({ liveries }) => liveries),
  };
}

// Links can lead back up the tree; followed blindly they would multiply the work and the counts at every level.
async function claimUnvisited(folders: string[], visited: Set<string>): Promise<string[]> {
  // A folder that cannot be resolved is remembered by its own path.
  const resolved = await mapLimit(folders, async (path) => ({ path, real: (await orNothing(realpath(path))) ?? path }));
  const unvisited: string[] = [];
  for (const { path, real } of resolved) {
    // Checking and adding one by one, after the lookups, lets two links to one folder in the same
    // level through only once. The path as reached is kept, so results stay below the root.
    if (!visited.has(real)) unvisited.push(path);
    visited.add(real);
  }
  return unvisited;
}

async function listDirectory(folder: string): Promise<FolderListing> {
  const listing: FolderListing = { files: [], subfolders: [], liveries: 0 };
  for (const entry of await visibleEntries(folder)) {
    const path = join(folder, entry.name);
    const name = entry.name.toLowerCase();
    if (name.endsWith('.acf')) {
      if (entry.isFile() || entry.isSymbolicLink()) listing.files.push(path);
    } else if (await leadsToFolder(entry)) {
      // A liveries folder is counted but not walked, so aircraft files inside it are not found.
      if (name === 'liveries') listing.liveries += await countLiveries(path);
      else listing.subfolders.push(path);
    }
  }
  return listing;
}

async function countLiveries(folder: string): Promise<number> {
  const areFolders = await Promise.all((await visibleEntries(folder)).map(leadsToFolder));
  return areFolders.filter(Boolean).length;
}

async function visibleEntries(folder: string): Promise<Dirent[]> {
  // Leaves out hidden entries, such as "._b738.acf".
  return (await listEntries(folder)).filter(({ name }) => !name.startsWith('.'));
}

/**
 * An entry describes the link itself, not its target, so a link needs a further look at the disk.
 */
async function leadsToFolder(entry: Dirent): Promise<boolean> {
  return entry.isDirectory() || (entry.isSymbolicLink() && (await isFolder(join(entry.parentPath, entry.name))));
}
