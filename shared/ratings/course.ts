/*
 * Works out what filing a check ride costs from the state of the course. `enrolmentState` turns a
 * stored enrolment, or null, into the counts that `feeFor` reads: the full price without a course,
 * nothing while attempts remain, and the retake fee once they are spent.
 */
import { CHECKRIDE_RETAKE_RATIO } from '#shared/balancing/ratings.ts';
import type { CheckrideEnrolment } from '#shared/pilot/checkrideEnrolment.ts';
import type { EnrolmentState } from './licenseStore.ts';

/** What filing a check ride charges now. */
export interface CheckrideFee {
  amount: number;
  /** Filing opens or renews a course. */
  isEnrolment: boolean;
  /** The renewal of a course whose attempts are spent. */
  isRetake: boolean;
}

export function enrolmentState(enrolment: CheckrideEnrolment | null): EnrolmentState {
  // Null becomes zero counts, so the callers need no separate case for a pilot without a course.
  const { attemptsUsed, attemptsTotal } = enrolment ?? { attemptsUsed: 0, attemptsTotal: 0 };
  return {
    enrolled: enrolment !== null,
    attemptsUsed,
    attemptsTotal,
    attemptsRemaining: Math.max(0, attemptsTotal - attemptsUsed),
  };
}

export function retakeFeeFor(coursePrice: number): number {
  return Math.round(coursePrice * CHECKRIDE_RETAKE_RATIO);
}

export function feeFor(coursePrice: number, course: EnrolmentState): CheckrideFee {
  // This test has to come first: without a course no attempts remain either, and the pilot would
  // be charged for a retake.
  if (!course.enrolled) return { amount: coursePrice, isEnrolment: true, isRetake: false };
  // With 1 of 3 attempts used, 2 remain and filing is free.
  if (course.attemptsRemaining > 0) return { amount: 0, isEnrolment: false, isRetake: false };
  return { amount: retakeFeeFor(coursePrice), isEnrolment: true, isRetake: true };
}
