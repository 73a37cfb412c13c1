/*
 * Turns a flight score into a letter with a colour class, and that class into a tone of the
 * interface.
 */
import type { Tone } from '../tone.ts';

export interface FlightGrade {
  letter: string;
  /** The colour class, `a` being the best. */
  tier: 'a' | 'b' | 'c' | 'd' | 'e';
}

/**
 * Must run from the highest bound down, since the first bound reached wins: 84.99 misses 85,
 * reaches 80 and is a B+. Below 50 nothing matches and the grade is E.
 */
const GRADES: readonly (FlightGrade & { from: number })[] = [
  { from: 97, letter: 'A+', tier: 'a' },
  { from: 90, letter: 'A', tier: 'a' },
  { from: 85, letter: 'A−', tier: 'a' },
  { from: 80, letter: 'B+', tier: 'b' },
  { from: 75, letter: 'B', tier: 'b' },
  { from: 70, letter: 'B−', tier: 'b' },
  { from: 60, letter: 'C', tier: 'c' },
  { from: 50, letter: 'D', tier: 'd' },
];

export function flightScoreGrade(score: number): FlightGrade {
  const { letter, tier } = GRADES.find(({ from }) => score >= from) ?? { letter: 'E', tier: 'e' };
  return { letter, tier };
}

export const GRADE_TONE: Record<FlightGrade['tier'], Tone> = {
  a: 'success',
  b: 'accent',
  c: 'warning',
  d: 'shortfall',
  e: 'danger',
};
