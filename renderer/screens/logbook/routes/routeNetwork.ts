import { unwrapPath } from '#renderer/ui/map/positions.ts';
import type { FlightLogSummary } from '#shared/flights/flightLog.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { greatCirclePath, type LatLon } from '#shared/geo/greatCirclePath.ts';
import { nearestLon } from '#shared/geo/longitude.ts';

const PATH_SEGMENTS = 48;
/** In a network of hundreds of routes, no single curve is looked at closely. */
const CROWDED_FROM_ROUTES = 200;
const CROWDED_PATH_SEGMENTS = 16;
const LONE_AIRPORT_MARGIN_DEG = 5;

export type NetworkAirport = Pick<Airport, 'icao' | 'city' | 'latitude' | 'longitude'>;

/** One pair of airports, flown in either direction. `from` is the one whose code sorts first. */
interface NetworkRoute {
  from: NetworkAirport;
  to: NetworkAirport;
  count: number;
}

interface NetworkStop {
  airport: NetworkAirport;
  /** Departures and arrivals. */
  visits: number;
}

/** Both lists run from the quietest to the busiest, the order in which they are drawn. */
export interface RouteNetwork {
  routes: NetworkRoute[];
  stops: NetworkStop[];
  /** Everything is drawn at the copy of its longitude nearest to this. */
  centreLon: number;
}

export function buildRouteNetwork(
  flights: readonly Pick<FlightLogSummary, 'departureIcao' | 'arrivalIcao'>[],
  airportByIcao: ReadonlyMap<string, NetworkAirport>,
): RouteNetwork {
  const routes = new Map<string, NetworkRoute>();
  const stops = new Map<string, NetworkStop>();
  for (const { departureIcao, arrivalIcao } of flights) {
    const departure = airportByIcao.get(departureIcao);
    const arrival = airportByIcao.get(arrivalIcao);
    if (!departure || !arrival) continue;
    for (const airport of [departure, arrival]) {
      stops.set(airport.icao, { airport, visits: (stops.get(airport.icao)?.visits ?? 0) + 1 });
    }
    if (departure === arrival) continue;
    const [from, to] = departure.icao < arrival.icao ? [departure, arrival] : [arrival, departure];
    const key = `${from.icao}-${to.icao}`;
    routes.set(key, { from, to, count: (routes.get(key)?.count ?? 0) + 1 });
  }
  return {
    routes: [...routes.values()].sort((a, b) => a.count - b.count),
    stops: [...stops.values()].sort((a, b) => a.visits - b.visits),
    centreLon: centreOfLongitudes([...stops.values()].map(({ airport }) => airport.longitude)),
  };
}

/** The middle of the shortest arc that holds them all, which lies opposite the widest gap between them. */
function centreOfLongitudes(lons: readonly number[]): number {
  const sorted = lons.toSorted((a, b) => a - b);
  let widest = { west: 180, width: 0 };
  for (const [index, west] of sorted.entries()) {
    const east = sorted[index + 1] ?? (sorted[0] ?? west) + 360;
    if (east - west > widest.width) widest = { west, width: east - west };
  }
  return nearestLon(widest.west + widest.width / 2 + 180, 0);
}

export function networkPosition({ latitude, longitude }: NetworkAirport, centreLon: number): LatLon {
  return [latitude, nearestLon(longitude, centreLon)];
}

export function networkBounds({ stops, centreLon }: RouteNetwork): LatLon[] {
  const positions = stops.map(({ airport }) => networkPosition(airport, centreLon));
  if (positions.length > 1) return positions;
  return positions.flatMap(([lat, lon]): LatLon[] => [
    [lat - LONE_AIRPORT_MARGIN_DEG, lon - LONE_AIRPORT_MARGIN_DEG],
    [lat + LONE_AIRPORT_MARGIN_DEG, lon + LONE_AIRPORT_MARGIN_DEG],
  ]);
}

/** The route's great circle. In a network that rings the globe it may leave at one side: a copy then enters at the other. */
export function routePaths({ from, to }: NetworkRoute, centreLon: number, routeCount = 1): LatLon[][] {
  const segments = routeCount < CROWDED_FROM_ROUTES ? PATH_SEGMENTS : CROWDED_PATH_SEGMENTS;
  const start = networkPosition(from, centreLon);
  const end = networkPosition(to, centreLon);
  const path = unwrapPath(greatCirclePath(...start, ...end, segments));
  const shift = end[1] - nearestLon(end[1], start[1]);
  return Math.abs(shift) < 180 ? [path] : [path, path.map(([lat, lon]) => [lat, lon + shift])];
}

const logShare = (value: number, max: number) => Math.log(value + 1) / Math.log(max + 1);

export const routeWeight = (count: number, max: number) => (max <= 1 ? 1.4 : 1.2 + 3 * logShare(count, max));
export const routeOpacity = (count: number, max: number) => (max <= 1 ? 0.7 : 0.55 + 0.35 * logShare(count, max));
export const airportRadius = (visits: number, max: number) => (max <= 1 ? 2 : 2 + 3 * logShare(visits, max));
