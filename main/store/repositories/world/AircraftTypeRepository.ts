/*
 * Reads aircraft types by code, by category or as a whole, and writes nothing.
 */
import type { AircraftCategory, AircraftType } from '#shared/aircraft/aircraftType.ts';
import { Repository } from '../Repository.ts';
import { AIRCRAFT_TYPE } from './worldColumns.ts';

const SELECT = `SELECT id, ${AIRCRAFT_TYPE.selection} FROM aircraft_type`;
/**
 * The code settles ties between types with the same minimum level, so both lists come out in a
 * stable order.
 */
const IN_CAREER_ORDER = 'ORDER BY min_pilot_level, code';

export class AircraftTypeRepository extends Repository {
  findByCode(code: string): AircraftType | null {
    return this.sql.row(`${SELECT} WHERE code = ?`, code);
  }

  listAll(): AircraftType[] {
    return this.sql.rows(`${SELECT} ${IN_CAREER_ORDER}`);
  }

  listByCategory(category: AircraftCategory): AircraftType[] {
    return this.sql.rows(`${SELECT} WHERE category = ? ${IN_CAREER_ORDER}`, category);
  }
}
