import { aircraftSeeds } from '#shared/aircraft/aircraftSeeds.ts';
import { VALID_ALLIANCES, VALID_TYPES } from '#shared/airlines/airline.ts';
import type { ActiveFlightStatus } from '#shared/flights/activeFlight.ts';
import { LARGEST_SHARE } from '../repositories/documentShapes.ts';
import { quoteIdentifier } from '../sqlite/Columns.ts';
import type { Connection } from '../sqlite/connection.ts';
import { Sql } from '../sqlite/Sql.ts';

/** A larger number is no date, and drawing it as one throws. No total of a career comes near. */
export const LARGEST_FIGURE = 8.64e15;

/** Dates, row numbers and what a career gathers may grow beyond any share. */
function limitOf(table: string, column: string): number {
  return table === 'pilot' || /(?:^id|_at|_after)$/.test(column) ? LARGEST_FIGURE : LARGEST_SHARE;
}

type Value = string | number;

const oneOf = (values: readonly Value[]) => (value: Value) => values.includes(value);
const within = (limit: number) => (value: Value) => Math.abs(Number(value)) <= limit;
const MOST_SEATS = Math.max(...aircraftSeeds.map(({ paxMax }) => paxMax));

const RULES: readonly [table: string, column: string, allows: (value: Value) => boolean][] = [
  // Seeding overwrites the shipped types and airlines, but leaves any that a file has added.
  ['aircraft_type', 'category', oneOf(aircraftSeeds.map(({ category }) => category))],
  ['aircraft_type', 'engine_type', oneOf(aircraftSeeds.map(({ engineType }) => engineType))],
  // Each seat's passenger is drawn one by one, which would hold up the program for ever.
  ['aircraft_type', 'pax_typical', within(MOST_SEATS)],
  // A map that is to show any other place holds up the page.
  ['airport', 'latitude', within(90)],
  ['airport', 'longitude', within(180)],
  ['airline', 'airline_type', oneOf(VALID_TYPES)],
  ['airline', 'alliance', oneOf(VALID_ALLIANCES)],
  // It goes into a style, where it could name an image on another host.
  ['airline', 'brand_color', (value) => /^#[0-9a-f]{6}$/i.test(String(value))],
  ['active_flight', 'status', oneOf(['briefing', 'in_flight'] satisfies ActiveFlightStatus[])],
  // A table whose numbers have run out takes no flight, and blames a full disk.
  ['sqlite_sequence', 'seq', within(LARGEST_FIGURE)],
];

/** Tables that are gone through whole, to draw up a board or to show one. Play leaves far fewer rows. */
const MOST_ROWS = {
  aircraft_type: 300,
  airline: 500,
  airport: 15_000,
  charter_contract: 10_000,
  byo_charter_contract: 10_000,
  used_aircraft_listing: 10_000,
  // Routine letters wait two hours for each other, so a busy pilot's queue grows with every flight.
  inbox_pending: 20_000,
  inbox_item: 100_000,
};

function hasRowsInBounds(sql: Sql): boolean {
  return Object.entries(MOST_ROWS).every(([table, most]) => sql.total(`SELECT COUNT(*) FROM ${table}`) <= most);
}

function followsRules(sql: Sql): boolean {
  return RULES.every(([table, column, allows]) =>
    sql.values<Value>(`SELECT DISTINCT ${column} FROM ${table} WHERE ${column} IS NOT NULL`).every(allows),
  );
}

function hasFiguresInRange(sql: Sql): boolean {
  return sql.values<string>("SELECT name FROM sqlite_schema WHERE LOWER(type) = 'table'").every((table) => {
    const tests = sql
      .values<string>("SELECT name FROM pragma_table_info(?) WHERE type IN ('INTEGER', 'REAL')", table)
      .map((column) => {
        const limit = limitOf(table, column);
        return `${quoteIdentifier(column)} NOT BETWEEN -${limit} AND ${limit}`;
      });
    return !tests.length || !sql.value(`SELECT 1 FROM ${quoteIdentifier(table)} WHERE ${tests.join(' OR ')}`);
  });
}

/** Whether play could have left these values, in a career whose tables are known to be the model's. */
export function hasPossibleValues(db: Connection): boolean {
  const sql = new Sql(db);
  return hasRowsInBounds(sql) && hasFiguresInRange(sql) && followsRules(sql);
}
