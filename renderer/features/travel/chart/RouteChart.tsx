/*
 * Draws a route as SVG and keeps what moves apart from what does not. Tracks, labels and backdrop
 * are laid out once for a given route, airport list and size, while progress only moves the
 * aircraft and extends the flown line. Without an aircraft the route is one solid line; with one
 * it is dashed, and the flown part is drawn solid on top. Later elements cover earlier ones, so
 * the aircraft comes last.
 */
import { memo, useId, useMemo } from 'react';
import { cx } from '#renderer/ui/cx.ts';
import type { Airport } from '#shared/geo/airport.ts';
import type { Backdrop } from './backdrop.ts';
import { aircraftAt, layOutChart } from './chartLayout.ts';
import type { PlaceLabel } from './labels.ts';
import type { Frame, Point } from './projection.ts';

/** Nose up. */
const AIRCRAFT_GLYPH =
  '0,-10 1.7,-4 9.5,1.4 9.5,3.4 1.7,1.4 1.7,5.8 4.2,8 4.2,9.4 0,8.1 -4.2,9.4 -4.2,8 -1.7,5.8 -1.7,1.4 -9.5,3.4 -9.5,1.4 -1.7,-4';

/**
 * A single shared array: a literal in the parameter default would be new on every drawing and
 * force a new layout each time.
 */
const NO_AIRPORTS: readonly Airport[] = [];

interface RouteChartProps extends Partial<Frame> {
  /** At least two. Keep the list's identity between drawings: a new one is laid out again. */
  points: readonly Airport[];
  /** The share of the whole distance flown. Without it there is no aircraft. */
  progress?: number;
  /** Scattered behind the route. */
  airports?: readonly Airport[];
  className?: string;
}

export function RouteChart({
  points,
  progress,
  airports = NO_AIRPORTS,
  width = 720,
  height = 360,
  className,
}: RouteChartProps) {
  // Width and height are listed one by one because the frame object is made anew on each call and
  // would never compare equal.
  const { legs, labels, backdrop } = useMemo(
    () => layOutChart(points, airports, { width, height }),
    [points, airports, width, height],
  );
  // The legs are joined into one line, so the dashes run on through a stop instead of starting
  // over.
  const route = useMemo(() => polylinePoints(legs.flatMap(({ track }) => track)), [legs]);
  // Also null when the progress falls on no leg, and the chart then looks as it does without
  // progress.
  const aircraft = progress === undefined ? null : aircraftAt(legs, progress);

  return (
    <svg
      role="img"
      aria-label={`Route from ${points[0]?.icao} to ${points.at(-1)?.icao}`}
      viewBox={`0 0 ${width} ${height}`}
      className={cx('night on-passport block bg-passport', className)}
    >
      <ChartBackdrop backdrop={backdrop} dimmed={aircraft !== null} width={width} height={height} />
      <g fill="none" strokeLinecap="round" strokeLinejoin="round" className="stroke-accent">
        {aircraft && <polyline points={route} strokeWidth={2} strokeDasharray="5 6" opacity={0.9} />}
        <polyline points={aircraft ? polylinePoints(aircraft.flownTrack) : route} strokeWidth={2.8} />
      </g>
      {labels.map((label) => (
        <RoutePlace key={`${label.role} ${label.icao}`} {...label} />
      ))}
      {aircraft && (
        <polygon
          points={AIRCRAFT_GLYPH}
          transform={`translate(${aircraft.position.x} ${aircraft.position.y}) rotate(${aircraft.heading}) scale(1.15)`}
          strokeWidth={0.8}
          className="fill-strong stroke-passport"
        />
      )}
    </svg>
  );
}

/**
 * Two decimals are finer than the eye needs and keep the attribute short: x 12.3456 and y 7 become
 * "12.35,7.00".
 */
function polylinePoints(points: readonly Point[]): string {
  return points.map(({ x, y }) => `${x.toFixed(2)},${y.toFixed(2)}`).join(' ');
}

interface ChartBackdropProps extends Frame {
  backdrop: Backdrop;
  /** A dashed route would be lost among bright dots. */
  dimmed: boolean;
}

/**
 * Memoised because each step of progress redraws the chart, while these props stay the same. That
 * holds only as long as the backdrop object comes from the memoised layout.
 */
const ChartBackdrop = memo(function ChartBackdrop({ backdrop, dimmed, width, height }: ChartBackdropProps) {
  // Ids are shared by the whole document, so a fixed one would clash as soon as two charts are
  // shown.
  const vignette = useId();
  // Each entry is one line across the full frame, and all are joined into one path: a parallel at
  // y 40 in a width of 720 is "M0 40H720".
  const graticule = [
    ...backdrop.parallels.map((y) => `M0 ${y}H${width}`),
    ...backdrop.meridians.map((x) => `M${x} 0V${height}`),
  ];
  return (
    <>
      <path d={graticule.join('')} strokeWidth={0.6} opacity={0.5} className="stroke-border-strong" />
      {/* Hundreds of dots, so those of one size are one path: a stroke of no length leaves its round cap. */}
      <g opacity={dimmed ? 0.25 : 0.55} strokeLinecap="round" className="stroke-faint">
        {[...Map.groupBy(backdrop.dots, ({ radius }) => radius)].map(([radius, dots]) => (
          <path key={radius} d={dots.map((dot) => `M${polylinePoints([dot])}h0`).join('')} strokeWidth={2 * radius} />
        ))}
      </g>
      <radialGradient id={vignette} cx="50%" cy="45%" r="72%">
        <stop offset="0" stopOpacity={0} />
        <stop offset="1" stopOpacity={0.45} />
      </radialGradient>
      <rect width={width} height={height} fill={`url(#${vignette})`} />
    </>
  );
});

/**
 * An end of the route gets a ringed dot and its city 16 units below the code; a stop gets a
 * diamond and the code alone. The stroke of the text is painted beneath its fill, as a halo that
 * keeps it legible over the route.
 */
function RoutePlace({ icao, city, point, role, codeSize, anchor, text, leader }: PlaceLabel) {
  const isStop = role === 'stop';
  return (
    <g
      textAnchor={anchor}
      className="figure [&>text]:stroke-passport/70 [&>text]:stroke-3 [&>text]:[paint-order:stroke]"
      strokeLinejoin="round"
    >
      <g transform={`translate(${point.x} ${point.y})`}>
        {isStop ? (
          <rect
            x={-4.5}
            y={-4.5}
            width={9}
            height={9}
            transform="rotate(45)"
            strokeWidth={1.6}
            className="fill-passport stroke-accent"
          />
        ) : (
          <>
            <circle r={7} fill="none" opacity={0.7} className="stroke-accent" />
            <circle r={3} className="fill-accent" />
          </>
        )}
      </g>
      {leader && <polyline points={polylinePoints(leader)} strokeWidth={0.8} opacity={0.5} className="stroke-accent" />}
      <text {...text} fontSize={codeSize} className={cx('font-bold', isStop ? 'fill-accent' : 'fill-strong')}>
        {icao}
      </text>
      {!isStop && (
        <text x={text.x} y={text.y + 16} fontSize={10} letterSpacing={0.3} className="fill-muted">
          {city.toUpperCase()}
        </text>
      )}
    </g>
  );
}
