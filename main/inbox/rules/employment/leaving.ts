import type { Mailroom } from '#main/inbox/delivery/Mailroom.ts';
import type { TemplateId } from '#main/inbox/templates/templateIds.ts';
import { isAnswered } from '#shared/inbox/answering.ts';

const OPEN_LETTERS: readonly TemplateId[] = ['mail-schedule-swap', 'mail-contract-negotiation', 'mail-termination'];
const HELD_BACK: readonly TemplateId[] = ['mail-schedule-swap', 'mail-performance-warning'];

/** With the job go its letters that an answer would act on, filed or not, and whatever of it is still in the post. */
export function withdrawJobLetters(mailroom: Mailroom): void {
  const { inbox } = mailroom.repos;
  for (const { id } of HELD_BACK.flatMap((templateId) => mailroom.queued(templateId))) inbox.deletePending(id);
  for (const letter of OPEN_LETTERS.flatMap((templateId) => inbox.listByTemplate(templateId))) {
    if (isAnswered(letter)) continue;
    inbox.setStatus(letter.id, 'archived');
    inbox.archive(letter.id, mailroom.now);
    mailroom.changed = true;
  }
}
