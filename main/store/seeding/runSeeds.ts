import { airlineSeedsAreComplete, loadAirlineSeeds } from '#main/world/airlineSeeds.ts';
import { airportDataDigest, shipsAirportCount } from '#main/world/airportSeeds.ts';
import { aircraftSeeds } from '#shared/aircraft/aircraftSeeds.ts';
import type { Connection } from '../sqlite/connection.ts';
import { SettingsTable } from '../sqlite/SettingsTable.ts';
import { Sql } from '../sqlite/Sql.ts';
import { seedAircraft } from './seedAircraft.ts';
import { seedAirlines } from './seedAirlines.ts';
import { seedAirports } from './seedAirports.ts';

// The airports' version includes a digest of their files, so this one is raised only when they are to be read anew.
const WORLD_DATA_VERSION = '2';
// Raise a version when its data changes without its row count changing; every career then redoes that step.
const AIRCRAFT_DATA_VERSION = '4';
const AIRLINE_DATA_VERSION = '3';

interface SeedStep {
  table: string;
  versionKey: string;
  version(): string;
  isShippedCount(count: number): boolean;
  /** False when some of the shipped data could not be read. */
  isComplete?(): boolean;
  write(sql: Sql): void;
}

/** Airlines come last: their hubs and fleets are resolved against the airports and types already written. */
const STEPS: readonly SeedStep[] = [
  {
    table: 'airport',
    versionKey: 'world_data_version',
    version: () => `${WORLD_DATA_VERSION}-${airportDataDigest()}`,
    isShippedCount: shipsAirportCount,
    write: seedAirports,
  },
  {
    table: 'aircraft_type',
    versionKey: 'aircraft_data_version',
    version: () => AIRCRAFT_DATA_VERSION,
    isShippedCount: (count) => count === aircraftSeeds.length,
    write: seedAircraft,
  },
  {
    table: 'airline',
    versionKey: 'airline_data_version',
    version: () => AIRLINE_DATA_VERSION,
    isShippedCount: (count) => count === loadAirlineSeeds().length,
    isComplete: airlineSeedsAreComplete,
    write: seedAirlines,
  },
];

function isDue(step: SeedStep, storedCount: number, storedVersion: string | null): boolean {
  if (step.isShippedCount(storedCount) && storedVersion === step.version()) return false;
  // Rewriting from partial data would strip what the unread part had supplied.
  return storedCount === 0 || (step.isComplete?.() ?? true);
}

/**
 * Brings a career's copy of the world into step with the shipped data, wholly or not at all. Airports, types and
 * airlines are updated in place and never deleted, so the player's rows keep every reference.
 */
export function runSeeds(db: Connection): void {
  const sql = new Sql(db);
  const versions = new SettingsTable(db);
  sql.transaction(() => {
    for (const step of STEPS) {
      if (!isDue(step, sql.total(`SELECT COUNT(*) FROM ${step.table}`), versions.get(step.versionKey))) continue;
      step.write(sql);
      versions.set(step.versionKey, step.version());
    }
  });
}

/** Makes the next seed run write the whole world afresh, whatever the career's copy of it says. */
export function forgetSeeds(db: Connection): void {
  const versions = new SettingsTable(db);
  for (const { versionKey } of STEPS) versions.delete(versionKey);
}
