/*
 * Joins a logbook entry with the airport, airline and aircraft tables, so that the exporters need
 * no lookups of their own. A code that is not found leaves null in the derived fields instead of
 * failing the export.
 */
import type { Repositories } from '#main/store/repositories.ts';
import type { FlightLogSummary } from '#shared/flights/flightLog.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { wholeNmBetween } from '#shared/geo/distance.ts';

interface ExportAirport {
  icao: string;
  iata: string | null;
  name: string | null;
}

/** A logbook flight with its codes looked up. */
export interface LogbookExportRow {
  entry: FlightLogSummary;
  /** An airport that the table lacks keeps only its code. */
  departure: ExportAirport;
  arrival: ExportAirport;
  aircraftName: string | null;
  airlineIcao: string | null;
  /**
   * Null when either airport is unknown, since there is then nothing to measure between.
   */
  distanceNm: number | null;
}

function exportAirport(icao: string, airport: Airport | null): ExportAirport {
  // `?? null` matters for the JSON export: `JSON.stringify` drops undefined keys but keeps null
  // ones.
  return { icao, iata: airport?.iata ?? null, name: airport?.name ?? null };
}

export function buildExportRow(entry: FlightLogSummary, repos: Repositories): LogbookExportRow {
  // The full airport records are kept for the distance, because `ExportAirport` carries no
  // position.
  const departure = repos.airports.findByIcao(entry.departureIcao);
  const arrival = repos.airports.findByIcao(entry.arrivalIcao);
  const airline = repos.airlines.findById(entry.airlineId);
  return {
    entry,
    departure: exportAirport(entry.departureIcao, departure),
    arrival: exportAirport(entry.arrivalIcao, arrival),
    aircraftName: repos.aircraft.findByCode(entry.aircraftCode)?.name ?? null,
    airlineIcao: airline?.icao ?? null,
    distanceNm: departure && arrival ? wholeNmBetween(departure, arrival) : null,
  };
}
