import type { Frame, Point } from './projection.ts';

const LABEL_MARGIN = 10;
const HIGHEST_BASELINE = 20;
/** Leaves room for the city under the code. */
const BASELINE_FOOT = 24;
/** Airports this close together push their labels apart, by the length of a leader line. */
const CROWDED_PX = 62;
const LEADER_PX = 38;

type Role = 'origin' | 'stop' | 'destination';
type TextAnchor = 'start' | 'middle' | 'end';

const ROLES: Record<Role, { codeSize: number; offset: Point; anchor: TextAnchor }> = {
  origin: { codeSize: 22, offset: { x: -12, y: -4 }, anchor: 'end' },
  stop: { codeSize: 14, offset: { x: 0, y: -16 }, anchor: 'middle' },
  destination: { codeSize: 22, offset: { x: 12, y: -4 }, anchor: 'start' },
};

/** On a westbound route the two ends swap sides, or the line would run through both labels. */
const MIRRORED: Record<Role, Role> = { origin: 'destination', stop: 'stop', destination: 'origin' };

/** The share of a text that lies left of its anchor, and where a leader line stops short of it. */
const ANCHORS: Record<TextAnchor, { leftShare: number; leaderGap: number }> = {
  start: { leftShare: 0, leaderGap: -4 },
  middle: { leftShare: 0.5, leaderGap: 0 },
  end: { leftShare: 1, leaderGap: 4 },
};

interface Place {
  icao: string;
  city: string;
  point: Point;
}

export interface PlaceLabel extends Place {
  role: Role;
  codeSize: number;
  anchor: TextAnchor;
  /** The anchor of the code, on its baseline. */
  text: Point;
  leader: [Point, Point] | null;
}

function apart(a: Point, b: Point): number {
  return Math.hypot(a.x - b.x, a.y - b.y);
}

function awayFrom(point: Point, neighbour: Point): Point {
  const distance = apart(point, neighbour);
  if (distance <= 0.5) return { x: 0, y: -LEADER_PX };
  return { x: ((point.x - neighbour.x) / distance) * LEADER_PX, y: ((point.y - neighbour.y) / distance) * LEADER_PX };
}

function crowdingPush(place: Place, places: readonly Place[]): Point | null {
  const [nearest] = places
    .filter((other) => other !== place)
    .sort((a, b) => apart(place.point, a.point) - apart(place.point, b.point));
  return nearest && apart(place.point, nearest.point) <= CROWDED_PX ? awayFrom(place.point, nearest.point) : null;
}

function anchorOfPush({ x }: Point): TextAnchor {
  if (x > 6) return 'start';
  return x < -6 ? 'end' : 'middle';
}

/** Where a frame is too small for both limits, the lower one wins. */
function holdWithin(value: number, min: number, max: number): number {
  return Math.max(min, Math.min(max, value));
}

function placeLabel(place: Place, role: Role, side: Role, push: Point | null, frame: Frame): PlaceLabel {
  const { point } = place;
  const { codeSize } = ROLES[role];
  const offset = push ?? ROLES[side].offset;
  const anchor = push ? anchorOfPush(push) : ROLES[side].anchor;
  const { leftShare, leaderGap } = ANCHORS[anchor];
  const width = Math.max(place.icao.length * codeSize * 0.6, place.city.length * 6.2);

  const text = {
    x: holdWithin(
      point.x + offset.x,
      LABEL_MARGIN + width * leftShare,
      frame.width - LABEL_MARGIN - width * (1 - leftShare),
    ),
    y: holdWithin(point.y + offset.y, HIGHEST_BASELINE, frame.height - BASELINE_FOOT),
  };
  const leader: PlaceLabel['leader'] = push && [
    { x: point.x + push.x * 0.18, y: point.y + push.y * 0.18 },
    { x: text.x + leaderGap, y: text.y + (push.y > 0 ? -10 : 4) },
  ];
  return { ...place, role, codeSize, anchor, text, leader };
}

/** The labels of a route's airports, given in route order. */
export function placeLabels(places: readonly Place[], frame: Frame): PlaceLabel[] {
  const westbound = (places.at(-1)?.point.x ?? 0) < (places[0]?.point.x ?? 0);
  return places.map((place, index) => {
    const laterRole = index === places.length - 1 ? 'destination' : 'stop';
    const role = index === 0 ? 'origin' : laterRole;
    return placeLabel(place, role, westbound ? MIRRORED[role] : role, crowdingPush(place, places), frame);
  });
}
