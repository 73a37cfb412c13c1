import { formatCurrency, formatCurrencyCents } from '#renderer/format/numbers.ts';
import type { Formatters } from '#renderer/format/useFormat.ts';
import type { Airline } from '#shared/airlines/airline.ts';
import { computeCompensation } from '#shared/airlines/compensation.ts';

/** "1,200 NM × $0.75/nm + $200 landing". The rate keeps its cents, or the line would not add up to the payout. */
export function formatPayoutBreakdown(
  leg: { distanceNm: number },
  airline: Pick<Airline, 'minPilotLevel'>,
  pilotLevel: number,
  { preferences }: Pick<Formatters, 'preferences'>,
): string {
  const { ratePerNm, landingBonus } = computeCompensation(airline, { level: pilotLevel });
  const rate = formatCurrencyCents(ratePerNm, preferences);
  return `${leg.distanceNm.toLocaleString()} NM × ${rate}/nm + ${formatCurrency(landingBonus, preferences)} landing`;
}
