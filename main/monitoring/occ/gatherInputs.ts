/*
 * Collects what a derivation needs from the repositories and from the latest simulator frame. The
 * stored inputs come first, because the weather stations are picked from their flight and the live
 * distances are measured to their airports.
 */
import type { Repositories } from '#main/store/repositories.ts';
import type { ActiveFlight } from '#shared/flights/activeFlight.ts';
import { wholeNmBetween } from '#shared/geo/distance.ts';
import { weightUnitFromSetting } from '#shared/math/mass.ts';
import type { SimSnapshot } from '#shared/sim/snapshot.ts';
import { type LiveReadings, NO_READINGS, type OccInput } from './occInput.ts';

/**
 * The part of the input that the repositories can answer.
 */
type StoredInputs = Pick<
  OccInput,
  'flight' | 'departure' | 'arrival' | 'aircraft' | 'aircraftCatalogue' | 'weightUnit'
>;

/**
 * Without a leg the lookups are skipped: airports and aircraft become null and the catalogue stays
 * empty. The weight unit is read either way.
 */
export function storedInputs({ activeFlight, airports, aircraft, settings }: Repositories): StoredInputs {
  const flight = activeFlight.get();
  return {
    flight,
    departure: flight && airports.findByIcao(flight.departureIcao),
    arrival: flight && airports.findByIcao(flight.arrivalIcao),
    aircraft: flight && aircraft.findByCode(flight.aircraftCode),
    aircraftCatalogue: flight ? aircraft.listAll() : [],
    weightUnit: weightUnitFromSetting(settings.get('display.weight')),
  };
}

/**
 * The alternate is optional and is left out when the plan names none.
 */
export function weatherStations({ departureIcao, arrivalIcao, alternateIcao }: ActiveFlight): string[] {
  return alternateIcao ? [departureIcao, arrivalIcao, alternateIcao] : [departureIcao, arrivalIcao];
}

/**
 * Without a frame all readings are null. With one, a distance is still null when its airport was
 * not found.
 */
export function liveReadings(frame: SimSnapshot | null, { departure, arrival }: StoredInputs): LiveReadings {
  if (!frame) return NO_READINGS;
  return {
    distanceToDepartureNm: departure && wholeNmBetween(frame, departure),
    distanceToArrivalNm: arrival && wholeNmBetween(frame, arrival),
    groundSpeedKts: frame.groundSpeedKts,
    altitudeFt: frame.altitudeFt,
    phase: frame.phase,
    simAircraftTitle: frame.aircraftTitle,
    apuRunning: frame.apuRunning,
    flapsPosition: frame.flapsPosition,
    flapsHandlePositions: frame.flapsHandlePositions,
  };
}
