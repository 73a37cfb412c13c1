import type { Runway } from '#shared/geo/airport.ts';
import { toRad } from '#shared/geo/distance.ts';
import type { LatLon } from '#shared/geo/greatCirclePath.ts';
import { FEET_TO_METRES } from '#shared/math/length.ts';
import { clamp } from '#shared/math/rounding.ts';
import { sum } from '#shared/math/sum.ts';

/** The centre of the diagram's square, in drawing units. */
export const CENTRE = 110;

const HALF_EXTENT = 86;
const METERS_PER_DEG_LAT = 111_320;
const WIDTH_EXAGGERATION = 1.4;
const DEFAULT_WIDTH_FT = 150;
const LABEL_GAP = 6;
const LABEL_CHARACTER_WIDTH = 5.4;
const LABEL_MARGIN = 3;
const LABEL_STEP = 0.5;
const MAX_LABEL_STEPS = 24;

export const LABEL_SIZE = 9;

export interface Point {
  x: number;
  y: number;
}

/** A runway whose two ends are both known, the low end first. */
interface PlacedRunway extends Runway {
  ends: [LatLon, LatLon];
}

interface Label {
  end: 'low' | 'high';
  text: string;
  at: Point;
}

export interface DrawnRunway {
  id: number;
  closed: boolean;
  strokeWidth: number;
  low: Point;
  high: Point;
  labels: Label[];
}

export function placedRunways(runways: readonly Runway[]): PlacedRunway[] {
  return runways.flatMap((runway): PlacedRunway[] => {
    const { leLatitude, leLongitude, heLatitude, heLongitude } = runway;
    if (leLatitude === null || leLongitude === null || heLatitude === null || heLongitude === null) return [];
    return [
      {
        ...runway,
        ends: [
          [leLatitude, leLongitude],
          [heLatitude, heLongitude],
        ],
      },
    ];
  });
}

/** Closed runways count; null when no runway has a length. */
export function longestRunwayFt(runways: readonly Runway[]): number | null {
  const lengths = runways.flatMap(({ lengthFt }) => lengthFt ?? []);
  return lengths.length > 0 ? Math.max(...lengths) : null;
}

/** Metres east and south of the centre. */
function project([lat, lon]: LatLon, [centreLat, centreLon]: LatLon): Point {
  return {
    x: (lon - centreLon) * METERS_PER_DEG_LAT * Math.cos(toRad(centreLat)),
    y: (centreLat - lat) * METERS_PER_DEG_LAT,
  };
}

const midRange = (values: number[]) => (Math.min(...values) + Math.max(...values)) / 2;

function meanWidthFt(runways: readonly Runway[]): number {
  const widths = runways.flatMap(({ widthFt }) => (widthFt !== null && widthFt > 0 ? widthFt : []));
  return widths.length > 0 ? sum(widths) / widths.length : DEFAULT_WIDTH_FT;
}

/** The point on the runway's axis that lies `gap` beyond `end`. */
function beyond(end: Point, other: Point, gap: number): Point {
  const length = Math.hypot(end.x - other.x, end.y - other.y) || 1;
  return { x: end.x + ((end.x - other.x) / length) * gap, y: end.y + ((end.y - other.y) / length) * gap };
}

export function overlap(a: Omit<Label, 'end'>, b: Omit<Label, 'end'>): boolean {
  const width = ((a.text.length + b.text.length) / 2) * LABEL_CHARACTER_WIDTH + LABEL_MARGIN;
  return Math.abs(a.at.x - b.at.x) < width && Math.abs(a.at.y - b.at.y) < LABEL_SIZE;
}

/** One step away from a label that it overlaps. Only sideways, so that each stays at the end of its own runway. */
function stepAside(label: Label, { low, high }: DrawnRunway, all: readonly Label[]): Label {
  const other = all.find((each) => each !== label && overlap(each, label));
  if (!other) return label;
  const { x, y } = label.at;
  const across = Math.atan2(high.y - low.y, high.x - low.x) + Math.PI / 2;
  const step = LABEL_STEP * Math.sign((x - other.at.x) * Math.cos(across) + (y - other.at.y) * Math.sin(across));
  return { ...label, at: { x: x + step * Math.cos(across), y: y + step * Math.sin(across) } };
}

/** Close parallels are nearer to each other than their labels are wide. */
function spreadLabels(runways: DrawnRunway[]): DrawnRunway[] {
  let spread = runways;
  for (let steps = 0; steps < MAX_LABEL_STEPS; steps++) {
    const all = spread.flatMap(({ labels }) => labels);
    spread = spread.map((runway) => ({
      ...runway,
      labels: runway.labels.map((label) => stepAside(label, runway, all)),
    }));
  }
  return spread;
}

/** The placed runways, north up and scaled so that the farthest end touches the edge of the diagram's inner square. */
export function layOutRunways(runways: readonly Runway[]): DrawnRunway[] {
  const placed = placedRunways(runways);
  const ends = placed.flatMap((runway) => runway.ends);
  const centre: LatLon = [midRange(ends.map(([lat]) => lat)), midRange(ends.map(([, lon]) => lon))];
  const reaches = ends.map((end) => project(end, centre)).flatMap(({ x, y }) => [Math.abs(x), Math.abs(y)]);
  const scale = HALF_EXTENT / (Math.max(0, ...reaches) || 1);

  const draw = (end: LatLon): Point => {
    const { x, y } = project(end, centre);
    return { x: CENTRE + x * scale, y: CENTRE + y * scale };
  };
  const stroke = (widthFt: number) => widthFt * FEET_TO_METRES * scale * WIDTH_EXAGGERATION;
  const baseStroke = clamp(stroke(meanWidthFt(placed)), 3, 8);

  const drawn = placed.map(({ id, closed, widthFt, leId, heId, ends: [lowEnd, highEnd] }) => {
    const [low, high] = [draw(lowEnd), draw(highEnd)];
    const strokeWidth = widthFt === null ? baseStroke : clamp(stroke(widthFt), 2.5, 10);
    const gap = strokeWidth / 2 + LABEL_GAP;
    const labels: Label[] = [
      { end: 'low', text: leId ?? '-', at: beyond(low, high, gap) },
      { end: 'high', text: heId ?? '-', at: beyond(high, low, gap) },
    ];
    return { id, closed, strokeWidth, low, high, labels };
  });
  return spreadLabels(drawn);
}
