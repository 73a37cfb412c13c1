import type { Mailroom } from '#main/inbox/delivery/Mailroom.ts';
import type { TemplateId } from '#main/inbox/templates/templateIds.ts';
import { isAnswered } from '#shared/inbox/answering.ts';

const QUESTIONS: readonly TemplateId[] = ['mail-schedule-swap', 'mail-contract-negotiation'];
const HELD_BACK: readonly TemplateId[] = ['mail-schedule-swap', 'mail-performance-warning'];

/** With the job go its questions about roster and pay, and whatever about them is still in the post. */
export function withdrawJobLetters(mailroom: Mailroom): void {
  const { inbox } = mailroom.repos;
  for (const { id } of HELD_BACK.flatMap((templateId) => mailroom.queued(templateId))) inbox.deletePending(id);
  for (const question of QUESTIONS.flatMap((templateId) => mailroom.liveMail(templateId))) {
    if (isAnswered(question)) continue;
    inbox.setStatus(question.id, 'archived');
    inbox.archive(question.id, mailroom.now);
    mailroom.changed = true;
  }
}
