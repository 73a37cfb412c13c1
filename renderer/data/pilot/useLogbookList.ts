import type { FlightLogSummary } from '#shared/flights/flightLog.ts';
import { activeFlightApi, logbookApi } from '../clients.ts';
import { onReconnected } from '../onReconnected.ts';
import { type AsyncState, useAsync } from '../useAsync.ts';
import { usePush } from '../usePush.ts';

/** A long career's list is megabytes, so it is kept from page to page. A career switch reloads the window. */
let kept: { answer: Promise<FlightLogSummary[]>; flights: FlightLogSummary[] | null } | null = null;

/** To be called by whatever changes the logbook. */
export function forgetLogbookList(): void {
  kept = null;
}

// Heard on every page, and ahead of the hooks below, which then load the list anew.
activeFlightApi.onCompleted(forgetLogbookList);
onReconnected(forgetLogbookList);

async function loadList(): Promise<FlightLogSummary[]> {
  kept ??= { answer: logbookApi.list(), flights: null };
  const load = kept;
  try {
    load.flights = await load.answer;
    return load.flights;
  } catch (error) {
    forgetLogbookList();
    throw error;
  }
}

/** The logbook, newest arrival first, loaded again after every completed flight. */
export function useLogbookList(): AsyncState<FlightLogSummary[]> {
  const list = useAsync(loadList);
  usePush(activeFlightApi.onCompleted, list.refetch);
  return { ...list, data: list.data ?? kept?.flights ?? null };
}
