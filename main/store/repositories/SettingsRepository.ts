/*
 * Stores settings as text in two tables, one per database, and shows them to callers as one set;
 * reads, writes and deletions choose the table by the same rule.
 */
import {
  isSettingKey,
  SETTING_SCOPE,
  SETTINGS_DEFAULTS,
  type SettingKey,
  type Settings,
} from '#shared/settings/settings.ts';
import type { Connection } from '../sqlite/connection.ts';
import { SettingsTable } from '../sqlite/SettingsTable.ts';

/** Routes each key to the database of its scope, and answers the default for one never written. */
export class SettingsRepository {
  readonly #career: SettingsTable;
  readonly #installation: SettingsTable;

  constructor(careerDb: Connection, appDb: Connection) {
    this.#career = new SettingsTable(careerDb);
    this.#installation = new SettingsTable(appDb);
  }

  get(key: SettingKey): string {
    // Only a missing value falls back to the default; a stored empty string is answered as it is.
    return this.#tableFor(key).get(key) ?? SETTINGS_DEFAULTS[key];
  }

  getAll(): Settings {
    const settings = { ...SETTINGS_DEFAULTS };
    for (const table of [this.#career, this.#installation]) {
      for (const { key, value } of table.rows()) {
        // Skips unknown keys, and rows lying in the table that is not their scope's, so this
        // agrees with `get`.
        if (isSettingKey(key) && this.#tableFor(key) === table) settings[key] = value;
      }
    }
    return settings;
  }

  set(key: SettingKey, value: string): void {
    this.#tableFor(key).set(key, value);
  }

  delete(key: SettingKey): void {
    this.#tableFor(key).delete(key);
  }

  #tableFor(key: SettingKey): SettingsTable {
    return SETTING_SCOPE[key] === 'installation' ? this.#installation : this.#career;
  }
}
