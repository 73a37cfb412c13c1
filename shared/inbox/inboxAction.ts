import type { TransactionCategory } from '#shared/finance/transaction.ts';
import type { FlightOffer } from '#shared/flights/flightOffer.ts';
import type { Deeplink } from '#shared/navigation.ts';
import type { FollowUpTrigger } from './followUp.ts';

/** What a mail may do to the career. Templates only declare effects; the inbox engine applies them. */
export type InboxEffect =
  | { type: 'money'; amount: number; category: TransactionCategory; description: string }
  | { type: 'reputation'; delta: number }
  | { type: 'airlineTerminate'; airlineId: number; when: FollowUpTrigger }
  | { type: 'scheduleFollowUp'; templateId: string; when: FollowUpTrigger; condition?: string }
  | { type: 'flightOffer'; offer: FlightOffer }
  | { type: 'regenerateSchedule' }
  | { type: 'renegotiateContract' }
  | { type: 'usedMarketShift'; pct: number; durationMs: number };

export type InboxActionKind = 'deeplink' | 'external' | 'effect' | 'acknowledge' | 'dismiss';

/** An answer or a link under a mail. */
export interface InboxAction {
  /** Unique within the item. */
  id: string;
  label: string;
  kind: InboxActionKind;
  deeplink?: Deeplink;
  url?: string;
  effects?: InboxEffect[];
  consequenceText?: string;
}

export interface InboxActOptions {
  /** The player agreed to hand back a flight still in briefing in order to take the offered one. */
  parkBriefing?: boolean;
}

export interface InboxActResult {
  navigate?: Deeplink;
}
