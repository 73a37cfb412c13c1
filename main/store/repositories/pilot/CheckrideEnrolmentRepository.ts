/*
 * Tracks the checkride courses a pilot is enrolled in, found by pilot and group key together.
 * Enrolling writes a course with no attempts used, and each attempt then raises the count and
 * stamps the time. The total is stored but not enforced here, so a caller has to compare the two
 * counts before it burns an attempt.
 */
import { Columns } from '#main/store/sqlite/Columns.ts';
import type { CheckrideEnrolment } from '#shared/pilot/checkrideEnrolment.ts';
import { Repository } from '../Repository.ts';

const ENROLMENT = new Columns([
  'pilotId',
  'groupKey',
  'feePaid',
  'attemptsUsed',
  'attemptsTotal',
  'enrolledAt',
  'lastAttemptAt',
]);
const SELECT = `SELECT ${ENROLMENT.selection} FROM checkride_enrolment`;
/**
 * Its two placeholders stand last in each statement that uses it, so the pilot and then the group
 * key end the parameter list.
 */
const ONE_COURSE = 'WHERE pilot_id = ? AND group_key = ?';

export class CheckrideEnrolmentRepository extends Repository {
  find(pilotId: number, groupKey: string): CheckrideEnrolment | null {
    return this.sql.row(`${SELECT} ${ONE_COURSE}`, pilotId, groupKey);
  }

  listForPilot(pilotId: number): CheckrideEnrolment[] {
    return this.sql.rows(`${SELECT} WHERE pilot_id = ? ORDER BY enrolled_at`, pilotId);
  }

  /** Enrolling again replaces an exhausted course with a fresh one. */
  enrol(course: Pick<CheckrideEnrolment, 'pilotId' | 'groupKey' | 'feePaid' | 'attemptsTotal'>): void {
    const values = ENROLMENT.valuesOf({ ...course, attemptsUsed: 0, enrolledAt: Date.now(), lastAttemptAt: null });
    this.sql.run(`INSERT OR REPLACE INTO checkride_enrolment ${ENROLMENT.insertion}`, values);
  }

  burnAttempt(pilotId: number, groupKey: string): void {
    // SQLite does the adding, so no count read earlier can be written back stale. Without such a
    // course, nothing changes.
    const update = `UPDATE checkride_enrolment SET attempts_used = attempts_used + 1, last_attempt_at = ? ${ONE_COURSE}`;
    this.sql.run(update, Date.now(), pilotId, groupKey);
  }

  delete(pilotId: number, groupKey: string): void {
    this.sql.run(`DELETE FROM checkride_enrolment ${ONE_COURSE}`, pilotId, groupKey);
  }

  deleteAllForPilot(pilotId: number): void {
    this.sql.run('DELETE FROM checkride_enrolment WHERE pilot_id = ?', pilotId);
  }
}
