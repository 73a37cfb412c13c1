/*
 * Reads, changes and answers the player's mail and news, and turns career events and passing time
 * into new items. Work that can deliver something runs inside #operate, with a Mailroom made for
 * that one call, and #announce passes delivered items on to the page and the desktop. Hooks such
 * as onGameEvent go through #respond, which keeps a failing rule from failing the caller, while
 * act and sync use #operate directly. All calls share one follow-up queue.
 */
import { regenerateScheduleForCurrentAirline } from '#main/career/airlines/buildSchedule.ts';
import type { CareerInbox, CrewLetters } from '#main/career/ports.ts';
import type { Broadcast } from '#main/platform/broadcast.ts';
import { afterCommit, commitScope } from '#main/store/commitScope.ts';
import type { Repositories } from '#main/store/repositories.ts';
import type { OwnedAircraft } from '#shared/aircraft/ownedAircraft.ts';
import { errorMessage } from '#shared/errorMessage.ts';
import type { GameEvent } from '#shared/inbox/gameEvent.ts';
import type { InboxActOptions, InboxActResult } from '#shared/inbox/inboxAction.ts';
import type { InboxChannel, InboxItem, UnreadCounts } from '#shared/inbox/inboxItem.ts';
import type { AircraftSale } from '#shared/market/aircraftShop.ts';
import type { CheckrideBriefingMeta } from '#shared/ratings/checkridePlan.ts';
import { answerItem } from './answers/answerItem.ts';
import { attempt } from './delivery/attempt.ts';
import { FollowUpQueue } from './delivery/FollowUpQueue.ts';
import { expireItems, prune } from './delivery/housekeeping.ts';
import { Mailroom } from './delivery/Mailroom.ts';
import { deliverTriggered, generateAmbient } from './delivery/unprompted.ts';
import { replyToApplication } from './rules/employment/signing.ts';
import { deliverPurchaseMail, deliverSaleMail, maybeDeliverFinance } from './rules/finance.ts';
import { maybeDeliverDispatch } from './rules/flight/dispatch.ts';
import { onboard } from './rules/onboarding.ts';
import type { Rule } from './rules/rule.ts';
import { applyRule } from './rules/rule.ts';
import { ACCEPTED_FLIGHT_RULES, EVENT_RULES, SYNC_RULES } from './rules/ruleLists.ts';
import { deliverWeatherStory, findWeatherStory } from './rules/weatherNews.ts';
import { spawnSample } from './samples/spawnSample.ts';
import type { TemplateId } from './templates/templateIds.ts';
import type { MetaOf } from './templates/templateMeta.ts';

interface MailNotifier {
  push(source: 'mail', title: string, body: string): void;
}

/** The player's mail and news: what the page reads and answers, and what the career wakes when something happens. */
export class InboxService implements CareerInbox {
  readonly #repos: Repositories;
  readonly #broadcast: Broadcast;
  readonly #notifier: MailNotifier | undefined;
  readonly #followUps = new FollowUpQueue();

  constructor(repos: Repositories, broadcast: Broadcast, notifier?: MailNotifier) {
    this.#repos = repos;
    this.#broadcast = broadcast;
    this.#notifier = notifier;
  }

  list(channel: InboxChannel | null = null): InboxItem[] {
    return this.#repos.inbox.list(channel);
  }

  listArchived(channel: InboxChannel): InboxItem[] {
    return this.#repos.inbox.listArchived(channel);
  }

  get(id: string): InboxItem | null {
    return this.#repos.inbox.get(id);
  }

  unreadCounts(): UnreadCounts {
    return this.#repos.inbox.unreadCounts();
  }

  markRead(id: string): void {
    this.markReadMany([id]);
  }

  markReadMany(ids: readonly string[]): void {
    // An empty list writes nothing and does not tell the page.
    if (ids.length === 0) return;
    this.#repos.inbox.markReadMany(ids, Date.now());
    this.#emitChanged();
  }

  archive(id: string): void {
    this.#repos.inbox.archive(id, Date.now());
    this.#emitChanged();
  }

  unarchive(id: string): void {
    this.#repos.inbox.unarchive(id);
    this.#emitChanged();
  }

  delete(id: string): void {
    this.#repos.inbox.deleteItem(id, Date.now());
    this.#emitChanged();
  }

  setPinned(id: string, pinned: boolean): void {
    // A pin is stored as the time it was set, and null takes it off.
    this.#repos.inbox.setPinned(id, pinned ? Date.now() : null);
    this.#emitChanged();
  }

