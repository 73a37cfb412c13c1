import type { FlightLogSummary } from '#shared/flights/flightLog.ts';
import { activeFlightApi, logbookApi } from '../clients.ts';
import { type AsyncState, useAsync } from '../useAsync.ts';
import { usePush } from '../usePush.ts';

/** The logbook, newest arrival first, loaded again after every completed flight. */
export function useLogbookList(): AsyncState<FlightLogSummary[]> {
  const list = useAsync(logbookApi.list);
  usePush(activeFlightApi.onCompleted, list.refetch);
  return list;
}
