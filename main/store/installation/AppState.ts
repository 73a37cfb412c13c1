import { Repository } from '../repositories/Repository.ts';

/** The id of the open career. */
export const ACTIVE_KEY = 'active_career';
/** "1" once settings and hangar have been taken over from the first career file. */
export const ADOPTED_KEY = 'installation_adopted';
/** "1" once any career of the installation has had a pilot. */
export const SET_UP_KEY = 'first_career_set_up';

type AppStateKey = typeof ACTIVE_KEY | typeof ADOPTED_KEY | typeof SET_UP_KEY;

/** The installation's bookkeeping that is no setting. */
export class AppState extends Repository {
  get(key: AppStateKey): string | null {
    return this.sql.value('SELECT value FROM app_state WHERE key = ?', key);
  }

  set(key: AppStateKey, value: string): void {
    this.sql.run('INSERT OR REPLACE INTO app_state (key, value) VALUES (?, ?)', key, value);
  }
}
