import { desktop } from '#main/platform/shell.ts';
import { storageFailure } from '#main/platform/storageFailure.ts';
import type { CareerBackup } from './backups.ts';
import { careerFilesFor, closeDatabase, getDatabase, selectCareerFiles } from './careerFile.ts';
import { getAppDatabase, installationSimulator } from './installation/appDatabase.ts';
import { type CareerRecord, CareerRegistry, draftCareer } from './installation/CareerRegistry.ts';
import { recoverRegister } from './installation/recoverRegister.ts';
import { openCareerDatabase, openCareerWithRecovery } from './openCareer.ts';
import { buildRepositories, type Repositories } from './repositories.ts';
import type { Connection } from './sqlite/connection.ts';
import { removeDatabaseFiles, setAsideAsCorrupt } from './sqlite/databaseFiles.ts';

/** The career that was open last and could not be opened, so that another was. */
export interface PassedOver {
  career: CareerRecord;
  error: unknown;
  /** No other career could be opened either, and an empty one was begun. */
  begunAnew: boolean;
}

interface Opening {
  restoredFrom: CareerBackup | null;
  passedOver: PassedOver | null;
}

interface Start extends Opening {
  repos: Repositories;
  /** The installation database was damaged, and its settings and hangar are gone. */
  lostSettings: boolean;
}

/** The bundle lives as long as the installation connection does, which is until shutdown. */
const bundles = new WeakMap<Connection, Repositories>();

/** Starts the store: the installation database and the career that was open last. */
export function initDatabaseWithRecovery(): Start {
  let lostSettings = false;
  const appDb = getAppDatabase(() => {
    lostSettings = true;
  });
  const built = bundles.get(appDb);
  if (built) return { repos: built, restoredFrom: null, passedOver: null, lostSettings };

  const registry = new CareerRegistry(appDb);
  recoverRegister(registry, desktop().userDataDir);
  const opening = openStartupCareer(registry, registry.resolveStartupCareer(installationSimulator(appDb)));
  const repos = buildRepositories(getDatabase(), appDb);
  bundles.set(appDb, repos);
  return { repos, ...opening, lostSettings };
}

/** One career that does not open must not put the others out of reach, nor the program. */
function openStartupCareer(registry: CareerRegistry, career: CareerRecord): Opening {
  try {
    return { restoredFrom: openCareerWithRecovery(career, 'create-unless-backed-up'), passedOver: null };
  } catch (error) {
    const another = openAnother(registry, career);
    if (another) return { ...another, passedOver: { career, error, begunAnew: false } };
    // A full disk or a file held by another program is for the player to put right.
    if (!storageFailure(error) && beginAnother(registry, career))
      return { restoredFrom: null, passedOver: { career, error, begunAnew: true } };
    // The fatal report names the backups of the selected career.
    selectCareerFiles(careerFilesFor(career));
    throw error;
  }
}

function openAnother(registry: CareerRegistry, passedOver: CareerRecord): Pick<Opening, 'restoredFrom'> | null {
  const others = registry.list().filter(({ id }) => id !== passedOver.id);
  for (const career of others.sort((a, b) => b.lastOpenedAt - a.lastOpenedAt)) {
    try {
      const restoredFrom = openCareerWithRecovery(career);
      registry.setActive(career.id);
      return { restoredFrom };
    } catch (error) {
      console.error(`[careers] could not open career ${career.id}:`, error);
    }
  }
  return null;
}

/** Opens an empty career in a free slot. When there is none, the lost career's file is set aside to make room. */
function beginAnother(registry: CareerRegistry, lost: CareerRecord): boolean {
  const [slot] = registry.freeSlots();
  const career = slot ? draftCareer(slot, lost.simulator) : lost;
  const { database } = careerFilesFor(career);
  try {
    if (career === lost) setAsideAsCorrupt(database);
    openCareerDatabase(career, 'create');
    if (career !== lost) registry.register(career);
    registry.setActive(career.id);
    return true;
  } catch (error) {
    console.error('[careers] could not begin another career:', error);
    closeDatabase();
    // The lost career may not have been set aside yet.
    if (career !== lost) removeDatabaseFiles(database);
    return false;
  }
}
