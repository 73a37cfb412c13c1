/*
 * Finds MSFS Community folders, either through the UserCfg.opt of each known edition and store or
 * from a folder the player picked. A candidate leads from an environment variable to the config
 * file, from there to the packages path written in it, and on to the Community folders that exist
 * below. A step that yields nothing drops that candidate without disturbing the others.
 */
import { join } from 'node:path';
import { isFolder, readText } from './disk.ts';

interface InstallCandidate {
  edition: string;
  store: string;
  /** The environment variable that names the base folder. */
  base: string;
  relative: string;
}

interface MsfsInstall {
  edition: string;
  store: string;
  packagesPath: string;
  communityPath: string;
}

const CANDIDATES: readonly InstallCandidate[] = [
  {
    edition: 'MSFS 2024',
    store: 'Microsoft Store',
    base: 'LOCALAPPDATA',
    relative: 'Packages/Microsoft.Limitless_8wekyb3d8bbwe/LocalCache/UserCfg.opt',
  },
  { edition: 'MSFS 2024', store: 'Steam', base: 'APPDATA', relative: 'Microsoft Flight Simulator 2024/UserCfg.opt' },
  {
    edition: 'MSFS 2020',
    store: 'Microsoft Store',
    base: 'LOCALAPPDATA',
    relative: 'Packages/Microsoft.FlightSimulator_8wekyb3d8bbwe/LocalCache/UserCfg.opt',
  },
  { edition: 'MSFS 2020', store: 'Steam', base: 'APPDATA', relative: 'Microsoft Flight Simulator/UserCfg.opt' },
];

/** The 2024 edition loads both, and add-ons made for it belong in the second. */
const COMMUNITY_FOLDERS = ['Community', 'Community2024'];

/** The MSFS editions on this PC, each Community folder once. */
export async function locateMsfsInstalls(): Promise<MsfsInstall[]> {
  const installs = new Map<string, MsfsInstall>();
  for (const install of (await Promise.all(CANDIDATES.map(resolveInstalls))).flat()) {
    // Windows paths ignore case, so D:\Sim\Community and d:\sim\community count as one. The first
    // install keeps the place, in the order of CANDIDATES.
    const key = install.communityPath.toLowerCase();
    if (!installs.has(key)) installs.set(key, install);
  }
  return [...installs.values()];
}

/** The Community folders meant by a folder that the player picked. */
export async function resolveManualMsfsPaths(folder: string): Promise<string[]> {
  const communityPaths = await communityFoldersIn(folder);
  if (communityPaths.length > 0) return communityPaths;
  // With no Community folder inside it, an existing folder is itself taken as the Community
  // folder, whatever its name.
  return (await isFolder(folder)) ? [folder] : [];
}

async function resolveInstalls({ edition, store, base, relative }: InstallCandidate): Promise<MsfsInstall[]> {
  const baseFolder = process.env[base];
  if (!baseFolder) return [];
  const packagesPath = parseInstalledPackagesPath((await readText(join(baseFolder, relative))) ?? '');
  if (!packagesPath) return [];
  const communityPaths = await communityFoldersIn(packagesPath);
  return communityPaths.map((communityPath) => ({ edition, store, packagesPath, communityPath }));
}

async function communityFoldersIn(packagesPath: string): Promise<string[]> {
  const paths = COMMUNITY_FOLDERS.map((name) => join(packagesPath, name));
  const exists = await Promise.all(paths.map(isFolder));
  // Promise.all keeps the order of its input, so exists[index] belongs to the path at the same
  // index.
  return paths.filter((_path, index) => exists[index]);
}

function parseInstalledPackagesPath(userCfg: string): string | null {
  // The m flag lets the name start on any line, after indentation or a byte order mark.
  // InstalledPackagesPath "D:\Sim" gives D:\Sim; no such line gives null, and a blank value gives
  // an empty string, which the caller also treats as none.
  return /^[\t \uFEFF]*InstalledPackagesPath[\t ]+"([^"\r\n]+)"/m.exec(userCfg)?.[1]?.trim() ?? null;
}
