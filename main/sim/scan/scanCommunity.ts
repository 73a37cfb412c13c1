/*
 * Treats each entry of the Community folders as a package and looks for airframes below its
 * SimObjects/Airplanes folder. An airframe is identified by its own aircraft.cfg where that says
 * enough, and otherwise by the configs nested in its attachments and presets. The packages of all
 * folders are listed before the first is read, which gives progress its total, and the finds end
 * in buildScanResult.
 */
import { readdir } from 'node:fs/promises';
import { join } from 'node:path';
import type { AircraftScanResult } from '#shared/sim/aircraftScan.ts';
import { readAircraftIdentity } from './aircraftCfg.ts';
import type { AircraftIdentity, Catalogue } from './aircraftIdentity.ts';
import { isFile, listNames, orNothing, readText } from './disk.ts';
import { mapWithProgress, type OnProgress } from './progress.ts';
import { buildScanResult, type FoundAircraft } from './scanResult.ts';

const CFG_LOCATIONS = ['aircraft.cfg', 'common/config/aircraft.cfg'];
/** Where modular aircraft keep their variants, as `<root>/<vendor>/<component>/config/aircraft.cfg`. */
const NESTED_ROOTS = ['attachments', 'presets'];

interface CommunityPackage {
  communityPath: string;
  packageName: string;
}

/** Identifies the aircraft in the add-on packages of MSFS Community folders. */
export async function scanCommunity(
  communityPaths: readonly string[],
  catalogue: Catalogue,
  onProgress?: OnProgress,
): Promise<AircraftScanResult> {
  const scannedPaths: string[] = [];
  const packages: CommunityPackage[] = [];
  for (const communityPath of communityPaths) {
    const names = await orNothing(readdir(communityPath));
    // A folder that cannot be listed is skipped and does not appear among the scanned paths.
    if (!names) continue;
    scannedPaths.push(communityPath);
    packages.push(...names.map((packageName) => ({ communityPath, packageName })));
  }
  const found = await mapWithProgress(packages, scanPackage, onProgress);
  return buildScanResult(scannedPaths, found.flat(), catalogue);
}

async function scanPackage({ communityPath, packageName }: CommunityPackage): Promise<FoundAircraft[]> {
  const found: FoundAircraft[] = [];
  for (const airframe of await childPaths(join(communityPath, packageName, 'SimObjects', 'Airplanes'))) {
    // One airframe can yield several variants, and all of them carry the name of the package they
    // came from.
    for (const identity of await readAirframe(airframe)) found.push({ packageName, identity });
  }
  return found;
}

async function readAirframe(airframe: string): Promise<AircraftIdentity[]> {
  const own = await readOwnIdentity(airframe);
  // A livery or AI identity is final too, so that buildScanResult can count it. An identity with a
  // manufacturer but neither model nor designator sends the search on to the nested configs; it is
  // returned only if they yield nothing.
  if (own && (own.isLivery || own.isAiOnly || own.designator || (own.manufacturer && own.model))) return [own];
  const variants = await readNestedVariants(airframe);
  if (variants.length > 0) return variants;
  return own ? [own] : [];
}

async function readOwnIdentity(airframe: string): Promise<AircraftIdentity | null> {
  // The order matters: the first location that exists decides, even if reading it gives null.
  for (const location of CFG_LOCATIONS) {
    const path = join(airframe, location);
    if (await isFile(path)) return readIdentityAt(path);
  }
  return null;
}

/** The first flyable nested identity of each designator. */
async function readNestedVariants(airframe: string): Promise<AircraftIdentity[]> {
  const vendors = await Promise.all(NESTED_ROOTS.map((root) => childPaths(join(airframe, root))));
  // The second level of folders: vendors holds the children of both roots, and this lists the
  // components in each of them.
  const components = await Promise.all(vendors.flat().map(childPaths));
  const configs = components.flat().map((component) => join(component, 'config', 'aircraft.cfg'));
  const variants = new Map<string, AircraftIdentity>();
  // All configs are read at once, but the results keep the order of configs, so which variant
  // comes first does not depend on which read ends first.
  for (const identity of await Promise.all(configs.map(readIdentityAt))) {
    // A component without a readable config gives null and is passed over here. The designator is
    // the key below, so an identity lacking one cannot be kept.
    if (!identity?.designator || identity.isLivery || identity.isAiOnly) continue;
    if (!variants.has(identity.designator)) variants.set(identity.designator, identity);
  }
  return [...variants.values()];
}

async function readIdentityAt(path: string): Promise<AircraftIdentity | null> {
  const text = await readText(path);
  return text === null ? null : readAircraftIdentity(text);
}

async function childPaths(folder: string): Promise<string[]> {
  return (await listNames(folder)).map((name) => join(folder, name));
}
