import { RECEIVE_ACTION_ID } from '#shared/inbox/answering.ts';
import type { InboxAction } from '#shared/inbox/inboxAction.ts';
import { HOUR_MS } from '#shared/math/durations.ts';
import { round } from '#shared/math/rounding.ts';
import { dollars } from '#shared/pilot/funds.ts';
import { twoDigits } from '#shared/text/twoDigits.ts';
import { elementAt, variantFor } from '../casting/variantFor.ts';

type Addressee = { pilotName: string };

export function firstName({ pilotName }: Addressee): string {
  return pilotName.split(' ', 1).join('');
}

/** The greeting with the empty line after it, ready for the first paragraph. */
export function greet(ctx: Addressee, style: 'formal' | 'first' | 'plain' | 'none' = 'formal'): string {
  if (style === 'none') return '';
  const lines = { formal: `Dear ${ctx.pilotName}`, first: `Hi ${firstName(ctx)}`, plain: ctx.pilotName };
  return `${lines[style]},\n\n`;
}

/** One of several wordings, always the same one for the same key. */
export function pick<T>(list: readonly T[], key: string | number): T {
  return elementAt(list, variantFor(String(key)));
}

/** A whole number with comma grouping: "12,500". */
export function grouped(value: number): string {
  return round(value).toLocaleString('en-US');
}

/** The reading pane knows this action by its id, and shows "Reward received." once it is taken. */
export function receiveMoneyAction(bonus: number, description: string): InboxAction {
  return {
    id: RECEIVE_ACTION_ID,
    label: `Receive ${dollars(bonus)}`,
    kind: 'effect',
    effects: [{ type: 'money', amount: bonus, category: 'bonus', description }],
  };
}

/** Reads on from "within": "3 days", "47 hours", "the hour". */
export function timeLeftLabel(deadlineAt: number, now: number): string {
  const hours = Math.round((deadlineAt - now) / HOUR_MS);
  if (hours >= 48) return `${Math.round(hours / 24)} days`;
  if (hours >= 2) return `${hours} hours`;
  return hours === 1 ? 'the hour' : 'the next hour';
}

/** "0h 45m", "2h 05m". */
export function hoursAndMinutes(wholeMinutes: number): string {
  return `${Math.floor(wholeMinutes / 60)}h ${twoDigits(wholeMinutes % 60)}m`;
}

export function ordinal(n: number): string {
  const isTeen = n % 100 >= 11 && n % 100 <= 13;
  return `${n}${isTeen ? 'th' : (['th', 'st', 'nd', 'rd'][n % 10] ?? 'th')}`;
}

/** The UTC month: "2026-03". */
export function monthKey(at: number): string {
  return new Date(at).toISOString().slice(0, 7);
}

export function previousMonthKey(at: number): string {
  const date = new Date(at);
  return monthKey(Date.UTC(date.getUTCFullYear(), date.getUTCMonth() - 1));
}

/** "March 2026" for the key "2026-03". */
export function formatMonth(key: string): string {
  const [year, month = 1] = key.split('-');
  const date = new Date(Date.UTC(Number(year), Number(month) - 1));
  return date.toLocaleDateString('en-US', { month: 'long', year: 'numeric', timeZone: 'UTC' });
}
