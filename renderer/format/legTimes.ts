import { formatBlockMinutes } from '#shared/text/blockTime.ts';

const CLOCK_TIME = /^(\d{1,2}):(\d{2})$/;
export const DAY_MINUTES = 24 * 60;

/** Minutes after midnight; null for anything but H:MM or HH:MM. */
export function legTimeToMinutes(time: string | null): number | null {
  const match = CLOCK_TIME.exec(time ?? '');
  return match && Number(match[1]) * 60 + Number(match[2]);
}

/** An arrival earlier than the departure is on the next day. */
export function legBlockMinutes(depT: string | null, arrT: string | null): number | null {
  const departure = legTimeToMinutes(depT);
  const arrival = legTimeToMinutes(arrT);
  if (departure === null || arrival === null) return null;
  return arrival - departure + (arrival < departure ? DAY_MINUTES : 0);
}

export function formatScheduleBlockTime(depT: string | null, arrT: string | null): string | null {
  const minutes = legBlockMinutes(depT, arrT);
  return minutes === null ? null : formatBlockMinutes(minutes);
}

export function blockTime(depT: string | null, arrT: string | null): string {
  return formatScheduleBlockTime(depT, arrT) ?? '-';
}
