import { useMemo } from 'react';
import type { Position } from '#shared/geo/distance.ts';
import { round } from '#shared/math/rounding.ts';

/** About 110 m from north to south. */
const CELLS_PER_DEGREE = 1000;

function positionKey({ latitude, longitude }: Position): string {
  return `${round(latitude * CELLS_PER_DEGREE)},${round(longitude * CELLS_PER_DEGREE)}`;
}

function centreOfCell(key: string): Position {
  const [latitude = 0, longitude = 0] = key.split(',').map((cells) => Number(cells) / CELLS_PER_DEGREE);
  return { latitude, longitude };
}

/** The aircraft's position, keeping its identity until it has really moved, so that distances can be memoised on it. */
export function useCoarsePosition(snapshot: Position | null): Position | null {
  const key = snapshot && positionKey(snapshot);
  return useMemo(() => (key === null ? null : centreOfCell(key)), [key]);
}
