/*
 * Picks the text colour for a reputation tone and the bar colour for a reputation figure.
 */
import type { ReputationGrade } from '#shared/pilot/reputationGrade.ts';
import { TONE_TEXT } from '../tone.ts';

export function reputationToneText(tone: ReputationGrade['tone']): string {
  return tone === 'warning' ? 'text-warning-bright' : TONE_TEXT[tone];
}

/**
 * Bounds are inclusive and tested from the top: 75 gives `bg-success`, 74.9 gives
 * `bg-warning-bright`.
 */
export function reputationBarClass(reputation: number): string {
  if (reputation >= 90) return 'bg-success-bright';
  if (reputation >= 75) return 'bg-success';
  if (reputation >= 50) return 'bg-warning-bright';
  return reputation >= 25 ? 'bg-sunset' : 'bg-danger';
}
