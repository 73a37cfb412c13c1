/*
 * Turns durations into block time text. Both formats share one rounding step, and milliseconds are
 * converted to minutes before it.
 */
import { MINUTE_MS } from '#shared/math/durations.ts';
import { twoDigits } from './twoDigits.ts';

function hoursAndMinutes(minutes: number): [hours: number, minutes: number] {
  // 119.7 becomes 120 and then 2 and 0, not 1 and 60. Negative input counts as 0.
  const whole = Math.max(0, Math.round(minutes));
  return [Math.floor(whole / 60), whole % 60];
}

/** 02:05; the hours do not wrap at 24. */
export function formatBlockMinutes(minutes: number): string {
  return hoursAndMinutes(minutes).map(twoDigits).join(':');
}

export function formatBlockMs(durationMs: number): string {
  return formatBlockMinutes(durationMs / MINUTE_MS);
}

/** 2h 05m, or 45m below an hour. */
export function formatBlockHm(minutes: number): string {
  const [hours, rest] = hoursAndMinutes(minutes);
  return hours > 0 ? `${hours}h ${twoDigits(rest)}m` : `${rest}m`;
}
