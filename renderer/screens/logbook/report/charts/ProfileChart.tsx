import { useMemo } from 'react';
import { PROFILE_BOX, type ProfilePoint, profileGeometry } from './chartGeometry.ts';

export const ALTITUDE_INK = 'var(--ocean)';
export const GROUND_SPEED_INK = 'var(--sunset)';

const { width, height, left, right } = PROFILE_BOX;

export function ProfileChart({ alt, gs }: { alt: readonly ProfilePoint[]; gs: readonly ProfilePoint[] }) {
  const { altLine, altArea, gsLine, rows, times } = useMemo(() => profileGeometry(alt, gs), [alt, gs]);
  if (alt.length < 2) return null;
  return (
    <div className="figure">
      {/* The drawing grows with the card; its strokes do not, and its lettering steps down to match. */}
      <svg
        role="img"
        aria-label="Flight profile"
        viewBox={`0 0 ${width} ${height}`}
        strokeLinejoin="round"
        className="w-full fill-faint text-[8px] **:[vector-effect:non-scaling-stroke] xl:text-[6.5px] 2xl:text-[5.5px]"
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
      </svg>
      <div className="-mt-[2.5%] flex justify-between px-[6.4%] text-mini text-faint">
        {times.map(({ fraction, label }) => (
          <span key={fraction}>{label}</span>
        ))}
      </div>
    </div>
  );
}
