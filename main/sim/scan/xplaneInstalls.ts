/*
 * Finds X-Plane Aircraft folders, either from the install list that X-Plane 12 keeps in a per-user
 * place or from a folder the player picked. A missing list counts as an empty one, and just those
 * entries whose Aircraft folder exists become installs.
 */
import { basename, dirname, join } from 'node:path';
import { desktop } from '#main/platform/shell.ts';
import { isFolder, readText } from './disk.ts';

const INSTALL_LIST = 'x-plane_install_12.txt';

interface XPlaneInstall {
  installPath: string;
  aircraftPath: string;
}

/** The installations on X-Plane 12's own list, each Aircraft folder once. */
export async function locateXPlaneInstalls(): Promise<XPlaneInstall[]> {
  const listPath = installListPath();
  const list = listPath === null ? null : await readText(listPath);
  const installs = new Map<string, XPlaneInstall>();
  for (const installPath of parseInstallList(list ?? '')) {
    const aircraftPath = join(installPath, 'Aircraft');
    const key = aircraftPath.toLowerCase();
    // The key is checked first, which spares a disk lookup for a repeated entry.
    if (!installs.has(key) && (await isFolder(aircraftPath))) installs.set(key, { installPath, aircraftPath });
  }
  return [...installs.values()];
}

/** The player may pick the X-Plane folder, its Aircraft folder or one collection inside that. */
export async function resolveManualXPlanePath(folder: string): Promise<string | null> {
  const aircraftPath = join(folder, 'Aircraft');
  if (await isFolder(aircraftPath)) return aircraftPath;
  // Aircraft passes by its own name and Aircraft/Jets by its parent's, but Aircraft/Jets/A320 lies
  // too deep and gives null.
  const withinAircraft = [folder, dirname(folder)].some((path) => basename(path).toLowerCase() === 'aircraft');
  return withinAircraft && (await isFolder(folder)) ? folder : null;
}

function installListPath(): string | null {
  const { platform, homeDir } = desktop();
  if (platform === 'win32') return process.env.LOCALAPPDATA ? join(process.env.LOCALAPPDATA, INSTALL_LIST) : null;
  return join(homeDir, platform === 'darwin' ? 'Library/Preferences' : '.x-plane', INSTALL_LIST);
}

function parseInstallList(list: string): string[] {
  // Trimming also removes the carriage return of Windows line endings, and the filter drops blank
  // lines.
  return list
    .split('\n')
    .map((line) => line.trim())
    .filter(Boolean);
}
