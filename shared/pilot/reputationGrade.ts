/*
 * Turns a reputation into a letter grade and a tone by finding the last band whose floor it
 * reaches. The number is first held within 0 to 100, then ranked, and the rank serves as the index
 * into the band table.
 */
import { clamp } from '#shared/math/rounding.ts';

export interface ReputationGrade {
  label: string;
  letter: 'A' | 'B' | 'C' | 'D';
  tone: 'success' | 'warning' | 'danger';
}

interface ReputationBand {
  floor: number;
  grade: ReputationGrade;
}

/** In rising order: a band's rank is its index. The minus is U+2212. */
const BANDS: readonly [ReputationBand, ...ReputationBand[]] = [
  { floor: 0, grade: { label: 'D', letter: 'D', tone: 'danger' } },
  { floor: 25, grade: { label: 'C', letter: 'C', tone: 'danger' } },
  { floor: 37, grade: { label: 'C+', letter: 'C', tone: 'danger' } },
  { floor: 45, grade: { label: 'B−', letter: 'B', tone: 'warning' } },
  { floor: 52, grade: { label: 'B', letter: 'B', tone: 'warning' } },
  { floor: 62, grade: { label: 'B+', letter: 'B', tone: 'warning' } },
  { floor: 70, grade: { label: 'A−', letter: 'A', tone: 'success' } },
  { floor: 82, grade: { label: 'A', letter: 'A', tone: 'success' } },
  { floor: 92, grade: { label: 'A+', letter: 'A', tone: 'success' } },
];

/**
 * Derived from `BANDS`, so that an index found here fits the same band there.
 */
const REPUTATION_BAND_FLOORS: readonly number[] = BANDS.map(({ floor }) => floor);

/** 0 for D up to 8 for A+. */
export function reputationBandRank(reputation: number): number {
  const value = clamp(reputation, 0, 100);
  // For 69 the last floor reached is 62, at index 5, which is B+; 70 reaches index 6, A−.
  return REPUTATION_BAND_FLOORS.findLastIndex((floor) => value >= floor);
}

export function reputationGrade(reputation: number): ReputationGrade {
  // The fallback covers an index of -1, the answer when no floor is met. The grade is the table's
  // own object, shared by all callers, so it must not be changed.
  return (BANDS[reputationBandRank(reputation)] ?? BANDS[0]).grade;
}
