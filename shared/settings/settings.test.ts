/*
 * Checks which keys the page may write, without and with debug tools, including a name that every
 * object inherits and a key that is not text.
 */
import { expect, test } from 'vitest';
import { rendererMayWriteSetting } from './settings.ts';

test.each([
  ['display.theme', true, true],
  ['tutorial.seen_steps', true, true],
  ['charter.refreshes', false, true],
  ['world_data_version', false, false],
  ['constructor', false, false],
  [7, false, false],
])('the page writing %s: %s in a release build, %s in development', (key, release, development) => {
  expect([false, true].map((debugTools) => rendererMayWriteSetting(key, debugTools))).toEqual([release, development]);
});
