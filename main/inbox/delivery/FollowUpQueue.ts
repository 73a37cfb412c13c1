import { INBOX_MAIL_MIN_SPACING_MS } from '#shared/balancing/inbox/pacing.ts';
import type { PendingFollowUp } from '#shared/inbox/followUp.ts';
import { isWaiting } from '#shared/math/isWaiting.ts';
import { INBOX_TEMPLATES_BY_ID } from '../templates/registry.ts';
import type { TemplateId } from '../templates/templateIds.ts';
import { attempt } from './attempt.ts';
import type { Mailroom } from './Mailroom.ts';

/** Each of these refers to the ones before it, so none overtakes an older one, whatever delay it drew. */
const DISCIPLINE_LETTERS: readonly string[] = ['mail-foqa-warning', 'mail-foqa-fine'] satisfies TemplateId[];

/** Each holds the program up for a moment, and a stranger's career may have thousands due. A player has a handful. */
const MOST_AT_ONCE = 50;

/** Releases queued mail as it falls due, spaced out so that a player back from a week away is not buried in it. */
export class FollowUpQueue {
  /** In memory only, so the first due mail of every launch arrives at once. */
  #lastDelayedMailAt = 0;

  firePending(mailroom: Mailroom): void {
    const { repos, now } = mailroom;
    let disciplineWaits = false;
    let tried = 0;
    for (const pending of repos.inbox.listPending()) {
      const isDiscipline = DISCIPLINE_LETTERS.includes(pending.templateId);
      if (isDiscipline && disciplineWaits) continue;
      const hasTurn = triggerMet(pending, now) && this.#hasTurn(pending, now);
      if (hasTurn && ++tried > MOST_AT_ONCE) return;
      const released = hasTurn && this.#release(mailroom, pending);
      if (isDiscipline && !released) disciplineWaits = true;
    }
  }

  /** Due or not, and without spacing. */
  fireAll(mailroom: Mailroom): void {
    for (const pending of mailroom.repos.inbox.listPending()) deliverFollowUp(mailroom, pending);
  }

  #hasTurn(pending: PendingFollowUp, now: number): boolean {
    return isPressing(pending) || !isWaiting(this.#lastDelayedMailAt, INBOX_MAIL_MIN_SPACING_MS, now);
  }

  #release(mailroom: Mailroom, pending: PendingFollowUp): boolean {
    const delivered = deliverFollowUp(mailroom, pending);
    if (delivered && !isPressing(pending)) this.#lastDelayedMailAt = mailroom.now;
    return delivered;
  }
}

function triggerMet({ trigger, createdAt }: PendingFollowUp, now: number): boolean {
  return trigger.kind === 'immediate' || (trigger.kind === 'delayMs' && !isWaiting(createdAt, trigger.ms, now));
}

function isPressing({ templateId }: PendingFollowUp): boolean {
  const priority = INBOX_TEMPLATES_BY_ID.get(templateId)?.priority;
  return priority === 'urgent' || priority === 'important';
}

/** One that is no longer eligible is dropped. One that fails stays queued for the next pass, and answers false. */
function deliverFollowUp(mailroom: Mailroom, { id, templateId, meta }: PendingFollowUp): boolean {
  return attempt(`follow-up ${templateId}`, () => {
    mailroom.deliverById(templateId, meta);
    mailroom.repos.inbox.deletePending(id);
    mailroom.changed = true;
  });
}
