import { useEffect } from 'react';
import { activeFlightApi } from '#renderer/data/clients.ts';
import { isLegInAir, loadActiveFlight } from '#renderer/data/pilot/loadActiveFlight.ts';
import { useAsync } from '#renderer/data/useAsync.ts';
import { usePush } from '#renderer/data/usePush.ts';

/**
 * In a browser the main process cannot hold the window open, so the browser's own question stands in for the exit guard.
 * It follows the flight without a provider, since it must also be asked on the crash screen.
 */
export function useLeavePageQuestion(): void {
  const { refetch } = useAsync(loadActiveFlight);
  usePush(activeFlightApi.onChanged, refetch);

  useEffect(() => {
    const asking = new AbortController();
    const { signal } = asking;
    addEventListener('beforeunload', (event) => isLegInAir() && event.preventDefault(), { signal });
    // A reload that the page itself asks for closes nothing. Older browsers do not report it, and ask.
    window.navigation?.addEventListener('navigate', (event) => event.navigationType === 'reload' && asking.abort(), {
      signal,
    });
    return () => asking.abort();
  }, []);
}
