/*
 * Gathers what is known of a leg into one record, and pays and logs nothing. The two buffers are
 * flushed first, then the track and the landing are read back from the store, the times are fixed
 * from the track and the clock, and the readings are graded. The settlement and the result take
 * their figures from this record, so they agree on one arrival time.
 */
import { crewPoolForPlayer } from '#main/career/crew/crewPool.ts';
import type { FoqaReadings, FuelReadings, LegBuffer, WarningReadings } from '#main/career/ports.ts';
import type { Repositories } from '#main/store/repositories.ts';
import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import type { ActiveFlight } from '#shared/flights/activeFlight.ts';
import type { ArrivalFix } from '#shared/flights/arrival.ts';
import { scoreOnTime } from '#shared/flights/scoring/onTime.ts';
import { type TrackPoint, tupleToTrackPoint } from '#shared/flights/track.ts';
import { MINUTE_MS } from '#shared/math/durations.ts';
import { rosterForContract } from '#shared/people/roster/generateRoster.ts';
import type { Roster } from '#shared/people/roster.ts';
import { type FlightGrade, gradeFlight, type LegReadings } from './gradeFlight.ts';

/**
 * The first two hold data that must be flushed to the store before it is read; the other three are
 * asked directly for their figures.
 */
export interface LegTrackers {
  trackRecorder: LegBuffer;
  landingDetector: LegBuffer;
  fuelTracker: FuelReadings;
  warningTracker: WarningReadings;
  foqaTracker: FoqaReadings;
}

/** Everything known about a leg at the moment it is closed, before anything is paid or logged. */
export interface FlownLeg {
  flight: ActiveFlight;
  /**
   * Null when the aircraft code is not found. The roster is then null too, and the grading falls
   * back to a default tier.
   */
  aircraft: AircraftType | null;
  divertedToIcao: string | null;
  /**
   * The diversion field if there is one, otherwise the planned destination. The pilot and an owned
   * aircraft are moved here.
   */
  landedAtIcao: string;
  track: TrackPoint[];
  actualDepartureAt: number;
  actualArrivalAt: number;
  /**
   * Whole minutes and at least 1: a leg of 20 seconds rounds to 0 and is raised to 1, one of 95.5
   * minutes becomes 96.
   */
  blockMinutes: number;
  fuelBurnedKg: number | null;
  roster: Roster | null;
  readings: LegReadings;
  grade: FlightGrade;
}

/** The same people and load that the briefing showed. */
function rosterOf(repos: Repositories, flight: ActiveFlight, aircraft: AircraftType | null): Roster | null {
  const departure = repos.airports.findByIcao(flight.departureIcao);
  const arrival = repos.airports.findByIcao(flight.arrivalIcao);
  // Any one of the three missing means no roster, and the settlement then treats the leg as having
  // no crew and no passengers. A diverted leg still uses its planned arrival here.
  if (!aircraft || !departure || !arrival) return null;
  const airline = repos.airlines.findById(flight.airlineId);
  const crewPool = crewPoolForPlayer(repos);
  return rosterForContract({ contractId: flight.contractId, aircraft, airline, departure, arrival, crewPool });
}

function readingsOf(repos: Repositories, flight: ActiveFlight, arrivedAt: number, trackers: LegTrackers): LegReadings {
  const { scheduledArrivalAt, earlyWindowMin, lateWindowMin } = flight;
  // The landing comes from the store, not from the detector, so the detector must have been
  // flushed before this runs.
  const { fpm, gForce } = repos.activeFlight.getLanding();
  return {
    landingRateFpm: fpm,
    landingGForce: gForce,
    onTime:
      scheduledArrivalAt === null ? null : scoreOnTime(arrivedAt, scheduledArrivalAt, earlyWindowMin, lateWindowMin),
    warnings: trackers.warningTracker.getTotals(),
    foqa: trackers.foqaTracker.getTotals(),
  };
}

/** Unknown after a refuelling, which shows as more on board than at engine start. */
function fuelBurned(startKg: number | null, latestKg: number | null): number | null {
  // With 5000 kg at the start and 3200 kg now the answer is 1800; with 3000 kg at the start and
  // 3200 kg now it is null. Equal figures give 0, which is a known burn and not an unknown one.
  return startKg !== null && latestKg !== null && startKg >= latestKg ? startKg - latestKg : null;
}

export function readFlownLeg(
  repos: Repositories,
  flight: ActiveFlight,
  landedAt: ArrivalFix | null,
  trackers: LegTrackers,
): FlownLeg {
  // The flag decides, not the presence of a fix: a fix at the planned destination is no diversion.
  const divertedToIcao = landedAt?.diverted ? landedAt.icao : null;
  // Both flushes must stay ahead of the reads below, or the last points and the touchdown could be
  // missing from the track and the readings.
  trackers.trackRecorder.flush();
  trackers.landingDetector.flush();
  const track = repos.activeFlight.getTrack().map(tupleToTrackPoint);
  // The clock is read once, so the on-time score, the block time and the logbook share one
  // arrival. Without a track point, the departure falls back to the time of acceptance.
  const actualArrivalAt = Date.now();
  // The clock may have been set back since.
  const actualDepartureAt = Math.min(track[0]?.ts ?? flight.acceptedAt, actualArrivalAt);
  const aircraft = repos.aircraft.findByCode(flight.aircraftCode);
  const readings = readingsOf(repos, flight, actualArrivalAt, trackers);
  return {
    flight,
    aircraft,
    divertedToIcao,
    landedAtIcao: divertedToIcao ?? flight.arrivalIcao,
    track,
    actualDepartureAt,
    actualArrivalAt,
    blockMinutes: Math.max(1, Math.round((actualArrivalAt - actualDepartureAt) / MINUTE_MS)),
    fuelBurnedKg: fuelBurned(flight.startFuelKg, trackers.fuelTracker.getLatestFuelKg()),
    roster: rosterOf(repos, flight, aircraft),
    readings,
    grade: gradeFlight(flight, aircraft, readings),
  };
}
