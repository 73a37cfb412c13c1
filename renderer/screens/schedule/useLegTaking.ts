import { useState } from 'react';
import { useActiveFlight } from '#renderer/data/pilot/ActiveFlightProvider.tsx';
import { heldFlightRefusal } from '#renderer/features/jobBoard/heldFlightRefusal.ts';
import { errorMessage } from '#shared/errorMessage.ts';
import type { Roster, RosterLeg } from './useRoster.ts';

/** Takes a leg as the active flight, asking first when the trip to its departure is the pilot's to pay. */
export function useLegTaking(roster: Roster, onAccepted?: () => void | Promise<void>) {
  const { data: heldFlight, accept } = useActiveFlight();
  const [awaitingConsent, setAwaitingConsent] = useState<RosterLeg | null>(null);
  const [busy, setBusy] = useState(false);
  const [error, setError] = useState<string | null>(null);

  function refuse(message: string) {
    setError(message);
    setAwaitingConsent(null);
  }

  async function take(taken: RosterLeg, travelConsent = false) {
    if (heldFlight) return refuse(heldFlightRefusal(heldFlight));
    if (roster.positioning && !roster.positioning.covered && !travelConsent) return setAwaitingConsent(taken);

    setBusy(true);
    try {
      await accept({ contractId: taken.contract.id, travelConsent });
      setError(null);
      setAwaitingConsent(null);
      await roster.refetch();
      await onAccepted?.();
    } catch (failure) {
      refuse(errorMessage(failure));
    } finally {
      setBusy(false);
    }
  }

  return { take, busy, error, awaitingConsent, decline: () => setAwaitingConsent(null) };
}
