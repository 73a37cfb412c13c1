import { logbookApi } from '#renderer/data/clients.ts';
import { useAsync } from '#renderer/data/useAsync.ts';
import type { FlightLogEntry } from '#shared/flights/flightLog.ts';

/** The logbook's entry for a flight: null until it arrives, and for good if it cannot be read. */
export function useLoggedFlight(id: number): FlightLogEntry | null {
  return useAsync(() => logbookApi.get(id), id).data;
}
