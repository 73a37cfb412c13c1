/*
 * Reshapes the scored areas of a flight into rows for display, in the order given.
 */
import type { ScoreArea, ScoreAreaKey } from '#shared/flights/scoring/score.ts';

export interface ScoreComponent {
  key: ScoreAreaKey;
  label: string;
  note: string;
  score: number;
  /** Points taken off the flight's score; absent when the area took none. */
  deducted?: number;
}

/**
 * `satisfies` demands a label for each known key, while the wider type lets a lookup miss, so that
 * an unlisted key falls back to the area's own name.
 */
const AREA_LABEL: Partial<Record<string, string>> = {
  landing: 'Landing',
  ontime: 'On time',
  speed: 'Speed',
  stall: 'Stall',
  seatbelt: 'Seatbelt sign',
  beacon: 'Beacon',
  taxi: 'Taxi',
  apu: 'APU use',
  flaps: 'Flap limit',
} satisfies Record<ScoreAreaKey, string>;

export function scoreComponents({ areas }: { areas: readonly Omit<ScoreArea, 'detail'>[] }): ScoreComponent[] {
  return areas.map(({ key, name, reading, score, cost }) => ({
    key,
    label: AREA_LABEL[key] ?? name,
    note: reading,
    score,
    ...(cost > 0 && { deducted: cost }),
  }));
}
