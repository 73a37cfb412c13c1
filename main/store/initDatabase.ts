import { desktop } from '#main/platform/shell.ts';
import type { CareerBackup } from './backups.ts';
import { getAppDatabase, installationSimulator } from './installation/appDatabase.ts';
import { CareerRegistry } from './installation/CareerRegistry.ts';
import { recoverRegister } from './installation/recoverRegister.ts';
import { openCareerDatabase } from './openCareer.ts';
import { withCorruptionRecovery } from './recovery.ts';
import { buildRepositories, type Repositories } from './repositories.ts';
import type { Connection } from './sqlite/connection.ts';

/** The bundle lives as long as the installation connection does, which is until shutdown. */
const bundles = new WeakMap<Connection, Repositories>();

function initDatabase(): Repositories {
  const appDb = getAppDatabase();
  const built = bundles.get(appDb);
  if (built) return built;

  const registry = new CareerRegistry(appDb);
  recoverRegister(registry, desktop().userDataDir);
  const career = registry.resolveStartupCareer(installationSimulator(appDb));
  const repos = buildRepositories(openCareerDatabase(career, 'create-unless-backed-up'), appDb);
  bundles.set(appDb, repos);
  return repos;
}

/** Starts the store: the installation database and the career that was open last. */
export function initDatabaseWithRecovery(): { repos: Repositories; restoredFrom: CareerBackup | null } {
  const { value, restoredFrom } = withCorruptionRecovery(initDatabase);
  return { repos: value, restoredFrom };
}
