/*
 * Pins exact outputs of the hash and the generator, the range of a draw at its upper limit, and
 * the number of steps that each kind of draw takes. A change in any of these would alter what a
 * stored seed produces.
 */
import { expect, it } from 'vitest';
import { hash32 } from './hash.ts';
import { Rng } from './Rng.ts';
import { shuffledWith } from './shuffle.ts';

const MAX_STATE = 2 ** 32 - 1;
/**
 * One step from this seed lands on `MAX_STATE`, so `next` returns exactly 1.
 */
const SEED_THAT_DRAWS_ONE = 653_637_408;

it('keeps the sequences that stored careers depend on', () => {
  expect([hash32(''), hash32('abc')]).toEqual([2_166_136_261, 440_920_331]);
  expect(new Rng(hash32('abc')).next()).toBe(4_211_288_814 / MAX_STATE);
  expect(new Rng(hash32('abc')).int(100, 9999)).toBe(9807);
  // Seed 0 is replaced by 1, which is also the default, so all three agree.
  for (const rng of [new Rng(), new Rng(0), new Rng(1)]) expect(rng.next()).toBe(1_015_568_748 / MAX_STATE);
});

it('stays in range when a draw is exactly 1', () => {
  expect(new Rng(SEED_THAT_DRAWS_ONE).between(2, 4)).toBe(4);
  // Uncapped, 1 + floor(1 × 6) would be 7.
  expect(new Rng(SEED_THAT_DRAWS_ONE).int(1, 6)).toBe(6);
  expect(new Rng(SEED_THAT_DRAWS_ONE).pick(['a', 'b', 'c'])).toBe('c');
});

it.each<[string, number, (rng: Rng) => unknown]>([
  ['a number that cannot vary', 1, (rng) => rng.int(5, 5)],
  ['a pick from nothing', 1, (rng) => rng.pick([])],
  ['a shuffle of one', 0, (rng) => shuffledWith(rng, [1])],
  ['a shuffle of five', 4, (rng) => shuffledWith(rng, [1, 2, 3, 4, 5])],
])('counts %s as %i steps', (_, steps, draw) => {
  // Twin generators from one seed: if their next values agree after the draw, it took the stated
  // number of steps.
  const [drawn, stepped] = [new Rng(42), new Rng(42)];
  draw(drawn);
  for (let i = 0; i < steps; i++) stepped.next();
  expect(drawn.next()).toBe(stepped.next());
});

it('shuffles a copy, swapping from the end', () => {
  const list = [1, 2, 3, 4];
  // With `int` fixed at 0, each step swaps with the first element: 4 2 3 1, then 3 2 4 1, then 2 3
  // 4 1.
  expect(shuffledWith({ int: () => 0 }, list)).toEqual([2, 3, 4, 1]);
  expect(list).toEqual([1, 2, 3, 4]);
});
