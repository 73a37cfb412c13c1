/*
 * Checks a trip from planning, through its wording and animated motion, to the chart that draws
 * it. The first suite plans over four fixed airports and passes the resulting points to the
 * sentence builders, then samples the motion functions with plain numbers. The second lays out
 * routes, grid lines, airport dots and labels, mostly in a 720 by 360 frame. The fixtures are
 * constants that no test changes, so the tests can run in any order.
 */
import { describe, expect, it } from 'vitest';
import type { PilotPositionedEvent } from '#shared/flights/travel.ts';
import type { Airport, AirportType } from '#shared/geo/airport.ts';
import { gridLines, scatterAirports } from './chart/backdrop.ts';
import { aircraftAt, layOutChart } from './chart/chartLayout.ts';
import { placeLabels } from './chart/labels.ts';
import { planTrip } from './planTrip.ts';
import { positionAlong, profileAt, travelDurationMs } from './tripMotion.ts';
import { coverageLine, fareHopSentence } from './tripWording.ts';

/**
 * Builds a complete airport from the few fields that matter here. `scheduled` follows the type, so
 * only a large airport has it set, and every city is "Town", which the expected sentences rely on.
 */
function airport(icao: string, latitude: number, longitude: number, type: AirportType = 'large'): Airport {
  const unknown = { iata: null, country: '', elevationFt: 0, region: null };
  return { ...unknown, id: 0, icao, name: icao, city: 'Town', latitude, longitude, type, scheduled: type === 'large' };
}

/**
 * Two pairs: the small EHTX lies about 49 nautical miles from EHAM, and the small LECU lies close
 * to LEMD. Moving one of them could change the expected connections.
 */
const EHAM = airport('EHAM', 52.31, 4.76);
const EHTX = airport('EHTX', 53.12, 4.83, 'small');
const LEMD = airport('LEMD', 40.47, -3.56);
const LECU = airport('LECU', 40.37, -3.79, 'small');
const FRAME = { width: 720, height: 360 };

describe('a trip', () => {
  const world = [EHAM, EHTX, LEMD, LECU];
  const plan = (from: string | null, to: string) =>
    planTrip(from, to, world, new Map(world.map((each) => [each.icao, each])));
  // With coverage "self" the wording takes its last branch, "You bought a seat". The legs stay
  // empty because the sentence is built from the points instead.
  const bought: PilotPositionedEvent = { legs: [], distanceNm: 0, cost: 1, coverage: 'self', payerName: null };

  it.each([
    ['EHAM', 'LEMD', '', ''],
    ['EHTX', 'LEMD', ' EHTX has no airline service, so you connect at EHAM.', 'hop out to EHAM'],
    ['EHAM', 'LECU', ' LECU has no airline service, so you connect at LEMD.', 'hop in from LEMD'],
    [
      'EHTX',
      'LECU',
      ' EHTX and LECU have no airline service, so you connect at EHAM and LEMD.',
      'hops through EHAM and LEMD',
    ],
  ])('from %s to %s names the ends without service', (from, to, sentence, hop) => {
    const points = plan(from, to)?.points ?? [];
    expect(coverageLine(bought, points)).toBe(`You bought a seat to Town for ${to}.${sentence}`);
    // Derives the fare sentence from the connection sentence by swapping its tail, full stop
    // included. For the direct trip the sentence is empty, nothing matches, and empty is expected
    // again.
    expect(fareHopSentence(points)).toBe(sentence.replace(/you connect.*/, `the fare covers the ${hop} as well.`));
  });

  it('is not planned on the spot, from nowhere or to an unknown airport', () => {
    expect([plan('EHAM', 'EHAM'), plan(null, 'EHAM'), plan('EHAM', 'ZZZZ')]).toEqual([null, null, null]);
  });

  it('plays longer with distance, up to a limit that the pace scales', () => {
    // 1000 nm gives 2100 + 1000 × 1.8 = 3900 ms. 9000 nm would give 18,300, is cut to 7700, and
    // only then halved by the pace to 3850.
    expect([travelDurationMs(0), travelDurationMs(1000), travelDurationMs(9000, 0.5)]).toEqual([2100, 3900, 3850]);
  });

  it('counts a stop to the leg that ends there', () => {
    const legs = [{ distanceNm: 100 }, { distanceNm: 300 }];
    // A quarter of 400 nm is 100, exactly the end of the first leg, so it counts as that leg
    // finished and not as the second one begun.
    expect(positionAlong(legs, 0.25)).toMatchObject({ legIndex: 0, legFraction: 1, remainingNm: 300 });
    expect(positionAlong(legs, 0.625)).toMatchObject({ legIndex: 1, legFraction: 0.5 });
    // Progress beyond 1 is clamped to the end of the trip.
    expect(positionAlong(legs, 7)).toMatchObject({ legIndex: 1, legFraction: 1, remainingNm: 0 });
    // A leg of no length counts as finished, which avoids dividing zero by zero.
    expect(positionAlong([{ distanceNm: 0 }], 0).legFraction).toBe(1);
  });

  it('climbs, cruises and comes down on every leg', () => {
    // Cruise here is 26,000 + 6 × 1000 = 32,000 ft. At 0.08 the climb is half through its 0.16
    // share, and the gain of 1.5 makes that 0.75, hence 24,000; 0.9 mirrors it in the descent.
    const altitudes = [0, 0.08, 0.11, 0.86, 0.9, 1].map((fraction) => profileAt('mainline', 1000, fraction).altitudeFt);
    expect(altitudes).toEqual([0, 24_000, 32_000, 32_000, 24_000, 0]);
    // So short a feeder leg falls below both lower limits: 55 × 20 = 1100 ft is raised to 6000,
    // and 141 knots to 150.
    expect(profileAt('feeder', 20, 0.5)).toEqual({ altitudeFt: 6000, groundSpeedKts: 150 });
  });
});

