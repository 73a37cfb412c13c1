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

/** The MSFS editions on this PC, each Community folder once. */
export async function locateMsfsInstalls(): Promise<MsfsInstall[]> {
  const installs = new Map<string, MsfsInstall>();
  for (const install of await Promise.all(CANDIDATES.map(resolveInstall))) {
    if (!install) continue;
    const key = install.communityPath.toLowerCase();
    if (!installs.has(key)) installs.set(key, install);
  }
  return [...installs.values()];
}

/** The Community folder meant by a folder that the player picked. */
export async function resolveManualMsfsPath(folder: string): Promise<string | null> {
  const community = join(folder, 'Community');
  if (await isFolder(community)) return community;
  return (await isFolder(folder)) ? folder : null;
}

async function resolveInstall({ edition, store, base, relative }: InstallCandidate): Promise<MsfsInstall | null> {
  const baseFolder = process.env[base];
  if (!baseFolder) return null;
  const packagesPath = parseInstalledPackagesPath((await readText(join(baseFolder, relative))) ?? '');
  if (!packagesPath) return null;
  const communityPath = join(packagesPath, 'Community');
  return (await isFolder(communityPath)) ? { edition, store, packagesPath, communityPath } : null;
}

function parseInstalledPackagesPath(userCfg: string): string | null {
  return /^[\t \uFEFF]*InstalledPackagesPath[\t ]+"([^"\r\n]+)"/m.exec(userCfg)?.[1]?.trim() ?? null;
}
