import { updatesApi } from '#renderer/data/clients.ts';
import { useActiveFlight } from '#renderer/data/pilot/ActiveFlightProvider.tsx';
import { useAction } from '#renderer/data/useAction.ts';
import { useAsync } from '#renderer/data/useAsync.ts';
import { usePush } from '#renderer/data/usePush.ts';

export type Updates = ReturnType<typeof useUpdates>;

/** The update status, kept current, with the two things that the player can ask of it. */
export function useUpdates() {
  const { data: status, error: loadError, refetch } = useAsync(updatesApi.get);
  usePush(updatesApi.onStatus, refetch);
  const flight = useActiveFlight();
  const checking = useAction(updatesApi.check);
  const installing = useAction(updatesApi.install);

  return {
    status,
    inFlight: flight.data?.status === 'in_flight',
    /** Until this is true, a leg may be in the air without `inFlight` saying so. */
    flightKnown: !flight.isLoading,
    check: () => checking.run(),
    checking: checking.busy || status?.phase === 'checking',
    install: () => installing.run(),
    installing: installing.busy,
    error: installing.error ?? checking.error ?? loadError?.message ?? null,
  };
}
