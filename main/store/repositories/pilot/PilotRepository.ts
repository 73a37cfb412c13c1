/*
 * Holds the career's one pilot in a single row, with the licences in a table beside it. Reading
 * brings the two together and turns stored values into the shapes the app expects. Updates of the
 * row go through two private helpers, one of which requires an airline. Experience and reputation
 * are read before they are written, because their new values are bounded and the level is worked
 * out from the experience.
 */
import { broadcast } from '#main/platform/broadcast.ts';
import { afterCommit } from '#main/store/commitScope.ts';
import { embeddedPortrait } from '#main/store/embeddedPortrait.ts';
import { Columns, type Stored } from '#main/store/sqlite/Columns.ts';
import { clamp } from '#shared/math/rounding.ts';
import { levelFromXp } from '#shared/pilot/levels.ts';
import type { Pilot, ProfileUpdate } from '#shared/pilot/pilot.ts';
import { Repository } from '../Repository.ts';

const GIVEN_AT_CREATION = [
  'name',
  'level',
  'xp',
  'money',
  'reputation',
  'avatarId',
  'callsign',
  'nationality',
  'careerPath',
  'homeBaseIcao',
  'currentAirlineId',
] as const;
const NEW_PILOT = new Columns(['id', ...GIVEN_AT_CREATION, 'payLevel', 'currentLocationIcao', 'createdAt']);
const PILOT = new Columns([
  ...NEW_PILOT.fields,
  'portrait',
  'airlineJoinedAt',
  'airlineFlightHours',
  'airlineTrainingGranted',
  'airlineBaseIcao',
  'totalPaxCarried',
  'priorBlockMinutes',
  'priorFlights',
]);
const PROFILE = new Columns(['name', 'avatarId', 'nationality', 'homeBaseIcao']);

export type PilotInsert = Pick<Pilot, (typeof GIVEN_AT_CREATION)[number]> & { initialLicenseCode: string };

const PILOT_ID = 1;
/**
 * Used both on signing and on leaving, so hours and training start from nothing at the next
 * airline.
 */
const FRESH_EMPLOYMENT = 'airline_flight_hours = 0, airline_training_granted = 0';

function requireName(name: string): string {
  const trimmed = name.trim();
  if (!trimmed) throw new Error('Pilot name cannot be empty');
  return trimmed;
}

/** The career's single pilot. Without one, every update changes nothing. */
export class PilotRepository extends Repository {
  get(): Pilot | null {
    const row = this.sql.row<Stored<Omit<Pilot, 'licenses'>>>(
      `SELECT ${PILOT.selection} FROM pilot WHERE id = ?`,
      PILOT_ID,
    );
    if (!row) return null;
    // Later keys override the spread row. A pay level of 0 falls back to the current level, a
    // career path other than 'zero' reads as 'airline', and the training flag turns from a number
    // into a boolean.
    return {
      ...row,
      portrait: embeddedPortrait(row.portrait),
      payLevel: row.payLevel || row.level,
      careerPath: row.careerPath === 'zero' ? 'zero' : 'airline',
      airlineTrainingGranted: row.airlineTrainingGranted > 0,
      licenses: this.getLicenses(row.id),
    };
  }

  create({ initialLicenseCode, ...input }: PilotInsert): Pilot {
    // `name` follows the spread so that the trimmed name replaces the raw one. Pay starts at the
    // given level, and the pilot starts out at the home base.
    const values = NEW_PILOT.valuesOf({
      ...input,
      id: PILOT_ID,
      name: requireName(input.name),
      payLevel: input.level,
      currentLocationIcao: input.homeBaseIcao,
      createdAt: Date.now(),
    });
    // One transaction, so that a failed licence insert doesn't leave a pilot without the initial
    // licence.
    this.sql.transaction(() => {
      this.sql.run(`INSERT INTO pilot ${NEW_PILOT.insertion}`, values);
      this.addLicense(PILOT_ID, initialLicenseCode);
    });
    // Read back because the full pilot has fields that the insert doesn't supply, such as the base
    // and the passenger total.
    const pilot = this.get();
    if (!pilot) throw new Error('Failed to create pilot');
    return pilot;
  }

  /** Licences, owned aircraft, ledger, logbook, roster block and enrolments go with the pilot. */
  reset(): void {
    this.sql.run('DELETE FROM pilot WHERE id = ?', PILOT_ID);
  }

  /** For `recordMoneyChange` alone, which pairs the change with its ledger row. */
  adjustMoney(amount: number): void {
    this.#update('money = money + ?', amount);
  }

  /** The level follows the experience, downwards too. */
  adjustXp(amount: number): void {
    const before = this.sql.value<number>('SELECT xp FROM pilot WHERE id = ?', PILOT_ID);
    if (before === null) return;
    // Experience stops at zero: 120 with a change of -200 gives 0, and the level is derived from
    // that bounded value.
    const xp = Math.max(0, before + amount);
    this.#update('xp = ?, level = ?', xp, levelFromXp(xp));
  }

