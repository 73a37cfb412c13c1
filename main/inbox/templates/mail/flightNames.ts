/*
 * Turns route, callsign and aircraft facts into phrases for letters, filling the gaps.
 */
import { variantFor } from '#main/inbox/casting/variantFor.ts';

export const UNKNOWN_AIRPORT = '????';

type Route = { dep?: string; arr?: string };

/** "EHAM to EGLL". */
export function plannedRoute({ dep = UNKNOWN_AIRPORT, arr = UNKNOWN_AIRPORT }: Route): string {
  return `${dep} to ${arr}`;
}

export function loggedRoute({ depIcao, arrIcao }: { depIcao?: string; arrIcao?: string }): string {
  // Passing undefined on lets plannedRoute's defaults apply.
  return plannedRoute({ dep: depIcao, arr: arrIcao });
}

/** "KLM1007, EHAM to EGLL". */
export function flightHeading(flight: Route & { callsign?: string }): string {
  // An empty callsign also leaves the route alone, without a leading comma.
  return flight.callsign ? `${flight.callsign}, ${plannedRoute(flight)}` : plannedRoute(flight);
}

export function theAircraft(code: string | undefined): string {
  return code ? `the ${code}` : 'your aircraft';
}

/** Casts the same person for every letter about one route. */
export function routeSeed({ dep = UNKNOWN_AIRPORT, arr = UNKNOWN_AIRPORT }: Route): number {
  // Direction matters: "EHAMEGLL" and "EGLLEHAM" are different seeds.
  return variantFor(dep + arr);
}
