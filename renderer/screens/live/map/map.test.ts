/*
 * Checks the calculations behind the map without drawing one: the top of descent, the plotted
 * route and the flown trail. Routes on the equator keep distances easy to work out by hand, and
 * the routes near ±180° prove that longitudes run on instead of jumping.
 */
import { describe, expect, it } from 'vitest';
import type { RouteWaypoint } from '#shared/flights/flightPlan.ts';
import type { LatLon } from '#shared/geo/greatCirclePath.ts';
import { plotRoute } from './plotRoute.ts';
import { computeTopOfDescent } from './topOfDescent.ts';
import { extendTrail, trailThrough } from './trail.ts';

/**
 * The latitude defaults to the equator, so `fix('A', 0)` and `fix('B', 3)` are 180 NM apart.
 */
const fix = (ident: string, lon: number, lat = 0): RouteWaypoint => ({ ident, lat, lon, type: 'wpt', airway: null });

describe('top of descent', () => {
  // Along the equator a degree is 60 NM.
  const route = [fix('A', 0), fix('B', 3), fix('C', 4), fix('D', 5)];

  it('lies three degrees of slope before the arrival, along a route of whole miles', () => {
    const [lat, lon] = computeTopOfDescent(route, 350, 500) ?? [];
    expect(lat).toBeCloseTo(0);
    // Level 350 is 35,000 ft. Taking off the 500 ft elevation and a further 3,000 ft leaves
    // 31,500, which at 318 ft per mile needs about 99 NM, or 1.65 degrees. The point therefore
    // lies near longitude 3.35.
    expect(lon).toBeCloseTo(5 - 31_500 / 318 / 60, 6);
  });

  it('is the filed one, unless that is an end of the route', () => {
    // The lower-case name must match too. Level 20 is too low for a computed point, so this result
    // can only be the filed one.
    expect(computeTopOfDescent(route.with(1, fix('tod', 3)), 20, 0)).toEqual([0, 3]);
    expect(computeTopOfDescent(route.with(0, fix('TOD', 0)), 350, 0)).toEqual(computeTopOfDescent(route, 350, 0));
  });

  // The first case shows that even a filed point is dropped without a cruise level. At level 35,
  // 3,500 ft less 500 and 3,000 leaves nothing to descend. The last route is 60 NM long, short of
  // the 99 NM needed.
  it.each([
    ['no cruise level', route.with(1, fix('TOD', 3)), null],
    ['one waypoint', route.slice(3), 350],
    ['a cruise at approach height', route, 35],
    ['a route shorter than the descent', route.slice(2), 350],
  ])('is absent with %s', (_case, waypoints, level) => {
    expect(computeTopOfDescent(waypoints, level, 500)).toBeNull();
  });
});

describe('the plotted route', () => {
  const nadi = { icao: 'NFFN', latitude: -18, longitude: 177 };
  const apia = { icao: 'NSFA', latitude: -14, longitude: -172 };

  it('crosses the date line the short way, filed or not', () => {
    expect(plotRoute(nadi, apia, [])).toMatchObject({
      filed: false,
      fixes: [],
      line: [
        [-18, 177],
        [-14, 188],
      ],
    });

    // The two airports are left out of the fixes, and -179 and -175 become 181 and 185. Both fixes
    // are called X, so their keys must differ by more than the name. The centre is halfway between
    // 177 and 188.
    const filed = plotRoute(nadi, apia, [fix('NFFN', 177), fix('X', -179), fix('X', -175), fix('NSFA', -172)]);
    expect(filed.fixes.map(({ position }) => position[1])).toEqual([181, 185]);
    expect(new Set(filed.fixes.map(({ key }) => key)).size).toBe(2);
    expect(filed).toMatchObject({ filed: true, arrival: [-14, 188], centreLon: 182.5 });
  });
});

describe('the trail', () => {
  it('runs on across the date line, on the side of the departure', () => {
    // Starting from 177, -179 is nearest as 181, and 179 is then already the nearest copy to that.
    expect(
      trailThrough(
        [
          [0, -179],
          [1, 179],
        ],
        177,
      )[0]?.positions,
    ).toEqual([
      [0, 181],
      [1, 179],
    ]);
  });

  it('grows in joined stretches and leaves the full ones untouched', () => {
    // Enough points for two full stretches and a part-filled third, which alone may change when a
    // point is added.
    const flown = Array.from({ length: 450 }, (_, index): LatLon => [index / 100, 0]);
    const before = trailThrough(flown, 0);
    const after = extendTrail(before, [[5, 0]], 0);
    // Identity is compared, not content, because the memoised lines rely on it to skip a redraw.
    expect(after.map((stretch, index) => stretch === before[index])).toEqual([true, true, false]);
    expect(after[1]?.positions[0]).toEqual(after[0]?.positions.at(-1));
    // Each later stretch repeats the last point of the one before, so that point is dropped to get
    // the flown track back.
    expect(after.flatMap(({ id, positions }) => positions.slice(id === 0 ? 0 : 1))).toEqual([...flown, [5, 0]]);
  });
});
