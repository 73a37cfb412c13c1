/*
 * Words the schedule variance, the delete dialog and the filed plan of the flight report. The
 * functions hold no state and return plain text for others to lay out. In the filed plan a missing
 * value becomes a placeholder while a zero is still printed, the cruise level being the exception.
 */
import { formatFlightLevel } from '#renderer/format/units.ts';
import type { Question } from '#renderer/ui/dialog/ConfirmProvider.tsx';
import { signOf } from '#renderer/ui/score/signOf.ts';
import type { FlightLogSummary } from '#shared/flights/flightLog.ts';
import type { OfpSnapshot } from '#shared/flights/flightPlan.ts';
import { MINUTE_MS } from '#shared/math/durations.ts';
import { round } from '#shared/math/rounding.ts';
import { threeDigits } from '#shared/text/threeDigits.ts';
import { knots, MISSING, orDash } from '../readings.ts';

/** "On time", "+12m" or "-7m", with no grace. */
export function scheduleVarianceLabel(scheduledMs: number, actualMs: number): string {
  // Rounded before it is compared, so 29 seconds late is "On time" and 30 seconds late is "+1m".
  const minutes = round((actualMs - scheduledMs) / MINUTE_MS);
  if (minutes === 0) return 'On time';
  // A negative number brings its own minus, so only the plus has to be added.
  return `${minutes > 0 ? '+' : ''}${minutes}m`;
}

/**
 * The leg is dated by its arrival, in the locale and time zone of the machine, so a flight over
 * midnight carries the day it ended.
 */
export function deleteQuestion({ departureIcao, arrivalIcao, actualArrivalAt }: FlightLogSummary): Question {
  const leg = `${departureIcao} → ${arrivalIcao} on ${new Date(actualArrivalAt).toLocaleDateString()}`;
  return {
    title: 'Delete this flight from your logbook?',
    paragraphs: [leg, 'This cannot be undone.'],
    yes: 'Delete flight',
    no: 'Cancel',
    danger: true,
  };
}

function formatLogbookWind(direction: number | null, speed: number | null): string {
  // Compared with null so that a direction of 0 survives as "000°". Either half may be missing,
  // and the slash appears only between two.
  const parts = [direction === null ? null : `${threeDigits(direction)}°`, speed === null ? null : knots(speed)];
  return parts.filter(Boolean).join(' / ') || MISSING;
}

function formatLogbookIsa(degrees: number): string {
  // The sign comes from signOf, so the number goes in without its own: -0.5 reads "−0.5°C".
  return degrees === 0 ? 'ISA' : `${signOf(degrees)}${Math.abs(degrees)}°C`;
}

/**
 * The weight formatter receives kilograms, which leaves the unit shown to the caller.
 */
export function filedPlanRows(plan: OfpSnapshot, weight: (kg: number) => string): [label: string, value: string][] {
  // The two halves get their placeholders separately, so a missing departure runway still leaves
  // "- / 27L".
  const pair = (first: string | null, second: string | null) => `${orDash(first)} / ${orDash(second)}`;
  // The || null on the cruise level makes 0 count as missing; the cost index below goes in
  // unchanged and prints 0.
  return [
    ['Cruise', orDash(plan.cruiseAltitudeFl || null, formatFlightLevel)],
    ['Cost index', orDash(plan.cruiseCostIndex)],
    ['Block fuel', orDash(plan.fuelBlockKg, weight)],
    ['Trip fuel', orDash(plan.fuelTripKg, weight)],
    ['Taxi fuel', orDash(plan.fuelTaxiKg, weight)],
    ['Alternate fuel', orDash(plan.fuelAlternateKg, weight)],
    ['Est. ZFW', orDash(plan.weights?.estZfwKg, weight)],
    ['Est. TOW', orDash(plan.weights?.estTowKg, weight)],
    ['Est. LDW', orDash(plan.weights?.estLwKg, weight)],
    ['Alternate', orDash(plan.alternateIcao)],
    ['Dep / Arr RWY', pair(plan.departureRwy, plan.arrivalRwy)],
    ['SID / STAR', pair(plan.sidIdent, plan.starIdent)],
    ['Avg wind', formatLogbookWind(plan.avgWindDir, plan.avgWindSpd)],
    ['ISA dev', orDash(plan.avgTempDev, formatLogbookIsa)],
    ['AIRAC', orDash(plan.airac)],
    ['ETOPS', orDash(plan.isEtops, (etops) => (etops ? 'Yes' : 'No'))],
  ];
}
