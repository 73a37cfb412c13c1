/**
 * Plain data shapes for player feedback, crash reports and a send's outcome.
 */
export interface FeedbackSubmission {
  type: 'bug' | 'feature';
  message: string;
  topic: string;
  email?: string;
  /** Whether the player wants to hear back. */
  notify?: boolean;
}

export interface CrashReportInput {
  message: string;
  stack: string | null;
  componentStack: string | null;
  clientId: string;
}

/**
 * Narrow on `status` first: only a failure carries `message`.
 */
export type FeedbackResult = { status: 'sent' } | { status: 'failed'; message: string };
