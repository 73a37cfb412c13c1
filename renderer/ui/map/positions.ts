import type { LatLon } from '#shared/geo/greatCirclePath.ts';
import { unwrapLongitudes } from '#shared/geo/longitude.ts';

/** The path with longitudes that run on past ±180°, so that a line over the date line does not cross the whole map. */
export function unwrapPath(path: readonly LatLon[]): LatLon[] {
  const lons = unwrapLongitudes(path.map(([, lon]) => lon));
  return path.map(([lat, lon], index) => [lat, lons[index] ?? lon]);
}

/** "51.47°N, 0.46°W". */
export function formatLatLon(lat: number, lon: number, decimals = 2): string {
  const degrees = (value: number) => `${Math.abs(value).toFixed(decimals)}°`;
  return `${degrees(lat)}${lat >= 0 ? 'N' : 'S'}, ${degrees(lon)}${lon >= 0 ? 'E' : 'W'}`;
}
