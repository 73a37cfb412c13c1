import { TONE_TEXT } from '#renderer/ui/tone.ts';
import { DAY_MS } from '#shared/math/durations.ts';

/** The text colour of a time left; `relaxed` is the one for a day or more. */
export function urgencyClass(remainingMillis: number, relaxed = 'text-faint'): string {
  if (remainingMillis <= 0) return TONE_TEXT.danger;
  return remainingMillis < DAY_MS ? TONE_TEXT.warning : relaxed;
}
