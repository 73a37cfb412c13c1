/*
 * Turns the raw fields of the form into error texts and into the submission to send. Both trim for
 * themselves, so the draft can keep what was typed.
 */
import type { FeedbackSubmission } from '#shared/feedback/feedback.ts';
import type { FeedbackKind } from './formTexts.ts';

/** The form's fields as typed. */
export interface Draft {
  topic: string;
  summary: string;
  detail: string;
  email: string;
}

const MIN_DETAIL_LENGTH = 10;
const EMAIL_RE = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;

export function draftErrors(draft: Draft): { detail: string | null; email: string | null } {
  const email = draft.email.trim();
  return {
    detail:
      draft.detail.trim().length < MIN_DETAIL_LENGTH
        ? `Add a little more detail (${MIN_DETAIL_LENGTH}+ characters).`
        : null,
    email: email === '' || EMAIL_RE.test(email) ? null : 'Enter a valid email address.',
  };
}

function composeMessage(summary: string, detail: string): string {
  // Blank parts are dropped, so without a summary the message is the detail alone, with no empty
  // lines before it.
  return [summary.trim(), detail.trim()].filter(Boolean).join('\n\n');
}

export function toSubmission(type: FeedbackKind, draft: Draft): FeedbackSubmission {
  const email = draft.email.trim();
  const message = composeMessage(draft.summary, draft.detail);
  // A blank email spreads no key at all, and `notify` is true only when there is an address to
  // reply to.
  return { type, message, topic: draft.topic, ...(email && { email }), notify: email !== '' };
}
