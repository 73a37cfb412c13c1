/*
 * Turns raw flight figures into the short texts that the report shows, with one shared dash for
 * whatever was not recorded.
 */
import { formatNumber } from '#renderer/format/numbers.ts';
import { formatFlightLevel } from '#renderer/format/units.ts';
import { round } from '#shared/math/rounding.ts';

export const MISSING = '-';

/** A figure as `write` words it, or a dash when it was not recorded. */
export function orDash<Value>(value: Value | null | undefined, write: (value: Value) => string = String): string {
  // Tests for null and undefined rather than for falsiness, so that a recorded 0 is still written
  // out.
  return value === null || value === undefined ? MISSING : write(value);
}

export const fpm = (rate: number) => `${rate} fpm`;
export const groupedFpm = (rate: number) => `${formatNumber(rate)} fpm`;
export const knots = (speed: number) => `${speed} kt`;
export const gLoad = (g: number) => `${g.toFixed(2)} g`;
/**
 * 35,000 ft goes to the formatter as 350.
 */
export const flightLevelAt = (altFt: number) => formatFlightLevel(round(altFt / 100));
/**
 * A negative number brings its own sign, so a plus is put before the others, zero included.
 */
export const signedWhole = (value: number) => `${value >= 0 ? '+' : ''}${round(value)}`;
export const wholeMinutes = (minutes: number) => `${round(minutes)} min`;
export const wholeHours = (minutes: number) => `${formatNumber(round(minutes / 60))}h`;
