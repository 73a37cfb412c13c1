/** A pilot climbs the airline ladder while employed and the charter ladder otherwise. */
export type RankLadder = 'airline' | 'charter';

/** The gold braid on a shoulder board. */
interface Braid {
  bars: number;
  /**
   * Not part of the `bars` count: Student Pilot has this flag with 0 bars, and Commercial Pilot
   * differs from Private Pilot by this flag alone.
   */
  thin: boolean;
  wing: boolean;
  stars: number;
}

export interface RankThreshold {
  /**
   * Inclusive: the rank is held from this level on, until the next rung's `minLevel` is reached.
   */
  minLevel: number;
  title: string;
  braid: Braid;
}

export interface Insignia extends Braid {
  title: string;
  ladder: RankLadder;
}

/**
 * The tuple type demands at least one rung, so `ladder[0]` in `rankAt` cannot be undefined.
 */
type Ladder = readonly [RankThreshold, ...RankThreshold[]];

interface RankedPilot {
  level: number;
  currentAirlineId: number | null;
}

/**
 * `extras` is spread last, so that it overrides the plain defaults.
 */
function braid(bars: number, extras: Partial<Braid> = {}): Braid {
  return { bars, thin: false, wing: false, stars: 0, ...extras };
}

/**
 * Keep the rungs in rising order of `minLevel`, because `rankAt` takes the last match.
 * `airlineRankIndex` exposes the positions, so inserting a rung shifts the index of those above
 * it.
 */
export const AIRLINE_RANK_THRESHOLDS: Ladder = [
  { minLevel: 0, title: 'Cadet', braid: braid(1) },
  { minLevel: 10, title: 'First Officer', braid: braid(2) },
  { minLevel: 14, title: 'Senior First Officer', braid: braid(3) },
  { minLevel: 17, title: 'Captain', braid: braid(4) },
  { minLevel: 21, title: 'Senior Captain', braid: braid(4, { wing: true }) },
  { minLevel: 26, title: 'Training Captain', braid: braid(4, { wing: true, stars: 1 }) },
  { minLevel: 30, title: 'Chief Pilot', braid: braid(4, { wing: true, stars: 2 }) },
];

export const CHARTER_RANK_THRESHOLDS: Ladder = [
  { minLevel: 0, title: 'Student Pilot', braid: braid(0, { thin: true }) },
  { minLevel: 3, title: 'Private Pilot', braid: braid(1) },
  { minLevel: 6, title: 'Commercial Pilot', braid: braid(1, { thin: true }) },
  { minLevel: 9, title: 'Charter Pilot', braid: braid(2) },
  { minLevel: 13, title: 'Charter Captain', braid: braid(3) },
  { minLevel: 17, title: 'Senior Charter Captain', braid: braid(4) },
  { minLevel: 22, title: 'Veteran Charter Captain', braid: braid(4, { wing: true }) },
];

/**
 * Finds the highest rung reached: level 12 on the charter ladder meets 0, 3, 6 and 9 but not 13,
 * which gives Charter Pilot. A level below every rung, such as -1, falls back to the first.
 */
function rankAt(level: number, ladder: Ladder): RankThreshold {
  return ladder.findLast((rank) => level >= rank.minLevel) ?? ladder[0];
}

export function airlinePosition(level: number): string {
  return rankAt(level, AIRLINE_RANK_THRESHOLDS).title;
}

export function airlineRankIndex(level: number): number {
  // `indexOf` compares by identity, which works because `rankAt` returns the table's own element;
  // a copy would give -1.
  return AIRLINE_RANK_THRESHOLDS.indexOf(rankAt(level, AIRLINE_RANK_THRESHOLDS));
}

export function charterPosition(level: number): string {
  return rankAt(level, CHARTER_RANK_THRESHOLDS).title;
}

export function insigniaForLevel(level: number, ladder: RankLadder): Insignia {
  const rank = rankAt(level, ladder === 'airline' ? AIRLINE_RANK_THRESHOLDS : CHARTER_RANK_THRESHOLDS);
  // The braid is spread into a new object, so a caller that changes its insignia leaves the shared
  // table alone.
  return { ...rank.braid, title: rank.title, ladder };
}

export function insigniaForPilot(pilot: RankedPilot): Insignia {
  // Only null means unemployed; an airline id of 0 would still select the airline ladder.
  return insigniaForLevel(pilot.level, pilot.currentAirlineId === null ? 'charter' : 'airline');
}

export function positionForPilot(pilot: RankedPilot): string {
  return insigniaForPilot(pilot).title;
}
