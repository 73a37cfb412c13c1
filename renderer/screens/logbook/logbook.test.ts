/*
 * Checks the logbook's calculations: the totals, the list's query and paging, and the network
 * drawn on the routes map. Flights come from logOf, which fills in defaults and numbers them from
 * 1, so the ids expected below are positions in the log. NOW and AIRPORTS fix time and place, with
 * whole-degree coordinates that keep the expected numbers easy to work out.
 */
import { describe, expect, it } from 'vitest';
import type { FlightLogSummary } from '#shared/flights/flightLog.ts';
import { computeStats } from '#shared/flights/logbookStats.ts';
import { INITIAL_LOG_QUERY, type LogQuery, pageOfLog, queryLog, sortAfterClick } from './list/listView.ts';
import { wholeHours } from './readings.ts';
import { networkShapes, shapeAt } from './routes/networkShapes.ts';
import {
  airportRadius,
  buildRouteNetwork,
  networkBounds,
  routeOpacity,
  routePaths,
  routeWeight,
} from './routes/routeNetwork.ts';

/**
 * 15 March, as months count from 0. It is built in local time, as the month filter reads it, so
 * the tests hold in any time zone.
 */
const NOW = new Date(2026, 2, 15).getTime();

/**
 * ZZZZ, used in the tests below, is absent here and plays the unknown airport. NFFN and NSFA lie
 * on either side of the date line.
 */
const AIRPORTS = new Map(
  [
    { icao: 'EGLL', city: 'London', latitude: 51, longitude: 0 },
    { icao: 'EHAM', city: 'Amsterdam', latitude: 52, longitude: 5 },
    { icao: 'KORD', city: 'Chicago', latitude: 42, longitude: -88 },
    { icao: 'NFFN', city: 'Nadi', latitude: -18, longitude: 177 },
    { icao: 'NSFA', city: 'Apia', latitude: -14, longitude: -172 },
    { icao: 'VIDP', city: 'Delhi', latitude: 29, longitude: 77 },
  ].map((airport) => [airport.icao, airport]),
);

function logOf(...flights: Partial<FlightLogSummary>[]): FlightLogSummary[] {
  const usual = {
    departureIcao: 'EHAM',
    arrivalIcao: 'EGLL',
    aircraftCode: 'C172',
    callsign: null,
    actualArrivalAt: NOW,
  };
  const figures = { blockMinutes: 60, scoreTotal: 80, landingRateFpm: null, scheduledArrivalAt: null };
  // Later spreads win, so a test can override any default. The cast covers the summary's fields
  // that are not filled in.
  return flights.map((flight, index) => ({ id: index + 1, ...usual, ...figures, ...flight }) as FlightLogSummary);
}

describe('the totals', () => {
  it('allow fifteen minutes, and leave out what was not recorded', () => {
    // 900,000 ms is fifteen minutes: the first flight is just on time and the second 1 ms over,
    // and the two without a schedule do not count, hence 50. The landing mean keeps its signs:
    // (-80 - 120 + 80) / 3 = -40.
    const log = logOf(
      { scheduledArrivalAt: NOW - 900_000, landingRateFpm: -80 },
      { scheduledArrivalAt: NOW - 900_001, landingRateFpm: -120 },
      { landingRateFpm: 80 },
      {},
    );
    expect(computeStats(log)).toEqual({ count: 4, blockMin: 240, onTimeRate: 50, avgLanding: -40, bestLanding: -80 });
    expect(computeStats(logOf({}))).toMatchObject({ onTimeRate: null, avgLanding: null, bestLanding: null });
  });

  it('round hours half up', () => {
    // 30, 90 and 1,830 minutes are 0.5, 1.5 and 30.5 hours and go up, while 29 falls to 0.
    expect([29, 30, 90, 1_830, 75_000].map(wholeHours)).toEqual(['0h', '1h', '2h', '31h', '1,250h']);
  });
});

