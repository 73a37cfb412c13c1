import type { Formatters } from '#renderer/format/useFormat.ts';
import { cancellationPenalties } from '#shared/flights/flightEndings.ts';

type Flight = Parameters<typeof cancellationPenalties>[0];

export function cancelWording(flight: Flight, fmt: Pick<Formatters, 'currency'>): { label: string; question: string } {
  const { moneyPenalty, reputationPenalty } = cancellationPenalties(flight);
  const money = fmt.currency(moneyPenalty);
  const attempt = flight.checkrideGroupKey === null ? '' : ' It uses up one of your check ride attempts.';
  return {
    label: `Cancel flight · −${money} / −${reputationPenalty} rep`,
    question: `Cancel this active flight?\n\nThis will cost you ${money} and ${reputationPenalty} reputation.${attempt}`,
  };
}
