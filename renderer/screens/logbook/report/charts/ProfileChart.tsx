/*
 * Draws altitude as a shaded line and ground speed as a plain one in a single plot. The frame is
 * measured first, the geometry is worked out for that width, and the svg then places the finished
 * strings and rows.
 */
import { useMemo } from 'react';
import { wholeMinutes } from '#renderer/screens/logbook/readings.ts';
import { useElementSize } from '#renderer/ui/useElementSize.ts';
import { FALLBACK_WIDTH, type ProfilePoint, profileGeometry } from './chartGeometry.ts';
import { TimeLabels } from './TimeLabels.tsx';

export const ALTITUDE_INK = 'var(--ocean)';
export const GROUND_SPEED_INK = 'var(--sunset)';

export function ProfileChart({ alt, gs }: { alt: readonly ProfilePoint[]; gs: readonly ProfilePoint[] }) {
  const [frameRef, frame] = useElementSize();
  // A width of 0, as before the first measurement, falls back to the default so that the geometry
  // has room to work with.
  const width = frame.width || FALLBACK_WIDTH;
  const plot = useMemo(() => profileGeometry(alt, gs, width), [alt, gs, width]);
  // Has to follow the hooks, which must run on each render. The geometry therefore also gets
  // series that are too short to draw, even empty ones.
  if (alt.length < 2) return null;
  const { altLine, altArea, gsLine, rows, height, left, right, marks } = plot;
  // The view box is as wide as the measured frame, so one unit is one pixel and the text keeps its
  // size when the window changes. The lines come after the area and lie on top of it.
  return (
    <div ref={frameRef}>
      <svg
        role="img"
        aria-label="Flight profile"
        viewBox={`0 0 ${width} ${height}`}
        strokeLinejoin="round"
        className="figure w-full fill-faint text-2xs"
      >
        {rows.map(({ y, level, speed }) => (
          <g key={y}>
            <line x1={left} x2={right} y1={y} y2={y} className="stroke-border" />
            <text x={left - 6} y={y + 3} textAnchor="end">
              {level}
            </text>
            <text x={right + 6} y={y + 3}>
              {speed}
            </text>
          </g>
        ))}
        <polygon points={altArea} fill={ALTITUDE_INK} fillOpacity={0.12} />
        <polyline points={altLine} fill="none" stroke={ALTITUDE_INK} strokeWidth={2.2} />
        <polyline points={gsLine} fill="none" stroke={GROUND_SPEED_INK} strokeWidth={2} />
        <TimeLabels marks={marks} height={height} format={wholeMinutes} />
      </svg>
    </div>
  );
}
