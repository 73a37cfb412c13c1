import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import type { ActiveFlight } from '#shared/flights/activeFlight.ts';
import type { Airport } from '#shared/geo/airport.ts';
import type { WeightUnit } from '#shared/math/mass.ts';
import type { OccMessage } from '#shared/occ/occSnapshot.ts';
import type { FlightPhase } from '#shared/sim/flightPhase.ts';
import type { WeatherSnapshot } from '#shared/weather/weatherSnapshot.ts';

export type OccAircraft = Pick<AircraftType, 'code' | 'name' | 'manufacturer' | 'category' | 'engineCount' | 'mtowKg'>;

/** What the latest simulator frame says; all null without one. */
export interface LiveReadings {
  distanceToDepartureNm: number | null;
  distanceToArrivalNm: number | null;
  groundSpeedKts: number | null;
  altitudeFt: number | null;
  phase: FlightPhase | null;
  simAircraftTitle: string | null;
  apuRunning: boolean | null;
  flapsPosition: number | null;
  flapsHandlePositions: number | null;
}

/** Everything that one derivation of the console may look at, its clock included. */
export interface OccInput extends LiveReadings {
  flight: ActiveFlight | null;
  departure: Airport | null;
  arrival: Airport | null;
  /** The filed type. */
  aircraft: OccAircraft | null;
  aircraftCatalogue: readonly OccAircraft[];
  weather: readonly WeatherSnapshot[];
  simConnected: boolean;
  /** The leg is in briefing, and the automatic start is not about to open it. */
  needsManualStart: boolean;
  fuelOnBoardKg: number | null;
  /** By message id; a message without an entry is unread. */
  statuses: ReadonlyMap<string, OccMessage['status']>;
  weightUnit: WeightUnit;
  now: number;
}

export const NO_READINGS: LiveReadings = {
  distanceToDepartureNm: null,
  distanceToArrivalNm: null,
  groundSpeedKts: null,
  altitudeFt: null,
  phase: null,
  simAircraftTitle: null,
  apuRunning: null,
  flapsPosition: null,
  flapsHandlePositions: null,
};
