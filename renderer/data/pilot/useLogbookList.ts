import type { FlightLogSummary } from '#shared/flights/flightLog.ts';
import { activeFlightApi, logbookApi } from '../clients.ts';
import { type AsyncState, useAsync } from '../useAsync.ts';
import { usePush } from '../usePush.ts';

/** Lets a page of a long career draw before its own answer has come. A career switch reloads the window, and so ends it. */
let lastAnswer: FlightLogSummary[] | null = null;

async function loadList(): Promise<FlightLogSummary[]> {
  const answer = await logbookApi.list();
  // An unchanged list keeps its identity, so that nothing derived from thousands of flights is worked out again.
  if (!lastAnswer || !isSameLogbook(lastAnswer, answer)) lastAnswer = answer;
  return lastAnswer;
}

/** Of a logged flight, only the notes can change. */
function isSameLogbook(a: readonly FlightLogSummary[], b: readonly FlightLogSummary[]): boolean {
  return a.length === b.length && a.every(({ id, notes }, index) => id === b[index]?.id && notes === b[index].notes);
}

/** The logbook, newest arrival first, loaded again after every completed flight. */
export function useLogbookList(): AsyncState<FlightLogSummary[]> {
  const list = useAsync(loadList);
  usePush(activeFlightApi.onCompleted, list.refetch);
  return { ...list, data: list.data ?? lastAnswer };
}
