/*
 * Checks the plain functions behind the airline screens with small made-up airlines and airports:
 * the stored query, the starter aircraft, hub order, text colour, the route network and the
 * airport picker. The samples are chosen so that a wrong rule gives a visibly different result,
 * and most expectations are whole lists, which fixes the order as well as the content.
 */
import { expect, test } from 'vitest';
import { fleetRows, hubsNearestFirst, starterAircraft } from '#renderer/features/airlineRecord/airlineFacts.ts';
import { buildNetwork, segmentsFor } from '#renderer/features/airlineRecord/network.ts';
import { airlineQuerySchema, queryAirlines } from '#renderer/features/worldLists/airlineQuery.ts';
import { fleetOf, sampleAirline, sampleAirport } from '#renderer/features/worldLists/testing/sampleWorld.ts';
import { textColorOn } from '#renderer/ui/airline/brand.ts';
import { WORLD_TYPES_BY_CODE } from '#shared/aircraft/testing/worldTypes.ts';
import { suggestAirports } from './routes/suggestAirports.ts';

/**
 * Name, code, size and founding year each put these three in a different order, so sorting by the
 * wrong field shows. Birch is given no founding year and comes last in that sort.
 */
const AIRLINES = [
  sampleAirline('Alder', { icao: 'ZAL', foundingYear: 1990, alliance: 'SkyTeam' }),
  sampleAirline('Birch', { icao: 'BIR', country: 'PT', airlineType: 'low_cost', size: 40 }),
  sampleAirline('Cedar', {
    icao: 'CED',
    iata: 'Q7',
    minPilotLevel: 12,
    foundingYear: 1950,
    airlineType: 'ultra_low_cost',
  }),
];

test.each([
  [{ sortDir: 'desc' }, '', 'Cedar Birch Alder'],
  [{ sortKey: 'size', sortDir: 'desc' }, '', 'Birch Cedar Alder'],
  [{ sortKey: 'founding' }, '', 'Cedar Alder Birch'],
  [{ sortKey: 'icao' }, '', 'Birch Cedar Alder'],
  [{ allianceFilter: 'independent', typeFilter: 'low_cost' }, '', 'Birch'],
  [{ allianceFilter: 'SkyTeam' }, '', 'Alder'],
  [{ typeFilter: 'cargo', allianceFilter: 7, sortKey: 'age', sortDir: null }, '', 'Alder Birch Cedar'],
  [{}, ' PORTUGAL ', 'Birch'],
  [{}, 'cost', 'Birch Cedar'],
  [{}, 'q7', 'Cedar'],
])('the stored query %j with the search "%s" lists %s', (stored, search, expected) => {
  // Parsing first mirrors how a stored query is read. Values the schema does not know fall back
  // one by one, so the row with "cargo", 7, "age" and null lists all three by name, ascending.
  const listed = queryAirlines(AIRLINES, airlineQuerySchema.parse(stored), search);
  expect(listed.map(({ name }) => name).join(' ')).toBe(expected);
});

test('the starter aircraft is the most numerous known type of the most junior tier', () => {
  // NONE is no known type, so its 50 do not count. E190 outnumbers the other two but loses on
  // tier, and DH8D then beats AT76 by 8 to 3.
  const airline = sampleAirline('Alder', { fleet: fleetOf({ NONE: 50, E190: 20, AT76: 3, DH8D: 8 }) });
  expect(starterAircraft(fleetRows(airline, WORLD_TYPES_BY_CODE))?.code).toBe('DH8D');
});

test('hubs come nearest first, or in the airline’s order when the origin is unknown', () => {
  // BBBB lies one degree of latitude from HERE. GONE is a hub without an airport on record and is
  // left out of both results.
  const airports = new Map(
    [sampleAirport('AAAA'), sampleAirport('BBBB', { latitude: 9 }), sampleAirport('HERE', { latitude: 8 })].map(
      (airport) => [airport.icao, airport],
    ),
  );
  const from = (origin: string | null) =>
    hubsNearestFirst({ hubIcaos: ['AAAA', 'BBBB', 'GONE'] }, airports, origin).map(({ icao }) => icao);
  expect([from('HERE'), from(null)]).toEqual([
    ['BBBB', 'AAAA'],
    ['AAAA', 'BBBB'],
  ]);
});

test.each([
  ['#00a1de', '#0a1424'],
  ['#00d66c', '#0a1424'],
  ['FF6600', '#0a1424'],
  ['#d71921', '#ffffff'],
  ['#05164d', '#ffffff'],
  ['#fff', '#ffffff'],
])('the ink with more contrast on %s is %s', (livery, ink) => {
  expect(textColorOn(livery)).toBe(ink);
});

test('a network over the date line is drawn in one piece, each known pair once', () => {
  // Auckland at 174 and Honolulu at -157 lie on either side of the date line. Adding 360 to -157
  // gives 203, which keeps the arc a continuous 29 degrees instead of crossing the whole map.
  const auckland = sampleAirport('NZAA', { latitude: -37, longitude: 174 });
  const byIata = new Map([
    ['AKL', auckland],
    ['HNL', sampleAirport('PHNL', { latitude: 21, longitude: -157 })],
  ]);
  // The first two are one pair flown both ways, and XXX has no airport, so a single destination
  // remains.
  const routes = [
    { dep: 'HNL', arr: 'AKL' },
    { dep: 'AKL', arr: 'HNL' },
    { dep: 'AKL', arr: 'XXX' },
  ];
  const { arcs, destinations, fitKey } = buildNetwork([auckland], routes, byIata);
  expect(fitKey).toBe('NZAA-1-1');
  expect(destinations.map(({ position }) => position)).toEqual([[21, 203]]);
  expect(arcs.flat().every(([, lon]) => lon >= 174 && lon <= 203)).toBe(true);
  // The counts fit one segment per 150 of length, rounded and held between 1 and 64: 225 gives 1.5
  // and so 2, while 12,000 would give 80.
  expect([0, 224, 225, 1000, 12_000].map(segmentsFor)).toEqual([1, 1, 2, 7, 64]);

  // A hub without routes gets an area reaching one degree to each side of it; without hubs there
  // is no area at all.
  expect(buildNetwork([auckland], [], byIata).fitArea).toEqual([
    [-38, 173],
    [-36, 175],
  ]);
  expect(buildNetwork([], routes.slice(2), byIata).fitArea).toEqual([]);
});

test('the picker wants two characters, a code’s beginning or a whole IATA code, and stops at seven', () => {
  // Eight airports, EHXA with QQA up to EHXH with QQH, are one more than the picker returns.
  const airports = [...'ABCDEFGH'].map((letter) => sampleAirport(`EHX${letter}`, { iata: `QQ${letter}` }));
  // "hx" sits inside the codes and "qq" is only part of an IATA code, so neither matches. "own" is
  // in neither code, so its matches come from another field that sampleAirport fills in.
  const counts = ['e', ' eh ', 'hx', 'qq', 'qqh', 'own'].map((query) => suggestAirports(airports, query).length);
  expect(counts).toEqual([0, 7, 0, 0, 1, 7]);
});
