import type { SimBriefOfpInput } from './flightPlan.ts';

/** The leg with which the SimBrief dispatch page is filled in. */
export interface SimBriefDispatchInput {
  airlineIcao: string | null;
  /** Its digits only. */
  flightNumber: string;
  simbriefType: string | null;
  departureIcao: string;
  arrivalIcao: string;
  callsign: string;
  registration: string;
  pax: number | null;
}

/** The pilot's latest SimBrief plan, in kilograms, epoch ms and flight levels. A time that it lacks is 0. */
export interface SimBriefOfp extends SimBriefOfpInput {
  pilotId: string;
  ofpId: string;
  airline: string;
  flightNumber: string;
  origin: string;
  destination: string;
  generatedAt: number;
}

/** `no-ofp` is no fault: the pilot has not planned the leg yet. */
export type SimBriefErrorCode = 'no-ofp' | 'request-failed' | 'fetch-failed';

/** Only the message of an error reaches the page, so the code travels in front of it. */
export function buildSimBriefError(code: SimBriefErrorCode, message: string): Error {
  return new Error(`[simbrief:${code}] ${message}`);
}

const CODED_MESSAGE = /^\[simbrief:([a-z-]+)\](.*)$/is;

export function parseSimBriefError(text: string): { code: string | null; message: string } {
  const [, code = null, rest] = CODED_MESSAGE.exec(text) ?? [];
  return { code, message: rest?.trim() ?? text };
}
