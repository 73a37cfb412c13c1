/*
 * Checks how `personalise` fills tokens, using made-up names that show which place and which field
 * a value came from. Each row gives a text, the names it overrides and the exact outcome.
 */
import { expect, test } from 'vitest';
import { personalise } from './personalise.ts';

const place = (name: string) => ({ name: `${name} Airport`, city: `${name} City`, country: `${name}land` });

/**
 * The `$&` in the second carrier would be expanded in a replacement string; it has to come through
 * as typed.
 */
const NAMES = {
  newsCarriers: ['Alpha', 'Bravo $&'],
  newsHubs: [place('North'), place('South')],
  recentAirports: [place('Last'), place('Earlier')],
  homeBaseName: 'Home Field',
};

// Token order matters for recent airports: `{recentHub}` only reads the first one and
// `{recentCity}` uses it up. Hub then city gives Last Airport and Last City, but city then hub
// gives Last City and Earlier Airport.
test.each([
  ['{carrier2}, {carrier}, {carrier2}, {carrier3}', {}, 'Alpha, Bravo $&, Alpha, a rival carrier'],
  ['{hub}, {worldHub}, {city}, {country}', {}, 'Home Field, North Airport, North City, Northland'],
  ['{hub}, {worldHub}, {worldHub2}', { homeBaseName: '' }, 'North Airport, South Airport, a major hub'],
  ['{recentHub}, {recentCity}', {}, 'Last Airport, Last City'],
  ['{recentCity}, {recentHub}', {}, 'Last City, Earlier Airport'],
  ['{recentHub}, {recentCity}, {city}', { recentAirports: [] }, 'North Airport, North City, South City'],
  ['{recentCity}', { recentAirports: [{ ...place('Last'), city: '' }] }, 'North City'],
  [
    '{hub}, {recentHub}, {recentCity}, {city}, {country}',
    { newsHubs: [], recentAirports: [], homeBaseName: null },
    'a major hub, a busy field, a major city, a major city, the region',
  ],
  [
    '{country} acts in {country}',
    { newsHubs: [{ ...place('North'), country: 'Netherlands' }] },
    'Netherlands acts in the Netherlands',
  ],
  ['{airline} {Carrier} {hub2}', {}, '{airline} {Carrier} {hub2}'],
])('%s with %j', (text, overrides, expected) => {
  expect(personalise(text, { ...NAMES, ...overrides })).toBe(expected);
});
