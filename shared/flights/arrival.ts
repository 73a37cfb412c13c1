import { END_FLIGHT_GS_KTS, END_FLIGHT_PROXIMITY_NM } from '#shared/balancing/flightRules.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { type Position, wholeNmBetween } from '#shared/geo/distance.ts';
import type { SimSnapshot } from '#shared/sim/snapshot.ts';
import type { ActiveFlight } from './activeFlight.ts';

export type FieldPoint = Pick<Airport, 'icao' | 'latitude' | 'longitude'>;

/** Where a stopped aircraft is judged to be. */
export interface ArrivalFix {
  /** The destination, the alternate, or null when it is near neither. */
  icao: string | null;
  diverted: boolean;
  /** To the field named; when there is none, to the destination (infinite without one). */
  distanceNm: number;
}

/** The alternate at which the leg may be closed. The departure airport is one only for an aircraft that has flown. */
export function usableAlternateIcao({ alternateIcao, departureIcao, landingRateFpm }: ActiveFlight): string | null {
  return alternateIcao === departureIcao && landingRateFpm === null ? null : alternateIcao;
}

/** The destination wins when both fields are within reach. */
export function resolveArrival(
  position: Position,
  destination: FieldPoint | null,
  alternate: FieldPoint | null,
  proximityNm: number,
): ArrivalFix {
  const distanceNm = destination ? wholeNmBetween(position, destination) : Number.POSITIVE_INFINITY;
  if (destination && distanceNm <= proximityNm) return { icao: destination.icao, diverted: false, distanceNm };
  if (alternate) {
    const toAlternateNm = wholeNmBetween(position, alternate);
    if (toAlternateNm <= proximityNm) return { icao: alternate.icao, diverted: true, distanceNm: toAlternateNm };
  }
  return { icao: null, diverted: false, distanceNm };
}

interface RestartContext {
  linkDown: boolean;
  position: Pick<SimSnapshot, 'latitude' | 'longitude' | 'onGround' | 'groundSpeedKts'> | null;
  destination: FieldPoint | null;
  alternate: FieldPoint | null;
}

/** Only a stranded leg may restart: the link is gone, or the aircraft stands where the leg cannot be closed. */
export function canRestartLeg({ linkDown, position, destination, alternate }: RestartContext): boolean {
  if (linkDown) return true;
  if (!position?.onGround || position.groundSpeedKts >= END_FLIGHT_GS_KTS) return false;
  return resolveArrival(position, destination, alternate, END_FLIGHT_PROXIMITY_NM).icao === null;
}
