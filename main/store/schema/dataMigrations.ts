/*
 * Rewrites the rows of an existing career file where a code or the level curve has changed. Each
 * function looks at the data first and returns without writing when there is nothing to move. The
 * airport rename walks a shared table of columns, which must fit the schema as it stands when the
 * rename runs.
 */
import { levelFromXp, totalXpForLevel } from '#shared/pilot/levels.ts';
import type { Connection } from '../sqlite/connection.ts';
import { SettingsTable } from '../sqlite/SettingsTable.ts';
import { Sql } from '../sqlite/Sql.ts';
import { readJsonObject } from '../sqlite/storedJson.ts';

/** The plain columns that held an airport code at schema version 15. */
export const AIRPORT_ICAO_COLUMNS = {
  airport_runway: ['airport_icao'],
  airport_frequency: ['airport_icao'],
  airline_hub: ['airport_icao'],
  airline_destination: ['airport_icao'],
  custom_route: ['departure_icao', 'arrival_icao'],
  pilot: ['home_base_icao', 'current_location_icao', 'airline_base_icao'],
  pilot_aircraft: ['location_icao'],
  active_flight: ['departure_icao', 'arrival_icao', 'alternate_icao'],
  charter_contract: ['departure_icao', 'arrival_icao'],
  byo_charter_contract: ['departure_icao', 'arrival_icao'],
  used_aircraft_listing: ['location_icao'],
  flight_log: ['departure_icao', 'arrival_icao', 'alternate_icao', 'diverted_to_icao'],
  crew_member: ['base_icao'],
};

/**
 * True only when the old code is present and the new one is free. `icao` is unique in both tables,
 * so a rename onto a code in use would fail. The table name is built into the SQL because names
 * cannot be bound as parameters.
 */
function canRename(sql: Sql, table: 'airline' | 'airport', from: string, to: string): boolean {
  const holds = (icao: string) => sql.total(`SELECT COUNT(*) FROM ${table} WHERE icao = ?`, icao) > 0;
  return holds(from) && !holds(to);
}

export function moveJettimeCodes(db: Connection): void {
  const sql = new Sql(db);
  if (!canRename(sql, 'airline', 'JTG', 'JTD')) return;
  // The two `airline_icao` columns are plain text with no foreign key, so nothing else would carry
  // them along. Rows that point at `airline(id)` need no change, as the id stays.
  db.exec(`
    UPDATE airline SET icao = 'JTD', iata = 'JP' WHERE icao = 'JTG';
    UPDATE active_flight SET airline_icao = 'JTD' WHERE airline_icao = 'JTG';
    UPDATE custom_route SET airline_icao = 'JTD' WHERE airline_icao = 'JTG';`);

  const settings = new SettingsTable(db);
  const preferred = readJsonObject(settings.get('schedule.preferred_aircraft'));
  if (!preferred || !('JTG' in preferred)) return;
  const { JTG: aircraftCode, ...others } = preferred;
  // `{"JTG":"B738","TST":"A320"}` becomes `{"TST":"A320","JTD":"B738"}`. The moved entry is
  // written last, so it wins over a `JTD` entry already there.
  settings.set('schedule.preferred_aircraft', JSON.stringify({ ...others, JTD: aircraftCode }));
}

/** Makes level and experience agree on the current curve, lowering neither. */
export function relevelAgainstCurve(db: Connection): void {
  const sql = new Sql(db);
  const stored = sql.row<{ level: number; xp: number }>('SELECT level, xp FROM pilot WHERE id = 1');
  if (!stored) return;
  // The level is settled first, because the experience floor depends on the raised level. Level 10
  // with 40,000 becomes level 12 and keeps its experience, while level 14 with 60,000 keeps its
  // level and is lifted to 72,350.
  const level = Math.max(stored.level, levelFromXp(stored.xp));
  const xp = Math.max(stored.xp, totalXpForLevel(level));
  if (level === stored.level && xp === stored.xp) return;

  sql.run('UPDATE pilot SET level = ?, xp = ? WHERE id = 1', level, xp);
  if (xp !== stored.xp) console.log(`[db] Held level ${level} on the new miles curve: ${stored.xp} -> ${xp} miles`);
  if (level !== stored.level) console.log(`[db] Re-levelled pilot on the new miles curve: ${stored.level} -> ${level}`);
}

/**
 * Needs an open transaction: the deferral lasts only until the next commit, so under autocommit
 * the first update would be checked on its own.
 */
export function renameCayeChapel(db: Connection): void {
  if (!canRename(new Sql(db), 'airport', 'MZCC', 'MZCP')) return;
  // References dangle until the last column has moved; the commit checks them all.
  db.pragma('defer_foreign_keys = ON');
  db.exec("UPDATE airport SET icao = 'MZCP' WHERE icao = 'MZCC'");
  for (const [table, columns] of Object.entries(AIRPORT_ICAO_COLUMNS)) {
    // Some of these columns, such as `crew_member.base_icao`, have no foreign key, so the commit
    // would not notice one that was left out of the list.
    for (const column of columns) db.exec(`UPDATE ${table} SET ${column} = 'MZCP' WHERE ${column} = 'MZCC'`);
  }
}
