/*
 * Shapes for inspecting analytics: entries record what a signal carried and how it ended, and the
 * debug state lists them beside the current settings.
 */
import type { AnalyticsDimensions } from './analyticsEvent.ts';

/** One attempt to send a signal. */
export interface AnalyticsLogEntry {
  at: number;
  type: string;
  payload: AnalyticsDimensions;
  outcome: 'sent' | 'suppressed' | 'rejected' | 'failed';
  detail: string | null;
}

export interface AnalyticsDebugState {
  appId: string;
  installId: string;
  consented: boolean;
  testMode: boolean;
  /** Newest first. */
  recent: AnalyticsLogEntry[];
}
