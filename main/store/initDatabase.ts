import { desktop } from '#main/platform/shell.ts';
import { storageFailure } from '#main/platform/storageFailure.ts';
import type { CareerBackup } from './backups.ts';
import { careerFilesFor, closeDatabase, getDatabase, selectCareerFiles } from './careerFile.ts';
import { getAppDatabase, installationSimulator } from './installation/appDatabase.ts';
import { type CareerRecord, CareerRegistry, draftCareer } from './installation/CareerRegistry.ts';
import { recoverRegister } from './installation/recoverRegister.ts';
import { openCareerDatabase, openCareerWithRecovery } from './openCareer.ts';
import { isRecoverableCareerError } from './recovery.ts';
import { buildRepositories, type Repositories } from './repositories.ts';
import type { Connection } from './sqlite/connection.ts';
import { removeDatabaseFiles } from './sqlite/databaseFiles.ts';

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

/** One career that can no longer be opened must not put the others out of reach, nor the program. */
function openStartupCareer(registry: CareerRegistry, career: CareerRecord): Opening {
  try {
    return { restoredFrom: openCareerWithRecovery(career, 'create-unless-backed-up'), passedOver: null };
  } catch (error) {
    // A file that is only locked or withheld opens the next time, and must then still be the one that was open.
    const another = storageFailure(error) ? null : openAnother(registry, career);
    if (another) return { ...another, passedOver: { career, error, begunAnew: false } };
    if (isRecoverableCareerError(error) && beginAnother(registry, career))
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

/** Opens an empty career in a free slot. The lost one keeps its own, where it can be tried again or deleted. */
function beginAnother(registry: CareerRegistry, lost: CareerRecord): boolean {
  const [slot] = registry.freeSlots();
  if (!slot) return false;
  const career = draftCareer(slot, lost.simulator);
  try {
    openCareerDatabase(career, 'create');
    registry.register(career);
    registry.setActive(career.id);
    return true;
  } catch (error) {
    console.error('[careers] could not begin another career:', error);
    closeDatabase();
    removeDatabaseFiles(careerFilesFor(career).database);
    return false;
  }
}
