/*
 * Turns a next flight, or the lack of one, into the short texts of its card. These are plain
 * functions without React state, so the same input gives the same words.
 */
import { formatTimeZulu } from '#renderer/format/dates.ts';
import type { Tone } from '#renderer/ui/tone.ts';
import type { NextFlight } from './useNextFlight.ts';

/**
 * Keyed by the state union, so a new state does not type-check until it has a look here.
 */
export const STATE_LOOKS: Record<NextFlight['state'], { badge: string; tone: Tone; action: string }> = {
  in_flight: { badge: 'In flight', tone: 'accent', action: 'Open live flight' },
  briefing: { badge: 'Accepted', tone: 'accent', action: 'Open briefing' },
  ready: { badge: 'Ready', tone: 'success', action: 'Roster' },
};

/**
 * A schedule is tested first, so it decides the wording even when there is an airline too.
 */
export function noFlightSentences(hasSchedule: boolean, hasAirline: boolean): string[] {
  if (hasSchedule) return ['Schedule block complete.', 'Generate the next one to keep flying.'];
  if (hasAirline) return ['Generate a new schedule block to roster your next flights.'];
  return ['No airline contract yet.', 'The charter board has one-off work.'];
}

/**
 * Plan times win when both are set. Otherwise a leg from 08:30 to 10:05 reads "08:30-10:05L".
 */
function times({ stdAt, staAt, depT, arrT }: NextFlight): string | null {
  if (stdAt !== null && staAt !== null) return `${formatTimeZulu(stdAt)}-${formatTimeZulu(staAt)}`;
  return depT && arrT ? `${depT}-${arrT}L` : null;
}

/**
 * Empty parts are dropped before joining, so no separator is left hanging.
 */
export function operatorAndTimes(flight: NextFlight): string {
  return [flight.operator, times(flight)].filter(Boolean).join(' · ');
}

export function elsewhereWarning({ state, depIcao }: NextFlight, locationIcao: string | null): string | null {
  if (locationIcao === null || locationIcao === depIcao || state === 'in_flight') return null;
  return `You are at ${locationIcao}. This departs ${depIcao}.`;
}
