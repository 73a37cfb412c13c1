/*
 * Writes the start, middle and end time along the lower edge of a chart's svg.
 */
import type { TimeMark } from './chartGeometry.ts';

interface TimeLabelsProps {
  marks: readonly TimeMark[];
  /** The chart's height. */
  height: number;
  format: (t: number) => string;
}

export function TimeLabels({ marks, height, format }: TimeLabelsProps) {
  // The anchor doubles as the key, so two marks may not share one.
  return marks.map(({ t, x, anchor }) => (
    <text key={anchor} x={x} y={height - 8} textAnchor={anchor}>
      {format(t)}
    </text>
  ));
}
