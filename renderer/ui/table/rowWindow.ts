/** The rows from `start` up to but not including `end`. */
export interface RowRange {
  start: number;
  end: number;
}

export interface RowWindow extends RowRange {
  /** Pixels of empty space above and below the drawn rows. */
  padTop: number;
  padBottom: number;
}

interface ListGeometry {
  /** Pixels by which the list's top lies above the top of the scrolling element. */
  above: number;
  viewHeight: number;
  count: number;
  pitch: number;
  overscan: number;
}

export function rowsInView({ above, viewHeight, count, pitch, overscan }: ListGeometry): RowRange {
  const first = Math.max(0, Math.floor(above / pitch));
  const fitting = Math.ceil(viewHeight / pitch) + 1;
  return { start: Math.max(0, first - overscan), end: Math.min(count, first + fitting + overscan) };
}

/** Valid at once for a list that has shrunk since the range was measured. */
export function rowWindow(range: RowRange, count: number, pitch: number): RowWindow {
  const start = Math.min(range.start, count);
  const end = Math.min(Math.max(range.end, start), count);
  return { start, end, padTop: start * pitch, padBottom: (count - end) * pitch };
}
