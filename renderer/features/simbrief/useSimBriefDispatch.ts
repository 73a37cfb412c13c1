/*
 * Runs the two SimBrief operations for one active flight and exposes their progress and last
 * error. Both go through `run`, which owns the shared state; fetching also checks the route and
 * may ask the player before the plan is applied.
 */
import { useState } from 'react';
import { activeFlightApi, simbriefApi } from '#renderer/data/clients.ts';
import { useConfirm } from '#renderer/ui/dialog/ConfirmProvider.tsx';
import { errorMessage } from '#shared/errorMessage.ts';
import type { ActiveFlight } from '#shared/flights/activeFlight.ts';
import type { SimBriefOfpInput } from '#shared/flights/flightPlan.ts';
import type { SimBriefOfp } from '#shared/flights/simBrief.ts';
import {
  type DispatchError,
  dispatchInput,
  fetchError,
  ofpInput,
  openError,
  routeMismatchQuestion,
} from './simBriefExchange.ts';

type Operation = 'open' | 'fetch';

/** Neither operation rejects: a failure lands in `error`. */
export interface SimBriefDispatchState {
  busy: Operation | null;
  error: DispatchError | null;
  clearError: () => void;
  openDispatch: () => Promise<void>;
  fetchOfp: () => Promise<void>;
}

/** Sends the leg to SimBrief and fetches its plan back. Each view has a state of its own. */
export function useSimBriefDispatch(
  active: ActiveFlight,
  simbriefType: string,
  pax: number | null,
  applyOfp: (plan: SimBriefOfpInput, acceptedAt: number) => Promise<unknown>,
): SimBriefDispatchState {
  const [busy, setBusy] = useState<Operation | null>(null);
  const [error, setError] = useState<DispatchError | null>(null);
  const confirm = useConfirm();

  // Clears the previous error at the start and resets `busy` in `finally`, so a failure cannot
  // leave the buttons disabled. `explain` turns the failure's text into the wording for that
  // operation.
  async function run(operation: Operation, perform: () => Promise<void>, explain: (text: string) => DispatchError) {
    setBusy(operation);
    setError(null);
    try {
      await perform();
    } catch (failure) {
      setError(explain(errorMessage(failure)));
    } finally {
      setBusy(null);
    }
  }

  async function fetchAndApply(): Promise<void> {
    const ofp = await simbriefApi.fetchLatestOfp();
    // A refused plan is dropped quietly, with no error set. `acceptedAt` goes along to tell
    // `applyOfp` which flight the plan was fetched for.
    if (await mayApply(ofp)) await applyOfp(ofpInput(ofp), active.acceptedAt);
  }

  async function mayApply(ofp: SimBriefOfp): Promise<boolean> {
    const question = routeMismatchQuestion(ofp, active);
    if (question === null) return true;
    // The flight may have been handed back while SimBrief was asked.
    const held = await activeFlightApi.get();
    // `acceptedAt` serves as the flight's identity. If no flight or a different one is held now,
    // the result is false and the question is never shown.
    return held?.acceptedAt === active.acceptedAt && confirm(question);
  }

  return {
    busy,
    error,
    clearError: () => setError(null),
    openDispatch: () =>
      run('open', () => simbriefApi.openDispatch(dispatchInput(active, simbriefType, pax)), openError),
    fetchOfp: () => run('fetch', fetchAndApply, fetchError),
  };
}
