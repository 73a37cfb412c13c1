import type { OccMessage, OccSnapshot } from '#shared/occ/occSnapshot.ts';
import { isUnread } from './consoleStatus.ts';

/** What the console remembers of one leg: what was acknowledged, first seen and announced, by message id. */
export class LegMemory {
  readonly contractId: string | null;
  /** Outlasts the condition clearing and returning, unlike the other two. */
  readonly statuses = new Map<string, 'acknowledged'>();
  #firstSeen = new Map<string, number>();
  #announced = new Set<string>();

  constructor(contractId: string | null) {
    this.contractId = contractId;
  }

  /** Notes the messages that have come up, and forgets those that have cleared. */
  stampArrivals({ messages, computedAt }: OccSnapshot): void {
    this.#firstSeen = new Map(messages.map(({ id }) => [id, this.#firstSeen.get(id) ?? computedAt]));
  }

  /** A message with no moment of its own shows when it first appeared, not the time of the latest derivation. */
  withFirstSeenTimes(snapshot: OccSnapshot): OccSnapshot {
    const { computedAt } = snapshot;
    const messages = snapshot.messages.map((message) =>
      message.occurredAt === computedAt
        ? { ...message, occurredAt: this.#firstSeen.get(message.id) ?? computedAt }
        : message,
    );
    return { ...snapshot, messages };
  }

  /** The unread messages that were not unread at the previous call. */
  takeFresh(messages: readonly OccMessage[]): OccMessage[] {
    const live = messages.filter(isUnread);
    const fresh = live.filter(({ id }) => !this.#announced.has(id));
    this.#announced = new Set(live.map(({ id }) => id));
    return fresh;
  }
}
