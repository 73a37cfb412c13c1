/*
 * Holds the wording and the colours of each condition grade, with one colour set for paper and
 * another for the navy band. The three maps share the same keys.
 */
import type { ConditionGrade } from '#shared/balancing/market.ts';

/**
 * Typing the maps as Record over the grade makes a new grade a type error until it has an entry in
 * all three.
 */
export const conditionGradeLabels: Record<ConditionGrade, string> = {
  excellent: 'Excellent',
  good: 'Good',
  fair: 'Fair',
  high_time: 'High-time',
};

/** For a chip on paper. */
export const conditionGradeStyles: Record<ConditionGrade, string> = {
  excellent: 'bg-success/10 text-success inset-ring inset-ring-success/30',
  good: 'bg-ocean/10 text-ocean inset-ring inset-ring-ocean/30',
  fair: 'bg-warning/10 text-warning inset-ring inset-ring-warning/30',
  high_time: 'bg-sunset/10 text-sunset inset-ring inset-ring-sunset/30',
};

/** For a chip on a passport band. */
export const COND_ON_NAVY: Record<ConditionGrade, { chip: string; dot: string }> = {
  excellent: { chip: 'border-success-bright/40 bg-success-bright/15 text-success-bright', dot: 'bg-success-bright' },
  good: { chip: 'border-passport-accent/40 bg-passport-accent/15 text-passport-accent', dot: 'bg-passport-accent' },
  fair: { chip: 'border-warning-bright/40 bg-warning-bright/15 text-warning-bright', dot: 'bg-warning-bright' },
  high_time: { chip: 'border-sunset/40 bg-sunset/15 text-sunset', dot: 'bg-sunset' },
};
