import { FlightCompleteModal } from '#renderer/screens/debrief/FlightCompleteModal.tsx';
import type { Navigate } from './routing/navigation.ts';
import { useFlightCompletion } from './useFlightCompletion.ts';

/** Opens over whichever page is shown when a flight completes. */
export function CompletionDialog({ navigate }: { navigate: Navigate }) {
  const { completion, onClose, onOpenLogbook } = useFlightCompletion(navigate);
  if (!completion) return null;
  return <FlightCompleteModal result={completion} onClose={onClose} onOpenLogbook={onOpenLogbook} />;
}
