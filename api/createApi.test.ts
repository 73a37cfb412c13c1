/*
 * Runs createApi over a stub transport to pin the two places where it changes what passes through:
 * the record built around the check ride's flag, and the text of a failed request.
 */
import { expect, test, vi } from 'vitest';
import { createApi } from './createApi.ts';

const FACTS = { platform: 'linux', windowControls: false };

test('a staged check ride sends its verdict as a record', async () => {
  const request = vi.fn(async () => undefined);
  const api = createApi({ request, subscribe: () => () => {} }, FACTS);
  await api.debug.checkride(true);
  expect(request).toHaveBeenCalledWith('debug:checkride', [{ passed: true }]);
});

// The first case loses Electron's wrapper and keeps its inner line break. The second stays whole,
// because WRAPPER wants "Error:" straight after the channel and finds "TypeError:". The third has
// no wrapper and is only trimmed.
test.each([
  [new Error("Error invoking remote method 'pilot:resign': Error: Not now.\nLater. "), 'Not now.\nLater.'],
  [new Error("Error invoking remote method 'a:b': TypeError: x"), "Error invoking remote method 'a:b': TypeError: x"],
  ['  plain text ', 'plain text'],
])('a failed request is reduced to its own sentence (%#)', async (failure, sentence) => {
  const api = createApi({ request: () => Promise.reject(failure), subscribe: () => () => {} }, FACTS);
  await expect(api.pilot.resign()).rejects.toHaveProperty('message', sentence);
});
