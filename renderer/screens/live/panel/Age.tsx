import { formatRelativePast } from '#renderer/format/durations.ts';
import { useNow } from '#renderer/format/useNow.ts';

/** How long ago, kept up to date. */
export function Age({ since }: { since: number }) {
  return formatRelativePast(Math.max(0, useNow() - since));
}
