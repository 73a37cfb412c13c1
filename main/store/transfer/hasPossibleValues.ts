import { aircraftSeeds } from '#shared/aircraft/aircraftSeeds.ts';
import { VALID_ALLIANCES, VALID_TYPES } from '#shared/airlines/airline.ts';
import type { ActiveFlightStatus } from '#shared/flights/activeFlight.ts';
import { quoteIdentifier } from '../sqlite/Columns.ts';
import type { Connection } from '../sqlite/connection.ts';
import { Sql } from '../sqlite/Sql.ts';

/** A larger number is no date, and drawing it as one throws. No other figure of a career comes near. */
export const LARGEST_FIGURE = 8.64e15;

type Value = string | number;

const oneOf = (values: readonly Value[]) => (value: Value) => values.includes(value);
const MOST_SEATS = Math.max(...aircraftSeeds.map(({ paxMax }) => paxMax));

const RULES: readonly [table: string, column: string, allows: (value: Value) => boolean][] = [
  // Seeding overwrites the shipped types and airlines, but leaves any that a file has added.
  ['aircraft_type', 'category', oneOf(aircraftSeeds.map(({ category }) => category))],
  ['aircraft_type', 'engine_type', oneOf(aircraftSeeds.map(({ engineType }) => engineType))],
  // Each seat's passenger is drawn one by one, which would hold up the program for ever.
  ['aircraft_type', 'pax_typical', (seats) => Number(seats) <= MOST_SEATS],
  ['airline', 'airline_type', oneOf(VALID_TYPES)],
  ['airline', 'alliance', oneOf(VALID_ALLIANCES)],
  // It goes into a style, where it could name an image on another host.
  ['airline', 'brand_color', (value) => /^#[0-9a-f]{6}$/i.test(String(value))],
  ['active_flight', 'status', oneOf(['briefing', 'in_flight'] satisfies ActiveFlightStatus[])],
  // A table whose numbers have run out takes no flight, and blames a full disk.
  ['sqlite_sequence', 'seq', (last) => Number(last) <= LARGEST_FIGURE],
];

function followsRules(sql: Sql): boolean {
  return RULES.every(([table, column, allows]) =>
    sql.values<Value>(`SELECT DISTINCT ${column} FROM ${table} WHERE ${column} IS NOT NULL`).every(allows),
  );
}

function hasFiguresInRange(sql: Sql): boolean {
  return sql.values<string>("SELECT name FROM sqlite_schema WHERE LOWER(type) = 'table'").every((table) => {
    const tests = sql
      .values<string>("SELECT name FROM pragma_table_info(?) WHERE type IN ('INTEGER', 'REAL')", table)
      .map((column) => `${quoteIdentifier(column)} NOT BETWEEN -${LARGEST_FIGURE} AND ${LARGEST_FIGURE}`);
    return !tests.length || !sql.value(`SELECT 1 FROM ${quoteIdentifier(table)} WHERE ${tests.join(' OR ')}`);
  });
}

/** Whether play could have left these values, in a career whose tables are known to be the model's. */
export function hasPossibleValues(db: Connection): boolean {
  const sql = new Sql(db);
  return hasFiguresInRange(sql) && followsRules(sql);
}
