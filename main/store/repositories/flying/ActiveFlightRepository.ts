import { announceActiveFlightChange } from '#main/store/activeFlightChanges.ts';
import { Columns, type Stored } from '#main/store/sqlite/Columns.ts';
import { readJsonList, readJsonObject } from '#main/store/sqlite/storedJson.ts';
import type { AcceptFlightInput } from '#shared/flights/acceptance.ts';
import type {
  ActiveFlight,
  ActiveFlightStatus,
  FoqaTotals,
  HeldLeg,
  WarningTotals,
} from '#shared/flights/activeFlight.ts';
import type { RouteWaypoint, SimBriefOfpInput } from '#shared/flights/flightPlan.ts';
import { planDocumentOrNull } from '#shared/flights/planDocument.ts';
import type { FlightRestrictions } from '#shared/flights/restrictions.ts';
import type { TrackTuple } from '#shared/flights/track.ts';
import { isTrackSample, isWaypoint, isWeights, MOST_WAYPOINTS } from '../documentShapes.ts';
import { Repository } from '../Repository.ts';
import { ACCEPTED_JOB, ACTIVE_FLIGHT, DISCIPLINE, PLAN, RESTRICTIONS, WARNINGS } from './activeFlightColumns.ts';

interface Landing {
  fpm: number | null;
  gForce: number | null;
}

const SELECT_FLIGHT = `SELECT ${ACTIVE_FLIGHT.selection} FROM active_flight WHERE id = 1`;
const NEW_FLIGHT = new Columns(['id', ...ACCEPTED_JOB.fields]);

function logUnreadable(what: string): (error: unknown) => void {
  return (error) => console.warn(`[active-flight] failed to parse ${what}:`, error);
}

/**
 * The one accepted flight. Without one, the setters change nothing. Every change of the flight is announced; the
 * readings taken on the way are stored too often for that.
 */
export class ActiveFlightRepository extends Repository {
  /** Every listener asks for the held leg on every frame. Undefined when it has to be read again. */
  #heldLeg: HeldLeg | null | undefined;

  get(): ActiveFlight | null {
    const row = this.sql.row<Stored<ActiveFlight, 'routeWaypoints' | 'simbriefWeights'>>(SELECT_FLIGHT);
    if (!row) return null;
    return {
      ...row,
      pdfUrl: planDocumentOrNull(row.pdfUrl),
      routeWaypoints: readJsonList<RouteWaypoint>(
        row.routeWaypoints,
        isWaypoint,
        logUnreadable('route_waypoints blob'),
      ).slice(0, MOST_WAYPOINTS),
      simbriefWeights: readJsonObject(row.simbriefWeights, isWeights, logUnreadable('simbrief_weights_blob')),
      isEtops: row.isEtops === null ? null : row.isEtops !== 0,
      apuRestricted: row.apuRestricted !== 0,
      flapsRestricted: row.flapsRestricted !== 0,
    };
  }

