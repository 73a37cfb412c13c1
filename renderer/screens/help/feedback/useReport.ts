/*
 * Keeps the state of one feedback report and sends it. Errors are worked out on every render but
 * withheld until the first attempt. An attempt that passes the checks ends in onSent or in a
 * failure text, and the draft is kept on failure so it can be sent again.
 */
import { useState } from 'react';
import { feedbackApi } from '#renderer/data/clients.ts';
import { errorMessage } from '#shared/errorMessage.ts';
import type { FeedbackResult, FeedbackSubmission } from '#shared/feedback/feedback.ts';
import { type Draft, draftErrors, toSubmission } from './draft.ts';
import { type FeedbackKind, FORM_TEXTS } from './formTexts.ts';

/**
 * Turns a rejected call into a failed result, so `send` needs only one path for failures and still
 * gets to clear its sending flag.
 */
async function deliver(submission: FeedbackSubmission, clientId: string): Promise<FeedbackResult> {
  try {
    return await feedbackApi.send(submission, clientId);
  } catch (error) {
    console.warn('[feedback] not sent:', errorMessage(error));
    return { status: 'failed', message: 'Could not reach the server. Check your connection and try again.' };
  }
}

/** One report, from blank to sent. Every attempt carries the same id, so that the service can drop repeats. */
export function useReport(kind: FeedbackKind, onSent: () => void) {
  const [clientId] = useState(() => crypto.randomUUID());
  const [draft, setDraft] = useState<Draft>({
    topic: FORM_TEXTS[kind].categories[0].id,
    summary: '',
    detail: '',
    email: '',
  });
  const [touched, setTouched] = useState(false);
  const [sending, setSending] = useState(false);
  const [failure, setFailure] = useState<string | null>(null);
  const errors = draftErrors(draft);

  async function send(): Promise<void> {
    // Set before the checks, so that an attempt they stop still brings the errors into view.
    setTouched(true);
    if (errors.detail || errors.email || sending) return;
    setSending(true);
    setFailure(null);
    const result = await deliver(toSubmission(kind, draft), clientId);
    setSending(false);
    if (result.status === 'sent') onSent();
    else setFailure(result.message);
  }

  // Merges into the latest draft, so two edits made before a render do not undo each other.
  const edit = (changed: Partial<Draft>) => setDraft((current) => ({ ...current, ...changed }));
  return { draft, edit, errors: touched ? errors : null, sending, failure, send };
}
