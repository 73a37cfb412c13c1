/*
 * Writes finished flights to the logbook and reads them back in two depths. Lists and rules get
 * summaries, with flags in place of the large documents; a single flight looked up by id also gets
 * its documents, each checked against its expected shape. The lists share one private query, which
 * fixes their order, while counts and sums are left to SQLite so that no rows have to be loaded
 * for them.
 */
import { Columns, type Stored } from '#main/store/sqlite/Columns.ts';
import { readJsonList, readJsonObject } from '#main/store/sqlite/storedJson.ts';
import type { FlightLogEntry, FlightLogInsert, FlightLogSummary } from '#shared/flights/flightLog.ts';
import type { OfpSnapshot } from '#shared/flights/flightPlan.ts';
import { planDocumentOrNull } from '#shared/flights/planDocument.ts';
import { type TrackTuple, trackPointToTuple, tupleToTrackPoint } from '#shared/flights/track.ts';
import { isFiledPlan, isRoster, isScoreBreakdown, isTrackSample } from '../documentShapes.ts';
import { Repository } from '../Repository.ts';

/**
 * Names the columns that the documents lie in, and through its keys also tells `EntryRow` which
 * members arrive as JSON text.
 */
const DOCUMENT_COLUMNS = {
  scoreBreakdown: 'score_breakdown_json',
  simbrief: 'simbrief_json',
  track: 'track_json',
  roster: 'roster_json',
};
const DOCUMENTS = new Columns(['scoreBreakdown', 'simbrief', 'track', 'roster'], DOCUMENT_COLUMNS);
/**
 * Used for writing and for reading alike, so a column added here takes part in both.
 */
const FIGURES = new Columns([
  'contractId',
  'airlineId',
  'departureIcao',
  'arrivalIcao',
  'alternateIcao',
  'divertedToIcao',
  'aircraftCode',
  'registration',
  'callsign',
  'scheduledDepartureAt',
  'scheduledArrivalAt',
  'actualDepartureAt',
  'actualArrivalAt',
  'blockMinutes',
  'scoreTotal',
  'landingRateFpm',
  'landingGForce',
  'payout',
  'fuelBurnedKg',
  'pilotLevelAtCompletion',
  'notes',
  'createdAt',
]);
/**
 * The pilot's id is written but is not among the columns read back.
 */
const NEW_FLIGHT = new Columns(['pilotId', ...FIGURES.fields, ...DOCUMENTS.fields], DOCUMENT_COLUMNS);

// Tracks are large, so the list leaves the documents in the database. Anything longer than "[]" holds a sample.
const SUMMARY = `id, ${FIGURES.selection},
  COALESCE(octet_length(track_json), 0) > 2 AS hasTrack, octet_length(simbrief_json) IS NOT NULL AS hasSimBrief`;

/**
 * A flight planned to EGLL that diverted to EGSS counts as landed at EGSS; without a diversion the
 * planned arrival stands.
 */
const LANDED_AT = 'COALESCE(diverted_to_icao, arrival_icao)';
/**
 * SQLite takes a negative LIMIT as none, so one query text serves limited and full lists.
 */
const NO_LIMIT = -1;

interface LogbookTally {
  flights: number;
  airlineFlights: number;
  /** Flown with a SimBrief plan. */
  plannedFlights: number;
  /** Different ones landed at. */
  airports: number;
  /**
   * Strictly below the given rate, whichever sign it was stored with: for 150, a landing at -149
   * counts and one at -150 does not. Flights without a rate are left out.
   */
  smoothLandings: number;
}

type EntryRow = Stored<FlightLogEntry, keyof typeof DOCUMENT_COLUMNS>;

function toSummary(row: Stored<FlightLogSummary>): FlightLogSummary {
  // SQLite answers a comparison with 1 or 0, not with a boolean.
  return { ...row, hasTrack: row.hasTrack === 1, hasSimBrief: row.hasSimBrief === 1 };
}

function wholeOrNull(reading: number | null = null): number | null {
  // A missing reading becomes null, never 0, which would pass for a measurement. Halves round
  // upwards, so -180.5 becomes -180.
  return reading === null ? null : Math.round(reading);
}

/** The logbook. Its counts and sums leave out the experience a pilot brought from before it. */
export class FlightLogRepository extends Repository {
  /** Answers the new row's id. */
  insert(flight: FlightLogInsert): number {
    // The flight is spread first so that the prepared members below replace its own. A flight
    // without a track gets an empty list, which the summary reports as having none.
    const values = NEW_FLIGHT.valuesOf({
      ...flight,
      landingRateFpm: wholeOrNull(flight.landingRateFpm),
      fuelBurnedKg: wholeOrNull(flight.fuelBurnedKg),
      track: (flight.track ?? []).map(trackPointToTuple),
      createdAt: Date.now(),
    });
    return Number(this.sql.run(`INSERT INTO flight_log ${NEW_FLIGHT.insertion}`, values).lastInsertRowid);
  }

  updateNotes(id: number, notes: string): void {
    // Blank notes are stored as null.
    this.sql.run('UPDATE flight_log SET notes = ? WHERE id = ?', notes.trim() || null, id);
  }

  /** The latest arrival first, as in every list here. A logbook runs to thousands, so rules take the latest few. */
  listForPilot(pilotId: number): FlightLogSummary[] {
    return this.#list('pilot_id = ?', [pilotId], NO_LIMIT);
  }

