import { useEffect } from 'react';
import { activeFlightApi } from '#renderer/data/clients.ts';
import { useAsync } from '#renderer/data/useAsync.ts';
import { usePush } from '#renderer/data/usePush.ts';

/**
 * In a browser the main process cannot hold the window open, so the browser's own question stands in for the exit guard.
 * It reads no provider, since it must also be asked on the crash screen.
 */
export function useLeavePageQuestion(): void {
  const flight = useAsync(activeFlightApi.get);
  usePush(activeFlightApi.onChanged, flight.refetch);
  const legInAir = flight.data?.status === 'in_flight';

  useEffect(() => {
    if (!legInAir) return;
    const done = new AbortController();
    addEventListener('beforeunload', (event) => event.preventDefault(), { signal: done.signal });
    // A reload that the page itself asks for closes nothing. Older browsers do not report it, and ask.
    window.navigation?.addEventListener('navigate', (event) => event.navigationType === 'reload' && done.abort(), {
      signal: done.signal,
    });
    return () => done.abort();
  }, [legInAir]);
}
