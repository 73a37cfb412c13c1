import { join } from 'node:path';
import { loadOurAirportsTables } from './airports/ourAirportsTables.ts';
import { buildWorld } from './buildWorld.ts';
import { inputFingerprint } from './inputFingerprint.ts';
import { isUpToDate, writeOutput } from './outputFolder.ts';

interface Options {
  resourceDir?: string;
  /** Builds even when nothing has changed, such as to fetch the runways after a build without internet. */
  force?: boolean;
  /** The files go into an installer: thin data is no longer taken as up to date, and the download is tried in CI too. */
  forRelease?: boolean;
}

const RESOURCE_DIR = join(import.meta.dirname, '../../resources');

const THIN_RELEASE_WARNING = `
${'!'.repeat(100)}
WARNING: THIS INSTALLER WILL HOLD THIN AIRPORT DATA.
Most airports will have no tower frequency, and a quarter no runway diagram. Build again with internet,
or set OURAIRPORTS_DIR to a folder that holds OurAirports' runways.csv and airport-frequencies.csv.
${'!'.repeat(100)}
`;

/** Generates the airport, airline and route files when one is missing or their inputs have changed. */
export async function ensureWorldData(options: Options = {}): Promise<void> {
  const { resourceDir = RESOURCE_DIR, force = false, forRelease = false } = options;
  const fingerprint = inputFingerprint();
  const [full, thin] = [`${fingerprint} full`, `${fingerprint} thin`];
  const acceptable = forRelease ? [full] : [full, thin];
  if (!force && acceptable.some((stamp) => isUpToDate(resourceDir, stamp))) return;

  const ourAirports = await loadOurAirportsTables(forRelease);
  const { files, summary } = buildWorld(ourAirports);
  writeOutput(resourceDir, files, ourAirports ? full : thin);
  console.log(`[world-data] Built ${summary}.`);
  if (forRelease && !ourAirports) console.warn(THIN_RELEASE_WARNING);
}
