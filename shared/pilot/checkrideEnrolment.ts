/** A paid check-ride course; there is one per rating group, and a pass ends it. */
export interface CheckrideEnrolment {
  pilotId: number;
  groupKey: string;
  feePaid: number;
  attemptsUsed: number;
  attemptsTotal: number;
  enrolledAt: number;
  lastAttemptAt: number | null;
}
