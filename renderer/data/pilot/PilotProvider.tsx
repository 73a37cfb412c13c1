/*
 * Holds the pilot and the flight time for the component tree. One load fetches both, and it runs
 * again after each operation here and at three pushes: a recorded transaction, a changed
 * reputation and a repositioning. Other providers read this context, so this one has to be mounted
 * outside them.
 */
import { createContext, type ReactNode, useMemo } from 'react';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { pilotApi, transactionsApi } from '../clients.ts';
import { thenReload } from '../thenReload.ts';
import { type LoadStatus, useAsync } from '../useAsync.ts';
import { usePush } from '../usePush.ts';
import { useRequiredContext } from '../useRequiredContext.ts';

interface PilotState extends Omit<LoadStatus, 'isRefetching'>, ReturnType<typeof pilotOperations> {
  /**
   * Null until the first load has succeeded.
   */
  pilot: Pilot | null;
  /** Lifetime block minutes, those brought from before the career included. */
  flightMinutes: number;
  /**
   * Whole hours, rounded down: 125 minutes give 2.
   */
  flightHours: number;
}

const PilotContext = createContext<PilotState | null>(null);

function pilotOperations(reload: () => Promise<void>) {
  return {
    createPilot: thenReload(pilotApi.create, reload),
    applyToAirline: thenReload(pilotApi.applyToAirline, reload),
    resign: thenReload(pilotApi.resign, reload),
    adjustMoney: thenReload(pilotApi.adjustMoney, reload),
    adjustXp: thenReload(pilotApi.adjustXp, reload),
    adjustReputation: thenReload(pilotApi.adjustReputation, reload),
  };
}

export function PilotProvider({ children }: { children: ReactNode }) {
  // The two answers arrive as one value, so they change together. If either request fails, the
  // load fails and the previous pair stays. The function is new at each render, which starts no
  // load because `useAsync` goes by its key.
  const { data, isLoading, error, refetch } = useAsync(() => Promise.all([pilotApi.get(), pilotApi.flightMinutes()]));
  usePush(transactionsApi.onRecorded, refetch);
  usePush(pilotApi.onReputationChanged, refetch);
  // A trip that someone else pays moves the pilot without a transaction.
  usePush(pilotApi.onPositioned, refetch);

  const operations = useMemo(() => pilotOperations(refetch), [refetch]);
  const state = useMemo(() => {
    // Consumers get no pilot and zero minutes before the first answer, so they never have to
    // handle missing minutes.
    const [pilot, flightMinutes] = data ?? [null, 0];
    const flightHours = Math.floor(flightMinutes / 60);
    return { pilot, flightMinutes, flightHours, isLoading, error, refetch, ...operations };
  }, [data, isLoading, error, refetch, operations]);

  return <PilotContext value={state}>{children}</PilotContext>;
}

export function usePilot(): PilotState {
  return useRequiredContext(PilotContext, 'usePilot must be used within a PilotProvider');
}
