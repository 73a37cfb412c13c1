import { toRad } from '#shared/geo/distance.ts';
import type { LatLon } from '#shared/geo/greatCirclePath.ts';
import { nearestLon, unwrapLongitudes } from '#shared/geo/longitude.ts';

/** Even a short hop is shown with this much of its surroundings. */
const MIN_SPAN_DEG = 7;
const SPAN_HEADROOM = 1.12;
/** Near a pole a degree of longitude has no width, and the view would wind round the world many times. */
const MIN_LON_SQUEEZE = 0.25;

export interface Point {
  x: number;
  y: number;
}

export interface Frame {
  width: number;
  height: number;
}

/** The longitudes may run past ±180°. */
export interface GeoBounds {
  minLat: number;
  maxLat: number;
  minLon: number;
  maxLon: number;
}

export interface Projection {
  project: (lat: number, lon: number) => Point;
  /** What the whole frame shows. */
  bounds: GeoBounds;
  centerLat: number;
}

function extent(values: readonly number[]): { center: number; span: number } {
  const min = Math.min(...values);
  const max = Math.max(...values);
  return { center: (min + max) / 2, span: max - min };
}

/** An equirectangular view, true to shape at its middle latitude, that holds the path inside the frame's margin. */
export function buildProjection(path: readonly LatLon[], { width, height }: Frame, margin: Point): Projection {
  const lats = extent(path.map(([lat]) => lat));
  const lons = extent(unwrapLongitudes(path.map(([, lon]) => lon)));
  const squeeze = Math.max(MIN_LON_SQUEEZE, Math.cos(toRad(lats.center)));
  const scaleToFit = (room: number, spanDeg: number) =>
    Math.max(1, room) / Math.max(MIN_SPAN_DEG, spanDeg * SPAN_HEADROOM);

  const perLat = Math.min(
    scaleToFit(width - 2 * margin.x, lons.span * squeeze),
    scaleToFit(height - 2 * margin.y, lats.span),
  );
  const perLon = perLat * squeeze;
  const halfLats = height / 2 / perLat;
  const halfLons = Math.min(180, width / 2 / perLon);

  return {
    project: (lat, lon) => ({
      x: width / 2 + (nearestLon(lon, lons.center) - lons.center) * perLon,
      y: height / 2 - (lat - lats.center) * perLat,
    }),
    bounds: {
      minLat: Math.max(-90, lats.center - halfLats),
      maxLat: Math.min(90, lats.center + halfLats),
      minLon: lons.center - halfLons,
      maxLon: lons.center + halfLons,
    },
    centerLat: lats.center,
  };
}
