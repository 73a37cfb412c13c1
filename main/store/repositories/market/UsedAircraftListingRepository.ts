/*
 * Keeps the used aircraft on offer, each under an id that comes with the listing. Rows are not
 * updated here: they are inserted, read, and deleted singly or all at once.
 */
import { Columns } from '#main/store/sqlite/Columns.ts';
import type { UsedAircraftListing } from '#shared/aircraft/ownedAircraft.ts';
import { Repository } from '../Repository.ts';

const LISTING = new Columns([
  'id',
  'aircraftCode',
  'registration',
  'ageYears',
  'totalHours',
  'conditionGrade',
  'listPrice',
  'locationIcao',
  'generatedAt',
]);
const SELECT = `SELECT ${LISTING.selection} FROM used_aircraft_listing`;

export class UsedAircraftListingRepository extends Repository {
  /** Cheapest first. */
  listAll(): UsedAircraftListing[] {
    return this.sql.rows(`${SELECT} ORDER BY list_price`);
  }

  findById(id: string): UsedAircraftListing | null {
    return this.sql.row(`${SELECT} WHERE id = ?`, id);
  }

  lastGeneratedAt(): number | null {
    // MAX over an empty table is NULL, so null means that no listing is stored, as right after
    // `deleteAll`.
    return this.sql.value('SELECT MAX(generated_at) FROM used_aircraft_listing');
  }

  insert(listing: UsedAircraftListing): void {
    this.sql.run(`INSERT INTO used_aircraft_listing ${LISTING.insertion}`, LISTING.valuesOf(listing));
  }

  deleteById(id: string): void {
    this.sql.run('DELETE FROM used_aircraft_listing WHERE id = ?', id);
  }

  deleteAll(): void {
    this.sql.run('DELETE FROM used_aircraft_listing');
  }
}
