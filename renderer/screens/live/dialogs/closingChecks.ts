/*
 * Words the closing checks from plain values, with no access to the simulator or to React. Missing
 * data gives a failed check with its own explanation instead of an error.
 */
import { END_FLIGHT_GS_KTS, END_FLIGHT_PROXIMITY_NM } from '#shared/balancing/flightRules.ts';
import type { ArrivalFix } from '#shared/flights/arrival.ts';
import { round } from '#shared/math/rounding.ts';

/** Advice only: the main process is the judge of whether a leg may close. */
export interface ClosingCheck {
  ok: boolean;
  label: string;
  detail: string;
}

export function fieldCheck(fix: ArrivalFix | null, arrivalIcao: string): ClosingCheck {
  // A diverted fix names the field the aircraft is at, otherwise the label names the planned
  // arrival.
  const label = fix?.diverted ? `At ${fix.icao}, your alternate` : `At ${arrivalIcao}`;
  if (!fix) return { ok: false, label, detail: 'No live position. The sim link is down.' };
  const where = fix.distanceNm < 1 ? 'On the field' : `${fix.distanceNm.toFixed(1)} NM out`;
  // The pass rests on the fix having matched a field. The distance only shapes the text.
  return { ok: fix.icao !== null, label, detail: `${where} · gate is ${END_FLIGHT_PROXIMITY_NM} NM` };
}

export function stoppedCheck(groundSpeedKts: number | null): ClosingCheck {
  const label = 'Aircraft stopped';
  if (groundSpeedKts === null) return { ok: false, label, detail: 'No live telemetry.' };
  // The raw speed is compared and only the text is rounded, so 4.9 passes while reading '5 kt'.
  return { ok: groundSpeedKts < END_FLIGHT_GS_KTS, label, detail: `${round(groundSpeedKts)} kt on the ground` };
}

export function touchdownCheck(landingRateFpm: number | null): ClosingCheck {
  // Tested against null because a rate of 0 is still a recorded touchdown.
  if (landingRateFpm !== null) {
    return { ok: true, label: 'Touchdown recorded', detail: `${round(landingRateFpm)} fpm at the flare` };
  }
  return {
    ok: false,
    label: 'No touchdown recorded',
    detail:
      'Nothing was captured on arrival, so this leg scores zero. Ending now keeps the pay and the miles but not the mark.',
  };
}
