import { twoDigits } from '#shared/text/twoDigits.ts';
import { lazily } from './lazily.ts';
import { DEFAULT_PREFERENCES } from './preferences.ts';

const NO_TIME = '-';

const clock12h = lazily(() => new Intl.DateTimeFormat('en-US', { hour: '2-digit', minute: '2-digit', hour12: true }));
const dateUs = lazily(() => new Intl.DateTimeFormat('en-US', { month: 'long', day: 'numeric', year: 'numeric' }));
const dateEu = lazily(() => new Intl.DateTimeFormat('en-GB', { day: '2-digit', month: 'short', year: 'numeric' }));
const dayAndMonth = lazily(() => new Intl.DateTimeFormat('en-GB', { day: '2-digit', month: 'short' }));

/** `Intl` throws on an invalid instant, and a throw while drawing would bring up the crash screen. */
function writeInstant(epoch: number, write: (date: Date) => string): string {
  const date = new Date(epoch);
  return Number.isNaN(date.getTime()) ? NO_TIME : write(date);
}

export function formatTime(epoch: number, prefs = DEFAULT_PREFERENCES): string {
  return writeInstant(epoch, (date) =>
    prefs.timeFormat === '12h'
      ? clock12h().format(date)
      : `${twoDigits(date.getHours())}:${twoDigits(date.getMinutes())}`,
  );
}

export function formatTimeZulu(epoch: number): string {
  return writeInstant(epoch, (date) => `${twoDigits(date.getUTCHours())}:${twoDigits(date.getUTCMinutes())}z`);
}

/** A schedule leg's "HH:MM" at the airport, marked as local. */
export function formatLegTimeLocal(time: string | null | undefined): string {
  return time ? `${time}L` : NO_TIME;
}

/** The local calendar date in every style, so that it agrees with the local time shown beside it. */
export function formatDate(epoch: number, prefs = DEFAULT_PREFERENCES): string {
  return writeInstant(epoch, (date) => {
    if (prefs.dateFormat === 'us') return dateUs().format(date);
    if (prefs.dateFormat === 'eu') return dateEu().format(date);
    return `${date.getFullYear()}-${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}`;
  });
}

export function formatDateTime(epoch: number, prefs = DEFAULT_PREFERENCES): string {
  return writeInstant(epoch, () => `${formatDate(epoch, prefs)} ${formatTime(epoch, prefs)}`);
}

export function formatDateTimeCompact(epoch: number, prefs = DEFAULT_PREFERENCES): string {
  return writeInstant(epoch, (date) => `${dayAndMonth().format(date)}, ${formatTime(epoch, prefs)}`);
}
