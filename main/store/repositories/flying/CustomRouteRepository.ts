/*
 * Stores the routes a player adds to an airline, looks them up by airline, and tells whether a
 * given flight is already there.
 */
import { Columns } from '#main/store/sqlite/Columns.ts';
import type { CustomRoute, CustomRouteInput } from '#shared/airlines/customRoute.ts';
import { Repository } from '../Repository.ts';

/**
 * What makes two routes the same. Times are left out, so one flight number between the same
 * airports at another hour still counts as existing.
 */
const IDENTITY = new Columns(['airlineIcao', 'flightNumber', 'departureIcao', 'arrivalIcao']);
const ROUTE = new Columns([...IDENTITY.fields, 'departureTime', 'arrivalTime', 'createdAt']);

export class CustomRouteRepository extends Repository {
  listForAirline(airlineIcao: string): CustomRoute[] {
    const query = `SELECT id, ${ROUTE.selection} FROM custom_route WHERE airline_icao = ? ORDER BY flight_number`;
    // Stored codes are upper case, so "baw" has to become "BAW" to match.
    return this.sql.rows(query, airlineIcao.toUpperCase());
  }

  /** Takes upper-case codes. Nothing refuses a duplicate; ask `exists` first. */
  insert(input: CustomRouteInput): CustomRoute {
    const route = { ...input, createdAt: Date.now() };
    const { lastInsertRowid } = this.sql.run(`INSERT INTO custom_route ${ROUTE.insertion}`, ROUTE.valuesOf(route));
    return { id: Number(lastInsertRowid), ...route };
  }

  delete(id: number): boolean {
    return this.sql.run('DELETE FROM custom_route WHERE id = ?', id).changes > 0;
  }

  exists({ departureTime, arrivalTime, ...identity }: CustomRouteInput): boolean {
    const query = `SELECT 1 FROM custom_route
      WHERE airline_icao = ? AND flight_number = ? AND departure_icao = ? AND arrival_icao = ?`;
    // The values go in by position, so the field order of `IDENTITY` must match the conditions
    // above.
    return this.sql.value(query, IDENTITY.valuesOf(identity)) !== null;
  }
}
