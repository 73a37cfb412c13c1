/*
 * Checks the route matching, the travel time estimate and the collapsing of phases with plain
 * numbers. The routes lie near the equator, where one degree is about 60 NM, so the expected
 * distances can be worked out by hand.
 */
import { describe, expect, it } from 'vitest';
import { MINUTE_MS } from '#shared/math/durations.ts';
import { collapsePhase } from './collapsePhase.ts';
import { estimateTravelMs, findRouteProgress, precomputeRouteTail } from './routeProgress.ts';

describe('route progress', () => {
  const arrival = { icao: 'ARRV', latitude: 0, longitude: 2 };
  // Three sides of a square, 120 NM each.
  const route = [
    { ident: 'DEPT', lat: 0, lon: 0 },
    { ident: 'NORTH', lat: 2, lon: 0 },
    { ident: 'EAST', lat: 2, lon: 2 },
    { ident: 'ARRV', lat: 0, lon: 2 },
  ];
  // Legs of 32.4, 32.4 and 55.2 NM.
  const straight = [0, 0.54, 1.08].map((lon) => ({ ident: `E${lon}`, lat: 0, lon }));
  // The way back runs close beside the way out, so nearness to a leg's end alone would not tell
  // them apart.
  const outAndBack = [
    { ident: 'DEPT', lat: 0, lon: 0 },
    { ident: 'NORTH', lat: 0.2, lon: 0 },
    { ident: 'SOUTH', lat: 0, lon: 0.03 },
  ];

  // Over the shared fix both legs have a detour of 0 and the earlier one is kept: 0 + 240 NM. In
  // whole miles, 32 + 32 + 55 makes 119, although the exact lengths add up to 120. Without a plan,
  // the direct 120 NM remains and no fix is next.
  it.each([
    ['at the gate', route, 0, 0, 'NORTH', 360],
    ['over a fix, which both legs share', route, 2, 0, 'NORTH', 240],
    ['past that fix', route, 2, 1, 'EAST', 180],
    ['on the last leg', route, 0.5, 2, 'ARRV', 30],
    ['beyond a plan that stops short', route.slice(0, 3), 0.5, 2, 'ARRV', 30],
    ['in the whole miles of each leg', straight, 0, 0, 'E0.54', 119],
    ['back beside the leg flown out', outAndBack, 0.1, 0.015, 'SOUTH', 124],
    ['without a plan', [], 0, 0, null, 120],
  ])('follows the route %s', (_case, waypoints, latitude, longitude, nextIdent, distanceNm) => {
    const legs = precomputeRouteTail(waypoints, arrival);
    expect(findRouteProgress({ latitude, longitude }, legs, arrival)).toEqual({ nextIdent, distanceNm });
  });

  // The last 30 NM are flown at 200 kt at most. A slower aircraft keeps its own speed, so 100 NM
  // at 150 kt take 40 minutes, and 20 NM lie wholly within the slow stretch: 6 minutes at 200 kt.
  it.each([
    [100, 150, 40],
    [100, 400, 19.5],
    [20, 400, 6],
  ])('reckons %i NM at %i kt as %d minutes', (distanceNm, speedKts, minutes) => {
    expect(estimateTravelMs(distanceNm, speedKts) / MINUTE_MS).toBeCloseTo(minutes);
  });
});

it('marks the arrival after a touchdown, but not during a go-around', () => {
  // Zero on purpose: it must count as a landing, unlike null.
  const landed = { landingRateFpm: 0 };
  expect(collapsePhase({ phase: 'taxi', onGround: true }, { landingRateFpm: null })).toBe('departure');
  expect(collapsePhase({ phase: 'taxi', onGround: true }, landed)).toBe('arrival');
  expect(collapsePhase(null, landed)).toBe('arrival');
  expect(collapsePhase({ phase: 'climb', onGround: false }, landed)).toBe('climb');
});
