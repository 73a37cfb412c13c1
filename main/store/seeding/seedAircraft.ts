/*
 * Writes each shipped aircraft type as an upsert on its code, so types already stored are updated
 * in place.
 */
import { aircraftSeeds } from '#shared/aircraft/aircraftSeeds.ts';
import { AIRCRAFT_TYPE } from '../repositories/world/worldColumns.ts';
import type { Sql } from '../sqlite/Sql.ts';

const UPSERT = `INSERT INTO aircraft_type ${AIRCRAFT_TYPE.upsertion('code')}`;

export function seedAircraft(sql: Sql): void {
  for (const type of aircraftSeeds) sql.run(UPSERT, AIRCRAFT_TYPE.valuesOf(type));
}
