/*
 * Uses a request that never settles, so only the passing of a microtask can end the sharing.
 */
import { expect, test } from 'vitest';
import { sharedRequest } from './sharedRequest.ts';

test('callers of one instant share a request, and a later one gets its own even while that is unanswered', async () => {
  const ask = sharedRequest(() => new Promise(() => {}));
  const first = ask();
  expect(ask()).toBe(first);
  await Promise.resolve();
  expect(ask()).not.toBe(first);
});
