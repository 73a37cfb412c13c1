/*
 * Works out what lies behind a route: grid lines at round degrees and dots for airports, both in
 * chart coordinates. The bounds of the projection decide what is in view. Airports are filtered,
 * thinned by size and capped before they are projected, which limits the dots on a wide chart.
 */
import type { Airport, AirportType } from '#shared/geo/airport.ts';
import { nearestLon } from '#shared/geo/longitude.ts';
import type { GeoBounds, Point, Projection } from './projection.ts';

const GRID_STEPS = [1, 2, 5, 10, 15, 30, 45];
const WIDEST_GRID_STEP = 45;
const MAX_GRID_INTERVALS = 8;

const SCATTER_CAP = 900;
/** With fewer large and medium airports in view, the small fields are drawn too. */
const SPARSE_THRESHOLD = 140;
const SIZE_RANK: Record<AirportType, number> = { large: 0, medium: 1, small: 2, heliport: 3, seaplane: 3, closed: 3 };
const DOT_RADIUS_BY_RANK = [1.9, 1.15];
const SMALL_DOT_RADIUS = 0.8;

export interface Backdrop {
  /** The y of each parallel and the x of each meridian. */
  parallels: number[];
  meridians: number[];
  dots: (Point & { icao: string; radius: number })[];
}

/**
 * Takes the finest step that gives at most 8 intervals. A span of 50 degrees makes 10 intervals at
 * 5, so it is ruled every 10.
 */
function gridStep(span: number): number {
  return GRID_STEPS.find((step) => span / step <= MAX_GRID_INTERVALS) ?? WIDEST_GRID_STEP;
}

/** The degrees at which a range is ruled. */
export function gridLines(min: number, max: number): number[] {
  const step = gridStep(max - min);
  // Counts in whole steps: 12 to 47 has a step of 5, so the multiples run from 3 to 9 and the
  // lines from 15 to 45.
  const first = Math.ceil(min / step);
  return Array.from({ length: Math.floor(max / step) - first + 1 }, (_, index) => (first + index) * step);
}

/**
 * A range may run past 180, so the longitude is first moved to the turn nearest its middle: within
 * 170 to 200, -175 counts as 185.
 */
function wrapInto(lon: number, min: number, max: number): boolean {
  const nearest = nearestLon(lon, (min + max) / 2);
  return nearest >= min && nearest <= max;
}

function sizeRank({ type }: Airport): number {
  return SIZE_RANK[type ?? 'closed'];
}

/** The airports to scatter behind a route, largest first. */
export function scatterAirports(
  airports: readonly Airport[],
  { minLat, maxLat, minLon, maxLon }: GeoBounds,
): Airport[] {
  const inView = airports.filter(
    ({ type, latitude, longitude }) =>
      type !== 'closed' && latitude >= minLat && latitude <= maxLat && wrapInto(longitude, minLon, maxLon),
  );
  const major = inView.filter((airport) => sizeRank(airport) <= SIZE_RANK.medium);
  const used = major.length >= SPARSE_THRESHOLD ? major : inView;
  // Both lists are fresh from filter, so sorting in place leaves the caller's array alone. Sorting
  // before the cut makes the cap drop the smallest.
  return used.sort((a, b) => sizeRank(a) - sizeRank(b)).slice(0, SCATTER_CAP);
}

export function buildBackdrop({ project, bounds, centerLat }: Projection, airports: readonly Airport[]): Backdrop {
  return {
    parallels: gridLines(bounds.minLat, bounds.maxLat).map((lat) => project(lat, bounds.minLon).y),
    meridians: gridLines(bounds.minLon, bounds.maxLon).map((lon) => project(centerLat, lon).x),
    dots: scatterAirports(airports, bounds).map((airport) => ({
      ...project(airport.latitude, airport.longitude),
      icao: airport.icao,
      radius: DOT_RADIUS_BY_RANK[sizeRank(airport)] ?? SMALL_DOT_RADIUS,
    })),
  };
}
