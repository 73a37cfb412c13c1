import { unwrapPath } from '#renderer/ui/map/positions.ts';
import type { FieldPoint } from '#shared/flights/arrival.ts';
import type { RouteWaypoint } from '#shared/flights/flightPlan.ts';
import type { LatLon } from '#shared/geo/greatCirclePath.ts';

/** The planned route in map positions, whose longitudes run on from the departure's, past ±180° if need be. */
export interface PlottedRoute {
  filed: boolean;
  line: LatLon[];
  /** Between the two airports. */
  fixes: { key: string; waypoint: RouteWaypoint; position: LatLon }[];
  departure: LatLon;
  arrival: LatLon;
  /** Anything else on this map takes the copy of its longitude nearest to this. */
  centreLon: number;
}

export function plotRoute(
  departure: FieldPoint,
  arrival: FieldPoint,
  waypoints: readonly RouteWaypoint[],
): PlottedRoute {
  const filed = waypoints.length >= 2;
  const start: LatLon = [departure.latitude, departure.longitude];
  const end: LatLon = [arrival.latitude, arrival.longitude];
  const stops = filed ? waypoints.map(({ lat, lon }): LatLon => [lat, lon]) : [start, end];
  const path = unwrapPath([start, ...stops, end]);
  const line = path.slice(1, -1);
  const plottedEnd = path.at(-1) ?? end;

  const fixes = (filed ? waypoints : []).flatMap((waypoint, index) => {
    const position = line[index];
    const isAirport = waypoint.ident === departure.icao || waypoint.ident === arrival.icao;
    return position && !isAirport ? [{ key: `${waypoint.ident}-${index}`, waypoint, position }] : [];
  });
  return { filed, line, fixes, departure: start, arrival: plottedEnd, centreLon: (start[1] + plottedEnd[1]) / 2 };
}
