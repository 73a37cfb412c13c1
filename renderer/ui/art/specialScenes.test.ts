/*
 * Checks the pictures of special jobs through the public lookup, over the whole route table.
 */
import { expect, test } from 'vitest';
import { SPECIAL_ROUTES } from '#shared/flights/specials/tables/specialRoutes.ts';
import { isWellFormed } from './isWellFormed.ts';
import { findSpecialImage } from './specialScenes.ts';

test('every special job has two well-formed pictures of its own, and no other id has any', () => {
  const pictures = SPECIAL_ROUTES.flatMap(({ id }) =>
    (['request', 'thanks'] as const).map((kind) => ({ name: `${id} ${kind}`, url: findSpecialImage(id, kind) })),
  );
  // Compares names and not URLs, so a failure tells which pictures are malformed.
  expect(pictures.filter(({ url }) => !isWellFormed(url)).map(({ name }) => name)).toEqual([]);
  // A set drops duplicates, so one shared picture makes the count fall short.
  expect(new Set(pictures.map(({ url }) => url)).size).toBe(SPECIAL_ROUTES.length * 2);
  expect(findSpecialImage('PARO', 'thanks')).toBe(findSpecialImage('paro', 'thanks'));
  // `constructor` is a key that plain objects inherit; it must not count as a job.
  expect(['atlantis', 'constructor', ''].map((id) => findSpecialImage(id, 'request'))).toEqual([null, null, null]);
}, 30_000);
