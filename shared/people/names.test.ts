/*
 * Guards three things that stored or seeded people rely on: which lists a name is drawn from and
 * in what order, how a gender is read back from a given name, and which portrait follows from
 * name, role, nationality and seed. The draws go through a stub that records list sizes, so the
 * tests depend on the lengths of the name lists and not on their order.
 */
import { describe, expect, it } from 'vitest';
import type { NonEmpty } from '#shared/random/Rng.ts';
import { genderOfFirstName, pickFirstName, pickName, poolFor } from './names.ts';
import { crewPortraitId, crewPortraitStem } from './portraits.ts';
import { POOLS } from './tables/namePools.ts';

describe('names', () => {
  // Returns the length of each list offered, in the order of the draws. Taking the first entry
  // keeps the stub free of chance.
  function listSizesDrawn(draw: (picker: Parameters<typeof pickName>[0]) => string): number[] {
    const sizes: number[] = [];
    draw({
      pick(list: NonEmpty<string>) {
        sizes.push(list.length);
        return list[0];
      },
    });
    return sizes;
  }

  it('draws the given name and then the surname, from the lists that the gender asks for', () => {
    // The Thai pool has 20 male and 15 female given names and 25 surnames, so a draw without a
    // gender sees 20 + 15 = 35. Adding a name to the pool means changing these numbers.
    expect(listSizesDrawn((picker) => pickName(picker, 'th', 'm'))).toEqual([20, 25]);
    expect(listSizesDrawn((picker) => pickName(picker, 'TH', 'f'))).toEqual([15, 25]);
    expect(listSizesDrawn((picker) => pickName(picker, 'TH'))).toEqual([35, 25]);
    expect(listSizesDrawn((picker) => pickFirstName(picker, 'DZ'))).toEqual([35]);
  });

  it('gives Argentina Spanish names, not the Arabic pool of the same letters', () => {
    // `toBe` compares identity: both codes must lead to the very same pool object.
    expect(poolFor('AR')).toBe(poolFor('ES'));
    expect(poolFor('AR')).not.toBe(poolFor('AE'));
  });

  it('keeps given names to one word, since the gender is read from the first', () => {
    // The generic pool is added by way of a null country, as it is not reached through a country
    // code.
    const given = [...Object.values(POOLS), poolFor(null)].flatMap((pool) => [...pool.firstM, ...pool.firstF]);
    expect(given.filter((name) => !/^\S+$/.test(name))).toEqual([]);
  });

  // Surrounding spaces are ignored but case is not, so "andrea" matches no list. A name that no
  // pool settles as male or female gives null.
  it.each([
    ['Andrea Rossi', 'IT', 'm'],
    ['  Andrea Weber', 'DE', 'f'],
    ['Andrea Sato', 'JP', 'f'],
    ['andrea Rossi', 'IT', null],
    ['Wei Chen', 'CN', null],
    [' ', 'NL', null],
  ])('reads "%s" from %s as %s', (name, country, gender) => {
    expect(genderOfFirstName(name, country)).toBe(gender);
  });
});

describe('portraits', () => {
  // The role is matched by case: "Captain" gets a pilot's face and "captain" a cabin one. The
  // nationality is not, as "mx" shows.
  it.each([
    ['Xx', 'Captain', 'DZ', 0, 'af-pilot-m-001'],
    ['Xx', 'captain', 'BQ', 0, 'eu-cabin-f-001'],
    ['Xx', 'Purser', 'mx', 1, 'na-cabin-f-076'],
    ['Oliver Reid', 'Examiner', 'AU', 1, 'oc-pilot-m-028'],
    ['Xx', 'First Officer', 'AE', 1, 'as-pilot-f-008'],
  ])('gives %s, %s from %s with seed %i the face %s', (name, role, nationality, avatarSeed, stem) => {
    expect(crewPortraitId({ name, role, nationality, avatarSeed })).toBe(stem);
  });

  it('wraps past the last face', () => {
    // Faces count from 1 to 76, so index 77 starts again at 001.
    expect([76, 77].map((index) => crewPortraitStem('south-america', 'cabin', 'f', index))).toEqual([
      'sa-cabin-f-076',
      'sa-cabin-f-001',
    ]);
  });
});
