import type { Stored } from '#main/store/sqlite/Columns.ts';
import { isConnectingAirport } from '#shared/flights/travel.ts';
import type { Airport, AirportFrequency, Runway } from '#shared/geo/airport.ts';
import { runwayMetres } from '#shared/math/length.ts';
import { Repository } from '../Repository.ts';
import { AIRPORT, FREQUENCY, RUNWAY } from './worldColumns.ts';

/** Roughly the order a pilot tunes them in; any other type comes last. */
const FREQUENCY_ORDER = 'ATIS CLD GND TWR APP DEP CTR AFIS INFO AAS CTAF UNIC RDO VOLMET OPS EMERG'.split(' ');

const SELECT = `SELECT id, ${AIRPORT.selection} FROM airport`;

function frequencyRank({ type }: AirportFrequency): number {
  const rank = FREQUENCY_ORDER.indexOf(type);
  return rank < 0 ? FREQUENCY_ORDER.length : rank;
}

export class AirportRepository extends Repository {
  #all: Airport[] | undefined;

  findByIcao(icao: string): Airport | null {
    return this.#select('WHERE icao = ?', icao)[0] ?? null;
  }

  findByIata(iata: string): Airport | null {
    return this.#select('WHERE iata = ? LIMIT 1', iata)[0] ?? null;
  }

  /** Read once: the world is written only as a career opens. */
  listAll(): Airport[] {
    this.#all ??= this.#select('ORDER BY icao');
    return [...this.#all];
  }

  /** In the order of `listAll`, as the page has them: of two equally near airports, a trip takes the first. */
  listConnecting(): Airport[] {
    return this.listAll().filter(isConnectingAirport);
  }

  count(): number {
    return this.sql.total('SELECT COUNT(*) FROM airport');
  }

  listRunways(icao: string): Runway[] {
    const query = `SELECT id, ${RUNWAY.selection} FROM airport_runway WHERE airport_icao = ?
      ORDER BY length_ft DESC NULLS LAST, le_id`;
    return this.sql.rows<Stored<Runway>>(query, icao).map((row) => ({ ...row, closed: row.closed === 1 }));
  }

  /** An airport without a measured open runway is absent, which means thin data and not an unusable field. */
  longestRunwayMeters(): Map<string, number> {
    const longest = this.sql.rows<{ icao: string; lengthFt: number }>(`
      SELECT airport_icao AS icao, MAX(length_ft) AS lengthFt FROM airport_runway
      WHERE closed = 0 AND length_ft IS NOT NULL GROUP BY airport_icao`);
    return new Map(longest.map(({ icao, lengthFt }) => [icao, runwayMetres(lengthFt)]));
  }

  listFrequencies(icao: string): AirportFrequency[] {
    return this.sql
      .rows<AirportFrequency>(`SELECT id, ${FREQUENCY.selection} FROM airport_frequency WHERE airport_icao = ?`, icao)
      .sort((a, b) => frequencyRank(a) - frequencyRank(b) || a.mhz - b.mhz);
  }

  #select(clause: string, ...params: string[]): Airport[] {
    return this.sql
      .rows<Stored<Airport>>(`${SELECT} ${clause}`, ...params)
      .map((row) => ({ ...row, scheduled: row.scheduled === 1 }));
  }
}

/** One query up front, for generators that weigh thousands of fields in a run. */
export function longestRunwayLookup(airports: AirportRepository): (icao: string) => number | null {
  const metres = airports.longestRunwayMeters();
  return (icao) => metres.get(icao) ?? null;
}
