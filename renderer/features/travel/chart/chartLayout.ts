/*
 * Turns airports into chart geometry in two stages. The layout traces a great circle for each hop,
 * fits one projection to them all and puts tracks, labels and backdrop through it. Placing the
 * aircraft then needs only the finished legs and a progress.
 */
import type { Airport } from '#shared/geo/airport.ts';
import { greatCircleNm, toDeg } from '#shared/geo/distance.ts';
import { greatCirclePath, pointAlongGreatCircle } from '#shared/geo/greatCirclePath.ts';
import { positionAlong } from '../tripMotion.ts';
import { type Backdrop, buildBackdrop } from './backdrop.ts';
import { type PlaceLabel, placeLabels } from './labels.ts';
import type { Frame, Point } from './projection.ts';
import { buildProjection } from './projection.ts';

const SEGMENTS = 96;
const INNER_MARGIN = { x: 64, y: 30 };
/** The heading is taken over this share of the leg on either side of the aircraft. */
const HEADING_REACH = 0.005;

interface ChartLeg {
  distanceNm: number;
  track: Point[];
  pointAt: (fraction: number) => Point;
}

interface ChartLayout {
  legs: ChartLeg[];
  labels: PlaceLabel[];
  backdrop: Backdrop;
}

interface AircraftOnChart {
  position: Point;
  /** Degrees clockwise from up. */
  heading: number;
  flownTrack: Point[];
}

/** All of a chart that does not move. */
export function layOutChart(points: readonly Airport[], airports: readonly Airport[], frame: Frame): ChartLayout {
  // Pairs each airport with the one after it. The last has none and drops out, so three airports
  // make two hops.
  const hops = points.flatMap((from, index) => {
    const to = points[index + 1];
    if (!to) return [];
    const ends = [from.latitude, from.longitude, to.latitude, to.longitude] as const;
    return { ends, path: greatCirclePath(...ends, SEGMENTS) };
  });
  // Fitted to the whole paths, not just the airports, because a great circle can bulge beyond both
  // of its ends.
  const projection = buildProjection(
    hops.flatMap(({ path }) => path),
    frame,
    INNER_MARGIN,
  );
  const { project } = projection;

  return {
    legs: hops.map(({ ends, path }) => ({
      distanceNm: greatCircleNm(...ends),
      track: path.map((position) => project(...position)),
      pointAt: (fraction) => project(...pointAlongGreatCircle(...ends, fraction)),
    })),
    labels: placeLabels(
      points.map(({ icao, city, latitude, longitude }) => ({ icao, city, point: project(latitude, longitude) })),
      frame,
    ),
    backdrop: buildBackdrop(projection, airports),
  };
}

export function aircraftAt(legs: readonly ChartLeg[], progress: number): AircraftOnChart | null {
  const { legIndex, legFraction } = positionAlong(legs, progress);
  const leg = legs[legIndex];
  if (!leg) return null;

  const position = leg.pointAt(legFraction);
  const behind = leg.pointAt(legFraction - HEADING_REACH);
  const ahead = leg.pointAt(legFraction + HEADING_REACH);
  // Screen y grows downward and atan2 starts from the right, so 90 is added: flying right gives
  // 90, flying up gives -90 + 90 = 0. The flown track is the finished legs, the vertices passed on
  // this leg (49 at half way) and the exact position, which joins the line to the aircraft.
  return {
    position,
    heading: toDeg(Math.atan2(ahead.y - behind.y, ahead.x - behind.x)) + 90,
    flownTrack: [
      ...legs.slice(0, legIndex).flatMap(({ track }) => track),
      ...leg.track.slice(0, Math.floor(legFraction * SEGMENTS) + 1),
      position,
    ],
  };
}
