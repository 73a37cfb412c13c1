/*
 * Shows an aircraft's condition grade as a chip, in one of two colour sets picked by its
 * background.
 */
import type { ConditionGrade } from '#shared/balancing/market.ts';
import { Chip } from '../Chip.tsx';
import { cx } from '../cx.ts';
import { COND_ON_NAVY, conditionGradeLabels, conditionGradeStyles } from './conditionGrades.ts';

interface ConditionChipProps {
  grade: ConditionGrade;
  onNavy?: boolean;
  /** Follows the grade's label. */
  suffix?: string;
}

export function ConditionChip({ grade, onNavy = false, suffix }: ConditionChipProps) {
  const navy = COND_ON_NAVY[grade];
  // On navy the chip gains a border and a dot; on paper the grade's classes are enough.
  return (
    <Chip className={onNavy ? cx('gap-1.5 border', navy.chip) : conditionGradeStyles[grade]}>
      {onNavy && <span className={cx('size-1.5 rounded-full', navy.dot)} />}
      {conditionGradeLabels[grade]}
      {suffix}
    </Chip>
  );
}
