import type { NonEmpty } from '#shared/random/Rng.ts';

/**
 * The names of one language. Draws go by position, so changing a list renames the people of existing careers.
 * A gender-neutral pool has the very same list as `firstM` and `firstF`.
 */
export interface NamePool {
  firstM: NonEmpty<string>;
  firstF: NonEmpty<string>;
  last: NonEmpty<string>;
}
