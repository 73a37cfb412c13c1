/*
 * Holds the active flight for the component tree, along with the requests that change it. Each
 * request answers only after a reload, so a caller that awaits one continues once the new state
 * has been fetched. The provider reads the pilot context and therefore has to sit inside
 * `PilotProvider`.
 */
import { createContext, type ReactNode, useCallback, useMemo } from 'react';
import type { ActiveFlight } from '#shared/flights/activeFlight.ts';
import { activeFlightApi } from '../clients.ts';
import { thenReload } from '../thenReload.ts';
import { type AsyncState, useAsync } from '../useAsync.ts';
import { usePush } from '../usePush.ts';
import { useRequiredContext } from '../useRequiredContext.ts';
import { loadActiveFlight } from './loadActiveFlight.ts';
import { usePilot } from './PilotProvider.tsx';

/**
 * `isRefetching` is left out, so the start and end of a reload do not by themselves make a new
 * context value.
 */
type ActiveFlightState = Omit<AsyncState<ActiveFlight>, 'isRefetching'> & ReturnType<typeof flightOperations>;
type Reload = () => Promise<unknown>;

const ActiveFlightContext = createContext<ActiveFlightState | null>(null);

/**
 * The first three reload the flight alone; the others reload the pilot as well.
 */
function flightOperations(reloadFlight: Reload, reloadFlightAndPilot: Reload) {
  return {
    accept: thenReload(activeFlightApi.accept, reloadFlight),
    start: thenReload(activeFlightApi.start, reloadFlight),
    setSimBriefOfp: thenReload(activeFlightApi.setSimBriefOfp, reloadFlight),
    acceptByo: thenReload(activeFlightApi.acceptByo, reloadFlightAndPilot),
    cancel: thenReload(activeFlightApi.cancel, reloadFlightAndPilot),
    release: thenReload(activeFlightApi.release, reloadFlightAndPilot),
    restart: thenReload(activeFlightApi.restart, reloadFlightAndPilot),
    complete: thenReload(activeFlightApi.complete, reloadFlightAndPilot),
  };
}

export function ActiveFlightProvider({ children }: { children: ReactNode }) {
  const { data, isLoading, error, refetch } = useAsync(loadActiveFlight);
  const { refetch: refetchPilot } = usePilot();
  // Neither refetch rejects, so a failed load lands in its own `error` and does not make the
  // operation that awaited it fail.
  const refetchBoth = useCallback(() => Promise.all([refetch(), refetchPilot()]), [refetch, refetchPilot]);
  usePush(activeFlightApi.onChanged, refetchBoth);

  // Both refetches keep their identity, so the operations do too.
  const operations = useMemo(() => flightOperations(refetch, refetchBoth), [refetch, refetchBoth]);
  const state = useMemo(
    () => ({ data, isLoading, error, refetch, ...operations }),
    [data, isLoading, error, refetch, operations],
  );
  return <ActiveFlightContext value={state}>{children}</ActiveFlightContext>;
}

export function useActiveFlight(): ActiveFlightState {
  return useRequiredContext(ActiveFlightContext, 'useActiveFlight must be used within an ActiveFlightProvider');
}
