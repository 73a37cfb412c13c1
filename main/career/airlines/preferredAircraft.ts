/*
 * Remembers which aircraft code was last chosen at each airline, with all airlines in one JSON
 * object under a single setting. Writing reads the whole object, changes one entry and stores it
 * again, so the other airlines keep theirs.
 */
import type { Repositories } from '#main/store/repositories.ts';
import { readJsonObject } from '#main/store/sqlite/storedJson.ts';

const SETTING = 'schedule.preferred_aircraft';

/** The roster type that the player last picked at each airline, by airline ICAO code. */
function readPreferences(repos: Repositories): Map<string, string> {
  const entries = Object.entries(readJsonObject(repos.settings.get(SETTING)) ?? {});
  // Entries that are not non-empty strings are ignored, and the next write drops them from the
  // setting.
  return new Map(entries.flatMap(([airline, code]) => (typeof code === 'string' && code ? [[airline, code]] : [])));
}

export function preferredAircraftFor(repos: Repositories, airlineIcao: string): string | null {
  return readPreferences(repos).get(airlineIcao) ?? null;
}

export function rememberPreferredAircraft(repos: Repositories, airlineIcao: string, aircraftCode: string): void {
  const preferences = readPreferences(repos).set(airlineIcao, aircraftCode);
  repos.settings.set(SETTING, JSON.stringify(Object.fromEntries(preferences)));
}
