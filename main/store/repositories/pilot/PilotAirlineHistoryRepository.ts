/*
 * Records a pilot's spells at airlines, one row each. A spell is open while `resigned_at` is NULL,
 * and closing it fills in the time and the hours flown. Close the old one before inserting the
 * next: `closeOpenStint` names no airline, so it would close both.
 */
import { Columns } from '#main/store/sqlite/Columns.ts';
import type { Stint } from '#shared/pilot/stint.ts';
import { Repository } from '../Repository.ts';

const STINT = new Columns(['id', 'airlineId', 'joinedAt', 'resignedAt', 'flightHours']);

export class PilotAirlineHistoryRepository extends Repository {
  /** Opens a spell; closing the previous one is the caller's business. */
  insert(pilotId: number, airlineId: number, joinedAt: number): void {
    const insert = 'INSERT INTO pilot_airline_history (pilot_id, airline_id, joined_at) VALUES (?, ?, ?)';
    this.sql.run(insert, pilotId, airlineId, joinedAt);
  }

  closeOpenStint(pilotId: number, resignedAt: number, flightHours: number): void {
    // With no open spell this changes nothing, so a repeated call can't overwrite the time and
    // hours of the first.
    const update = `UPDATE pilot_airline_history SET resigned_at = ?, flight_hours = ?
      WHERE pilot_id = ? AND resigned_at IS NULL`;
    this.sql.run(update, resignedAt, flightHours, pilotId);
  }

  listForPilot(pilotId: number): Stint[] {
    const query = `SELECT ${STINT.selection} FROM pilot_airline_history WHERE pilot_id = ?
      ORDER BY joined_at DESC, id DESC`;
    return this.sql.rows(query, pilotId);
  }

  deleteAllForPilot(pilotId: number): void {
    this.sql.run('DELETE FROM pilot_airline_history WHERE pilot_id = ?', pilotId);
  }
}
