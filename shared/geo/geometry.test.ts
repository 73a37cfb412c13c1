/*
 * Checks the geometry helpers against worked figures: distances and bearings, paths along a great
 * circle, longitudes past 180° and areas drawn as polygons. The path tests measure their points
 * with the distance function, so they rely on the figures checked before them. The cases lean
 * towards the edges: coinciding ends, antipodes, a route over the pole and the date line.
 */
import { describe, expect, it } from 'vitest';
import { exactDistanceNm, greatCircleNm, initialBearingDeg } from './distance.ts';
import { greatCirclePath, pointAlongGreatCircle } from './greatCirclePath.ts';
import { nearestLon, unwrapLongitudes } from './longitude.ts';
import { pointInPolygon, pointNearArea } from './polygon.ts';

describe('great circles', () => {
  it.each([
    ['one place', 52, 4, 52, 4, 0, 0],
    ['east along the equator', 0, 0, 0, 1, 60, 90],
    ['west over the date line', 0, -179.5, 0, 179.5, 60, 270],
    ['just west of north', 0, 0, 10, -0.05, 600, 360],
  ])('measures %s', (_, lat1, lon1, lat2, lon2, nm, course) => {
    expect([greatCircleNm(lat1, lon1, lat2, lon2), initialBearingDeg(lat1, lon1, lat2, lon2)]).toEqual([nm, course]);
  });

  // Exact antipodes give π × 3440.065 = 10,807.3 before rounding. A haversine left above 1 would
  // end in NaN instead.
  it('measures half the globe between antipodes', () => {
    expect(greatCircleNm(0.08, 0, -0.08, 180)).toBe(10_807);
  });

  it.each([
    ['across the Pacific', 35.55, 139.78, 37.62, -122.38],
    ['over the pole', 70, 10, 70, -170],
    ['between antipodes', 0.08, 0, -0.08, 180],
    ['on the spot', 52, 4, 52, 4],
  ])('cuts a path %s into equal segments', (_, lat1, lon1, lat2, lon2) => {
    const path = greatCirclePath(lat1, lon1, lat2, lon2, 8);
    const total = exactDistanceNm(lat1, lon1, lat2, lon2);
    expect([path.length, path[0], path[8]]).toEqual([9, [lat1, lon1], [lat2, lon2]]);
    // Distance from the start alone would also accept a point off the route, so the rest of the
    // way to the end is measured too.
    for (const [k, [lat, lon]] of path.entries()) {
      expect(Math.abs(exactDistanceNm(lat1, lon1, lat, lon) - (total * k) / 8)).toBeLessThanOrEqual(0.001);
      expect(Math.abs(exactDistanceNm(lat, lon, lat2, lon2) - (total * (8 - k)) / 8)).toBeLessThanOrEqual(0.001);
    }
  });

  it('answers ordinary longitudes past the date line, which a map can then unwrap', () => {
    expect(pointAlongGreatCircle(0, 170, 0, -170, 0.75)[1]).toBeCloseTo(-175);
    // The last step, from −160 to 175, is +335 and takes the added turn off again.
    expect(unwrapLongitudes([170, -175, -160, 175])).toEqual([170, 185, 200, 175]);
    expect([nearestLon(-170, 175), nearestLon(10, 20), nearestLon(170, -175)]).toEqual([190, 10, -190]);
  });
});

describe('areas', () => {
  const box = (west: number, east: number) => [
    { lat: 0, lon: west },
    { lat: 0, lon: east },
    { lat: 10, lon: east },
    { lat: 10, lon: west },
  ];

  it('matches an area that straddles 180°, not the rest of the globe', () => {
    // Around a centre of 170 the box spans 170 to 190, and −175 is read as 185.
    const inside = [175, -175, 160, -160, 0].map((lon) => pointInPolygon(5, lon, box(170, -170)));
    expect(inside).toEqual([true, true, false, false, false]);
  });

  it('counts the inside and the corners as near, but not the edges', () => {
    expect(pointNearArea(5, 5, box(0, 10), 0)).toBe(true);
    // One degree is 60.04 NM, rounded to 60, and the threshold itself still counts as near.
    expect([60, 59].map((nm) => pointNearArea(0, -1, box(0, 10), nm))).toEqual([true, false]);
    // The west edge is only about 6 NM away, but the nearest corner is some 300.
    expect(pointNearArea(5, -0.1, box(0, 10), 75)).toBe(false);
    expect(pointNearArea(0, 0, box(0, 10).slice(0, 2), 75)).toBe(false);
  });
});
