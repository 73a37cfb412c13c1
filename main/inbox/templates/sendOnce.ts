import type { TemplateId } from './templateIds.ts';
import type { MetaOf } from './templateMeta.ts';

/**
 * The templates that write once about each cause, and the field of their meta that tells one cause from another. Saved
 * careers know by these fields what they have sent and what is still queued, so a row never changes.
 */
export const SEND_ONCE_KEYS = {
  'mail-performance-warning': 'joinedAt',
  'mail-contract-signed': 'joinedAt',
  'mail-airline-rating-choice': 'joinedAt',
  'mail-milestone': 'milestone',
  'mail-flight-debrief': 'flightLogId',
  'mail-schedule': 'generatedAt',
  'mail-rough-flight-review': 'flightLogId',
  'mail-greaser-recognition': 'flightLogId',
  'mail-fuel-performance': 'flightLogId',
  'mail-on-time-streak': 'flightLogId',
  'mail-employer-anniversary': 'key',
  'mail-flight-briefing': 'contractId',
  'mail-simbrief-briefing': 'activeFlightId',
  'mail-aircraft-purchased': 'key',
  'mail-charter-accepted': 'contractId',
  'mail-charter-deadline': 'contractId',
  'mail-checkride-briefing': 'contractId',
  'mail-charter-complete': 'flightLogId',
  'mail-special-thanks': 'flightLogId',
  'mail-offer-bonus': 'contractId',
  'mail-fanmail': 'flightLogId',
  'mail-complaint': 'flightLogId',
  'mail-eom': 'month',
  'mail-jumpseat': 'contractId',
  'mail-flight-restrictions': 'contractId',
  'mail-contract-negotiation': 'rankIndex',
  'news-weather-live': 'key',
  'news-hard-landing': 'flightLogId',
  'news-hours-milestone': 'hours',
  'news-first-airline': 'scope',
  'news-rank-captain': 'scope',
  'news-top-reputation': 'scope',
  'news-career-anniversary': 'key',
} as const satisfies { [Id in TemplateId]?: keyof MetaOf<Id> };

export type SendOnceId = keyof typeof SEND_ONCE_KEYS;
/** The part of the meta that names the cause. */
export type Cause<Id extends SendOnceId> = Record<(typeof SEND_ONCE_KEYS)[Id], string | number>;

/** What a letter must keep of the meta it was written from. Empty for a template that may repeat itself. */
export function causeIn(templateId: TemplateId, meta: object): object {
  const keys: { [Id in TemplateId]?: string } = SEND_ONCE_KEYS;
  return Object.fromEntries(Object.entries(meta).filter(([field]) => field === keys[templateId]));
}
