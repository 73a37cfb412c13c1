import type { Repositories } from '#main/store/repositories.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';

export function requirePilot(repos: Repositories, refusal = 'No pilot exists'): Pilot {
  const pilot = repos.pilot.get();
  if (!pilot) throw new Error(refusal);
  return pilot;
}

/** The logbook's block minutes, plus those that the pilot brought in with a library career. */
export function lifetimeBlockMinutes(repos: Repositories, pilot: Pilot): number {
  return repos.flightLog.totalBlockMinutesForPilot(pilot.id) + pilot.priorBlockMinutes;
}

/** The refusal of the shops: aircraft and ratings. */
export const NO_PILOT_YET = 'No pilot, create one first.';
