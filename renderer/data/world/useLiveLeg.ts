import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import type { Airline } from '#shared/airlines/airline.ts';
import type { ActiveFlight } from '#shared/flights/activeFlight.ts';
import { usableAlternateIcao } from '#shared/flights/arrival.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { useWorldData } from './WorldDataProvider.tsx';

/** The active flight with the world records that it names. */
export interface LiveLeg {
  active: ActiveFlight;
  departure: Airport;
  arrival: Airport;
  /** Null unless the leg may be closed there. */
  alternate: Airport | null;
  aircraft: AircraftType;
  airline: Airline | null;
}

/** Null while the world data lacks either airport or the filed type. */
export function useLiveLeg(active: ActiveFlight): LiveLeg | null {
  const { airportByIcao, aircraftByCode, airlineById } = useWorldData();
  const departure = airportByIcao.get(active.departureIcao);
  const arrival = airportByIcao.get(active.arrivalIcao);
  const aircraft = aircraftByCode.get(active.aircraftCode);
  if (!departure || !arrival || !aircraft) return null;
  const alternateIcao = usableAlternateIcao(active);
  const alternate = alternateIcao === null ? null : (airportByIcao.get(alternateIcao) ?? null);
  const airline = active.airlineId === null ? null : (airlineById.get(active.airlineId) ?? null);
  return { active, departure, arrival, alternate, aircraft, airline };
}