  act(itemId: string, actionId: string, options: InboxActOptions = {}): InboxActResult {
    // Read before and after the answer, because the answer itself may change the employer.
    const employer = () => this.#repos.pilot.get()?.currentAirlineId;
    const employerBefore = employer();
    const { result, effects } = this.#operate((mailroom) => answerItem(mailroom, itemId, actionId, options));
    // These steps wait until the answer's own work is finished. Each event opens a mailroom of its
    // own, so one answer can send the page several change notices.
    if (effects.some(({ type }) => type === 'regenerateSchedule')) {
      regenerateScheduleForCurrentAirline(this.#repos);
      this.onGameEvent('scheduleChanged');
    }
    if (employer() !== employerBefore) this.onGameEvent('airlineChanged');
    return result;
  }

  /** One pass of everything that time brings. The weather story follows later, when its request has answered. */
  sync(): void {
    this.#operate((mailroom) => {
      // Expiry runs before this pass delivers anything and pruning after it, so pruning sees the
      // new items too.
      expireItems(mailroom);
      commitScope(() => applyRule(mailroom, onboard));
      this.#followUps.firePending(mailroom);
      // A scope for each rule keeps the writes of one apart from those of the next.
      for (const rule of SYNC_RULES) commitScope(() => applyRule(mailroom, rule));
      prune(mailroom);
    });
    // Not awaited, so a rejection could not reach the caller of sync; it is caught here and ends
    // in a warning.
    this.#maybeDeliverWeatherNews().catch((error) =>
      console.warn('[inbox] weather dispatch dropped:', errorMessage(error)),
    );
  }

  onGameEvent(event: GameEvent): void {
    // Queued follow-ups get their turn before the letters that the event triggers, and the event's
    // own rules run last.
    this.#respond(event, [
      (mailroom) => this.#followUps.firePending(mailroom),
      (mailroom) => deliverTriggered(mailroom, event),
      ...EVENT_RULES[event],
    ]);
  }

  onFlightAccepted(): void {
    this.#respond('accepted-flight mail', ACCEPTED_FLIGHT_RULES);
  }

  onSimBriefFiled(): void {
    this.#respond('dispatch mail', [maybeDeliverDispatch]);
  }

  onCheckrideAccepted(meta: CheckrideBriefingMeta): void {
    this.#respond('check-ride briefing', [(mailroom) => mailroom.deliverOnce('mail-checkride-briefing', meta)]);
  }

  onAircraftBought(owned: OwnedAircraft): void {
    this.#respond('purchase mail', [(mailroom) => deliverPurchaseMail(mailroom, owned), maybeDeliverFinance]);
  }

  onAircraftSold(sale: AircraftSale): void {
    this.#respond('sale mail', [(mailroom) => deliverSaleMail(mailroom, sale)]);
  }

  /**
   * Does not go through #respond, so an error reaches the caller. The result is the id of the
   * reply, or null when there is none.
   */
  onAirlineApplication(airlineId: number, outcome: 'offer' | 'rejected' = 'offer'): string | null {
    return this.#operate((mailroom) => replyToApplication(mailroom, airlineId, outcome))?.id ?? null;
  }

  /** Delivers whenever asked: a caller that wants a mail sent only once keeps that record itself. */
  deliverSystemMail<Id extends TemplateId>(templateId: Id, meta: Partial<MetaOf<Id>>): void {
    this.#respond(templateId, [(mailroom) => mailroom.deliverById(templateId, meta)]);
  }

  deliverCrewMail<Id extends keyof CrewLetters>(templateId: Id, meta: CrewLetters[Id]): void {
    this.#respond(templateId, [(mailroom) => mailroom.deliverById(templateId, meta)]);
  }

  withinCrewMailCooldown(templateId: keyof CrewLetters, cooldownMs: number): boolean {
    return this.#operate((mailroom) => mailroom.withinCooldown(templateId, cooldownMs));
  }

  spawnFromTemplate(templateId: string): InboxItem | null {
    return this.#operate((mailroom) => spawnSample(mailroom, templateId));
  }

  firePendingNow(): void {
    this.#operate((mailroom) => {
      this.#followUps.fireAll(mailroom);
      // Set by hand, so the page is told to read again even if nothing fired.
      mailroom.changed = true;
    });
  }

  generateAmbientNow(): boolean {
    return this.#operate(generateAmbient);
  }

  clear(): void {
    this.#repos.inbox.deleteAll();
    this.#emitChanged();
  }

  async #maybeDeliverWeatherNews(): Promise<void> {
    // #operate returns as soon as it has the promise, so it has already looked at its change flag
    // when the story is found. Delivery therefore needs a second #operate, which also takes a
    // fresh time.
    const story = await this.#operate(findWeatherStory);
    if (story) this.#operate((mailroom) => deliverWeatherStory(mailroom, story));
  }

  /** The flight, purchase or signing that these rules answer has happened, so none of them may fail its request. */
  #respond(occasion: string, rules: readonly Rule[]): void {
    this.#operate((mailroom) => {
      // Each rule is attempted alone. If the debrief letter throws on flightCompleted, the failure
      // is logged and the charter letter still goes out.
      for (const rule of rules) attempt(occasion, () => applyRule(mailroom, rule));
    });
  }

  /** However many items the work delivers, the page hears of a change once. */
  #operate<T>(work: (mailroom: Mailroom) => T): T {
    // The time is taken once, so all rules in this call work with the same moment.
    const mailroom = new Mailroom(this.#repos, Date.now(), (item) => this.#announce(item));
    try {
      return work(mailroom);
    } finally {
      // Runs on a throw as well, so a change flagged before the failure is still announced. The
      // work must flag its changes before it returns: one flagged later, behind a promise, goes
      // unnoticed.
      if (mailroom.changed) this.#emitChanged();
    }
  }

  #announce(item: InboxItem): void {
    this.#broadcast('inbox:delivered', item);
    // News stays off the desktop. An empty sender is shown as 'New mail', and without a notifier
    // this step does nothing.
    if (item.channel === 'mail') this.#notifier?.push('mail', item.sender || 'New mail', item.subject);
  }

  #emitChanged(): void {
    // Held until the commit, so that a page that reads the inbox on hearing this finds the stored
    // change.
    afterCommit(() => this.#broadcast('inbox:changed'));
  }
}
