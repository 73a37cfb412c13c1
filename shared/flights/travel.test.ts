/*
 * Checks how a pilot's trip is split into legs, priced and described, and what ferrying an
 * aircraft costs. Airports are placed along the equator by their distance from a common origin, so
 * the expected leg lengths can be worked out by subtraction. Two connecting airports serve all the
 * trip cases, and the ferry cases use the same airport helper without them.
 */
import { describe, expect, it } from 'vitest';
import { computeFerryCost } from './ferry.ts';
import { planPilotTravel, type TravelAirport, travelDescription } from './travel.ts';

/**
 * Arc length of one degree on a sphere of this radius, about 60.04 NM. It has to agree closely
 * with the distance function under test, or the whole-mile expectations, above all the 350 and 351
 * boundary, would shift.
 */
const NM_PER_DEGREE = (3440.065 * Math.PI) / 180;

/** An airport on the equator, so many miles east of Greenwich. */
function at(icao: string, nm: number, type: TravelAirport['type'] = 'small', scheduled = false): TravelAirport {
  // With latitude fixed at zero, the distance between two of these airports is the difference of
  // their nm values: 1,500 and 1,470 lie 30 NM apart.
  return { icao, latitude: 0, longitude: nm / NM_PER_DEGREE, type, scheduled };
}

describe('planPilotTravel', () => {
  // The two qualify by different rules: WEST by being large, EAST by being medium and scheduled.
  // The flight between them therefore counts as mainline.
  const connections = [at('WEST', 40, 'large'), at('EAST', 1_470, 'medium', true)];

  it('joins two small fields through their nearest connecting airports', () => {
    // WEST is 40 NM from FROM, and EAST is 30 NM from DEST. Neither end is a connecting airport
    // itself, so both get a stop.
    const trip = planPilotTravel(at('FROM', 0), at('DEST', 1_500), connections);
    expect(trip.legs.map(({ kind, distanceNm }) => [kind, distanceNm])).toEqual([
      ['feeder', 40],
      ['mainline', 1_430],
      ['feeder', 30],
    ]);
    // The feeder legs total 70 NM and the mainline leg 1,430 NM. The fares are summed first and
    // rounded once, so rounding each leg separately could give another total.
    expect(trip.cost).toBe(294);
    expect(travelDescription(trip)).toBe('1,500 NM via WEST, EAST');
  });

  // The first two rows straddle the direct limit. At 351 NM, FROM takes WEST; for DEST, WEST is
  // already used and EAST is 1,119 NM away, farther than the trip, so it gets no stop. Both legs
  // then touch a small field and are charged as feeders. In the last row the unscheduled FROM
  // needs WEST, which makes 40 NM of feeder and 1,960 NM of mainline.
  it.each([
    ['350 NM is direct', at('FROM', 0), at('DEST', 350), '350 NM', 42],
    [
      '351 NM connects, but not through an airport farther than the trip',
      at('FROM', 0),
      at('DEST', 351),
      '351 NM via WEST',
      42,
    ],
    ['two hubs need no connection', at('FROM', 0, 'large'), at('DEST', 2_000, 'large'), '2,000 NM', 400],
    [
      'an unscheduled medium airport is no hub',
      at('FROM', 0, 'medium'),
      at('DEST', 2_000, 'large'),
      '2,000 NM via WEST',
      397,
    ],
  ])('%s', (_name, from, to, description, cost) => {
    const trip = planPilotTravel(from, to, connections);
    // Comparing both values in one array lets a failure show the route and the price together.
    expect([travelDescription(trip), trip.cost]).toEqual([description, cost]);
  });
});

// The const assertion keeps each category a literal type instead of widening it to string. The
// first row puts both airports on the same spot, where the ferry must cost nothing.
it.each([
  ['ga_piston', 0, 0],
  ['ga_piston', 10, 200],
  ['ga_piston', 120, 700],
  ['narrow', 450, 81_200],
] as const)('ferries a %s over %i NM for %i', (category, distanceNm, cost) => {
  expect(computeFerryCost({ category }, at('FROM', 0), at('DEST', distanceNm))).toEqual({ distanceNm, cost });
});
