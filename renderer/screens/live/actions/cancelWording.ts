/*
 * Words the cancel button and its confirmation from one reckoning of the penalties, so both name
 * the same cost.
 */
import type { Formatters } from '#renderer/format/useFormat.ts';
import type { Question } from '#renderer/ui/dialog/ConfirmProvider.tsx';
import { cancellationPenalties } from '#shared/flights/flightEndings.ts';

type Flight = Parameters<typeof cancellationPenalties>[0];

export function cancelWording(
  flight: Flight,
  format: Pick<Formatters, 'currency'>,
): { label: string; question: Question } {
  // With penalties that format as $500 and 3, the label reads "Cancel flight · −$500 / −3 rep".
  const { moneyPenalty, reputationPenalty } = cancellationPenalties(flight);
  const money = format.currency(moneyPenalty);
  // Carries its own leading space, so an ordinary flight leaves no gap at the end.
  const attempt = flight.checkrideGroupKey === null ? '' : ' It uses up one of your check ride attempts.';
  return {
    label: `Cancel flight · −${money} / −${reputationPenalty} rep`,
    question: {
      title: 'Cancel this active flight?',
      paragraphs: [`This will cost you ${money} and ${reputationPenalty} reputation.${attempt}`],
      yes: 'Cancel flight',
      no: 'Keep flight',
      danger: true,
    },
  };
}
