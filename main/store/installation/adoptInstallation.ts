/*
 * Copies settings, hangar codes and the fact that a pilot exists from one career database into the
 * installation database. The writes go to the installation side in one transaction, and a flag set
 * at its end turns later calls into no-ops.
 */
import { INSTALLATION_SETTING_KEYS } from '#shared/settings/settings.ts';
import type { Connection } from '../sqlite/connection.ts';
import { SettingsTable } from '../sqlite/SettingsTable.ts';
import { Sql } from '../sqlite/Sql.ts';
import { ADOPTED_KEY, AppState, SET_UP_KEY } from './AppState.ts';
import { installationSimulator } from './appDatabase.ts';
import { CareerRegistry } from './CareerRegistry.ts';
import { HangarRepository } from './HangarRepository.ts';

/** Once per installation: takes over the settings and hangar that career files held before there were slots. */
export function adoptInstallation(careerDb: Connection, appDb: Connection, careerId: string): void {
  const state = new AppState(appDb);
  if (state.get(ADOPTED_KEY) !== null) return;

  const career = new Sql(careerDb);
  new Sql(appDb).transaction(() => {
    adoptSettings(new SettingsTable(careerDb), new SettingsTable(appDb));
    // Read after the settings are taken over, so that a simulator setting among them decides which
    // simulator the hangar codes and the career are filed under.
    const simulator = installationSimulator(appDb);
    const hangar = new HangarRepository(appDb, () => simulator);
    if (hangar.isEmpty())
      hangar.setCodes(career.values('SELECT aircraft_code FROM pilot_hangar ORDER BY aircraft_code'));
    new CareerRegistry(appDb).setSimulator(careerId, simulator);
    if (career.total('SELECT COUNT(*) FROM pilot') > 0) state.set(SET_UP_KEY, '1');
    state.set(ADOPTED_KEY, '1');
  });
}

function adoptSettings(career: SettingsTable, installation: SettingsTable): void {
  const adoptable = new Set<string>(INSTALLATION_SETTING_KEYS);
  for (const { key, value, updatedAt } of career.rows()) {
    // A value the installation already has wins over the career's. A copied one keeps its original
    // time of change.
    if (adoptable.has(key) && installation.get(key) === null) installation.set(key, value, updatedAt);
  }
}
