import type { Columns } from '#main/store/sqlite/Columns.ts';
import { Repository } from '../Repository.ts';

/** A job posted further ahead than it stands comes from a time when the PC's clock was wrong. */
const IS_LIVE = 'ABS(? - generated_at) < deadline_at - generated_at';

/** What the two job boards have in common. A job is live until its deadline. */
export abstract class CharterBoardTable<Job extends { id: string; generatedAt: number }> extends Repository {
  protected abstract readonly table: 'charter_contract' | 'byo_charter_contract';
  /** The columns of a job as it is listed: all but the time of its batch. */
  protected abstract readonly listed: Columns<string>;
  protected abstract readonly stored: { insertion: string; valuesOf: (job: Job) => unknown[] };

  /** A job whose id is already on the board replaces the old one. */
  insertBatch(jobs: readonly Job[]): void {
    const insert = `INSERT OR REPLACE INTO ${this.table} ${this.stored.insertion}`;
    this.sql.transaction(() => {
      for (const job of jobs) this.sql.run(insert, this.stored.valuesOf(job));
    });
  }

  deleteExpired(now: number): number {
    return this.sql.run(`DELETE FROM ${this.table} WHERE NOT (${IS_LIVE})`, now).changes;
  }

  /** Counts expired jobs that are still stored. */
  lastGeneratedAt(): number | null {
    return this.sql.value(`SELECT MAX(generated_at) FROM ${this.table}`);
  }

  deleteById(id: string): void {
    this.sql.run(`DELETE FROM ${this.table} WHERE id = ?`, id);
  }

  /** Keeps the newest `cap` live jobs besides the pinned ones, and answers how many went. */
  pruneToCap(pinnedIds: readonly string[], cap: number, now: number): number {
    // Ties fall at random: in index order, a batch larger than the cap would always lose all its long-haul jobs.
    const prune = `DELETE FROM ${this.table} WHERE id IN (
      SELECT id FROM ${this.table}
      WHERE ${IS_LIVE} AND id NOT IN (SELECT value FROM json_each(?))
      ORDER BY generated_at DESC, random() LIMIT -1 OFFSET ?)`;
    return this.sql.run(prune, now, JSON.stringify(pinnedIds), cap).changes;
  }

  protected listAvailableRows<Row>(now: number): Row[] {
    const query = `SELECT ${this.listed.selection} FROM ${this.table} WHERE ${IS_LIVE} ORDER BY deadline_at`;
    return this.sql.rows(query, now);
  }
}
