import { MINUTE_MS } from '#shared/math/durations.ts';

function wholeMinutes(durationMs: number): number {
  return Math.max(0, Math.floor(durationMs / MINUTE_MS));
}

/** The largest unit that fits, rounded down: 59m, 23h, 2d. */
function inLargestUnit(minutes: number): string {
  if (minutes < 60) return `${minutes}m`;
  const hours = Math.floor(minutes / 60);
  return hours < 24 ? `${hours}h` : `${Math.floor(hours / 24)}d`;
}

/** Negative once the deadline has passed. */
export function remainingMs(deadline: number): number {
  return deadline - Date.now();
}

/** 1d 2h, 1h 30m or Expired. */
export function formatRemaining(durationMs: number): string {
  if (durationMs <= 0) return 'Expired';
  const minutes = wholeMinutes(durationMs);
  const hours = Math.floor(minutes / 60);
  return hours >= 24 ? `${Math.floor(hours / 24)}d ${hours % 24}h` : `${hours}h ${minutes % 60}m`;
}

export function formatRelativePast(durationMs: number): string {
  const minutes = wholeMinutes(durationMs);
  return minutes < 1 ? 'just now' : `${inLargestUnit(minutes)} ago`;
}

export function formatRelativeFuture(durationMs: number): string {
  return `in ${inLargestUnit(wholeMinutes(durationMs))}`;
}
