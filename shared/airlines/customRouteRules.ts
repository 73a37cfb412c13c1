/*
 * Tidies, checks and converts the routes a player files for an airline. Normalizing trims and
 * upper-cases the codes and turns blank times into null. Validation cleans the codes for itself
 * but takes the times as they come, so a raw form should be normalized first. Stored routes then
 * become route-file entries through an airport lookup that the caller supplies.
 */
import type { CustomRoute, CustomRouteInput } from './customRoute.ts';
import type { RouteEntry } from './routeFile.ts';

const ICAO_RE = /^[A-Z0-9]{4}$/;
/**
 * The prefix may hold digits as well as letters, and it is not compared with the route's airline.
 */
const FLIGHT_NUMBER_RE = /^[A-Z0-9]{2,3}\d{1,4}[A-Z]?$/;
const TIME_RE = /^([01]\d|2[0-3]):[0-5]\d$/;

export type CustomRouteDraft = Omit<CustomRouteInput, 'airlineIcao'>;

export interface CustomRouteProblem {
  field: keyof CustomRouteDraft;
  message: string;
}

function asCode(text: string): string {
  return text.trim().toUpperCase();
}

/**
 * Both an empty string and one of spaces become null, while " 08:30 " becomes "08:30".
 */
function blankToNull(text: string | null): string | null {
  return text?.trim() || null;
}

export function normalizeCustomRoute(input: CustomRouteInput): CustomRouteInput {
  return {
    airlineIcao: asCode(input.airlineIcao),
    flightNumber: asCode(input.flightNumber),
    departureIcao: asCode(input.departureIcao),
    arrivalIcao: asCode(input.arrivalIcao),
    departureTime: blankToNull(input.departureTime),
    arrivalTime: blankToNull(input.arrivalTime),
  };
}

/** Every problem of a route, in the order of the form; empty when it is valid. */
export function validateCustomRoute(draft: CustomRouteDraft): CustomRouteProblem[] {
  const departure = asCode(draft.departureIcao);
  const arrival = asCode(draft.arrivalIcao);
  const problems: CustomRouteProblem[] = [];
  if (!FLIGHT_NUMBER_RE.test(asCode(draft.flightNumber))) {
    problems.push({ field: 'flightNumber', message: 'Use an airline code plus a number, like KL1007.' });
  }
  if (!ICAO_RE.test(departure)) problems.push({ field: 'departureIcao', message: 'Pick a departure airport.' });
  if (!ICAO_RE.test(arrival)) problems.push({ field: 'arrivalIcao', message: 'Pick an arrival airport.' });
  // Two blank fields are left to the pattern checks above. The codes are compared after cleaning,
  // so "eham" and "EHAM " count as the same airport.
  if (departure !== '' && departure === arrival) {
    problems.push({ field: 'arrivalIcao', message: 'Departure and arrival have to differ.' });
  }
  for (const field of ['departureTime', 'arrivalTime'] as const) {
    const time = draft[field];
    // Null means no time was given and passes. An empty string or a time with spaces around it
    // does not, because nothing is trimmed here.
    if (time !== null && !TIME_RE.test(time)) problems.push({ field, message: 'Use 24-hour HH:MM.' });
  }
  return problems;
}

/** Route files name airports by IATA code, so a route with an end that has none is left out. */
export function customRoutesToEntries(
  routes: readonly CustomRoute[],
  iataForIcao: (icao: string) => string | null,
): RouteEntry[] {
  return routes.flatMap((route) => {
    const dep = iataForIcao(route.departureIcao);
    const arr = iataForIcao(route.arrivalIcao);
    // An empty string from the lookup counts as no code, and the empty array makes flatMap drop
    // the route.
    return dep && arr ? [{ fl: route.flightNumber, dep, arr, depT: route.departureTime, arrT: route.arrivalTime }] : [];
  });
}
