/*
 * Turns the outcome of a completed flight into one of two result windows, or nothing while there
 * is no completion.
 */
import { FlightCompleteModal } from '#renderer/features/debrief/FlightCompleteModal.tsx';
import { CheckrideResultModal } from '#renderer/screens/training/result/CheckrideResultModal.tsx';
import type { FlightCompletionState } from './useFlightCompletion.ts';

/** Opens over whichever page is shown when a flight completes. */
export function CompletionDialog({ completion, onClose, onOpenLogbook, onBackToTraining }: FlightCompletionState) {
  if (!completion) return null;
  // A checkride comes first because its result also carries XP and score; only its window is given
  // the way back to training.
  if (completion.checkride) {
    return (
      <CheckrideResultModal
        outcome={completion.checkride}
        xpReward={completion.xpReward}
        scoreTotal={completion.scoreTotal}
        flightLogId={completion.flightLogId}
        onClose={onClose}
        onOpenLogbook={onOpenLogbook}
        onBackToTraining={onBackToTraining}
      />
    );
  }
  return <FlightCompleteModal result={completion} onClose={onClose} onOpenLogbook={onOpenLogbook} />;
}
