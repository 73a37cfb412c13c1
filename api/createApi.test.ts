import { expect, test, vi } from 'vitest';
import { createApi } from './createApi.ts';

test('a staged check ride sends its verdict as a record', async () => {
  const request = vi.fn(async () => undefined);
  const api = createApi({ request, subscribe: () => () => {} }, { platform: 'linux', windowControls: false });
  await api.debug.checkride(true);
  expect(request).toHaveBeenCalledWith('debug:checkride', [{ passed: true }]);
});
