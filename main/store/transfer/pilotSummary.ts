import { existsSync } from 'node:fs';
import type { PilotSummary } from '#shared/careers/careerSlots.ts';
import { CareerFileMissingError, isCareerFileMissing } from '../careerFile.ts';
import { embeddedPortrait } from '../embeddedPortrait.ts';
import { type Connection, withConnection } from '../sqlite/connection.ts';
import { Sql } from '../sqlite/Sql.ts';

/** Reads a career file that is not open, without migrating or changing it. */
export function withCareerFile<T>(path: string, read: (db: Connection) => T): T {
  if (isCareerFileMissing(path)) throw new CareerFileMissingError();
  // A process killed while it first opened the file leaves a journal, which only a writer can roll back.
  return withConnection(path, existsSync(`${path}-journal`) ? 'read-write' : 'read-only', read);
}

/** Works on a file of any schema version. */
export function readPilotSummary(db: Connection): PilotSummary | null {
  const sql = new Sql(db);
  const columns = new Set(sql.values<string>("SELECT name FROM pragma_table_info('pilot')"));
  const ifPresent = (column: string, otherwise: string) => (columns.has(column) ? `pilot.${column}` : otherwise);
  const pilot = sql.row<PilotSummary>(`
    SELECT ${ifPresent('portrait', 'NULL')} AS portrait, pilot.name, pilot.callsign, avatar_id AS avatarId,
      nationality, level, money, reputation, home_base_icao AS homeBaseIcao, current_location_icao AS locationIcao,
      airline.name AS airlineName, airline.icao AS airlineIcao,
      (SELECT COUNT(*) FROM flight_log) + ${ifPresent('prior_flights', '0')} AS flights,
      (SELECT COALESCE(SUM(block_minutes), 0) FROM flight_log) + ${ifPresent('prior_block_minutes', '0')} AS blockMinutes,
      (SELECT MAX(actual_arrival_at) FROM flight_log) AS lastFlownAt
    FROM pilot LEFT JOIN airline ON airline.id = pilot.current_airline_id
    ORDER BY pilot.id LIMIT 1`);
  return pilot && { ...pilot, portrait: embeddedPortrait(pilot.portrait) };
}
