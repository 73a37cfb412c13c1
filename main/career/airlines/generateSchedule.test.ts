/*
 * Checks roster generation against reference data loaded afresh from a CareerHarness before each
 * test. The table cases pass short route strings through `build` and compare the result as text
 * from `flown`, which shows order and positioning together. Their networks are so small that the
 * expected text does not hinge on a random draw. The last test runs the real route files of all
 * listed airlines through the same helper.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { loadRoutes } from '#main/world/routeFiles.ts';
import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import { groupByRating } from '#shared/aircraft/ratingGroups.ts';
import { worldType } from '#shared/aircraft/testing/worldTypes.ts';
import type { AirlineSchedule } from '#shared/airlines/airlineSchedule.ts';
import { CareerHarness } from '../testing/CareerHarness.ts';
import { loadScheduleWorld } from './buildSchedule.ts';
import { generateSchedule, type ScheduleGenerationInput, type ScheduleWorld } from './generateSchedule.ts';

let career: CareerHarness;
let world: ScheduleWorld;

beforeEach(() => {
  career = new CareerHarness();
  world = loadScheduleWorld(career.repos);
});

/** Routes are written "AMS-LHR AMS-CDG". */
function build(routes: string, input: Partial<ScheduleGenerationInput>): AirlineSchedule | null {
  // The overrides are spread last, so a case can replace any default. When it passes its own
  // `routes`, the route string goes unused.
  return generateSchedule({
    ...world,
    pilotId: 1,
    airline: { id: 1, iata: 'KL', icao: 'KLM', fleet: [], hubIcaos: ['EHAM'] },
    aircraft: worldType('B738'),
    registration: 'PH-BXA',
    routes: routes
      .split(' ')
      .map((pair) => ({ fl: 'KL1', dep: pair.slice(0, 3), arr: pair.slice(4), depT: null, arrT: null })),
    startIcao: null,
    seed: 'seed',
    ...input,
  });
}

/** A positioning leg is marked with a star. */
function flown(schedule: AirlineSchedule | null): string | undefined {
  // A null schedule becomes undefined here, which is what the row that builds nothing expects.
  return schedule?.legs.map(({ dep, arr, positioning }) => `${positioning ? '*' : ''}${dep}-${arr}`).join(' ');
}

describe('generateSchedule', () => {
  // In the first row a leg count of 0 is raised to three. The chain ends at LHR, which has no
  // departures, so it resumes at CDG, whose two routes beat the single one from AMS. Both CDG legs
  // are starred because the aircraft stood at LHR and then at FRA.
  it.each([
    [
      'restarts an open chain at the busiest airport',
      'AMS-LHR CDG-FRA CDG-FRA',
      { legCount: 0 },
      'AMS-LHR *CDG-FRA *CDG-FRA',
    ],
    [
      'flies out and back, and may end away',
      'AMS-LHR LHR-CDG LHR-AMS',
      { legCount: 3, pattern: 'out-and-back' },
      'AMS-LHR LHR-AMS AMS-LHR',
    ],
    [
      'goes on where there is no way back',
      'AMS-LHR LHR-CDG',
      { legCount: 3, pattern: 'out-and-back' },
      'AMS-LHR LHR-CDG *AMS-LHR',
    ],
    [
      'turns home for certain after three legs',
      'AMS-LHR LHR-CDG CDG-FRA FRA-MAD FRA-MAD FRA-AMS',
      { legCount: 4, pattern: 'hub-focused' },
      'AMS-LHR LHR-CDG CDG-FRA FRA-AMS',
    ],
    [
      'starts at the hub asked for',
      'AMS-LHR LHR-AMS',
      { legCount: 3, startHubIcao: 'EGLL' },
      'LHR-AMS AMS-LHR LHR-AMS',
    ],
    [
      'keeps to the length, the range and known airports',
      'AMS-LHR AMS-SYD AMS-??? CDG-LIS',
      { legCount: 3, length: 'medium' },
      'CDG-LIS *CDG-LIS *CDG-LIS',
    ],
    ['builds nothing without a usable route', 'AMS-LHR AMS-SYD', { length: 'long' }, undefined],
  ] as const)('%s', (_name, routes, prefs, expected) => {
    expect(flown(build(routes, { prefs }))).toBe(expected);
  });

  it('rosters a type below its usual sector length only when the player set the preferences', () => {
    // The runway need is lowered so that a short runway cannot be what rejects the route. An empty
    // preferences object already counts as preferences set.
    const aircraft = { ...worldType('CONC'), minRunwayM: 1_000 };
    expect(build('AMS-SOU', { aircraft, prefs: {} })?.legs).toHaveLength(10);
    expect(build('AMS-SOU', { aircraft })).toBeNull();
  });
});

it('builds a roster for every rating group in the fleet of every airline', () => {
  const airlines = career.repos.airlines.listAll();
  const unbuildable = airlines.flatMap((airline) => {
    const routes = loadRoutes(airline.iata)?.routes ?? [];
    const fleet = airline.fleet.flatMap(({ aircraftCode }) => world.aircraftByCode.get(aircraftCode) ?? []);
    const buildsBlock = (aircraft: AircraftType) => build('', { airline, routes, aircraft })?.legs.length === 10;
    // A rating group passes as soon as one member fills a block of ten legs. The others are
    // collected by name, so a failure lists all of them at once.
    return groupByRating(fleet)
      .filter(({ members }) => !members.some(buildsBlock))
      .map(({ key }) => `${airline.icao} ${key}`);
  });
  // Without this check an empty airline list would let the next expectation pass with nothing
  // tested.
  expect(airlines.length).toBeGreaterThan(100);
  expect(unbuildable).toEqual([]);
});
