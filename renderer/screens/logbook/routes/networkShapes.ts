import { mercatorY } from '#renderer/ui/map/base/worldOutline.ts';
import type { LatLon } from '#shared/geo/greatCirclePath.ts';
import { clamp } from '#shared/math/rounding.ts';
import { plural } from '#shared/text/plural.ts';
import {
  airportRadius,
  networkPosition,
  type RouteNetwork,
  routeOpacity,
  routePaths,
  routeWeight,
} from './routeNetwork.ts';

/** How many pixels beside a shape still count as on it. */
const POINTER_TOLERANCE = 3;

/** In Web Mercator units: the world is 0 to 1 across and down. */
interface WorldPoint {
  x: number;
  y: number;
}

interface RouteShape {
  paths: WorldPoint[][];
  /** Pixels. */
  weight: number;
  opacity: number;
  label: string;
}

interface StopShape extends WorldPoint {
  position: LatLon;
  /** Pixels. */
  radius: number;
  label: string;
}

/** In the order in which they are drawn. */
export interface NetworkShapes {
  lines: RouteShape[];
  dots: StopShape[];
}

/** The map's projection ends here, and holds whatever lies nearer the pole on its edge. */
function toWorld([lat, lon]: LatLon): WorldPoint {
  return { x: lon / 360 + 0.5, y: clamp(mercatorY(lat), 0, 1) };
}

export function networkShapes({ routes, stops, centreLon }: RouteNetwork): NetworkShapes {
  const mostFlown = routes.at(-1)?.count ?? 1;
  const mostVisits = stops.at(-1)?.visits ?? 1;
  return {
    lines: routes.map((route) => ({
      paths: routePaths(route, centreLon, routes.length).map((path) => path.map(toWorld)),
      weight: routeWeight(route.count, mostFlown),
      opacity: routeOpacity(route.count, mostFlown),
      label: `${route.from.icao} ↔ ${route.to.icao} · ${plural(route.count, 'flight')}`,
    })),
    dots: stops.map(({ airport, visits }) => {
      const position = networkPosition(airport, centreLon);
      const label = `${airport.icao}\n${airport.city} · ${plural(visits, 'flight')}`;
      return { ...toWorld(position), position, radius: airportRadius(visits, mostVisits), label };
    }),
  };
}

function distanceToSegment(point: WorldPoint, from: WorldPoint, to: WorldPoint): number {
  const [dx, dy] = [to.x - from.x, to.y - from.y];
  const along = clamp(((point.x - from.x) * dx + (point.y - from.y) * dy) / (dx * dx + dy * dy || 1), 0, 1);
  return Math.hypot(from.x + along * dx - point.x, from.y + along * dy - point.y);
}

/** The topmost shape under the pointer, on a map on which the world is `worldPx` wide. */
export function shapeAt({ lines, dots }: NetworkShapes, position: LatLon, worldPx: number) {
  const point = toWorld(position);
  const isWithin = (distance: number, px: number) => distance * worldPx <= px + POINTER_TOLERANCE;
  const isOnLine = ({ paths, weight }: RouteShape) =>
    paths.some((path) =>
      path.some((to, index) => isWithin(distanceToSegment(point, path[index - 1] ?? to, to), weight / 2)),
    );
  return (
    dots.findLast(({ x, y, radius }) => isWithin(Math.hypot(x - point.x, y - point.y), radius)) ??
    lines.findLast(isOnLine)
  );
}
