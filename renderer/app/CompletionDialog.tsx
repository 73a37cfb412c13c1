import { FlightCompleteModal } from '#renderer/screens/debrief/FlightCompleteModal.tsx';
import { CheckrideResultModal } from '#renderer/screens/training/result/CheckrideResultModal.tsx';
import type { Navigate } from './routing/navigation.ts';
import { useFlightCompletion } from './useFlightCompletion.ts';

/** Opens over whichever page is shown when a flight completes. */
export function CompletionDialog({ navigate }: { navigate: Navigate }) {
  const { completion, onClose, onOpenLogbook, onBackToTraining } = useFlightCompletion(navigate);
  if (!completion) return null;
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