  adjustReputation(amount: number): void {
    const before = this.sql.value<number>('SELECT reputation FROM pilot WHERE id = ?', PILOT_ID);
    if (before === null) return;
    // From 98, a gain of 5 is stored as 100 and announced as a delta of 2. At 100 the same gain
    // alters nothing, so it is neither written nor announced.
    const reputationAfter = clamp(before + amount, 0, 100);
    if (reputationAfter === before) return;
    this.#update('reputation = ?', reputationAfter);
    // Put off until the commit, so the page doesn't hear of a change that is then rolled back.
    afterCommit(() => broadcast('pilot:reputation', { delta: reputationAfter - before, reputationAfter }));
  }

  signWithAirline(airlineId: number, baseIcao: string | null): void {
    // Pay is fixed at the level held on signing. `adjustXp` raises the level alone, so pay lags
    // behind until `catchUpPayLevel` or the next signing.
    const contract = 'current_airline_id = ?, airline_joined_at = ?, airline_base_icao = ?, pay_level = level';
    this.#update(`${contract}, ${FRESH_EMPLOYMENT}`, airlineId, Date.now(), baseIcao);
  }

  catchUpPayLevel(): void {
    this.#update('pay_level = level');
  }

  /**
   * The pay level and the pilot's location stay as they were.
   */
  clearAirline(): void {
    this.#update(`current_airline_id = NULL, airline_joined_at = NULL, airline_base_icao = NULL, ${FRESH_EMPLOYMENT}`);
  }

  markAirlineTrainingGranted(): void {
    this.#update('airline_training_granted = 1');
  }

  /** The pilot moves there too. */
  setAirlineBase(icao: string): void {
    // Without an airline neither column changes, so the pilot doesn't move either.
    this.#updateWhileEmployed('airline_base_icao = ?, current_location_icao = ?', icao, icao);
  }

  addAirlineFlightHours(hours: number): void {
    if (hours > 0) this.#updateWhileEmployed('airline_flight_hours = airline_flight_hours + ?', hours);
  }

  setPriorExperience(blockMinutes: number, flights: number): void {
    // These counts replace the stored ones and are not added to them. 90.6 minutes and -1 flights
    // become 91 and 0; the array's order must match the placeholders.
    const counts = [blockMinutes, flights].map((count) => Math.max(0, Math.round(count)));
    this.#update('prior_block_minutes = ?, prior_flights = ?', ...counts);
  }

  addPaxCarried(count: number): void {
    if (count > 0) this.#update('total_pax_carried = total_pax_carried + ?', Math.round(count));
  }

  setCurrentLocation(icao: string | null): void {
    this.#update('current_location_icao = ?', icao);
  }

  /** Neither moves the pilot nor touches the portrait. */
  updateProfile({ clearPortrait, ...update }: ProfileUpdate): void {
    // Assignments and values both come from PROFILE, which keeps placeholders and parameters in
    // step. `clearPortrait` is split off because it is no column.
    this.#update(PROFILE.assignments, ...PROFILE.valuesOf({ ...update, name: requireName(update.name) }));
  }

  setPortrait(source: string | null): void {
    this.#update('portrait = ?', source);
  }

  setCallsign(callsign: string | null): void {
    // Blank text is stored as NULL, so a missing callsign has one form.
    this.#update('callsign = ?', callsign?.trim() || null);
  }

  /** A licence already held keeps its first acquisition time. */
  addLicense(pilotId: number, aircraftCode: string): void {
    const insert = `INSERT INTO pilot_license (pilot_id, aircraft_code, acquired_at) VALUES (?, ?, ?)
      ON CONFLICT DO NOTHING`;
    this.sql.run(insert, pilotId, aircraftCode, Date.now());
  }

  /**
   * The row id settles ties between licences acquired in the same millisecond.
   */
  getLicenses(pilotId: number): string[] {
    return this.sql.values(
      'SELECT aircraft_code FROM pilot_license WHERE pilot_id = ? ORDER BY acquired_at, rowid',
      pilotId,
    );
  }

  #update(assignments: string, ...params: unknown[]): void {
    // The assignments become part of the SQL text, so pass fixed fragments and bind the values.
    // The id is bound last, after their placeholders.
    this.sql.run(`UPDATE pilot SET ${assignments} WHERE id = ?`, ...params, PILOT_ID);
  }

  #updateWhileEmployed(assignments: string, ...params: unknown[]): void {
    this.sql.run(
      `UPDATE pilot SET ${assignments} WHERE id = ? AND current_airline_id IS NOT NULL`,
      ...params,
      PILOT_ID,
    );
  }
}
