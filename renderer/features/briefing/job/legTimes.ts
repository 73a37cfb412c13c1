import type { Formatters } from '#renderer/format/useFormat.ts';

/** "05 MAR". */
export function formatShortDate(time: number): string {
  return new Date(time).toLocaleDateString('en-GB', { day: '2-digit', month: 'short' }).toUpperCase();
}

/** "14:05L" or "02:05 PM L": the L marks the clock of the player's computer. */
export function legClock(time: number, format: Pick<Formatters, 'time'>): string {
  const clock = format.time(time);
  return /\d$/.test(clock) ? `${clock}L` : `${clock}\u00a0L`;
}
