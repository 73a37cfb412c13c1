import type { TrackPoint } from '#shared/flights/track.ts';
import { MINUTE_MS } from '#shared/math/durations.ts';
import { round } from '#shared/math/rounding.ts';
import { flightLevelAt, wholeMinutes } from '../../readings.ts';

export interface ProfilePoint {
  /** Minutes since the first sample. */
  t: number;
  v: number;
}

type Series = readonly ProfilePoint[];

export function profileSeries(track: readonly TrackPoint[], reading: 'altFt' | 'gsKt' | 'vsFpm'): ProfilePoint[] {
  const start = track[0]?.ts ?? 0;
  return track.map((sample) => ({ t: (sample.ts - start) / MINUTE_MS, v: sample[reading] }));
}

const highest = (series: Series) => series.reduce((max, { v }) => Math.max(max, v), -Infinity);
const lowest = (series: Series) => series.reduce((min, { v }) => Math.min(min, v), Infinity);

function timeAxis(series: Series, left: number, right: number) {
  const first = series[0]?.t ?? 0;
  const last = series.at(-1)?.t ?? 0;
  const span = last - first || 1;
  return { first, last, span, x: (t: number) => left + ((t - first) / span) * (right - left) };
}

/** The drawing and the edges of its plot, in drawing units. */
export const PROFILE_BOX = { width: 700, height: 210, left: 46, right: 656, top: 14, bottom: 184 };

/** Altitude and ground speed share the plot, each on a scale of its own from zero. */
export function profileGeometry(alt: Series, gs: Series) {
  const { left, right, top, bottom } = PROFILE_BOX;
  const { x, span } = timeAxis(alt, left, right);
  const y = (fraction: number) => bottom - Math.max(0, fraction) * (bottom - top);
  const altMax = Math.max(1, highest(alt));
  const gsMax = Math.max(1, highest(gs));
  const points = (series: Series, max: number) =>
    series.map(({ t, v }) => `${x(t).toFixed(1)},${y(v / max).toFixed(1)}`).join(' ');
  const altLine = points(alt, altMax);
  return {
    altLine,
    altArea: `${left},${bottom} ${altLine} ${right},${bottom}`,
    gsLine: points(gs, gsMax),
    rows: [0, 0.25, 0.5, 0.75, 1].map((fraction) => ({
      y: y(fraction),
      level: flightLevelAt(altMax * fraction),
      speed: round(gsMax * fraction),
    })),
    times: [0, 0.5, 1].map((fraction) => ({ fraction, label: wholeMinutes(span * fraction) })),
  };
}

/** Pixels. The plot's right edge follows the width. */
export const LINE_BOX = { height: 176, left: 56, rightMargin: 16, top: 16, bottom: 148 };

export function lineGeometry(series: Series, width: number, gridLines: number, zeroFloor: boolean) {
  const { left, rightMargin, top, bottom } = LINE_BOX;
  const right = width - rightMargin;
  const { x, first, last } = timeAxis(series, left, right);
  const high = highest(series);
  const low = zeroFloor ? 0 : lowest(series);
  const pad = Math.max(1, (high - low) * 0.1);
  const floor = zeroFloor ? 0 : low - pad;
  const range = high + pad - floor || 1;
  const y = (v: number) => bottom - ((v - floor) / range) * (bottom - top);

  const at = (t: number, height: number) => `${x(t).toFixed(2)} ${height.toFixed(2)}`;
  const line = series.map(({ t, v }, index) => `${index === 0 ? 'M' : 'L'} ${at(t, y(v))}`).join(' ');
  const values = Array.from({ length: gridLines + 1 }, (_, step) => floor + (range / gridLines) * step);
  return {
    line,
    area: `${line} L ${at(last, bottom)} L ${at(first, bottom)} Z`,
    ticks: values.map((value) => ({ value, y: y(value) })),
    right,
    first,
    last,
  };
}