  /** For use on every frame: these columns lie before the trail, so the read costs the same however long it grows. */
  getHeldLeg(): HeldLeg | null {
    if (this.#heldLeg !== undefined) return this.#heldLeg;
    const query = 'SELECT contract_id AS contractId, status, accepted_at AS acceptedAt FROM active_flight WHERE id = 1';
    const leg = this.sql.row<HeldLeg>(query);
    // What a transaction has written may yet be rolled back.
    if (!this.sql.inTransaction) this.#heldLeg = leg;
    return leg;
  }

  /** Replaces the whole row, so nothing of an earlier flight lingers. */
  accept({ contract, positioningCovered, travelConsent, ...identity }: AcceptFlightInput): ActiveFlight {
    const values = NEW_FLIGHT.valuesOf({
      ...contract,
      ...identity,
      id: 1,
      contractId: contract.id,
      status: 'briefing',
      acceptedAt: Date.now(),
    });
    this.#change(`INSERT OR REPLACE INTO active_flight ${NEW_FLIGHT.insertion}`, values);
    const flight = this.get();
    if (!flight) throw new Error('Failed to persist active flight');
    return flight;
  }

  setRestrictions(restrictions: FlightRestrictions): void {
    this.#update(RESTRICTIONS.assignments, ...RESTRICTIONS.valuesOf(restrictions));
  }

  setCheckrideGroupKey(groupKey: string): void {
    this.#update('checkride_group_key = ?', groupKey);
  }

  /** Unties the flight from an owned aircraft, if it is being flown in that one. */
  clearOwnedAircraft(ownedId: number): void {
    this.#update('owned_aircraft_id = NULLIF(owned_aircraft_id, ?)', ownedId);
  }

  setStatus(status: ActiveFlightStatus): void {
    this.#update('status = ?', status);
  }

  /** Forgets what was measured and keeps job and plan, so the same leg can be flown again. */
  resetToBriefing(): void {
    this.#update(`status = 'briefing', track_blob = '[]', start_fuel_kg = NULL,
      landing_rate_fpm = NULL, landing_g_force = NULL, overspeed_sec = 0, stall_sec = 0,
      seatbelt_violation_sec = 0, beacon_violation_sec = 0, taxi_overspeed_sec = 0,
      apu_violation_sec = 0, flaps_violation_sec = 0`);
  }

  setLanding(fpm: number | null, gForce: number | null): void {
    this.#measure('landing_rate_fpm = ?, landing_g_force = ?', fpm, gForce);
  }

  getLanding(): Landing {
    const query = 'SELECT landing_rate_fpm AS fpm, landing_g_force AS gForce FROM active_flight WHERE id = 1';
    return this.sql.row<Landing>(query) ?? { fpm: null, gForce: null };
  }

  setStartFuelKg(kg: number | null): void {
    this.#measure('start_fuel_kg = ?', kg === null ? null : Math.round(kg));
  }

  getStartFuelKg(): number | null {
    return this.sql.value('SELECT start_fuel_kg FROM active_flight WHERE id = 1');
  }

  setWarningSeconds(overspeedSec: number, stallSec: number): void {
    this.#measure(WARNINGS.assignments, overspeedSec, stallSec);
  }

  getWarningSeconds(): WarningTotals {
    const query = `SELECT ${WARNINGS.selection} FROM active_flight WHERE id = 1`;
    return this.sql.row<WarningTotals>(query) ?? { overspeedSec: 0, stallSec: 0 };
  }

  setFoqaSeconds(totals: FoqaTotals): void {
    this.#measure(DISCIPLINE.assignments, ...DISCIPLINE.valuesOf(totals));
  }

  setTrack(track: readonly TrackTuple[]): void {
    this.#measure('track_blob = ?', JSON.stringify(track));
  }

  /** Adds samples to a stored track that has some, without writing out those again. */
  appendTrack(samples: readonly TrackTuple[]): void {
    this.#measure("track_blob = rtrim(track_blob, ']') || '],' || ?", JSON.stringify(samples).slice(1));
  }

  getTrack(): TrackTuple[] {
    return readJsonList(
      this.sql.value('SELECT track_blob FROM active_flight WHERE id = 1'),
      isTrackSample,
      logUnreadable('track_blob'),
    );
  }

  /** A second plan overwrites the first wholly. Live readings are untouched, so it may arrive in flight. */
  setSimBriefOfp({ weights, ...plan }: SimBriefOfpInput): ActiveFlight {
    const values = PLAN.valuesOf({
      ...plan,
      // A plan without scheduled times carries 0, which would make the leg due in 1970.
      scheduledDepartureAt: plan.scheduledDepartureAt || null,
      scheduledArrivalAt: plan.scheduledArrivalAt || null,
      simbriefWeights: weights,
      simbriefFetchedAt: Date.now(),
    });
    this.#update(PLAN.assignments, ...values);
    const flight = this.get();
    if (!flight) throw new Error('No active flight to apply the SimBrief OFP to.');
    return flight;
  }

  clear(): void {
    this.#change('DELETE FROM active_flight WHERE id = 1');
  }

  #update(assignments: string, ...params: unknown[]): void {
    this.#change(`UPDATE active_flight SET ${assignments} WHERE id = 1`, ...params);
  }

  #change(statement: string, ...params: unknown[]): void {
    this.#heldLeg = undefined;
    this.sql.run(statement, ...params);
    announceActiveFlightChange();
  }

  #measure(assignments: string, ...params: unknown[]): void {
    this.sql.run(`UPDATE active_flight SET ${assignments} WHERE id = 1`, ...params);
  }
}
