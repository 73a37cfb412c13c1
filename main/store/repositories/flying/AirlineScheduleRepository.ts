/*
 * Keeps the roster block as one row with its legs as JSON, so progress on a leg is saved by
 * rewriting the list.
 */
import { Columns, type Stored } from '#main/store/sqlite/Columns.ts';
import { readJsonList } from '#main/store/sqlite/storedJson.ts';
import type { AirlineSchedule, ScheduleLeg } from '#shared/airlines/airlineSchedule.ts';
import { isScheduleLeg } from '../documentShapes.ts';
import { Repository } from '../Repository.ts';

const BLOCK = new Columns(['pilotId', 'airlineId', 'aircraftCode', 'registration', 'generatedAt', 'legs'], {
  legs: 'legs_json',
});

/** The current roster block; the table holds at most one. */
export class AirlineScheduleRepository extends Repository {
  get(): AirlineSchedule | null {
    const row = this.sql.row<Stored<AirlineSchedule, 'legs'>>(`SELECT ${BLOCK.selection} FROM airline_schedule`);
    return row && { ...row, legs: readJsonList(row.legs, isScheduleLeg) };
  }

  save(schedule: AirlineSchedule): void {
    // Saving again for the same pilot overwrites that pilot's row.
    const upsert = `INSERT INTO airline_schedule ${BLOCK.upsertion('pilot_id')}`;
    this.sql.run(upsert, BLOCK.valuesOf(schedule));
  }

  saveLegs(legs: readonly ScheduleLeg[]): void {
    // Needs no condition, as there is one block at most; without one, nothing is changed.
    this.sql.run('UPDATE airline_schedule SET legs_json = ?', JSON.stringify(legs));
  }

  clear(): void {
    this.sql.run('DELETE FROM airline_schedule');
  }
}
