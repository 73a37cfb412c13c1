import type { NonEmpty } from '#shared/random/Rng.ts';
import { POOLS } from './tables/namePools.ts';
import { GENERIC } from './tables/names/generic.ts';
import type { NamePool } from './tables/names/namePool.ts';

export type Gender = 'm' | 'f';

/** An `Rng`, or `{ pick: pickRandom }` where the result need not be reproduced. */
interface Picker {
  pick(list: NonEmpty<string>): string;
}

type CountryCode = string | null | undefined;

const GENDERED_POOLS = [...new Set(Object.values(POOLS))];

export function poolFor(countryCode: CountryCode): NamePool {
  return POOLS[countryCode?.toUpperCase() ?? ''] ?? GENERIC;
}

function allFirst(pool: NamePool): NonEmpty<string> {
  return pool.firstM === pool.firstF ? pool.firstM : [...pool.firstM, ...pool.firstF];
}

function givenNames(pool: NamePool, gender: Gender | null): NonEmpty<string> {
  if (gender === null) return allFirst(pool);
  return gender === 'm' ? pool.firstM : pool.firstF;
}

/** Exactly two draws: the given name, then the surname. */
export function pickName(rng: Picker, countryCode: CountryCode, gender: Gender | null = null): string {
  const pool = poolFor(countryCode);
  return `${rng.pick(givenNames(pool, gender))} ${rng.pick(pool.last)}`;
}

export function pickFirstName(rng: Picker, countryCode: CountryCode): string {
  return rng.pick(allFirst(poolFor(countryCode)));
}

export function pickLastName(rng: Picker, countryCode: CountryCode): string {
  return rng.pick(poolFor(countryCode).last);
}

function genderInPool(pool: NamePool, first: string): Gender | null {
  const male = pool.firstM.includes(first);
  if (male === pool.firstF.includes(first)) return null;
  return male ? 'm' : 'f';
}

/** The person's own country has the first say: Andrea is a man in Italy and a woman in Germany. */
export function genderOfFirstName(fullName: string, countryCode: CountryCode): Gender | null {
  const [first = ''] = fullName.trim().split(/\s+/);
  for (const pool of [poolFor(countryCode), ...GENDERED_POOLS]) {
    const gender = genderInPool(pool, first);
    if (gender) return gender;
  }
  return null;
}
