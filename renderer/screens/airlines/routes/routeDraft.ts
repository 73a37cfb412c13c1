/*
 * Defines the blank form and turns its text into the draft that gets validated and sent.
 */
import type { CustomRouteDraft } from '#shared/airlines/customRouteRules.ts';

/** The form's content, as typed. */
export type RouteDraft = Record<keyof CustomRouteDraft, string>;

export const EMPTY_DRAFT: RouteDraft = {
  flightNumber: '',
  departureIcao: '',
  arrivalIcao: '',
  departureTime: '',
  arrivalTime: '',
};

/**
 * Blank text, spaces included, means no time; other text passes on untrimmed for the validation to
 * judge.
 */
const timeOrNull = (typed: string) => (typed.trim() === '' ? null : typed);

export function routeFromDraft(draft: RouteDraft): CustomRouteDraft {
  return { ...draft, departureTime: timeOrNull(draft.departureTime), arrivalTime: timeOrNull(draft.arrivalTime) };
}
