/*
 * Compares the time needed to reach the arrival at the present ground speed with the time left in
 * the arrival window, and reports the shortfall in minutes. Guards come first, because the
 * estimate only means something in flight, with known figures and a speed that will last. The same
 * two durations then feed the advice on cost index.
 */
import type { ActiveFlight } from '#shared/flights/activeFlight.ts';
import { HOUR_MS, MINUTE_MS } from '#shared/math/durations.ts';
import { round, roundToStep } from '#shared/math/rounding.ts';
import { plural } from '#shared/text/plural.ts';
import type { OccInput } from '../occInput.ts';
import { OPEN_LIVE_FLIGHT, type Rule } from './rule.ts';

/**
 * Also keeps the division below away from zero.
 */
const MIN_ETA_GROUND_SPEED_KTS = 120;
/** How far below the filed level the cruise counts as reached. */
const CRUISE_BAND_FT = 3_000;
const CI_POINTS_PER_PERCENT = 20;
const CI_STEP = 5;
const CI_MAX = 99;

export const arrivalEstimateMessages: Rule = (input, flight) => {
  const { distanceToArrivalNm, groundSpeedKts, now } = input;
  if (flight.status !== 'in_flight' || flight.scheduledArrivalAt === null || distanceToArrivalNm === null) return [];
  if (groundSpeedKts === null || groundSpeedKts < MIN_ETA_GROUND_SPEED_KTS || !speedWillHold(input, flight)) return [];

  const neededMs = (distanceToArrivalNm / groundSpeedKts) * HOUR_MS;
  // Counted to the end of the late window, not to the scheduled time: an arrival due in 15 minutes
  // with a 15-minute window leaves 30.
  const leftMs = flight.scheduledArrivalAt + flight.lateWindowMin * MINUTE_MS - now;
  const minutesLate = round((neededMs - leftMs) / MINUTE_MS);
  if (minutesLate < 1) return [];
  return [
    {
      system: 'flightPlan',
      desk: 'Network Control',
      slug: 'late-arrival',
      severity: 'advisory',
      title: `Running ${plural(minutesLate, 'minute')} behind`,
      body: recoveryAdvice(flight.cruiseCostIndex, neededMs, leftMs),
      action: OPEN_LIVE_FLIGHT,
    },
  ];
};

/** An aircraft that is still climbing will get faster, so an estimate from its speed would cry wolf. */
function speedWillHold({ phase, altitudeFt }: OccInput, { cruiseAltitudeFl }: ActiveFlight): boolean {
  if (phase !== 'cruise') return phase === 'descent' || phase === 'approach' || phase === 'landing';
  // A filed level of 350 counts as reached from 32,000 ft. An unknown level or altitude does not
  // block the estimate.
  return cruiseAltitudeFl === null || altitudeFt === null || altitudeFt >= cruiseAltitudeFl * 100 - CRUISE_BAND_FT;
}

function recoveryAdvice(filedCostIndex: number | null, neededMs: number, leftMs: number): string {
  // With no time left, the ratio below would divide by zero or turn negative.
  if (filedCostIndex === null || leftMs <= 0) return 'Current speed puts the arrival outside the window.';
  // Needing 30.75 minutes with 30 left is a shortfall of 2.5%, which adds 50 points, so a filed
  // index of 20 becomes 70.
  const speedShortfallPercent = (neededMs / leftMs - 1) * 100;
  const costIndex = roundToStep(filedCostIndex + speedShortfallPercent * CI_POINTS_PER_PERCENT, CI_STEP);
  if (costIndex > CI_MAX) return `Cost index ${CI_MAX} will not recover the time. Plan for a late arrival.`;
  return `Set cost index ${costIndex} to bring the arrival inside the window.`;
}
