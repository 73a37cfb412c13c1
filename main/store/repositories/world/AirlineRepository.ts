/*
 * Reads airlines and completes each with its hubs, destinations and fleet, which sit in tables of
 * their own. Lookups and lists share one private select. The full list is kept after its first
 * reading, while the other methods query afresh.
 */
import type { Airline } from '#shared/airlines/airline.ts';
import { Repository } from '../Repository.ts';
import { AIRLINE } from './worldColumns.ts';

type AirlineRow = Omit<Airline, 'hubIcaos' | 'destinationIcaos' | 'fleet'>;

const IN_CAREER_ORDER = 'ORDER BY min_pilot_level, name';
const HUBS = 'SELECT airport_icao FROM airline_hub WHERE airline_id = ? ORDER BY airport_icao';
const DESTINATIONS = 'SELECT airport_icao FROM airline_destination WHERE airline_id = ? ORDER BY airport_icao';
const FLEET = `SELECT aircraft_code AS aircraftCode, count FROM airline_fleet WHERE airline_id = ?
  ORDER BY count DESC, aircraft_code`;

export class AirlineRepository extends Repository {
  #all: Airline[] | undefined;

  findByIcao(icao: string): Airline | null {
    return this.#select('WHERE icao = ?', icao)[0] ?? null;
  }

  /** Takes the airline id of a pilot or a flight as it stands, which is null when there is none. */
  findById(id: number | null): Airline | null {
    if (id === null) return null;
    return this.#select('WHERE id = ?', id)[0] ?? null;
  }

  /** Read once: the world is written only as a career opens. */
  listAll(): Airline[] {
    this.#all ??= this.#select(IN_CAREER_ORDER);
    // A copy, so a caller that sorts its array doesn't reorder the kept one. The airline objects
    // themselves are shared between calls and must not be changed.
    return [...this.#all];
  }

  listEligible(pilotLevel: number): Airline[] {
    // An airline that asks for exactly the pilot's level is included.
    return this.#select(`WHERE min_pilot_level <= ? ${IN_CAREER_ORDER}`, pilotLevel);
  }

  /**
   * Runs three more queries per airline found, so 40 rows cost 121 in all. The clause becomes SQL
   * text; values belong in `params`.
   */
  #select(clause: string, ...params: unknown[]): Airline[] {
    return this.sql
      .rows<AirlineRow>(`SELECT id, ${AIRLINE.selection} FROM airline ${clause}`, ...params)
      .map((row) => ({
        ...row,
        hubIcaos: this.sql.values(HUBS, row.id),
        destinationIcaos: this.sql.values(DESTINATIONS, row.id),
        fleet: this.sql.rows(FLEET, row.id),
      }));
  }
}
