/*
 * Draws runways as an SVG plan with north up, inside a compass ring. `layOutRunways` supplies the
 * ends, stroke widths and label positions in units of the 220 by 220 view box, and the components
 * here only paint them. Runways it can't place are counted and mentioned in words.
 */
import type { Runway } from '#shared/geo/airport.ts';
import { toRad } from '#shared/geo/distance.ts';
import { plural } from '#shared/text/plural.ts';
import { cx } from '../cx.ts';
import { CENTRE, type DrawnRunway, LABEL_SIZE, layOutRunways, overlap, type Point } from './runwayLayout.ts';

const CARDINALS = [
  { text: 'N', bearing: 0 },
  { text: 'E', bearing: 90 },
  { text: 'S', bearing: 180 },
  { text: 'W', bearing: 270 },
];

/**
 * Bearings run clockwise from north, while SVG angles start at east and y grows downwards, hence
 * the 90 degrees taken off. At radius 104, bearing 0 gives (110, 6) at the top and bearing 90
 * gives (214, 110) at the right.
 */
function onCompass(bearing: number, radius: number): Point {
  const angle = toRad(bearing - 90);
  return { x: CENTRE + radius * Math.cos(angle), y: CENTRE + radius * Math.sin(angle) };
}

const between = (from: Point, to: Point) => ({ x1: from.x, y1: from.y, x2: to.x, y2: to.y });

/** The runways to scale inside a compass ring. It fills the box it is given. */
export function RunwayDiagram({ runways }: { runways: readonly Runway[] }) {
  const drawn = layOutRunways(runways);
  // The layout drops a runway that lacks any of its four coordinates, so the difference in length
  // is the number left out: 3 given and 2 drawn leave 1.
  const missing = runways.length - drawn.length;
  const unplaced = `${plural(missing, 'runway')} without coordinates`;
  if (drawn.length === 0) {
    return (
      <div className="grid size-full place-items-center text-center text-xs text-faint">
        {missing > 0 ? unplaced : 'No runway data'}
      </div>
    );
  }
  // SVG paints in document order. Labels come in a pass of their own after all pavements, so that
  // no runway covers another's label.
  return (
    <div className="flex size-full flex-col gap-2">
      <svg
        role="img"
        aria-label="Runway layout diagram"
        viewBox="0 0 220 220"
        textAnchor="middle"
        dominantBaseline="central"
        className="min-h-0 w-full flex-1 overflow-visible font-mono"
      >
        <circle cx={CENTRE} cy={CENTRE} r={92} className="fill-raised/50 stroke-border-strong" />
        {CARDINALS.map((cardinal) => (
          <CardinalLabel key={cardinal.text} {...cardinal} runways={drawn} />
        ))}
        {drawn.map((runway) => (
          <Pavement key={runway.id} runway={runway} />
        ))}
        {drawn.flatMap(({ id, closed, labels }) =>
          labels.map(({ end, text, at }) => <ThresholdLabel key={`${id}-${end}`} {...at} text={text} dim={closed} />),
        )}
      </svg>
      {missing > 0 && <div className="text-center text-mini text-faint">{unplaced} not shown</div>}
    </div>
  );
}

/** The letter gives way to a runway's label. */
function CardinalLabel({ text, bearing, runways }: { text: string; bearing: number; runways: readonly DrawnRunway[] }) {
  const at = onCompass(bearing, 104);
  // Uses the same test that spreads the runway labels. For "E" at x 214 and a "27" at x 203.83 on
  // the same height, the gap of 10.17 is under the limit of 1.5 × 5.4 + 3 = 11.1, so the "E" is
  // left out. Its tick on the ring stays.
  const covered = runways.some(({ labels }) => labels.some((label) => overlap(label, { text, at })));
  return (
    <g>
      <line
        {...between(onCompass(bearing, 87), onCompass(bearing, 97))}
        strokeWidth={1.5}
        strokeLinecap="round"
        className="stroke-border-strong"
      />
      {!covered && (
        <text {...at} fontSize={11} className="fill-muted font-semibold">
          {text}
        </text>
      )}
    </g>
  );
}

function Pavement({ runway: { low, high, strokeWidth, closed } }: { runway: DrawnRunway }) {
  // The strokes share one axis and are stacked: a shoulder 0.6 wider on each side, the pavement,
  // then a dashed centre line. The last is kept for open runways at least 4 units thick, as on
  // thinner ones it would fill much of the width.
  const axis = between(low, high);
  return (
    <g>
      <line
        {...axis}
        strokeWidth={strokeWidth + 1.2}
        className={closed ? 'stroke-danger/40' : 'stroke-runway-shoulder'}
      />
      <line {...axis} strokeWidth={strokeWidth} className={closed ? 'stroke-danger/45' : 'stroke-runway/95'} />
      {!closed && strokeWidth >= 4 && (
        <line {...axis} strokeWidth={0.8} strokeDasharray="3 3" className="stroke-runway-marking/50" />
      )}
    </g>
  );
}

/**
 * `paintOrder` puts the outline beneath the letters, so it sets them off from the pavement without
 * eating into them. The font size is the height that `overlap` reckons with; changing one without
 * the other would let labels collide.
 */
function ThresholdLabel({ x, y, text, dim }: Point & { text: string; dim: boolean }) {
  return (
    <text
      x={x}
      y={y}
      fontSize={LABEL_SIZE}
      strokeWidth={2.5}
      strokeLinejoin="round"
      paintOrder="stroke"
      className={cx('stroke-canvas/85 font-bold', dim ? 'fill-faint' : 'fill-strong')}
    >
      {text}
    </text>
  );
}
