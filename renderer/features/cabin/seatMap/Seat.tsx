/*
 * Draws one seat from above as a cushion, a backrest and, if wide enough, two armrests. The
 * group's fill is the tone's stroke colour, which backrest and armrests inherit.
 */
import type { SeatBox } from './geometry.ts';
import type { SeatTone } from './seatLook.ts';

const ARMRESTS_FROM_WIDTH = 15;
const BACKREST_INSET = 0.9;

export function Seat({ box: { x, y, w, h }, tone, label }: { box: SeatBox; tone: SeatTone; label: string }) {
  // Sits at the tail end of the box. A height of 20 gives 6; a height of 5 gives 1.5, raised to 2.
  const backrest = Math.max(2, 0.3 * h);
  return (
    <g fill={tone.stroke}>
      <title>{label}</title>
      <rect
        x={x}
        y={y}
        width={w}
        height={h}
        rx={Math.min(3, 0.22 * w)}
        strokeWidth={0.9}
        strokeOpacity={0.8}
        {...tone}
      />
      <rect
        x={x + BACKREST_INSET}
        y={y + h - backrest - BACKREST_INSET}
        width={w - 2 * BACKREST_INSET}
        height={backrest}
        rx={Math.min(2, 0.16 * w)}
        fillOpacity={0.42}
      />
      {w >= ARMRESTS_FROM_WIDTH &&
        [x - 0.6, x + w - 1].map((armX) => (
          <rect key={armX} x={armX} y={y + 0.3 * h} width={1.6} height={0.4 * h} rx={0.8} fillOpacity={0.3} />
        ))}
    </g>
  );
}
