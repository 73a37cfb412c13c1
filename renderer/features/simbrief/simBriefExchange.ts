import type { Question } from '#renderer/ui/dialog/ConfirmProvider.tsx';
import type { ActiveFlight } from '#shared/flights/activeFlight.ts';
import type { SimBriefOfpInput } from '#shared/flights/flightPlan.ts';
import { parseSimBriefError, type SimBriefDispatchInput, type SimBriefOfp } from '#shared/flights/simBrief.ts';

export interface DispatchError {
  /** `no-ofp` is no fault: SimBrief has no plan on file yet. */
  kind: 'error' | 'no-ofp';
  title: string;
  detail: string;
}

export function dispatchInput(active: ActiveFlight, simbriefType: string, pax: number | null): SimBriefDispatchInput {
  const { airlineIcao, departureIcao, arrivalIcao, callsign, registration } = active;
  const flightNumber = active.flightNumber.replace(/^[A-Z]+/, '');
  return { airlineIcao, flightNumber, simbriefType, departureIcao, arrivalIcao, callsign, registration, pax };
}

/** The plan without what identifies it: the flight keeps its own number and airports. */
export function ofpInput(ofp: SimBriefOfp): SimBriefOfpInput {
  const { pilotId, ofpId, airline, flightNumber, origin, destination, generatedAt, ...applied } = ofp;
  return applied;
}

/** What to ask before a plan for another route is applied; null when there is nothing to ask. */
export function routeMismatchQuestion(
  { origin, destination }: Pick<SimBriefOfp, 'origin' | 'destination'>,
  { departureIcao, arrivalIcao }: Pick<ActiveFlight, 'departureIcao' | 'arrivalIcao'>,
): Question | null {
  if (!origin || !destination || (origin === departureIcao && destination === arrivalIcao)) return null;
  return {
    title: 'A plan for another route',
    paragraphs: [
      `The latest OFP on SimBrief is for ${origin} → ${destination}, but your active flight is ${departureIcao} → ${arrivalIcao}.`,
      'Apply it anyway?',
    ],
    yes: 'Apply plan',
    no: 'Cancel',
  };
}

export function fetchError(text: string): DispatchError {
  const { code, message } = parseSimBriefError(text);
  if (code !== 'no-ofp') return { kind: 'error', title: 'Could not fetch OFP', detail: message };
  return {
    kind: 'no-ofp',
    title: 'No OFP on file yet',
    detail: 'Open SimBrief, generate a flight plan for this route, then click Fetch OFP again.',
  };
}

export function openError(text: string): DispatchError {
  return { kind: 'error', title: 'Could not open SimBrief', detail: text };
}
