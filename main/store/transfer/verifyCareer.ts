import Database from 'better-sqlite3';
import { storageFailure } from '#main/platform/storageFailure.ts';
import type { PilotSummary } from '#shared/careers/careerSlots.ts';
import { levelFromXp } from '#shared/pilot/levels.ts';
import { LATEST_MIGRATION_VERSION, schemaVersionOf } from '../schema/migrations.ts';
import type { Connection } from '../sqlite/connection.ts';
import { Sql } from '../sqlite/Sql.ts';
import { hasItsTables } from './hasItsTables.ts';
import { hasPossibleValues } from './hasPossibleValues.ts';
import { readPilotSummary } from './pilotSummary.ts';

const PROBLEMS = {
  damaged: 'That career file is damaged and could not be imported.',
  'no-career': 'This file does not contain a career yet.',
  edited:
    'This career file did not pass its consistency check, so it was not imported. Career files are for backing up a career and passing it to another PC or pilot; they are not meant to be edited.',
  'too-new': 'This career was saved by a newer version of Velantra. Update the app first, then import it.',
};

type CareerProblem = keyof typeof PROBLEMS;

interface Standing {
  money: number;
  level: number;
  xp: number;
  reputation: number;
}

const NO_STANDING: Standing = { money: 0, level: 1, xp: 0, reputation: 0 };

/** A view or a trigger would run its author's SQL on every read or write. SQLite reads the type in any case. */
function hasOnlyTablesAndIndexes(sql: Sql): boolean {
  return sql
    .values<string | null>('SELECT LOWER(type) FROM sqlite_schema')
    .every((type) => type === 'table' || type === 'index');
}

function isConsistent({ money, level, xp, reputation }: Standing, ledgerTotal: number): boolean {
  return money === ledgerTotal && level === levelFromXp(xp) && reputation >= 0 && reputation <= 100;
}

function findCareerProblem(db: Connection): CareerProblem | null {
  const sql = new Sql(db);
  // The quick check and more: queries are answered from indexes, which must not hold what their tables do not.
  if (db.pragma('integrity_check(1)', { simple: true }) !== 'ok') return 'damaged';
  if (!hasOnlyTablesAndIndexes(sql)) return 'edited';

  const pilotCount = sql.total('SELECT COUNT(*) FROM pilot');
  if (pilotCount === 0) return 'no-career';
  if (pilotCount > 1) return 'edited';
  if (schemaVersionOf(db) > LATEST_MIGRATION_VERSION) return 'too-new';
  if (!hasItsTables(db) || !hasPossibleValues(db)) return 'edited';

  const standing = sql.row<Standing>('SELECT money, level, xp, reputation FROM pilot WHERE id = 1');
  if (!isConsistent(standing ?? NO_STANDING, sql.total('SELECT SUM(amount) FROM transaction_log'))) return 'edited';
  return standing ? null : 'no-career';
}

/** Answers the pilot of a sound, unedited career, and refuses any other database with the player's sentence. */
export function verifyCareer(db: Connection): PilotSummary {
  try {
    const problem = findCareerProblem(db);
    const pilot = problem ? null : readPilotSummary(db);
    if (!pilot) throw new Error(PROBLEMS[problem ?? 'no-career']);
    return pilot;
  } catch (cause) {
    // Whatever SQLite cannot read as a career, be it a broken page or a missing table.
    if (cause instanceof Database.SqliteError && !storageFailure(cause)) throw new Error(PROBLEMS.damaged, { cause });
    throw cause;
  }
}
