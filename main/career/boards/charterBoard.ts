/*
 * Connects the charter board to the shared board engine and also posts onward jobs after a flight.
 * Reads and refreshes go through the engine, which calls addBatch when it needs jobs. Onward jobs
 * skip the engine and are inserted directly, so they use up no refresh. Both ways compare against
 * the jobs still available, keyed by type, before they add anything.
 */
import { indexAircraft } from '#main/career/indexAircraft.ts';
import type { Repositories } from '#main/store/repositories.ts';
import { isAircraftRated } from '#shared/aircraft/ratingGroups.ts';
import { CHARTER_MAX_BOARD_SIZE, CHARTER_REFRESH_INTERVAL_MS } from '#shared/balancing/boards.ts';
import type { CharterBoard } from '#shared/boards/charterBoard.ts';
import type { FlightContract } from '#shared/flights/flightContract.ts';
import { type BoardConfig, readCharterBoard, refreshCharterBoard } from './boardEngine.ts';
import { generateCharterBatch, generateOnwardCharterBatch } from './charterBatch.ts';
import { loadFields } from './fields.ts';
import { PostedJobs } from './PostedJobs.ts';

export function getCharterContracts(repos: Repositories): CharterBoard {
  return readCharterBoard(repos, charterBoardConfig(repos), Date.now());
}

export function refreshCharterContracts(repos: Repositories, pinnedIds: readonly string[]): CharterBoard {
  return refreshCharterBoard(repos, charterBoardConfig(repos), pinnedIds, Date.now());
}

/** Posts work out of the airport where a flight has ended, and answers how many jobs that was. */
export function addOnwardCharterContracts(repos: Repositories, originIcao: string, aircraftCode: string): number {
  const pilot = repos.pilot.get();
  const types = indexAircraft(repos);
  // Looked up in the same index that the rating check needs, since a rating is judged across the
  // types of a group.
  const variant = types.get(aircraftCode);
  const origin = repos.airports.findByIcao(originIcao);
  // No pilot, an unknown type or an unknown airport all mean that nothing is posted, not an error.
  if (!pilot || !variant || !origin) return 0;
  // A failed check ride was flown in a type that the pilot may not take a job in.
  if (!isAircraftRated(variant, pilot.licenses, types)) return 0;
  const fields = loadFields(repos.airports);
  // Read once, so that the jobs counted as available and the terms of the new ones refer to the
  // same moment.
  const now = Date.now();
  const posted = postedCharters(repos, now);
  const batch = generateOnwardCharterBatch({ fields, variant, origin, pilotLevel: pilot.level, posted, now });
  repos.charterContracts.insertBatch(batch);
  // Can be 0 even for a rated pilot, when the type does not fit the airport or no free sector
  // leaves from it.
  return batch.length;
}

function postedCharters(repos: Repositories, now: number): PostedJobs {
  // The key must stay the type code that generateOne adds; the same route may then be posted once
  // for each type.
  return PostedJobs.of(repos.charterContracts.listAvailable(now), (job) => job.aircraftCode);
}

/**
 * Built anew for each call and holds no state of its own; everything lasting is in the
 * repositories.
 */
function charterBoardConfig(repos: Repositories): BoardConfig<FlightContract> {
  return {
    name: 'charter board',
    repo: repos.charterContracts,
    maxBoardSize: CHARTER_MAX_BOARD_SIZE,
    refreshIntervalMs: CHARTER_REFRESH_INTERVAL_MS,
    budgetSetting: 'charter.refreshes',
    addBatch(pilot, now) {
      // A pilot without a current location gets null here, and then all origins are drawn by
      // chance.
      const batch = generateCharterBatch({
        fields: loadFields(repos.airports),
        aircraft: repos.aircraft.listAll(),
        pilotLicenses: pilot.licenses,
        pilotLocation: pilot.currentLocationIcao ? repos.airports.findByIcao(pilot.currentLocationIcao) : null,
        pilotLevel: pilot.level,
        posted: postedCharters(repos, now),
        now,
      });
      repos.charterContracts.insertBatch(batch);
    },
  };
}
