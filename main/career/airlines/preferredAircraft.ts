import { z } from 'zod';
import type { Repositories } from '#main/store/repositories.ts';

const SETTING = 'schedule.preferred_aircraft';

const storedObject = z.record(z.string(), z.unknown());

function readStoredObject(repos: Repositories): Record<string, unknown> {
  try {
    return storedObject.parse(JSON.parse(repos.settings.get(SETTING)));
  } catch {
    // Empty until the first pick. A malformed value is overwritten by the next one.
    return {};
  }
}

/** The roster type that the player last picked at each airline, by airline ICAO code. */
function readPreferences(repos: Repositories): Map<string, string> {
  const entries = Object.entries(readStoredObject(repos));
  return new Map(entries.flatMap(([airline, code]) => (typeof code === 'string' && code ? [[airline, code]] : [])));
}

export function preferredAircraftFor(repos: Repositories, airlineIcao: string): string | null {
  return readPreferences(repos).get(airlineIcao) ?? null;
}

export function rememberPreferredAircraft(repos: Repositories, airlineIcao: string, aircraftCode: string): void {
  const preferences = readPreferences(repos).set(airlineIcao, aircraftCode);
  repos.settings.set(SETTING, JSON.stringify(Object.fromEntries(preferences)));
}
