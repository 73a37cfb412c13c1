/*
 * Upserts the shipped airlines by ICAO code and rebuilds their hubs, destinations and fleets.
 * Airports and aircraft types must be written beforehand, because codes are looked up in those
 * tables and dropped when absent.
 */
import { loadAirlineSeeds } from '#main/world/airlineSeeds.ts';
import { AIRLINE } from '../repositories/world/worldColumns.ts';
import type { Sql } from '../sqlite/Sql.ts';

/**
 * RETURNING yields the id for an inserted and an updated row alike; the child rows need it.
 */
const UPSERT_AIRLINE = `INSERT INTO airline ${AIRLINE.upsertion('icao')} RETURNING id`;
const INSERT_HUB = 'INSERT OR IGNORE INTO airline_hub (airline_id, airport_icao) VALUES (?, ?)';
const INSERT_DESTINATION = 'INSERT OR IGNORE INTO airline_destination (airline_id, airport_icao) VALUES (?, ?)';
const INSERT_FLEET_LINE = 'INSERT OR IGNORE INTO airline_fleet (airline_id, aircraft_code, count) VALUES (?, ?, ?)';

/** Turns IATA codes into ICAO codes, dropping those that no airport carries. */
function iataResolver(sql: Sql): (iatas: readonly string[]) => string[] {
  const airports = sql.rows<{ iata: string; icao: string }>(
    "SELECT iata, icao FROM airport WHERE iata <> '' ORDER BY id",
  );
  // If two airports share an IATA code, the one with the higher id wins, as a later Map entry
  // replaces an earlier one.
  const icaoByIata = new Map(airports.map(({ iata, icao }) => [iata.toUpperCase(), icao]));
  return (iatas) => iatas.flatMap((iata) => icaoByIata.get(iata.toUpperCase()) ?? []);
}

export function seedAirlines(sql: Sql): void {
  const toIcaos = iataResolver(sql);
  const knownTypes = new Set(sql.values<string>('SELECT code FROM aircraft_type'));
  // Cleared so that lines no longer shipped do not linger; the airline rows stay and keep their
  // ids.
  for (const table of ['airline_fleet', 'airline_hub', 'airline_destination']) sql.run(`DELETE FROM ${table}`);

  for (const { hubIatas, destinationIatas, fleet, ...airline } of loadAirlineSeeds()) {
    const id = sql.value<number>(UPSERT_AIRLINE, AIRLINE.valuesOf(airline));
    if (id === null) throw new Error(`Failed to seed airline ${airline.icao}`);
    for (const icao of toIcaos(hubIatas)) sql.run(INSERT_HUB, id, icao);
    for (const icao of toIcaos(destinationIatas)) sql.run(INSERT_DESTINATION, id, icao);
    for (const { code, count } of fleet) {
      if (knownTypes.has(code)) sql.run(INSERT_FLEET_LINE, id, code, count);
    }
  }
}
