/*
 * Maps a flown leg onto the row that the flight log stores, joining what was planned, from the
 * active flight, with what was measured, from the leg. The filed plan is copied in only when one
 * was fetched. The only lookup is for the alternate airport, and the insert itself is left to the
 * settlement.
 */
import type { Repositories } from '#main/store/repositories.ts';
import type { ActiveFlight } from '#shared/flights/activeFlight.ts';
import type { FlightLogInsert } from '#shared/flights/flightLog.ts';
import type { OfpSnapshot } from '#shared/flights/flightPlan.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { pointFor } from '../flightGates.ts';
import type { FlownLeg } from './flownLeg.ts';

/** The filed plan, frozen for the logbook; null when none was applied. */
function ofpSnapshotOf(flight: ActiveFlight): OfpSnapshot | null {
  // The fetch time is the sole sign that a plan was applied. A plan with gaps in its other fields
  // still gives a snapshot.
  if (flight.simbriefFetchedAt === null) return null;
  // Waypoints are rebuilt field by field, with no altitude, so anything else they carry stays out
  // of the logbook. The alternate is kept here as filed, even when the airport table lacks it and
  // the row's own alternate is therefore null.
  return {
    cruiseAltitudeFl: flight.cruiseAltitudeFl,
    cruiseCostIndex: flight.cruiseCostIndex,
    fuelBlockKg: flight.fuelBlockKg,
    fuelTripKg: flight.fuelTripKg,
    fuelTaxiKg: flight.fuelTaxiKg,
    fuelAlternateKg: flight.fuelAlternateKg,
    alternateIcao: flight.alternateIcao,
    routeText: flight.routeText,
    routeWaypoints: flight.routeWaypoints.map(({ ident, lat, lon, type }) => ({ ident, lat, lon, altFt: null, type })),
    weights: flight.simbriefWeights,
    sidIdent: flight.sidIdent,
    starIdent: flight.starIdent,
    departureRwy: flight.departureRwy,
    arrivalRwy: flight.arrivalRwy,
    airac: flight.airac,
    avgWindDir: flight.avgWindDir,
    avgWindSpd: flight.avgWindSpd,
    avgWindComp: flight.avgWindComp,
    avgTempDev: flight.avgTempDev,
    avgTropopauseFt: flight.avgTropopauseFt,
    isEtops: flight.isEtops,
    pdfUrl: flight.pdfUrl,
    fetchedAt: flight.simbriefFetchedAt,
  };
}

/** `pilot` is the pilot before the flight's XP. */
export function logbookEntryFor(repos: Repositories, pilot: Pilot, leg: FlownLeg): FlightLogInsert {
  // The level logged is the one flown at: a flight whose XP lifts the pilot from level 4 to 5 is
  // entered with 4. Passing the pilot read after the settlement would change that. The arrival
  // stays the planned one, with any diversion in its own field.
  const { flight, readings, grade } = leg;
  return {
    pilotId: pilot.id,
    contractId: flight.contractId,
    airlineId: flight.airlineId,
    departureIcao: flight.departureIcao,
    arrivalIcao: flight.arrivalIcao,
    // A plan may name an alternate that the airport table lacks, and this column refers to that table.
    alternateIcao: pointFor(repos, flight.alternateIcao)?.icao ?? null,
    divertedToIcao: leg.divertedToIcao,
    aircraftCode: flight.aircraftCode,
    registration: flight.registration,
    callsign: flight.callsign,
    scheduledDepartureAt: flight.scheduledDepartureAt,
    scheduledArrivalAt: flight.scheduledArrivalAt,
    actualDepartureAt: leg.actualDepartureAt,
    actualArrivalAt: leg.actualArrivalAt,
    blockMinutes: leg.blockMinutes,
    scoreTotal: grade.total,
    scoreBreakdown: grade.breakdown,
    landingRateFpm: readings.landingRateFpm,
    landingGForce: readings.landingGForce,
    payout: flight.payout,
    fuelBurnedKg: leg.fuelBurnedKg,
    simbrief: ofpSnapshotOf(flight),
    track: leg.track,
    roster: leg.roster,
    pilotLevelAtCompletion: pilot.level,
  };
}
