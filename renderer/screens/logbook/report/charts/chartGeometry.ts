/*
 * Turns track samples into the coordinates and path strings that the two chart components draw.
 * Samples first become points in minutes and values; a shared time axis then places them
 * horizontally, and each chart adds its own vertical scale. Everything here is a pure function of
 * its arguments, which lets the charts memoise the results.
 */
import { flightLevelAt } from '#renderer/screens/logbook/readings.ts';
import type { TrackPoint } from '#shared/flights/track.ts';
import { MINUTE_MS } from '#shared/math/durations.ts';
import { round } from '#shared/math/rounding.ts';

export interface ProfilePoint {
  /** Minutes since the first sample. */
  t: number;
  v: number;
}

type Series = readonly ProfilePoint[];

/**
 * A sample taken 90,000 ms after the first gets a `t` of 1.5. An empty track gives an empty
 * series.
 */
export function profileSeries(track: readonly TrackPoint[], reading: 'altFt' | 'gsKt' | 'vsFpm'): ProfilePoint[] {
  const start = track[0]?.ts ?? 0;
  return track.map((sample) => ({ t: (sample.ts - start) / MINUTE_MS, v: sample[reading] }));
}

/**
 * Gives -Infinity for an empty series, which the callers have to absorb.
 */
const highest = (series: Series) => series.reduce((max, { v }) => Math.max(max, v), -Infinity);
const lowest = (series: Series) => series.reduce((min, { v }) => Math.min(min, v), Infinity);

/** Pixels. The charts share them, so that a moment lies at the same place in each. */
const SIDE_MARGINS = { left: 56, right: 44 };
/** A chart's width until it has been measured. */
export const FALLBACK_WIDTH = 640;

export interface TimeMark {
  t: number;
  x: number;
  anchor: 'start' | 'middle' | 'end';
}

/**
 * Takes the first and last points as the ends of the axis, so the series must be in rising `t`.
 */
function timeAxis(series: Series, width: number) {
  const { left } = SIDE_MARGINS;
  const right = width - SIDE_MARGINS.right;
  const first = series[0]?.t ?? 0;
  const last = series.at(-1)?.t ?? 0;
  const marks: TimeMark[] = [
    { t: first, x: left, anchor: 'start' },
    { t: (first + last) / 2, x: (left + right) / 2, anchor: 'middle' },
    { t: last, x: right, anchor: 'end' },
  ];
  // At a width of 640 the plot runs from 56 to 596, and minute 15 of 60 lands at 56 + 0.25 * 540 =
  // 191. When all samples share one time the divisor becomes 1, which puts them at the left edge
  // instead of dividing by zero.
  const x = (t: number) => left + ((t - first) / (last - first || 1)) * (right - left);
  return { left, right, first, last, marks, x };
}

/** Pixels, but for the height, which is a share of the width. */
const PROFILE_BOX = { heightShare: 0.3, top: 14, bottomMargin: 26 };

/** Altitude and ground speed share the plot, each on a scale of its own from zero. */
export function profileGeometry(alt: Series, gs: Series, width: number) {
  const { heightShare, top, bottomMargin } = PROFILE_BOX;
  const height = round(width * heightShare);
  const bottom = height - bottomMargin;
  // The axis comes from the altitude alone, so the ground speed must cover the same times. Series
  // made from one track do.
  const { x, left, right, marks } = timeAxis(alt, width);
  // Negative readings are held at the base line. At a width of 640 the height is 192 and the
  // bottom 166, so a fraction of 0.5 lies at 166 - 0.5 * 152 = 90.
  const y = (fraction: number) => bottom - Math.max(0, fraction) * (bottom - top);
  // At least 1, so that neither a track that stays at zero nor an empty one spoils the division
  // below.
  const altMax = Math.max(1, highest(alt));
  const gsMax = Math.max(1, highest(gs));
  const points = (series: Series, max: number) =>
    series.map(({ t, v }) => `${x(t).toFixed(1)},${y(v / max).toFixed(1)}`).join(' ');
  const altLine = points(alt, altMax);
  // The area is the line closed through both bottom corners. Each row carries a label from either
  // scale at the same height: with peaks of 36,000 ft and 480 kt the middle row stands for 18,000
  // ft and 240 kt.
  return {
    altLine,
    altArea: `${left},${bottom} ${altLine} ${right},${bottom}`,
    gsLine: points(gs, gsMax),
    rows: [0, 0.25, 0.5, 0.75, 1].map((fraction) => ({
      y: y(fraction),
      level: flightLevelAt(altMax * fraction),
      speed: round(gsMax * fraction),
    })),
    height,
    left,
    right,
    marks,
  };
}

/** Pixels. */
export const LINE_BOX = { height: 176, top: 16, bottom: 148 };

export function lineGeometry(series: Series, width: number, gridLines: number, zeroFloor: boolean) {
  const { top, bottom } = LINE_BOX;
  const { x, left, right, first, last, marks } = timeAxis(series, width);
  const high = highest(series);
  const low = zeroFloor ? 0 : lowest(series);
  // A tenth of the spread, but at least 1, so that a flat series still gets a scale with some
  // height.
  const pad = Math.max(1, (high - low) * 0.1);
  const floor = zeroFloor ? 0 : low - pad;
  // Values from -800 to 2200 have a pad of 300, so the floor is -1100 and the range 3600. Four
  // steps of 900 then put the ticks at -1100, -200, 700, 1600 and 2500.
  const range = high + pad - floor || 1;
  // The floor maps to the bottom of the box and the top of the range to its top. Svg counts y
  // downwards, hence the subtraction.
  const y = (v: number) => bottom - ((v - floor) / range) * (bottom - top);

  const at = (t: number, height: number) => `${x(t).toFixed(2)} ${height.toFixed(2)}`;
  const line = series.map(({ t, v }, index) => `${index === 0 ? 'M' : 'L'} ${at(t, y(v))}`).join(' ');
  const values = Array.from({ length: gridLines + 1 }, (_, step) => floor + (range / gridLines) * step);
  // The area continues the line down to the base below the last point, back to below the first,
  // and closes there.
  return {
    line,
    area: `${line} L ${at(last, bottom)} L ${at(first, bottom)} Z`,
    ticks: values.map((value) => ({ value, y: y(value) })),
    left,
    right,
    marks,
  };
}
