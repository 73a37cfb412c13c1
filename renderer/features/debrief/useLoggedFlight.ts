import { useEffect, useState } from 'react';
import { logbookApi } from '#renderer/data/clients.ts';
import type { FlightLogEntry } from '#shared/flights/flightLog.ts';

/** The logbook's entry for a flight: null until it arrives, and for good if it cannot be read. */
export function useLoggedFlight(id: number): FlightLogEntry | null {
  const [entry, setEntry] = useState<FlightLogEntry | null>(null);
  useEffect(() => {
    let wanted = true;
    logbookApi.get(id).then(
      (answer) => wanted && setEntry(answer),
      (error: unknown) => console.warn('[debrief] could not read the logbook entry:', error),
    );
    return () => {
      wanted = false;
    };
  }, [id]);
  return entry?.id === id ? entry : null;
}
