/*
 * Each case is the expected phrase itself: the test strips its article and asks for it back.
 */
import { expect, it } from 'vitest';
import { withArticle } from './withArticle.ts';

it.each(['an Airbus A320', 'an A320', 'an SF34', 'an MD11', 'a Saab 340', 'a B738', 'a C172', 'a KODIAK'])(
  '%s',
  (words) => {
    expect(withArticle(words.slice(words.indexOf(' ') + 1))).toBe(words);
  },
);
