import { PILOT_TRAVEL_FEEDER_PER_NM, PILOT_TRAVEL_PER_NM } from '#shared/balancing/travel.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { wholeNmBetween } from '#shared/geo/distance.ts';
import { sumOf } from '#shared/math/sum.ts';

/** Trips up to this length go direct, whatever the size of their airports. */
const CONNECTION_MIN_DIRECT_NM = 350;

export type TravelAirport = Pick<Airport, 'icao' | 'latitude' | 'longitude' | 'type' | 'scheduled'>;

export interface TravelLeg {
  fromIcao: string;
  toIcao: string;
  distanceNm: number;
  /** Mainline when both ends are connecting airports. */
  kind: 'mainline' | 'feeder';
}

/** The pilot's trip, as a passenger, to where a job departs. */
export interface TravelItinerary {
  legs: TravelLeg[];
  totalDistanceNm: number;
  directDistanceNm: number;
  cost: number;
}

export type PositioningCoverage = 'airline' | 'client' | 'self';

export interface PilotPositionedEvent {
  legs: TravelLeg[];
  distanceNm: number;
  /** What the pilot was charged: 0 when someone else paid. */
  cost: number;
  coverage: PositioningCoverage;
  payerName: string | null;
}

export function isConnectingAirport(airport: Pick<Airport, 'type' | 'scheduled'>): boolean {
  return airport.type === 'large' || (airport.type === 'medium' && airport.scheduled);
}

/** The first of equally near candidates wins. */
function nearestConnection<T extends TravelAirport>(
  origin: TravelAirport,
  candidates: readonly T[],
  exclude: ReadonlySet<string>,
): T | null {
  let nearest: T | null = null;
  let nearestNm = Number.POSITIVE_INFINITY;
  for (const candidate of candidates) {
    if (exclude.has(candidate.icao)) continue;
    const distanceNm = wholeNmBetween(origin, candidate);
    if (distanceNm < nearestNm) {
      nearest = candidate;
      nearestNm = distanceNm;
    }
  }
  return nearest;
}

function leg(from: TravelAirport, to: TravelAirport): TravelLeg {
  return {
    fromIcao: from.icao,
    toIcao: to.icao,
    distanceNm: wholeNmBetween(from, to),
    kind: isConnectingAirport(from) && isConnectingAirport(to) ? 'mainline' : 'feeder',
  };
}

/** A long trip reaches a small field through the connecting airport nearest to it. */
function connectionStops(
  from: TravelAirport,
  to: TravelAirport,
  connections: readonly TravelAirport[],
): TravelAirport[] {
  const directNm = wholeNmBetween(from, to);
  if (directNm <= CONNECTION_MIN_DIRECT_NM) return [];
  const taken = new Set([from.icao, to.icao]);
  const stops: TravelAirport[] = [];
  for (const end of [from, to]) {
    if (isConnectingAirport(end)) continue;
    const stop = nearestConnection(end, connections, taken);
    if (!stop || wholeNmBetween(end, stop) >= directNm) continue;
    taken.add(stop.icao);
    stops.push(stop);
  }
  return stops;
}

function fare({ kind, distanceNm }: TravelLeg): number {
  return distanceNm * (kind === 'feeder' ? PILOT_TRAVEL_FEEDER_PER_NM : PILOT_TRAVEL_PER_NM);
}

export function planPilotTravel(
  from: TravelAirport,
  to: TravelAirport,
  connections: readonly TravelAirport[],
): TravelItinerary {
  const legs: TravelLeg[] = [];
  let position = from;
  for (const next of [...connectionStops(from, to, connections), to]) {
    legs.push(leg(position, next));
    position = next;
  }
  return {
    legs,
    totalDistanceNm: sumOf(legs, ({ distanceNm }) => distanceNm),
    directDistanceNm: wholeNmBetween(from, to),
    cost: Math.round(sumOf(legs, fare)),
  };
}

/** The airports at which the traveller changes planes. */
function routeStops(legs: readonly TravelLeg[]): string[] {
  return legs.slice(0, -1).map(({ toIcao }) => toIcao);
}

/** For ledger rows: "1,234 NM via EHAM, KJFK". */
export function travelDescription({ legs, totalDistanceNm }: TravelItinerary): string {
  const stops = routeStops(legs);
  const distance = `${totalDistanceNm.toLocaleString('en-US')} NM`;
  return stops.length > 0 ? `${distance} via ${stops.join(', ')}` : distance;
}
