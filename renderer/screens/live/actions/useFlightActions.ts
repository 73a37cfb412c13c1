import { useState } from 'react';
import { useActiveFlight } from '#renderer/data/pilot/ActiveFlightProvider.tsx';
import { useAction } from '#renderer/data/useAction.ts';

/** The question that stands between a button and its action. */
type ActionQuestion = { kind: 'end' | 'restart' } | { kind: 'wrong-aircraft'; sawCode: string; title: string | null };

export type FlightActions = ReturnType<typeof useFlightActions>;

/** The things that can be done to the held flight, one at a time. None rejects: a refusal lands in `error`. */
export function useFlightActions() {
  const flight = useActiveFlight();
  const [question, ask] = useState<ActionQuestion | null>(null);
  const dismiss = () => ask(null);
  // The dialog also closes on a refusal, which it would otherwise hide.
  const { run, ...status } = useAction((operation: () => Promise<unknown>) => operation().finally(dismiss));
  return {
    ...status,
    question,
    ask,
    dismiss,
    start: () => run(flight.start),
    complete: () => run(flight.complete),
    restart: () => run(flight.restart),
    cancel: () => run(flight.cancel),
    release: () => run(flight.release),
  };
}
