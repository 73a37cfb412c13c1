/*
 * Connects the own-aircraft board to the shared board engine. Reading and refreshing both build
 * the same configuration and leave restocking, limits and refresh counting to the engine, which
 * calls back into addBatch when it needs jobs. That callback gathers the pilot's location, the
 * fleet's airports and the jobs still posted, and stores what the generator returns.
 */
import type { Repositories } from '#main/store/repositories.ts';
import { BYO_CHARTER_MAX_BOARD_SIZE, BYO_CHARTER_REFRESH_INTERVAL_MS } from '#shared/balancing/boards.ts';
import type { CharterBoard } from '#shared/boards/charterBoard.ts';
import type { ByoCharterContract } from '#shared/flights/flightContract.ts';
import { type BoardConfig, readCharterBoard, refreshCharterBoard } from './boardEngine.ts';
import { generateByoCharterBatch } from './byoBatch.ts';
import { loadFields } from './fields.ts';
import { PostedJobs } from './PostedJobs.ts';

export function getByoCharterContracts(repos: Repositories): CharterBoard<ByoCharterContract> {
  return readCharterBoard(repos, byoBoardConfig(repos), Date.now());
}

export function refreshByoCharterContracts(
  repos: Repositories,
  pinnedIds: readonly string[],
): CharterBoard<ByoCharterContract> {
  return refreshCharterBoard(repos, byoBoardConfig(repos), pinnedIds, Date.now());
}

function byoBoardConfig(repos: Repositories): BoardConfig<ByoCharterContract> {
  // The setting key differs from that of the charter board, which keeps the refresh counts of the
  // two apart.
  return {
    name: 'own-aircraft board',
    repo: repos.byoCharterContracts,
    maxBoardSize: BYO_CHARTER_MAX_BOARD_SIZE,
    refreshIntervalMs: BYO_CHARTER_REFRESH_INTERVAL_MS,
    budgetSetting: 'charter.byo_refreshes',
    addBatch(pilot, now) {
      // The set keeps several aircraft at one airport from giving it several turns in the rotation
      // of origins.
      const parkedAt = new Set(repos.pilotAircraft.listForPilot(pilot.id).map((owned) => owned.locationIcao));
      // Airports that cannot be found drop out of the fleet list, and posted jobs are keyed by
      // head count to match the key that the generator adds.
      const batch = generateByoCharterBatch({
        fields: loadFields(repos.airports),
        pilotLocation: pilot.currentLocationIcao ? repos.airports.findByIcao(pilot.currentLocationIcao) : null,
        fleetLocations: [...parkedAt].flatMap((icao) => repos.airports.findByIcao(icao) ?? []),
        posted: PostedJobs.of(repos.byoCharterContracts.listAvailable(now), (job) => job.pax),
        now,
      });
      // A failed insert has to throw through to the engine, so that the refresh is neither charged
      // nor counted.
      repos.byoCharterContracts.insertBatch(batch);
    },
  };
}
