/*
 * Turns hub airports and a route list into what a map needs: arcs, placed airports and an area to
 * frame. Routes are first reduced to one line for each airport pair, then a single anchor
 * longitude is chosen, from which the markers and the arcs are both unwrapped. The functions are
 * pure and keep nothing between calls.
 */
import type { RouteEntry } from '#shared/airlines/routeFile.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { wholeNmBetween } from '#shared/geo/distance.ts';
import { greatCirclePath, type LatLon } from '#shared/geo/greatCirclePath.ts';
import { nearestLon } from '#shared/geo/longitude.ts';
import { clamp } from '#shared/math/rounding.ts';

const NM_PER_SEGMENT = 150;
const MAX_SEGMENTS = 64;

export interface PlacedAirport {
  airport: Airport;
  position: LatLon;
}

/** Longitudes run on past ±180° around the first hub, so that a network over the date line is drawn in one piece. */
export interface Network {
  arcs: LatLon[][];
  hubs: PlacedAirport[];
  destinations: PlacedAirport[];
  /** Empty when there is nothing to draw. */
  fitArea: LatLon[];
  /** Changes when the view should be framed again. */
  fitKey: string;
}

type Routes = readonly Pick<RouteEntry, 'dep' | 'arr'>[];
type RouteLine = [from: Airport, to: Airport];

/**
 * Long arcs get more points, within bounds: 1000 NM gives 7 segments, 50 NM rounds to 0 and is
 * raised to 1, and 12000 NM stops at 64.
 */
export function segmentsFor(distanceNm: number): number {
  return clamp(Math.round(distanceNm / NM_PER_SEGMENT), 1, MAX_SEGMENTS);
}

/** One line for each pair of known airports, whatever the number and direction of its flights. */
function routeLines(routes: Routes, airportByIata: ReadonlyMap<string, Airport>): RouteLine[] {
  const lines = new Map<string, RouteLine>();
  for (const { dep, arr } of routes) {
    // Sorting gives both directions the same key: LHR to JFK and JFK to LHR become "JFK-LHR". The
    // first one met sets the line's direction.
    const pair = [dep, arr].sort().join('-');
    const from = airportByIata.get(dep);
    const to = airportByIata.get(arr);
    // A route with an airport missing from the map is dropped silently.
    if (from && to && !lines.has(pair)) lines.set(pair, [from, to]);
  }
  return [...lines.values()];
}

function arcOf([from, to]: RouteLine, anchorLon: number): LatLon[] {
  const segments = segmentsFor(wholeNmBetween(from, to));
  const path = greatCirclePath(from.latitude, from.longitude, to.latitude, to.longitude, segments);
  // Each point is unwrapped against the one before it, not against the anchor, so a path crossing
  // the date line goes on from 179 to 181 instead of jumping to -179.
  let previous = anchorLon;
  const arc: LatLon[] = [];
  for (const [lat, lon] of path) {
    previous = nearestLon(lon, previous);
    arc.push([lat, previous]);
  }
  return arc;
}

/**
 * A single point has no extent to frame, so it becomes a box two degrees wide: [50, 8] gives [49,
 * 7] to [51, 9]. No points or several are returned as they are.
 */
function fitAreaOf(points: LatLon[]): LatLon[] {
  const [only, ...others] = points;
  if (!only || others.length > 0) return points;
  const [lat, lon] = only;
  return [
    [lat - 1, lon - 1],
    [lat + 1, lon + 1],
  ];
}

export function buildNetwork(
  hubAirports: readonly Airport[],
  routes: Routes,
  airportByIata: ReadonlyMap<string, Airport>,
): Network {
  const lines = routeLines(routes, airportByIata);
  // Without hubs the first line's departure is the anchor, and with no lines either it is 0.
  const anchorLon = (hubAirports[0] ?? lines[0]?.[0])?.longitude ?? 0;
  const place = (airport: Airport): PlacedAirport => ({
    airport,
    position: [airport.latitude, nearestLon(airport.longitude, anchorLon)],
  });
  const hubIcaos = hubAirports.map(({ icao }) => icao);
  const hubs = hubAirports.map(place);
  // The set drops repeats by object identity, which works because the lines hold the map's own
  // airport objects. Hubs are matched by ICAO code, as they come from a separate list.
  const destinations = [...new Set(lines.flat())].filter(({ icao }) => !hubIcaos.includes(icao)).map(place);
  return {
    arcs: lines.map((line) => arcOf(line, anchorLon)),
    hubs,
    destinations,
    fitArea: fitAreaOf([...hubs, ...destinations].map(({ position }) => position)),
    fitKey: `${hubIcaos.join(',')}-${destinations.length}-${lines.length}`,
  };
}
