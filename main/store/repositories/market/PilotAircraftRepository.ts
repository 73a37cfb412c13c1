/*
 * Stores the aircraft that pilots own, one row per airframe. The reads share one SELECT, and an
 * insert answers the object it has just written instead of reading it back. The updates each set a
 * single column of one row, and an id that matches no row changes nothing and raises no error.
 */
import { Columns } from '#main/store/sqlite/Columns.ts';
import type { OwnedAircraft, OwnedAircraftInsert } from '#shared/aircraft/ownedAircraft.ts';
import { Repository } from '../Repository.ts';

const AIRFRAME = new Columns([
  'aircraftCode',
  'registration',
  'name',
  'condition',
  'purchasedAt',
  'purchasePrice',
  'ageYearsAtPurchase',
  'totalHours',
  'hoursAtPurchase',
  'locationIcao',
]);
/**
 * The owner is written but not selected, so returned aircraft don't carry `pilotId`; `insert`
 * keeps to that by leaving it out of `airframe`.
 */
const NEW_AIRFRAME = new Columns(['pilotId', ...AIRFRAME.fields]);
const SELECT = `SELECT id, ${AIRFRAME.selection} FROM pilot_aircraft`;

export class PilotAircraftRepository extends Repository {
  /** The latest purchase first. */
  listForPilot(pilotId: number): OwnedAircraft[] {
    return this.sql.rows(`${SELECT} WHERE pilot_id = ? ORDER BY purchased_at DESC, id DESC`, pilotId);
  }

  findById(id: number): OwnedAircraft | null {
    return this.sql.row(`${SELECT} WHERE id = ?`, id);
  }

  insert({ pilotId, ...purchase }: OwnedAircraftInsert): OwnedAircraft {
    // Freezes the hours at purchase, as `addHours` raises only the total. An aircraft bought at
    // 12000 hours and flown for 5 holds 12005 and 12000.
    const airframe = { ...purchase, hoursAtPurchase: purchase.totalHours };
    const values = NEW_AIRFRAME.valuesOf({ ...airframe, pilotId });
    const { lastInsertRowid } = this.sql.run(`INSERT INTO pilot_aircraft ${NEW_AIRFRAME.insertion}`, values);
    return { id: Number(lastInsertRowid), ...airframe };
  }

  /** Fails on a tail that another owned aircraft carries; ask `registrationExists` first. */
  updateRegistration(id: number, registration: string): void {
    this.sql.run('UPDATE pilot_aircraft SET registration = ? WHERE id = ?', registration, id);
  }

  updateName(id: number, name: string | null): void {
    this.sql.run('UPDATE pilot_aircraft SET name = ? WHERE id = ?', name, id);
  }

  updateLocation(id: number, icao: string): void {
    this.sql.run('UPDATE pilot_aircraft SET location_icao = ? WHERE id = ?', icao, id);
  }

  /** Airframes count whole hours; over many flights the roundings cancel. */
  addHours(id: number, hours: number): void {
    // 2.4 hours add 2 and 2.5 add 3, while anything under half an hour rounds to 0 and skips the
    // write.
    const whole = Math.round(hours);
    if (whole > 0) this.sql.run('UPDATE pilot_aircraft SET total_hours = total_hours + ? WHERE id = ?', whole, id);
  }

  deleteById(id: number): void {
    this.sql.run('DELETE FROM pilot_aircraft WHERE id = ?', id);
  }

  registrationExists(registration: string, ignoredId: number | null = null): boolean {
    // `IS NOT` can compare with null: with no id to ignore it holds for each stored id, where `<>`
    // would match nothing. Passing an aircraft's own id lets it keep its tail.
    const query = 'SELECT 1 FROM pilot_aircraft WHERE registration = ? AND id IS NOT ?';
    return this.sql.value(query, registration, ignoredId) !== null;
  }
}
