import { formatRelativeFuture, formatRemaining } from '#renderer/format/durations.ts';
import { HOUR_MS } from '#shared/math/durations.ts';

/** "in 59m", "in 1h 30m", "in 1d 1h". */
export function formatRelative(durationMs: number): string {
  if (durationMs <= 0) return 'now';
  return durationMs < HOUR_MS ? formatRelativeFuture(durationMs) : `in ${formatRemaining(durationMs)}`;
}
