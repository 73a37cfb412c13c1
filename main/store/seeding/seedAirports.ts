/*
 * Moves retired airport codes, upserts the shipped airports, then replaces all runways and
 * frequencies. The codes must move first, or the upsert would add a second row for an airport
 * under its new code.
 */
import { loadAirportSeeds, loadFrequencySeeds, loadRetiredCodes, loadRunwaySeeds } from '#main/world/airportSeeds.ts';
import { AIRPORT, FREQUENCY, RUNWAY } from '../repositories/world/worldColumns.ts';
import type { Sql } from '../sqlite/Sql.ts';
import { moveRetiredCodes } from './moveRetiredCodes.ts';

const UPSERT_AIRPORT = `INSERT INTO airport ${AIRPORT.upsertion('icao')}`;
const INSERT_RUNWAY = `INSERT INTO airport_runway ${RUNWAY.insertion}`;
const INSERT_FREQUENCY = `INSERT INTO airport_frequency ${FREQUENCY.insertion}`;

export function seedAirports(sql: Sql): void {
  moveRetiredCodes(sql, loadRetiredCodes());
  const airports = loadAirportSeeds();
  for (const airport of airports) sql.run(UPSERT_AIRPORT, AIRPORT.valuesOf(airport));

  sql.run('DELETE FROM airport_runway');
  for (const runway of loadRunwaySeeds()) sql.run(INSERT_RUNWAY, RUNWAY.valuesOf(runway));

  // Taken from the files and not the table, which may still hold airports that are no longer
  // shipped; their frequencies are skipped.
  const shipped = new Set(airports.map(({ icao }) => icao));
  sql.run('DELETE FROM airport_frequency');
  for (const frequency of loadFrequencySeeds()) {
    if (shipped.has(frequency.airportIcao)) sql.run(INSERT_FREQUENCY, FREQUENCY.valuesOf(frequency));
  }
}
