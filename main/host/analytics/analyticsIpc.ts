import { z } from 'zod';
import { handle } from '#main/platform/handle.ts';
import { ANALYTICS_EVENT_TYPES } from '#shared/analytics/analyticsEvent.ts';
import type { AnalyticsService } from './AnalyticsService.ts';
import { sampleEvent } from './sampleEvent.ts';

// Any type passes here, so that the service can log an undeclared one as rejected.
const signal = z.object({
  type: z.string(),
  dimensions: z.record(z.string(), z.union([z.string(), z.number(), z.boolean()])),
});

export function registerAnalyticsIpc(analytics: AnalyticsService): void {
  handle('analytics:track', [signal], (event) => analytics.track(event));
  handle('analytics:debug-state', [], () => analytics.debugState());
  handle('analytics:debug-send', [z.enum(ANALYTICS_EVENT_TYPES)], (type) => analytics.track(sampleEvent(type)));
}
