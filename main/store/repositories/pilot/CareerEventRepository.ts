/*
 * Keeps a pilot's career log, to which events are added and from which they are listed newest
 * first. Each carries a `meta` object, held as JSON text: the listing parses it, while the search
 * for the highest rank reads it inside SQLite.
 */
import { Columns, type Stored } from '#main/store/sqlite/Columns.ts';
import { readJsonObject } from '#main/store/sqlite/storedJson.ts';
import type { CareerEvent, CareerEventInput } from '#shared/pilot/careerEvent.ts';
import { Repository } from '../Repository.ts';

const RENAMED = { meta: 'meta_json' };
const EVENT = new Columns(['type', 'occurredAt', 'title', 'detail', 'meta'], RENAMED);
const NEW_EVENT = new Columns(['pilotId', ...EVENT.fields], RENAMED);

export class CareerEventRepository extends Repository {
  /**
   * A type and a title are enough; the default time is taken afresh at each call that leaves it
   * out.
   */
  insert(pilotId: number, { type, title, occurredAt = Date.now(), detail = '', meta = {} }: CareerEventInput): void {
    const values = NEW_EVENT.valuesOf({ pilotId, type, title, occurredAt, detail, meta });
    this.sql.run(`INSERT INTO career_event ${NEW_EVENT.insertion}`, values);
  }

  listForPilot(pilotId: number): CareerEvent[] {
    const query = `SELECT id, ${EVENT.selection} FROM career_event WHERE pilot_id = ?
      ORDER BY occurred_at DESC, id DESC`;
    // Where no object can be read from the text, `meta` becomes empty, so callers needn't check
    // for null.
    return this.sql
      .rows<Stored<CareerEvent, 'meta'>>(query, pilotId)
      .map((row) => ({ ...row, meta: readJsonObject(row.meta) ?? {} }));
  }

  /** The highest reputation band already announced, or -1. */
  maxReputationBandRank(pilotId: number): number {
    // `json_valid` filters out malformed text, on which `json_extract` would raise an error. The
    // cast makes ranks compare as numbers, since as text '9' would beat '10'.
    const query = `SELECT MAX(CAST(json_extract(meta_json, '$.rank') AS INTEGER)) FROM career_event
      WHERE pilot_id = ? AND type = 'reputation_grade_up' AND json_valid(meta_json)`;
    // MAX over no matching rows is NULL; -1 lies below rank 0, so even that rank counts as higher.
    return this.sql.value<number>(query, pilotId) ?? -1;
  }

  deleteAllForPilot(pilotId: number): void {
    this.sql.run('DELETE FROM career_event WHERE pilot_id = ?', pilotId);
  }
}