  /** Without flights dated ahead, by a clock that was wrong: those would stay the latest until their day comes. */
  latestForPilot(pilotId: number, limit: number): FlightLogSummary[] {
    return this.#list('pilot_id = ? AND actual_arrival_at <= ?', [pilotId, Date.now()], limit);
  }

  latestForAirline(pilotId: number, airlineId: number, limit: number): FlightLogSummary[] {
    const condition = 'pilot_id = ? AND airline_id = ? AND actual_arrival_at <= ?';
    return this.#list(condition, [pilotId, airlineId, Date.now()], limit);
  }

  /** Flights that arrived at `since` or later. */
  listForPilotSince(pilotId: number, since: number): FlightLogSummary[] {
    return this.#list('pilot_id = ? AND actual_arrival_at >= ?', [pilotId, since], NO_LIMIT);
  }

  getById(id: number): FlightLogEntry | null {
    const row = this.sql.row<EntryRow>(`SELECT ${SUMMARY}, ${DOCUMENTS.selection} FROM flight_log WHERE id = ?`, id);
    if (!row) return null;
    const plan = readJsonObject<OfpSnapshot>(row.simbrief, isFiledPlan);
    // The spread row still carries the documents as raw text, and the members below replace each
    // with its parsed form. A document added to the columns needs its line here too, or callers
    // receive the JSON string.
    return {
      ...toSummary(row),
      scoreBreakdown: readJsonObject(row.scoreBreakdown, isScoreBreakdown),
      simbrief: plan && { ...plan, pdfUrl: planDocumentOrNull(plan.pdfUrl) },
      track: readJsonList<TrackTuple>(row.track, isTrackSample).map(tupleToTrackPoint),
      roster: readJsonObject(row.roster, isRoster),
    };
  }

  countForPilot(pilotId: number): number {
    return this.sql.total('SELECT COUNT(*) FROM flight_log WHERE pilot_id = ?', pilotId);
  }

  /** Flights that arrived strictly later than `since`. */
  countForPilotSince(pilotId: number, since: number): number {
    return this.sql.total(
      'SELECT COUNT(*) FROM flight_log WHERE pilot_id = ? AND actual_arrival_at > ?',
      pilotId,
      since,
    );
  }

  countOnType(pilotId: number, aircraftCode: string): number {
    const query = 'SELECT COUNT(*) FROM flight_log WHERE pilot_id = ? AND aircraft_code = ?';
    return this.sql.total(query, pilotId, aircraftCode);
  }

  /** Whether no other flight of the pilot's ended where this one did. */
  isOnlyLandingThere(pilotId: number, { id, divertedToIcao, arrivalIcao }: FlightLogSummary): boolean {
    const query = `SELECT 1 FROM flight_log WHERE pilot_id = ? AND id <> ? AND ${LANDED_AT} = ? LIMIT 1`;
    // Must pick the airport just as `LANDED_AT` does, or a diverted flight would be compared by
    // the place it never reached.
    return this.sql.value(query, pilotId, id, divertedToIcao ?? arrivalIcao) === null;
  }

  /** Null when this flight is the pilot's only one. */
  longestOtherBlockMinutes(pilotId: number, flightId: number): number | null {
    const query = 'SELECT MAX(block_minutes) FROM flight_log WHERE pilot_id = ? AND id <> ?';
    // MAX over no rows is NULL, which is where the null comes from.
    return this.sql.value(query, pilotId, flightId);
  }

  tallyForPilot(pilotId: number, smoothBelowFpm: number): LogbookTally {
    // COUNT of an expression skips nulls, so flights without an airline or a plan drop out of
    // those two figures.
    const query = `SELECT COUNT(*) AS flights, COUNT(airline_id) AS airlineFlights,
      COUNT(octet_length(simbrief_json)) AS plannedFlights, COUNT(DISTINCT ${LANDED_AT}) AS airports,
      COUNT(*) FILTER (WHERE ABS(landing_rate_fpm) < ?) AS smoothLandings FROM flight_log WHERE pilot_id = ?`;
    // The rate is bound first because its placeholder stands before the pilot's in the text. An
    // aggregate without grouping yields one row even for an empty logbook, hence the cast.
    return this.sql.row(query, smoothBelowFpm, pilotId) as LogbookTally;
  }

  contractIdsForPilot(pilotId: number): string[] {
    const query = 'SELECT DISTINCT contract_id FROM flight_log WHERE pilot_id = ? AND contract_id IS NOT NULL';
    return this.sql.values(query, pilotId);
  }

  totalBlockMinutesForPilot(pilotId: number): number {
    return this.sql.total('SELECT SUM(block_minutes) FROM flight_log WHERE pilot_id = ?', pilotId);
  }

  deleteById(id: number): boolean {
    return this.sql.run('DELETE FROM flight_log WHERE id = ?', id).changes > 0;
  }

  deleteAllForPilot(pilotId: number): void {
    this.sql.run('DELETE FROM flight_log WHERE pilot_id = ?', pilotId);
  }

  /**
   * The condition becomes part of the SQL text, so values belong in `params`, in the order of its
   * placeholders. The limit is bound last.
   */
  #list(condition: string, params: number[], limit: number): FlightLogSummary[] {
    // The id settles ties: of two flights with the same arrival time, the one with the higher id
    // comes first.
    const query = `SELECT ${SUMMARY} FROM flight_log WHERE ${condition} ORDER BY actual_arrival_at DESC, id DESC LIMIT ?`;
    return this.sql.rows<Stored<FlightLogSummary>>(query, ...params, limit).map(toSummary);
  }
}
