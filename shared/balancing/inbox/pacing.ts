import { DAY_MS, HOUR_MS, MINUTE_MS } from '#shared/math/durations.ts';

export const INBOX_DELIVERY_TICK_MS = 2 * MINUTE_MS;
/** The gap between two delayed mails. Urgent and important mail does not wait for it. */
export const INBOX_MAIL_MIN_SPACING_MS = 2 * HOUR_MS;

export const INBOX_AMBIENT_MIN_SPACING_MS = 25 * MINUTE_MS;
export const INBOX_AMBIENT_MAX_SPACING_MS = 90 * MINUTE_MS;
export const INBOX_AMBIENT_MAX_PER_DAY = 8;

export const INBOX_NEWS_DEFAULT_TTL_MS = 3 * DAY_MS;
export const INBOX_MAIL_DEFAULT_TTL_MS = 7 * DAY_MS;
export const INBOX_DEFAULT_COOLDOWN_MS = 2 * DAY_MS;
/** The size of the live feed. Archived items do not count. */
export const INBOX_MAX_STORED_ITEMS = 200;

/** How long a mail waits in the pending queue, by template id. Other templates arrive at once. */
export const INBOX_MAIL_DELAYS: Readonly<Record<string, { min: number; max: number }>> = {
  'mail-fanmail': { min: DAY_MS, max: 3 * DAY_MS },
  'mail-complaint': { min: 2 * DAY_MS, max: 4 * DAY_MS },
  'mail-schedule-swap': { min: 12 * HOUR_MS, max: 2 * DAY_MS },
  'mail-special-thanks': { min: 20 * HOUR_MS, max: 2 * DAY_MS },
  'mail-eom': { min: 6 * HOUR_MS, max: 24 * HOUR_MS },
  'mail-rough-flight-review': { min: 2 * HOUR_MS, max: 8 * HOUR_MS },
  'mail-greaser-recognition': { min: 2 * HOUR_MS, max: 8 * HOUR_MS },
  'mail-on-time-streak': { min: 2 * HOUR_MS, max: 8 * HOUR_MS },
  'mail-fuel-performance': { min: 2 * HOUR_MS, max: 8 * HOUR_MS },
  'mail-milestone': { min: HOUR_MS, max: 6 * HOUR_MS },
  'mail-performance-warning': { min: 12 * HOUR_MS, max: 24 * HOUR_MS },
  'mail-foqa-warning': { min: 6 * HOUR_MS, max: 24 * HOUR_MS },
  'mail-foqa-fine': { min: 6 * HOUR_MS, max: 24 * HOUR_MS },
};
