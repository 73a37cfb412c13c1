import type { AircraftByCode, AircraftType } from '#shared/aircraft/aircraftType.ts';
import { tierForAircraft, tierIndex } from '#shared/aircraft/tiers.ts';
import type { Airline } from '#shared/airlines/airline.ts';
import { computeCompensation } from '#shared/airlines/compensation.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { wholeNmBetween } from '#shared/geo/distance.ts';
import { sumOf } from '#shared/math/sum.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';

/** "4.30×". It depends on the airline alone, whoever the pilot. */
export function payoutMultiplier(airline: Pick<Airline, 'minPilotLevel'>): string {
  return `${computeCompensation(airline, { level: 1 }).airlineFactor.toFixed(2)}×`;
}

/** The hubs that the world data knows, in the airline's order. */
export function hubAirports(
  airline: Pick<Airline, 'hubIcaos'>,
  airportByIcao: ReadonlyMap<string, Airport>,
): Airport[] {
  return airline.hubIcaos.flatMap((icao) => airportByIcao.get(icao) ?? []);
}

/** In the airline's order when the origin is unknown, and between hubs equally far away. */
export function hubsNearestFirst(
  airline: Pick<Airline, 'hubIcaos'>,
  airportByIcao: ReadonlyMap<string, Airport>,
  originIcao: string | null,
): Airport[] {
  const hubs = hubAirports(airline, airportByIcao);
  const origin = airportByIcao.get(originIcao ?? '');
  return origin ? hubs.sort((a, b) => wholeNmBetween(origin, a) - wholeNmBetween(origin, b)) : hubs;
}

/** Where the pilot is based with the employer, which need not be a hub; the nearest hub while no base is chosen. */
export function contractBase(
  airline: Airline,
  { airlineBaseIcao, currentLocationIcao }: Pilot,
  airportByIcao: ReadonlyMap<string, Airport>,
): Airport | null {
  return (
    airportByIcao.get(airlineBaseIcao ?? '') ?? hubsNearestFirst(airline, airportByIcao, currentLocationIcao)[0] ?? null
  );
}

export function firstHub({ hubIcaos }: Airline, airportByIcao: ReadonlyMap<string, Airport>): Airport | null {
  return airportByIcao.get(hubIcaos[0] ?? '') ?? null;
}

export function fleetCodes({ fleet }: Airline): string[] {
  return fleet.map(({ aircraftCode }) => aircraftCode);
}

export function totalAirframes({ fleet }: Airline): number {
  return sumOf(fleet, ({ count }) => count);
}

/** The most numerous types, such as "A319 · A320". */
export function topTypes(airline: Airline, count: number): string {
  return fleetCodes(airline).slice(0, count).join(' · ');
}

export interface FleetRow {
  type: AircraftType;
  count: number;
}

/** The fleet lines of known types, largest first. */
export function fleetRows({ fleet }: Airline, aircraftByCode: AircraftByCode): FleetRow[] {
  return fleet.flatMap(({ aircraftCode, count }) => {
    const type = aircraftByCode.get(aircraftCode);
    return type ? [{ type, count }] : [];
  });
}

/** The most numerous type of the fleet's most junior tier. */
export function starterAircraft(rows: readonly FleetRow[]): AircraftType | null {
  const rank = ({ type }: FleetRow) => tierIndex(tierForAircraft(type));
  return rows.toSorted((a, b) => rank(a) - rank(b) || b.count - a.count)[0]?.type ?? null;
}
