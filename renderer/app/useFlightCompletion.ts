import { useState } from 'react';
import { activeFlightApi } from '#renderer/data/clients.ts';
import type { Navigate } from '#renderer/data/navigation.ts';
import { usePush } from '#renderer/data/usePush.ts';
import type { FlightCompletionResult } from '#shared/flights/flightEndings.ts';

export type FlightCompletionState = ReturnType<typeof useFlightCompletion>;

/** The latest completed flight until the player leaves its dialog, with the ways to leave it. */
export function useFlightCompletion(navigate: Navigate) {
  const [completion, setCompletion] = useState<FlightCompletionResult | null>(null);
  usePush(activeFlightApi.onCompleted, (result) => setCompletion(result));

  const onClose = () => setCompletion(null);
  return {
    completion,
    onClose,
    onOpenLogbook(selectedFlightLogId: number) {
      onClose();
      navigate('logbook', { selectedFlightLogId });
    },
    onBackToTraining() {
      onClose();
      navigate('training');
    },
  };
}
