import { feature } from 'topojson-client';
import { toRad } from '#shared/geo/distance.ts';
import { unwrapLongitudes } from '#shared/geo/longitude.ts';
import { clamp } from '#shared/math/rounding.ts';

/** A country's outer edge or a hole in it, in Web Mercator units: the world is 0 to 1 across and down. */
export interface OutlineRing {
  points: { x: number; y: number }[];
  left: number;
  right: number;
  top: number;
  bottom: number;
}

/** Beyond the edge of the Mercator square, yet short of the pole, which the projection cannot show. */
const POLAR_LAT = 89;

export function mercatorY(lat: number): number {
  const sine = Math.sin(toRad(clamp(lat, -POLAR_LAT, POLAR_LAT)));
  return 0.5 - Math.atanh(sine) / (2 * Math.PI);
}

/** A ring that crosses the date line runs on past the world's edge; one that circles the pole is closed over it. */
function projectRing(positions: number[][]): OutlineRing {
  const lons = unwrapLongitudes(positions.map(([lon = 0]) => lon));
  const points = positions.map(([, lat = 0], index) => ({ x: (lons[index] ?? 0) / 360 + 0.5, y: mercatorY(lat) }));
  const [first, last] = [points[0], points.at(-1)];
  if (first && last && Math.abs(first.x - last.x) > 0.5) {
    const y = mercatorY(-POLAR_LAT);
    points.push({ x: last.x, y }, { x: first.x, y });
  }
  const xs = points.map(({ x }) => x);
  const ys = points.map(({ y }) => y);
  return { points, left: Math.min(...xs), right: Math.max(...xs), top: Math.min(...ys), bottom: Math.max(...ys) };
}

async function readOutline(): Promise<OutlineRing[]> {
  const { default: text } = await import('world-atlas/countries-50m.json?raw');
  const topology: Parameters<typeof feature>[0] = JSON.parse(text);
  const { countries } = topology.objects;
  if (countries?.type !== 'GeometryCollection') throw new Error('The outline map holds no countries.');
  return feature(topology, countries)
    .features.flatMap(({ geometry }) => {
      if (geometry.type === 'MultiPolygon') return geometry.coordinates.flat();
      return geometry.type === 'Polygon' ? geometry.coordinates : [];
    })
    .map(projectRing);
}

let outline: Promise<OutlineRing[]> | null = null;

/** Every country of the bundled map, loaded when the first map is shown. */
export function loadWorldOutline(): Promise<OutlineRing[]> {
  outline ??= readOutline();
  return outline;
}
