import { formatCurrencyCents } from '#renderer/format/numbers.ts';
import type { Formatters } from '#renderer/format/useFormat.ts';

/** 0.3 → "30%". */
export function percent(share: number): string {
  return `${Math.round(share * 100)}%`;
}

/** 1.3 → "1.3x". */
export function multiplier(factor: number, decimals = 1): string {
  return `${factor.toFixed(decimals)}x`;
}

/** A change, with a true minus sign: "+3", "0", "−5". */
export function signed(change: number): string {
  return change < 0 ? `−${-change}` : `${change > 0 ? '+' : ''}${change}`;
}

/** 0.2 → "$0.20 / NM". Whole units would round a fare to nothing. */
export function ratePerNm(rate: number, { preferences }: Formatters): string {
  return `${formatCurrencyCents(rate, preferences)} / NM`;
}
