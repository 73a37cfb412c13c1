import type { Formatters } from '#renderer/format/useFormat.ts';

/** "05 MAR". */
export function formatShortDate(time: number): string {
  return new Date(time).toLocaleDateString('en-GB', { day: '2-digit', month: 'short' }).toUpperCase();
}

/** "14:05L": the L marks the clock of the player's computer. */
export function legClock(time: number, fmt: Pick<Formatters, 'time'>): string {
  return `${fmt.time(time)}L`;
}
