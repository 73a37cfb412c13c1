import { afterCommit, commitScope } from '#main/store/commitScope.ts';
import type { Repositories } from '#main/store/repositories.ts';
import { INBOX_MAIL_DELAYS } from '#shared/balancing/inbox/pacing.ts';
import type { PendingFollowUp } from '#shared/inbox/followUp.ts';
import type { InboxItem } from '#shared/inbox/inboxItem.ts';
import { randomBetween } from '#shared/random/Rng.ts';
import { applyEffect } from '../answers/applyEffect.ts';
import { INBOX_TEMPLATES_BY_ID } from '../templates/registry.ts';
import { type Cause, SEND_ONCE_KEYS, type SendOnceId } from '../templates/sendOnce.ts';
import type { InboxTemplate } from '../templates/template.ts';
import type { TemplateContext } from '../templates/templateContext.ts';
import type { TemplateId } from '../templates/templateIds.ts';
import type { MetaOf } from '../templates/templateMeta.ts';
import { buildContext } from './buildContext.ts';
import { composeItem } from './composeItem.ts';
import { enqueuePending } from './enqueuePending.ts';

type RepeatableId = Exclude<TemplateId, SendOnceId>;

/**
 * Delivers and queues mail for one operation of the inbox, all of it dated `now`. It keeps no memory of its own: what
 * was sent before is read from the stored items, by the cause in their meta.
 */
export class Mailroom {
  readonly repos: Repositories;
  readonly now: number;
  /** Whether the page has to be told when the operation ends. */
  changed = false;
  readonly #announce: (item: InboxItem) => void;

  constructor(repos: Repositories, now: number, announce: (item: InboxItem) => void) {
    this.repos = repos;
    this.now = now;
    this.#announce = announce;
  }

  context(meta?: object): TemplateContext | null {
    return buildContext(this.repos, this.now, meta);
  }

  /** Stores the item together with its arrival effects. Judges neither eligibility nor cooldown. */
  deliver(template: InboxTemplate, ctx: TemplateContext): InboxItem {
    const built = template.build(ctx);
    const item = composeItem(template, built, ctx);
    commitScope(() => {
      this.repos.inbox.insert(item);
      afterCommit(() => this.#announce(item));
      for (const effect of built.effectsOnArrival ?? []) applyEffect(this.repos, effect, item, this.now);
    });
    this.changed = true;
    return item;
  }

  /** For an id that comes from storage or another area. Null when it names no template, or one that is not eligible. */
  deliverById(templateId: string, meta: object): InboxItem | null {
    const template = INBOX_TEMPLATES_BY_ID.get(templateId);
    const ctx = template && this.context(meta);
    return ctx && template.isEligible(ctx) ? this.deliver(template, ctx) : null;
  }

  deliverWithMeta<Id extends RepeatableId>(templateId: Id, meta: MetaOf<Id>): InboxItem | null {
    return this.deliverById(templateId, meta);
  }

  /** Delivers unless the template has written about the same cause before. */
  deliverOnce<Id extends SendOnceId>(templateId: Id, meta: MetaOf<Id> & Cause<Id>): InboxItem | null {
    return this.wasDelivered(templateId, meta) ? null : this.deliverById(templateId, meta);
  }

  /** Holds the mail back for a time within its delay band. It is judged and written when it falls due. */
  enqueueMailDelayed<Id extends RepeatableId>(templateId: Id, meta: MetaOf<Id>): void {
    this.#holdBack(templateId, meta);
  }

  /** Queues unless the template has written about the same cause before, or is waiting to. */
  enqueueOnce<Id extends SendOnceId>(templateId: Id, meta: MetaOf<Id> & Cause<Id>): void {
    if (!this.mailExists(templateId, meta)) this.#holdBack(templateId, meta);
  }

  /** Delivered, or still waiting in the queue. */
  mailExists<Id extends SendOnceId>(templateId: Id, cause: Cause<Id>): boolean {
    const key = SEND_ONCE_KEYS[templateId];
    return this.wasDelivered(templateId, cause) || this.queued(templateId).some(({ meta }) => meta[key] === cause[key]);
  }

  /** Filed and deleted items count; a dismissed one does not. */
  wasDelivered<Id extends SendOnceId>(templateId: Id, cause: Cause<Id>): boolean {
    const key = SEND_ONCE_KEYS[templateId];
    return this.repos.inbox.existsByMeta(templateId, `$.${key}`, cause[key]);
  }

  queued(templateId: TemplateId): PendingFollowUp[] {
    return this.repos.inbox.listPending().filter((pending) => pending.templateId === templateId);
  }

  /** The template's mail that is neither filed nor deleted. */
  liveMail(templateId: TemplateId): InboxItem[] {
    return this.repos.inbox.list('mail').filter((item) => item.templateId === templateId);
  }

  withinCooldown(templateId: string, cooldownMs: number): boolean {
    const last = this.repos.inbox.lastDeliveredAt(templateId, this.now);
    return last !== null && this.now - last < cooldownMs;
  }

  #holdBack(templateId: TemplateId, meta: object): void {
    const band = INBOX_MAIL_DELAYS[templateId];
    if (!band) {
      this.deliverById(templateId, meta);
      return;
    }
    const trigger = { kind: 'delayMs', ms: randomBetween(band.min, band.max) } as const;
    enqueuePending(this.repos, { templateId, trigger, condition: null, meta: { ...meta }, createdAt: this.now });
    this.changed = true;
  }
}
