import { INBOX_ANNIVERSARY_DAYS, INBOX_CAREER_ANNIVERSARY_YEARS } from '#shared/balancing/inbox/milestones.ts';
import { DAY_MS } from '#shared/math/durations.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import type { Mailroom } from '../delivery/Mailroom.ts';
import { airlineNameOf } from './lookups.ts';

// Only the highest mark reached is sent: a player away for three months gets one letter, not two.

export function reconcileAnniversary(mailroom: Mailroom, { currentAirlineId, airlineJoinedAt }: Pilot): void {
  if (currentAirlineId === null || airlineJoinedAt === null) return;
  const days = INBOX_ANNIVERSARY_DAYS.findLast((mark) => mailroom.now - airlineJoinedAt >= mark * DAY_MS);
  if (!days || wasSentSince(mailroom, 'mail-employer-anniversary', airlineJoinedAt + days * DAY_MS)) return;
  const airlineName = airlineNameOf(mailroom.repos, currentAirlineId);
  mailroom.deliverOnce('mail-employer-anniversary', { days, airlineName, key: `${airlineJoinedAt}:${days}` });
}

export function reconcileCareerAnniversary(mailroom: Mailroom, { createdAt }: Pilot): void {
  const years = INBOX_CAREER_ANNIVERSARY_YEARS.findLast((mark) => mailroom.now - createdAt >= mark * 365 * DAY_MS);
  if (!years || wasSentSince(mailroom, 'news-career-anniversary', createdAt + years * 365 * DAY_MS)) return;
  mailroom.deliverOnce('news-career-anniversary', { years, key: `${createdAt}:${years}` });
}

/** The keys alone would not do: a library start moves the career's dates, but not the dates inside those keys. */
function wasSentSince({ repos, now }: Mailroom, templateId: string, reachedAt: number): boolean {
  const sentAt = repos.inbox.lastDeliveredAt(templateId, now);
  return sentAt !== null && sentAt >= reachedAt;
}
