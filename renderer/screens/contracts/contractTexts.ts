/*
 * Turns contract numbers, dates and lengths of service into the wording of the contract papers.
 * The functions are pure, and the tenure text builds on the whole-day count.
 */
import type { Airline } from '#shared/airlines/airline.ts';
import { DAY_MS } from '#shared/math/durations.ts';
import { plural } from '#shared/text/plural.ts';

const PASS_DATE = new Intl.DateTimeFormat('en-US', { month: 'short', day: 'numeric', year: 'numeric' });
const PAPER_DATE = new Intl.DateTimeFormat('en-GB', { day: '2-digit', month: 'short', year: 'numeric' });

type Signatory = Pick<Airline, 'id' | 'icao'>;

/**
 * Padding sets a minimum of four digits and cuts nothing: 42 gives "0042", 12345 stays as it is.
 */
const serial = ({ id }: Signatory) => String(id).padStart(4, '0');

/** As the employment pass prints it: "CTR-ABC-0042". */
export function passReference(airline: Signatory): string {
  return `CTR-${airline.icao}-${serial(airline)}`;
}

/** As the agreement prints it: "CTR-0042-ABC". */
export function contractNumber(airline: Signatory): string {
  return `CTR-${serial(airline)}-${airline.icao}`;
}

/** "MAR 5, 2026". */
export function passDate(epoch: number | null): string {
  // Tested against null because epoch 0 is a valid date.
  return epoch === null ? '-' : PASS_DATE.format(epoch).toUpperCase();
}

/** "05 MAR 2026". */
export function paperDate(epoch: number): string {
  return PAPER_DATE.format(epoch).toUpperCase();
}

export function wholeDays(durationMs: number): number {
  // Part days are dropped, and a negative span counts as 0.
  return Math.max(0, Math.floor(durationMs / DAY_MS));
}

/** A month counts 30 days. */
export function formatTenure(durationMs: number): string {
  const days = wholeDays(durationMs);
  // 30 days still reads as days; months begin at 31.
  if (days < 31) return plural(days, 'day');
  const months = Math.floor(days / 30);
  if (months < 12) return plural(months, 'month');
  const years = Math.floor(months / 12);
  // Years are twelve 30-day months: 390 days make 13 months, "1y 1m", and 360 days make exactly "1
  // year".
  return months % 12 === 0 ? plural(years, 'year') : `${years}y ${months % 12}m`;
}
