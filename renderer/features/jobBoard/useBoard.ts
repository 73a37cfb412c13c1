import { useEffect } from 'react';
import { contractsApi } from '#renderer/data/clients.ts';
import { type AsyncState, useAsync } from '#renderer/data/useAsync.ts';

const POLL_INTERVAL_MS = 60_000;

interface BoardLoader<Board> extends AsyncState<Board> {
  /** Asks for a fresh batch that spares the pinned jobs, then reloads. A refusal is the caller's to show. */
  forceRefresh: (pinnedIds: string[]) => Promise<void>;
}

/** Loads a job board once, and again every minute while `enabled`. */
function useBoard<Board>(
  enabled: boolean,
  list: () => Promise<Board>,
  refresh: (pinnedIds: string[]) => Promise<Board>,
): BoardLoader<Board> {
  const board = useAsync(list);
  const { refetch } = board;

  useEffect(() => {
    if (!enabled) return;
    const timer = setInterval(refetch, POLL_INTERVAL_MS);
    return () => clearInterval(timer);
  }, [enabled, refetch]);

  async function forceRefresh(pinnedIds: string[]) {
    await refresh(pinnedIds);
    await refetch();
  }

  return { ...board, forceRefresh };
}

export function useCharterContracts(enabled: boolean) {
  return useBoard(enabled, contractsApi.listCharter, contractsApi.refreshCharter);
}

export function useByoCharterContracts(enabled: boolean) {
  return useBoard(enabled, contractsApi.listByoCharter, contractsApi.refreshByoCharter);
}
