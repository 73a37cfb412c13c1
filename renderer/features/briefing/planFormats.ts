import { formatNumber } from '#renderer/format/numbers.ts';
import type { Formatters } from '#renderer/format/useFormat.ts';
import { threeDigits } from '#shared/text/threeDigits.ts';

/** A weight as a bare figure of the display unit, for places where the unit stands beside it. */
export function weightFigure(kg: number | null | undefined, format: Pick<Formatters, 'weightValue'>): string {
  return kg === null || kg === undefined ? '-' : formatNumber(format.weightValue(kg));
}

/** "270 / 35", either half alone, or "-". */
export function formatAvgWindOnly(direction: number | null, speed: number | null): string {
  const halves = [direction === null ? null : threeDigits(direction), speed].filter((half) => half !== null);
  return halves.join(' / ') || '-';
}
