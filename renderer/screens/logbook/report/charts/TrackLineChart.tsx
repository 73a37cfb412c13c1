/*
 * Draws one series over time as a line with a fading area under it and a labelled grid. It
 * measures its frame, has the geometry computed for that width, and falls back to a message when
 * there are no samples. The height is fixed; only the width follows the window.
 */
import { useId, useMemo } from 'react';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { CenteredMessage } from '#renderer/ui/status/CenteredMessage.tsx';
import { useElementSize } from '#renderer/ui/useElementSize.ts';
import { FALLBACK_WIDTH, LINE_BOX, lineGeometry, type ProfilePoint } from './chartGeometry.ts';
import { TimeLabels } from './TimeLabels.tsx';

const { height, bottom } = LINE_BOX;

interface TrackLineChartProps {
  /** In rising `t`. */
  series: readonly ProfilePoint[];
  /** The unit. */
  yLabel: string;
  color?: string;
  formatY?: (value: number) => string;
  /** When given, the first, middle and last time stand under the plot. */
  formatX?: (t: number) => string;
  /**
   * The number of steps between lines, not of lines: 4 gives five, the floor included.
   */
  gridLines?: number;
  caption?: string;
  /**
   * Pins the bottom of the scale to 0. Otherwise it starts a little below the lowest value.
   */
  zeroFloor?: boolean;
}

export function TrackLineChart({
  series,
  yLabel,
  color = 'var(--warning)',
  formatY = (value) => value.toFixed(0),
  formatX,
  gridLines = 4,
  caption,
  zeroFloor = false,
}: TrackLineChartProps) {
  // A gradient is looked up by its id across the whole document. With a fixed id, several charts
  // on a page would all take the first one's colour.
  const shadingId = useId();
  const [frameRef, frame] = useElementSize();
  const width = frame.width || FALLBACK_WIDTH;
  // Runs before the check for samples because hooks may not be skipped. For an empty series it
  // yields no usable coordinates, and they are never drawn.
  const plot = useMemo(() => lineGeometry(series, width, gridLines, zeroFloor), [series, width, gridLines, zeroFloor]);
  if (series.length === 0) return <CenteredMessage className="h-44 min-h-0">No samples</CenteredMessage>;
  // The first tick is the floor and has a solid line, the others are dashed. The base line is
  // drawn after the area and the curve so that it stays visible. Without a caption the chart is
  // announced by its unit, as in "fpm over time".
  return (
    <div ref={frameRef}>
      <Eyebrow className="flex justify-between">
        <span>{caption}</span>
        <span>{yLabel}</span>
      </Eyebrow>
      <svg
        role="img"
        aria-label={`${caption ?? yLabel} over time`}
        viewBox={`0 0 ${width} ${height}`}
        height={height}
        className="figure w-full fill-faint text-2xs"
      >
        <linearGradient id={shadingId} x2="0" y2="1">
          <stop offset="0" stopColor={color} stopOpacity={0.35} />
          <stop offset="1" stopColor={color} stopOpacity={0.02} />
        </linearGradient>
        {plot.ticks.map(({ value, y }, index) => (
          <g key={value}>
            <line
              x1={plot.left}
              x2={plot.right}
              y1={y}
              y2={y}
              strokeDasharray={index > 0 ? '2 3' : undefined}
              className="stroke-tear"
            />
            <text x={plot.left - 6} y={y + 3} textAnchor="end">
              {formatY(value)}
            </text>
          </g>
        ))}
        <path d={plot.area} fill={`url(#${shadingId})`} />
        <path d={plot.line} fill="none" stroke={color} strokeWidth={2} strokeLinejoin="round" />
        <line x1={plot.left} x2={plot.right} y1={bottom} y2={bottom} className="stroke-border-strong" />
        {formatX && <TimeLabels marks={plot.marks} height={height} format={formatX} />}
      </svg>
    </div>
  );
}
