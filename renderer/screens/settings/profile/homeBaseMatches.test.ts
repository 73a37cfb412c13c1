/*
 * Checks which airports a typed text finds and in what order: a matching code first, then towns
 * that start with the text, then the rest, with bigger fields ahead inside each group.
 */
import { expect, test } from 'vitest';
import type { Airport } from '#shared/geo/airport.ts';
import { homeBaseMatches } from './homeBaseMatches.ts';

const FIELDS: [icao: string, iata: string, city: string, type: Airport['type']][] = [
  ['CYXU', 'YXU', 'London', 'medium'],
  ['EDDL', 'DUS', 'Düsseldorf', 'large'],
  ['EGLL', 'LHR', 'London', 'large'],
  ['ENTC', 'TOS', 'Tromsø', 'large'],
  ['FAEL', 'ELS', 'East London', 'large'],
  ['SBGR', 'GRU', 'São Paulo', 'large'],
  ['XSAO', 'SAO', 'Elsewhere', 'small'],
];

/**
 * Filler for the airport properties that the cases don't vary.
 */
const UNPLACED = { name: '', country: '', region: null, latitude: 0, longitude: 0, elevationFt: null, scheduled: true };
const find = homeBaseMatches(
  FIELDS.map(([icao, iata, city, type], id) => ({ ...UNPLACED, id, icao, iata, city, type })),
);

// For "sao" the IATA code of XSAO gives rank 0 and São Paulo rank 1, so a small field comes before
// a large one.
test.each([
  ['london', ['EGLL', 'CYXU', 'FAEL']],
  ['dusseldorf', ['EDDL']],
  [' DÜSSEL', ['EDDL']],
  ['tromso', ['ENTC']],
  ['sao', ['XSAO', 'SBGR']],
  [' ', []],
])('"%s" finds %j', (typed, icaos) => {
  expect(find(typed).map(({ icao }) => icao)).toEqual(icaos);
});
