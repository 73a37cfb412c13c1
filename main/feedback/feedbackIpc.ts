/*
 * Offers the feedback functions on three channels. Written reports go to sendFeedback as they
 * arrive, while a crash is first turned into a bug report whose text has the home folder taken
 * out. Both therefore share the same sending and failure handling.
 */
import { z } from 'zod';
import { handle } from '#main/platform/handle.ts';
import { desktop } from '#main/platform/shell.ts';
import { buildCrashReport } from './crashReport.ts';
import { feedbackConfigured, sendFeedback } from './sendFeedback.ts';

const submission = z.object({
  type: z.enum(['bug', 'feature']),
  message: z.string(),
  topic: z.string(),
  email: z.string().optional(),
  notify: z.boolean().optional(),
});

const crash = z.object({
  message: z.string(),
  stack: z.string().nullable(),
  componentStack: z.string().nullable(),
  clientId: z.string(),
});

export function registerFeedbackIpc(): void {
  handle('feedback:configured', [], feedbackConfigured);
  // When the second argument is left out, sendFeedback makes an id of its own.
  handle('feedback:send', [submission, z.string().optional()], sendFeedback);
  handle('feedback:send-crash', [crash], (report) =>
    sendFeedback(
      { type: 'bug', topic: 'renderer-crash', message: buildCrashReport(report, desktop().homeDir) },
      report.clientId,
    ),
  );
}