describe('the list', () => {
  // Flight 2 landed in March of the year before, flight 4 in the last minute of February, and
  // scores of 90 and 89 sit on either side of the top-rated limit.
  const log = logOf(
    { aircraftCode: 'B738', landingRateFpm: -300, scoreTotal: 90, callsign: 'KLM1' },
    { arrivalIcao: 'ZZZZ', actualArrivalAt: new Date(2025, 2, 15).getTime() },
    { landingRateFpm: 40 },
    { actualArrivalAt: new Date(2026, 1, 28, 23, 59).getTime(), scoreTotal: 89 },
  );

  // Flights 1 and 3 share a time, so the higher id leads. Unrecorded landings (4 and 2) come last
  // when ascending and first when descending, with 4 before 2 both times. "LONDON 738" needs a
  // city and part of an aircraft code together.
  it.each<[Partial<LogQuery>, number[]]>([
    [{}, [3, 1, 4, 2]],
    [{ filter: 'month' }, [3, 1]],
    [{ filter: 'top' }, [1]],
    [{ search: '  LONDON  738 ' }, [1]],
    [{ search: 'zzzz' }, [2]],
    [{ search: 'null' }, []],
    [{ sort: { key: 'landing', direction: 'asc' } }, [3, 1, 4, 2]],
    [{ sort: { key: 'landing', direction: 'desc' } }, [4, 2, 1, 3]],
    [{ sort: { key: 'score', direction: 'asc' } }, [3, 2, 4, 1]],
    [{ sort: { key: 'flight', direction: 'desc' } }, [1, 4, 3, 2]],
  ])('answers %j', (query, ids) => {
    expect(queryLog(log, { ...INITIAL_LOG_QUERY, ...query }, AIRPORTS, NOW).map(({ id }) => id)).toEqual(ids);
  });

  it('starts a column in its own direction and then flips it', () => {
    const byFlight = sortAfterClick(INITIAL_LOG_QUERY.sort, 'flight');
    // The second click on the same column flips it, while moving to the date starts at that
    // column's own direction, whatever went before.
    const next = [sortAfterClick(byFlight, 'flight'), sortAfterClick(byFlight, 'date')];
    expect([byFlight, ...next].map(({ direction }) => direction)).toEqual(['asc', 'desc', 'desc']);
  });

  it('shows the last page in place of one that has gone', () => {
    // 45 rows make three pages, so a request for 7 gives page 2, which starts at row 41. Exactly
    // 20 rows must not open a second, empty page.
    expect(pageOfLog(Array(45).fill(0), 7)).toMatchObject({ page: 2, pageCount: 3, summary: '41–45 of 45' });
    expect(pageOfLog(Array(20).fill(0), 1)).toMatchObject({ page: 0, pageCount: 1, summary: '1–20 of 20' });
  });
});

describe('the routes map', () => {
  // A leg is written as two four-letter codes with one character between them, which the slices
  // skip.
  const networkOf = (...legs: string[]) =>
    buildRouteNetwork(
      legs.map((leg) => ({ departureIcao: leg.slice(0, 4), arrivalIcao: leg.slice(5) })),
      AIRPORTS,
    );
  // Gives the first and last longitude of each path of each route; a point is latitude, then
  // longitude.
  const endLons = ({ routes, centreLon }: ReturnType<typeof networkOf>) =>
    routes.map((route) => routePaths(route, centreLon).map((path) => [path[0]?.[1], path.at(-1)?.[1]]));

  it('joins both directions of a pair and puts the busiest on top', () => {
    // The leg to the unknown airport and the one from EHAM to itself draw no route, yet together
    // they take EHAM from 2 visits to 4. Both lists run from least to most used, since what is
    // drawn later lies on top.
    const { routes, stops } = networkOf('EHAM-EGLL', 'EGLL-EHAM', 'KORD-EGLL', 'EHAM-ZZZZ', 'EHAM-EHAM');
    expect(routes.map(({ from, to, count }) => `${from.icao}-${to.icao} ${count}`)).toEqual([
      'EGLL-KORD 1',
      'EGLL-EHAM 2',
    ]);
    expect(stops.map(({ airport, visits }) => `${airport.icao} ${visits}`)).toEqual(['KORD 1', 'EGLL 3', 'EHAM 4']);
    // The most used route is not drawn at full weight regardless of its count: 3 of 3 gives 4.2,
    // but 1 of 1 gives 1.4.
    expect([routeWeight(3, 3), routeOpacity(3, 3), airportRadius(3, 3), routeWeight(1, 1)]).toEqual([4.2, 0.9, 5, 1.4]);
  });

  it('finds the topmost shape under the pointer, with a little tolerance', () => {
    const shapes = networkShapes(networkOf('EHAM-EGLL', 'EGLL-EHAM', 'KORD-EGLL'));
    const labelAt = (lat: number, lon: number) => shapeAt(shapes, [lat, lon], 36_000)?.label;
    // Close to EGLL the airport wins over the routes that end there. The second point lies near
    // the middle of the leg to EHAM, and the third is a little too far north of it.
    expect([labelAt(51, 0.05), labelAt(51.54, 2.5), labelAt(51.7, 2.5)]).toEqual([
      'EGLL\nLondon · 3 flights',
      'EGLL ↔ EHAM · 2 flights',
      undefined,
    ]);
  });

  it('frames a lone airport with room around it', () => {
    // EHAM lies at 52, 5, so the frame reaches 5 degrees to each side.
    expect(networkBounds(networkOf('EHAM-EHAM')).flat()).toEqual([47, 0, 57, 10]);
  });

  it('crosses the date line the short way', () => {
    const network = networkOf('NFFN-NSFA');
    // Nadi's 177 is written as 177 - 360 = -183, which puts it 11 degrees from Apia's -172 and not
    // 349.
    expect(networkBounds(network).map(([, lon]) => lon)).toEqual([-183, -172]);
    expect(endLons(network)).toEqual([[[-183, -172]]]);
  });

  it('reaches both airports of the leg that closes a ring round the world', () => {
    const network = networkOf('NFFN-VIDP', 'NFFN-KORD', 'KORD-EGLL', 'EGLL-VIDP');
    // The Nadi to Delhi leg is drawn twice, 360 degrees apart: -183 to -283 and 177 to 77. One
    // copy alone would miss the place where one of its airports is drawn.
    expect(endLons(network)[0]?.flat()).toEqual([-183, -283, 177, 77]);
  });
});
