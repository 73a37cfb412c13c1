/*
 * Maps the status of a tier to its label, tone and classes, so that the ladder and the detail card
 * show it alike.
 */
import type { Tone } from '#renderer/ui/tone.ts';
import type { TierStatus } from './tierLadder.ts';

interface TierLook {
  label: string;
  tone: Tone;
  /**
   * Classes for the numbered disc in the ladder.
   */
  node: string;
  /**
   * Colour of the left border of the summary card.
   */
  edge: string;
}

export const TIER_LOOK: Record<TierStatus, TierLook> = {
  done: { label: 'Unlocked', tone: 'success', node: 'bg-success text-on-accent', edge: 'border-l-success' },
  current: { label: 'In progress', tone: 'warning', node: 'bg-warning text-on-accent', edge: 'border-l-warning' },
  locked: {
    label: 'Locked',
    tone: 'neutral',
    node: 'border border-border-strong bg-surface text-faint',
    edge: 'border-l-border-strong',
  },
};
