import { desktop } from '#main/platform/shell.ts';
import type { CareerBackup } from './backups.ts';
import { careerFilesFor, getDatabase, selectCareerFiles } from './careerFile.ts';
import { getAppDatabase, installationSimulator } from './installation/appDatabase.ts';
import { type CareerRecord, CareerRegistry } from './installation/CareerRegistry.ts';
import { recoverRegister } from './installation/recoverRegister.ts';
import { openCareerWithRecovery } from './openCareer.ts';
import { isRecoverableCareerError } from './recovery.ts';
import { buildRepositories, type Repositories } from './repositories.ts';
import type { Connection } from './sqlite/connection.ts';

interface Opening {
  restoredFrom: CareerBackup | null;
  /** The career that was open last, when it is beyond recovery and another was opened in its place. */
  passedOver: CareerRecord | null;
}

/** The bundle lives as long as the installation connection does, which is until shutdown. */
const bundles = new WeakMap<Connection, Repositories>();

/** Starts the store: the installation database and the career that was open last. */
export function initDatabaseWithRecovery(): Opening & { repos: Repositories } {
  const appDb = getAppDatabase();
  const built = bundles.get(appDb);
  if (built) return { repos: built, restoredFrom: null, passedOver: null };

  const registry = new CareerRegistry(appDb);
  recoverRegister(registry, desktop().userDataDir);
  const opening = openStartupCareer(registry, registry.resolveStartupCareer(installationSimulator(appDb)));
  const repos = buildRepositories(getDatabase(), appDb);
  bundles.set(appDb, repos);
  return { repos, ...opening };
}

function openStartupCareer(registry: CareerRegistry, career: CareerRecord): Opening {
  try {
    return { restoredFrom: openCareerWithRecovery(career, 'create-unless-backed-up'), passedOver: null };
  } catch (error) {
    const opening = isRecoverableCareerError(error) ? openAnother(registry, career) : null;
    if (opening) return opening;
    // The fatal report names the backups of the selected career.
    selectCareerFiles(careerFilesFor(career));
    throw error;
  }
}

/** One lost career must not put the others out of reach. */
function openAnother(registry: CareerRegistry, passedOver: CareerRecord): Opening | null {
  const others = registry.list().filter(({ id }) => id !== passedOver.id);
  for (const career of others.sort((a, b) => b.lastOpenedAt - a.lastOpenedAt)) {
    try {
      const restoredFrom = openCareerWithRecovery(career);
      registry.setActive(career.id);
      return { restoredFrom, passedOver };
    } catch (error) {
      console.error(`[careers] could not open career ${career.id}:`, error);
    }
  }
  return null;
}
