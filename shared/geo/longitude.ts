import { round } from '#shared/math/rounding.ts';

/** The copy of a longitude, whole turns away, that lies within 180° of the centre. */
export function nearestLon(lon: number, centerLon: number): number {
  return lon + 360 * round((centerLon - lon) / 360);
}

/** Lets a path run on past ±180° instead of jumping: 170, −175, −160 gives 170, 185, 200. */
export function unwrapLongitudes(lons: readonly number[]): number[] {
  let offset = 0;
  return lons.map((lon, i) => {
    const step = lon - (lons[i - 1] ?? lon);
    if (step > 180) offset -= 360;
    else if (step < -180) offset += 360;
    return lon + offset;
  });
}
