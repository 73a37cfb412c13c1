import type { ActiveFlight } from '#shared/flights/activeFlight.ts';
import type { OccAction, OccMessage } from '#shared/occ/occSnapshot.ts';
import type { OccInput } from '../occInput.ts';

/** A message as its rule words it. The derivation adds the id and the status. */
export interface Advisory extends Omit<OccMessage, 'id' | 'status' | 'occurredAt'> {
  /** Names the condition within its system. */
  slug: string;
  /** Absent for a condition with no moment of its own, which is shown with the time it was first seen. */
  occurredAt?: number;
}

/** Pure and without memory: an advisory is raised for as long as its condition holds, and missing data raises none. */
export type Rule = (input: OccInput, flight: ActiveFlight) => Advisory[];

export const OPEN_BRIEFING: OccAction = { label: 'Open briefing', target: 'briefing' };
export const REVIEW_WEATHER: OccAction = { label: 'Review weather', target: 'weather' };
export const CHECK_CONNECTION: OccAction = { label: 'Check connection', target: 'settings' };
export const OPEN_THE_LEG: OccAction = { label: 'Open the leg', target: 'liveFlight' };
export const OPEN_LIVE_FLIGHT: OccAction = { label: 'Open live flight', target: 'liveFlight' };

/** When a message asks for something to be done: it may still hold in the air, where a departure is past. */
export function dueWhen({ status }: ActiveFlight): string {
  return status === 'briefing' ? 'before departure' : 'now';
}

/** One rule that raises what each of several raises, in their order. */
export function allOf(...rules: Rule[]): Rule {
  return (input, flight) => rules.flatMap((rule) => rule(input, flight));
}
