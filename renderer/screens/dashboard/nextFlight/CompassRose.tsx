/*
 * Draws a static compass dial in SVG. The viewBox puts the origin at the centre, so each tick and
 * label is drawn once at the top and turned into place by rotating its group.
 */
import { cx } from '#renderer/ui/cx.ts';

/**
 * Every five degrees from 0 to 355; 360 is left out because it would land on 0.
 */
const BEARINGS = Array.from({ length: 72 }, (_, step) => step * 5);
const CARDINALS: Record<number, string> = { 0: 'N', 90: 'E', 180: 'S', 270: 'W' };

/**
 * Multiples of 30 are also multiples of 10, so they must be tested first: 60 gives 14, 40 gives 9
 * and 45 gives 5.
 */
function tickLength(bearing: number): number {
  if (bearing % 30 === 0) return 14;
  return bearing % 10 === 0 ? 9 : 5;
}

/** A heading card, drawn where the chart will be once there is a flight. */
export function CompassRose({ className }: { className?: string }) {
  return (
    <svg aria-hidden="true" viewBox="-260 -260 520 520" className={cx('figure stroke-accent', className)}>
      <circle r={236} className="fill-passport/70" strokeOpacity={0.4} />
      <circle r={188} fill="none" strokeOpacity={0.25} strokeDasharray="2 6" />
      {BEARINGS.map((bearing) => (
        <g key={bearing} transform={`rotate(${bearing})`}>
          <path d={`M0 -236v${tickLength(bearing)}`} strokeOpacity={bearing % 30 === 0 ? 0.8 : 0.35} />
          {bearing % 30 === 0 && (
            <text
              y={-203}
              textAnchor="middle"
              stroke="none"
              className={CARDINALS[bearing] ? 'fill-accent text-sm font-bold' : 'fill-faint text-mini'}
            >
              {CARDINALS[bearing] ?? bearing / 10}
            </text>
          )}
        </g>
      ))}
      <path d="M0 -240l-7 -13h14z" stroke="none" className="fill-braid" />
    </svg>
  );
}
