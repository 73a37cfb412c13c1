import type { FlightLogSummary } from '#shared/flights/flightLog.ts';
import { activeFlightApi, logbookApi } from '../clients.ts';
import { type AsyncState, useAsync } from '../useAsync.ts';
import { usePush } from '../usePush.ts';

/** Lets a page of a long career draw before its own answer has come. A career switch reloads the window, and so ends it. */
let lastAnswer: FlightLogSummary[] | null = null;

async function loadList(): Promise<FlightLogSummary[]> {
  lastAnswer = await logbookApi.list();
  return lastAnswer;
}

/** The logbook, newest arrival first, loaded again after every completed flight. */
export function useLogbookList(): AsyncState<FlightLogSummary[]> {
  const list = useAsync(loadList);
  usePush(activeFlightApi.onCompleted, list.refetch);
  return { ...list, data: list.data ?? lastAnswer };
}
