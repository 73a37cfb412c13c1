/*
 * Turns X-Plane Aircraft folders into a scan result. The files of all roots are collected first,
 * so that the total is known when progress starts; then each is read for its identity, and the
 * finds go to buildScanResult for matching.
 */
import { dirname, relative, sep } from 'node:path';
import type { AircraftScanResult } from '#shared/sim/aircraftScan.ts';
import { readAcfIdentity } from './acfFile.ts';
import type { Catalogue } from './aircraftIdentity.ts';
import { isFolder, orNothing } from './disk.ts';
import { findAcfFiles } from './findAcfFiles.ts';
import { mapWithProgress, type OnProgress } from './progress.ts';
import { buildScanResult, type FoundAircraft } from './scanResult.ts';

interface AircraftFile {
  path: string;
  packageName: string;
}

/** Identifies the aircraft below X-Plane Aircraft folders. */
export async function scanAircraft(
  aircraftPaths: readonly string[],
  catalogue: Catalogue,
  onProgress?: OnProgress,
): Promise<AircraftScanResult> {
  const scannedPaths: string[] = [];
  const aircraftFiles: AircraftFile[] = [];
  let liveriesSkipped = 0;
  for (const root of aircraftPaths) {
    // A root that is no folder is also left out of scannedPaths.
    if (!(await isFolder(root))) continue;
    const { files, liveries } = await findAcfFiles(root);
    scannedPaths.push(root);
    aircraftFiles.push(...files.map((path) => ({ path, packageName: packageNameFor(root, path) })));
    liveriesSkipped += liveries;
  }
  const found = await mapWithProgress(aircraftFiles, identify, onProgress);
  // Standing after the spread, the count from the file search replaces the one in the built
  // result.
  return { ...buildScanResult(scannedPaths, found.flat(), catalogue), liveriesSkipped };
}

async function identify({ path, packageName }: AircraftFile): Promise<FoundAircraft[]> {
  const identity = await orNothing(readAcfIdentity(path));
  return identity ? [{ packageName, identity }] : [];
}

function packageNameFor(root: string, file: string): string {
  // For root/Jets/A320/a.acf this gives Jets/A320 on every platform; a file directly in the root
  // gives an empty path and so '.'.
  return relative(root, dirname(file)).replaceAll(sep, '/') || '.';
}
