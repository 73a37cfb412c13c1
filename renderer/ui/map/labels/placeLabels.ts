/** Pixels, as everything here. */
export interface Point {
  x: number;
  y: number;
}

/** `x` and `y` are its centre. */
interface Box extends Point {
  width: number;
  height: number;
}

export interface LabelPlace {
  /** From the point to the label's centre. */
  offset: Point;
  /** From the point to the label's edge, when the label stands too far off to be read as the point's own. */
  leader: Point | null;
}

const DOT_SIZE = 20;
const BREATHING_ROOM = 3;
/** From a point to its label's edge. Any farther off, a label would be read as the name of another place. */
const GAPS = [14, 32];
/** In order of preference: above, below, beside, then the corners. */
const SIDES = [
  [0, -1],
  [0, 1],
  [1, 0],
  [-1, 0],
  [1, -1],
  [-1, -1],
  [1, 1],
  [-1, 1],
] as const;

const COST = { leavesView: 40, crossesLeader: 20, coversLine: 10 };

function overlap(a: Box, b: Box): boolean {
  return (
    Math.abs(a.x - b.x) < (a.width + b.width) / 2 + BREATHING_ROOM &&
    Math.abs(a.y - b.y) < (a.height + b.height) / 2 + BREATHING_ROOM
  );
}

function holds(outer: Box, inner: Box): boolean {
  return (
    Math.abs(outer.x - inner.x) <= (outer.width - inner.width) / 2 &&
    Math.abs(outer.y - inner.y) <= (outer.height - inner.height) / 2
  );
}

/** A segment misses a box only if an axis, or its own line, has the one on each side. */
function crosses(from: Point, to: Point, box: Box): boolean {
  const [dx, dy] = [to.x - from.x, to.y - from.y];
  const extent = { x: from.x + dx / 2, y: from.y + dy / 2, width: Math.abs(dx), height: Math.abs(dy) };
  const fromLine = Math.abs(dx * (box.y - from.y) - dy * (box.x - from.x));
  return overlap(extent, box) && fromLine <= (extent.width * box.height + extent.height * box.width) / 2;
}

interface Candidate extends LabelPlace {
  anchor: Point;
  box: Box;
}

function candidatesFor(label: Box, clearance: number): Candidate[] {
  return GAPS.flatMap((gap, ring) =>
    SIDES.map(([sideX, sideY]) => {
      const reach = (gap + clearance) / Math.hypot(sideX, sideY);
      const offset = { x: sideX * (reach + label.width / 2), y: sideY * (reach + label.height / 2) };
      return {
        offset,
        leader: ring === 0 ? null : { x: sideX * reach, y: sideY * reach },
        anchor: label,
        box: { ...label, x: label.x + offset.x, y: label.y + offset.y },
      };
    }),
  );
}

function leaderCrosses({ anchor, leader }: Candidate, { box }: Candidate): boolean {
  return leader !== null && crosses(anchor, { x: anchor.x + leader.x, y: anchor.y + leader.y }, box);
}

export interface Surroundings {
  view: Box;
  /** The buttons and captions that lie over the map. */
  covers: readonly Box[];
  /** To be left in view where that can be done. */
  line: readonly Point[];
  /** How much farther than usual the labels keep from their points. */
  clearance?: number;
}

/**
 * Finds each label, given centred on its point, the nearest place that is clear of the points, the covers and the other
 * labels, if it can be in view and off the line. Null for a label that has no such place near its point.
 */
export function placeLabels(
  labels: readonly Box[],
  { view, covers, line, clearance = 0 }: Surroundings,
): (LabelPlace | null)[] {
  const dots = labels.map(({ x, y }) => ({ x, y, width: DOT_SIZE, height: DOT_SIZE }));
  const placed: Candidate[] = [];

  function costOf(candidate: Candidate): number {
    const { box, anchor } = candidate;
    const crossed = placed.filter((other) => leaderCrosses(candidate, other) || leaderCrosses(other, candidate));
    const leavesView = holds(view, { ...anchor, width: 0, height: 0 }) && !holds(view, box);
    const coversLine = line.some((to, index) => crosses(line[index - 1] ?? to, to, box));
    return (
      COST.crossesLeader * crossed.length + COST.leavesView * Number(leavesView) + COST.coversLine * Number(coversLine)
    );
  }

  return labels.map((label, index) => {
    const taken = [...covers, ...dots.toSpliced(index, 1), ...placed.map(({ box }) => box)];
    const [best] = candidatesFor(label, clearance)
      .filter(({ box }) => !taken.some((other) => overlap(box, other)))
      .map((candidate) => ({ candidate, cost: costOf(candidate) }))
      .sort((a, b) => a.cost - b.cost);
    if (!best) return null;
    placed.push(best.candidate);
    return { offset: best.candidate.offset, leader: best.candidate.leader };
  });
}
