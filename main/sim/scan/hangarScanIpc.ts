/*
 * Answers two scan requests: one looks for the simulator's folders by itself, the other asks the
 * player for a folder. Both stop early when the provider setting is 'bridge'. Otherwise the
 * simulator setting picks a scanner from the table, the scanner turns the location into root
 * folders, and one shared step scans these while broadcasting its progress.
 */
import { broadcast } from '#main/platform/broadcast.ts';
import { handle } from '#main/platform/handle.ts';
import { desktop } from '#main/platform/shell.ts';
import type { Repositories } from '#main/store/repositories.ts';
import type { AircraftScanOutcome, AircraftScanResult } from '#shared/sim/aircraftScan.ts';
import { parseSimulator, type SimulatorId } from '#shared/sim/simulator.ts';
import type { Catalogue } from './aircraftIdentity.ts';
import { locateMsfsInstalls, resolveManualMsfsPaths } from './msfsInstalls.ts';
import { type OnProgress, progressReporter } from './progress.ts';
import { scanAircraft } from './scanAircraft.ts';
import { scanCommunity } from './scanCommunity.ts';
import { locateXPlaneInstalls, resolveManualXPlanePath } from './xplaneInstalls.ts';

interface AircraftScanner {
  locate(): Promise<string[]>;
  resolveManual(folder: string): Promise<string[]>;
  pickerTitle: string;
  scan(roots: string[], catalogue: Catalogue, onProgress: OnProgress): Promise<AircraftScanResult>;
}

/**
 * The Record type demands an entry for each SimulatorId, so a new simulator does not compile until
 * it has a scanner here.
 */
const SCANNERS: Record<SimulatorId, AircraftScanner> = {
  msfs: {
    locate: async () => (await locateMsfsInstalls()).map(({ communityPath }) => communityPath),
    resolveManual: resolveManualMsfsPaths,
    pickerTitle: 'Select your MSFS Community folder',
    scan: scanCommunity,
  },
  xplane: {
    locate: async () => (await locateXPlaneInstalls()).map(({ aircraftPath }) => aircraftPath),
    // A path becomes a list of one and null an empty list, so that an unsuitable folder ends as
    // 'no-install' in scanRoots.
    resolveManual: async (folder) => {
      const aircraftPath = await resolveManualXPlanePath(folder);
      return aircraftPath ? [aircraftPath] : [];
    },
    pickerTitle: 'Select your X-Plane 12 folder',
    scan: scanAircraft,
  },
};

/** Despite their family name, the channels scan whichever simulator is selected. They report and store nothing. */
export function registerHangarScanIpc(repos: Repositories): void {
  // These are functions so that the settings are read again at each request; a changed setting
  // needs no new registration.
  const isRemote = () => repos.settings.get('sim.provider') === 'bridge';
  const selectedScanner = () => SCANNERS[parseSimulator(repos.settings.get('sim.simulator'))];

  async function scanRoots(scanner: AircraftScanner, roots: string[]): Promise<AircraftScanOutcome> {
    if (roots.length === 0) return { status: 'no-install' };
    // The reporter remembers when it last sent, so each scan gets its own.
    const report = progressReporter((progress) => broadcast('msfs:scan-progress', progress));
    return { status: 'ok', result: await scanner.scan(roots, repos.aircraft.listAll(), report) };
  }

  handle('msfs:scan', [], async (): Promise<AircraftScanOutcome> => {
    if (isRemote()) return { status: 'remote-sim' };
    const scanner = selectedScanner();
    return scanRoots(scanner, await scanner.locate());
  });

  handle('msfs:scan-folder', [], async (): Promise<AircraftScanOutcome> => {
    if (isRemote()) return { status: 'remote-sim' };
    // Read once, before the dialog opens, so that the picker's title and the later scan belong to
    // the same simulator even if the setting changes meanwhile.
    const scanner = selectedScanner();
    const picked = await desktop().showFolderDialog({ title: scanner.pickerTitle });
    if (!picked) return { status: 'cancelled' };
    return scanRoots(scanner, await scanner.resolveManual(picked));
  });
}
