/*
 * Fires one event repeatedly under a mocked clock and random source, to show that chance and
 * cooldown both gate its story.
 */
import { expect, it, vi } from 'vitest';
import { DAY_MS } from '#shared/math/durations.ts';
import { startInboxCareer } from '../testing/InboxCareer.ts';

it('lets an event bring its story by chance, outside the pacing but not inside its cooldown', async () => {
  const { app } = await startInboxCareer();
  const storiesAfterPurchase = (draw: number, waitMs = 0) => {
    vi.setSystemTime(Date.now() + waitMs);
    vi.mocked(Math.random).mockReturnValue(draw);
    app.inbox.onGameEvent('aircraftPurchased');
    return app.inbox.list('news').filter(({ templateId }) => templateId === 'news-t-used-turnover').length;
  };

  // The draw must lie below the chance, so 0.4 fails and 0.39 passes.
  expect(storiesAfterPurchase(0.4)).toBe(0);
  expect(app.shell.pushed('inbox:changed')).toEqual([]);
  expect(storiesAfterPurchase(0.39)).toBe(1);
  // A draw of 0 passes any chance above zero, so only the cooldown can hold the story back: one
  // millisecond short of 14 days it does, and at 14 days it no longer does.
  expect(storiesAfterPurchase(0, 14 * DAY_MS - 1)).toBe(1);
  expect(storiesAfterPurchase(0, 1)).toBe(2);
});