describe('the route chart', () => {
  it('draws a route across the date line eastward in one piece, inside the margin', () => {
    const beyondTheLine = airport('PMDY', 28.2, -177.38, 'medium');
    const { legs, backdrop } = layOutChart(
      [airport('RJAA', 35.76, 140.39), airport('PHNL', 21.32, -157.92)],
      [beyondTheLine, EHAM],
      FRAME,
    );
    const track = legs.flatMap((leg) => leg.track);
    const xs = track.map(({ x }) => x);
    // The x values must already be in ascending order: a track that broke at the date line would
    // jump back to the left.
    expect(xs).toEqual(xs.toSorted((a, b) => a - b));
    expect(track.filter(({ x, y }) => x < 64 || x > 656 || y < 30 || y > 330)).toEqual([]);
    expect(backdrop.dots.map(({ icao }) => icao)).toEqual(['PMDY']);
    // A missing aircraft counts as heading 0, which is 105 off and fails the check.
    expect(Math.abs((aircraftAt(legs, 0.5)?.heading ?? 0) - 105)).toBeLessThan(15);
  });

  it('rules a range at the finest step that gives at most eight intervals', () => {
    expect(gridLines(-1.5, 2)).toEqual([-1, 0, 1, 2]);
    // The range is 41 wide: steps of 5 would make 8.2 intervals, over the limit, while steps of 10
    // make 4.1.
    expect(gridLines(165, 206)).toEqual([170, 180, 190, 200]);
  });

  // The two rows sit on either side of a threshold: 139 large airports are filled up with 761
  // others to 900, while 140 large ones are drawn alone.
  it.each([
    [139, 900],
    [140, 140],
  ])('with %i large airports in view scatters %i, the large ones first and no closed one', (large, drawn) => {
    const many = (count: number, type: AirportType) => Array.from({ length: count }, () => airport('X', 0, 0, type));
    const world = [...many(5, 'closed'), ...many(1000, 'heliport'), ...many(large, 'large')];
    const scatter = scatterAirports(world, { minLat: -1, maxLat: 1, minLon: -1, maxLon: 1 });
    expect(scatter).toHaveLength(drawn);
    expect(scatter.findLastIndex(({ type }) => type === 'large')).toBe(large - 1);
    expect(scatter.some(({ type }) => type === 'closed')).toBe(false);
  });

  it('pushes crowded labels apart and keeps every label inside the frame', () => {
    const place = (x: number, y: number) => ({ icao: 'ABCD', city: 'Town', point: { x, y } });
    const [origin, stop, destination] = placeLabels([place(300, 100), place(340, 100), place(710, 355)], FRAME);
    // The first two points are only 40 apart, so their labels move 38 outwards on opposite sides,
    // to 262 and 378. The third sits near the corner and is pulled back inside the frame.
    expect(origin).toMatchObject({ anchor: 'end', text: { x: 262, y: 100 } });
    expect(stop).toMatchObject({ anchor: 'start', text: { x: 378, y: 100 } });
    expect(destination).toMatchObject({ leader: null, text: { x: expect.closeTo(657.2), y: 336 } });
    expect(placeLabels([place(500, 100), place(200, 200)], FRAME).map(({ anchor }) => anchor)).toEqual([
      'start',
      'end',
    ]);
  });
});
