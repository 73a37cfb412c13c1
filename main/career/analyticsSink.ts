import { afterCommit } from '#main/store/commitScope.ts';
import type { AnalyticsEvent } from '#shared/analytics/analyticsEvent.ts';

type AnalyticsSink = (event: AnalyticsEvent) => void;

let sink: AnalyticsSink | null = null;

export function setAnalyticsSink(next: AnalyticsSink | null): void {
  sink = next;
}

/** Events reported before start-up has installed the sink, or after shutdown has cleared it, go nowhere. */
export function trackAnalytics(event: AnalyticsEvent): void {
  afterCommit(() => sink?.(event));
}
