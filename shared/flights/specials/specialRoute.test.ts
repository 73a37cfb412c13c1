/*
 * Guards the hand-written catalogue of special jobs and their letters against slips that the type
 * checker cannot see. The tests compare whole tables with one another: order and tier of the jobs,
 * uniqueness of the airport pairs, one letter per job, and the length and sentence count of the
 * texts. Adding, moving or rewriting an entry can therefore fail here although the code still
 * compiles.
 */
import { expect, test } from 'vitest';
import { SPECIAL_TIERS, tierForRoute } from './specialRoute.ts';
import { specialThanksFor } from './specialThanksFor.ts';
import { SPECIAL_ROUTES } from './tables/specialRoutes.ts';
import { SPECIAL_THANKS } from './tables/specialThanks.ts';

/**
 * Kept in catalogue order, unsorted, because the order itself is under test.
 */
const ids = SPECIAL_ROUTES.map(({ id }) => id);
const letters = Object.values(SPECIAL_THANKS);
const stories = SPECIAL_ROUTES.map(({ body }) => body);
/**
 * Splits at a space that follows a full stop, question mark or exclamation mark, and the
 * lookbehind keeps the mark with its sentence. An abbreviation such as "Dr. " would count as the
 * end of a sentence.
 */
const sentencesOf = (text: string) => text.split(/(?<=[.?!]) /);

test('the catalogue runs tier by tier, and by id within a tier', () => {
  const tiers = SPECIAL_TIERS.map((tier) => SPECIAL_ROUTES.filter((route) => tierForRoute(route) === tier));
  // The counts add up to 89 jobs and must be changed along with the catalogue. The tier comes from
  // minReputation, so raising a job from 69 to 70 moves it from fair to trusted and alters two of
  // them.
  expect(tiers.map((routes) => routes.length)).toEqual([28, 35, 26]);
  // Only the ids within a tier are sorted, and the result is compared with the catalogue as it
  // stands. A job left among the wrong tier's entries fails here even when the counts happen to
  // match.
  expect(tiers.flatMap((routes) => routes.map(({ id }) => id).sort())).toEqual(ids);
});

test('no two jobs join the same airports, in either direction', () => {
  // Each job contributes both directions, such as BIARBIRK and BIRKBIAR, so a return leg offered
  // as a second job makes a duplicate. The lookup by contract id returns the first match, and a
  // second job on the same pair could never be reached.
  const pairs = SPECIAL_ROUTES.flatMap(({ depIcao, arrIcao }) => [depIcao + arrIcao, arrIcao + depIcao]);
  expect(new Set(pairs).size).toBe(pairs.length);
});

test('every job has its letter, and nothing else has one', () => {
  // Object.keys follows insertion order for ids like these, so the letters must stand in the same
  // order as the jobs, not merely cover them.
  expect(Object.keys(SPECIAL_THANKS)).toEqual(ids);
  // A plain object would find the inherited constructor property under this name. The lookup must
  // return null for it.
  expect(specialThanksFor('constructor')).toBeNull();
});

// The two numbers are the shortest and longest length allowed, both inclusive and counted in
// string length. They apply to a whole column of texts, so a new text outside the range needs
// either rewording or a wider range that the screens can still hold.
test.each([
  ['titles', SPECIAL_ROUTES.map(({ title }) => title), 28, 59],
  ['clients', SPECIAL_ROUTES.map(({ client }) => client), 11, 38],
  ['parties', SPECIAL_ROUTES.map(({ load }) => load.party), 34, 98],
  ['stories', stories, 282, 497],
  ['subjects', letters.map(({ subject }) => subject), 13, 46],
  ['letters', letters.map(({ body }) => body), 301, 418],
])('the %s all differ, and fit the room that the screens give them', (_, texts, shortest, longest) => {
  // Comparing the offending texts with an empty list makes a failure print them, where a bare
  // count would not say which to change.
  expect(texts.filter(({ length }) => length < shortest || length > longest)).toEqual([]);
  expect(new Set(texts).size).toBe(texts.length);
});

test('a story has three or four sentences, and a letter three', () => {
  expect(stories.filter((story) => ![3, 4].includes(sentencesOf(story).length))).toEqual([]);
  expect(letters.filter(({ body }) => sentencesOf(body).length !== 3)).toEqual([]);
});
