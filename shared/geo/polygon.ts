import { greatCircleNm } from './distance.ts';
import { nearestLon } from './longitude.ts';

/** Vertices in drawing order; the edge from the last back to the first closes it. */
type Polygon = readonly { lat: number; lon: number }[];

/** The even-odd rule on a flat map centred on the first vertex, so that an area may straddle the 180° meridian. */
export function pointInPolygon(lat: number, lon: number, polygon: Polygon): boolean {
  const centre = polygon[0]?.lon ?? 0;
  const x = nearestLon(lon, centre);
  const vertices = polygon.map((vertex) => ({ lat: vertex.lat, lon: nearestLon(vertex.lon, centre) }));
  const crossings = vertices.filter((vertex, i) => {
    const previous = vertices.at(i - 1) ?? vertex;
    if (vertex.lat > lat === previous.lat > lat) return false;
    return x < ((previous.lon - vertex.lon) * (lat - vertex.lat)) / (previous.lat - vertex.lat) + vertex.lon;
  });
  return crossings.length % 2 === 1;
}

/** Inside the area or within the threshold of one of its corners. The edges between them are not measured. */
export function pointNearArea(lat: number, lon: number, polygon: Polygon, nmThreshold: number): boolean {
  if (polygon.length < 3) return false;
  return (
    pointInPolygon(lat, lon, polygon) ||
    polygon.some((vertex) => greatCircleNm(lat, lon, vertex.lat, vertex.lon) <= nmThreshold)
  );
}
