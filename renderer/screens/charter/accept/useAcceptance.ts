import { useState } from 'react';
import { useActiveFlight } from '#renderer/data/pilot/ActiveFlightProvider.tsx';
import { useAction } from '#renderer/data/useAction.ts';
import { heldFlightRefusal } from '#renderer/features/jobBoard/heldFlightRefusal.ts';

/** The way from a board's accept button through its dialog. `Choice` is what the dialog asks about. */
export function useAcceptance<Choice>() {
  const heldFlight = useActiveFlight().data;
  const [pending, setPending] = useState<Choice | null>(null);
  const [refusal, refuse] = useState<string | null>(null);
  const request = useAction((send: () => Promise<void>) => send());

  function clearError() {
    refuse(null);
    request.clearError();
  }

  return {
    pending,
    busy: request.busy,
    error: refusal ?? request.error,
    refuse,
    clearError,
    open(choice: Choice) {
      clearError();
      if (heldFlight) refuse(heldFlightRefusal(heldFlight));
      else setPending(choice);
    },
    close() {
      if (request.busy) return;
      clearError();
      setPending(null);
    },
    /** The dialog closes before `afterwards` reloads the board, or it would report its job missing for a moment. */
    confirm: (accept: () => Promise<unknown>, afterwards: () => Promise<void>) =>
      request.run(async () => {
        await accept();
        setPending(null);
        await afterwards();
      }),
  };
}
