/*
 * Binds the debug channels, and the one that inserts a sample logbook flight, to the functions
 * that do the work. Each channel lists zod schemas for its arguments, and the handlers add the
 * repositories where the function needs them.
 */
import { z } from 'zod';
import { handle } from '#main/platform/handle.ts';
import type { Repositories } from '#main/store/repositories.ts';
import { debugInfo } from './debugInfo.ts';
import { grantRating, ratingGroupsNotHeld } from './debugRatings.ts';
import { insertSampleFlight } from './sampleFlight.ts';
import { stageCheckride } from './stageCheckride.ts';
import { stagePositioning } from './stagePositioning.ts';

/**
 * The payer's name may be left out or null, and stagePositioning turns a missing one into null.
 */
const trip = z.object({
  fromIcao: z.string(),
  toIcao: z.string(),
  coverage: z.enum(['airline', 'client', 'self']),
  payerName: z.string().nullish(),
});

/** Ways to reach screens and states that otherwise take hours of flying. A release build answers none of them. */
export function registerDebugIpc(repos: Repositories): void {
  handle('debug:checkride', [z.object({ passed: z.boolean() })], ({ passed }) => stageCheckride(repos, passed));
  handle('debug:positioning', [trip], (input) => stagePositioning(repos, input));
  handle('debug:rating-groups', [], () => ratingGroupsNotHeld(repos));
  handle('debug:grant-rating', [z.string()], (groupKey) => grantRating(repos, groupKey));
  handle('debug:info', [], debugInfo);
  handle('debug:ping', [], () => Date.now());
  handle('logbook:insert-sample', [], () => insertSampleFlight(repos));
}
