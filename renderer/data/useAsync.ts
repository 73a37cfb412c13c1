import { useCallback, useEffect, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { asError } from '#shared/errorMessage.ts';
import { onReconnected } from './onReconnected.ts';

export interface LoadStatus {
  /** True until the first call has settled, and never again. */
  isLoading: boolean;
  isRefetching: boolean;
  /** The latest failure, until the next success. */
  error: Error | null;
  /** Loads again. Keeps its identity and never rejects. */
  refetch: () => Promise<void>;
}

export interface AsyncState<T> extends LoadStatus {
  /** The latest success, kept when a later call fails. */
  data: T | null;
}

/** Loads at mount, and after a lost link. A changed `load` is used by the next `refetch` but starts no call by itself. */
export function useAsync<T>(load: () => Promise<T>): AsyncState<T> {
  const [outcome, setOutcome] = useState<Pick<AsyncState<T>, 'data' | 'error'>>({ data: null, error: null });
  const [isLoading, setIsLoading] = useState(true);
  const [refetches, setRefetches] = useState(0);

  const latestLoad = useRef(load);
  useLayoutEffect(() => {
    latestLoad.current = load;
  });

  const run = useCallback(async () => {
    try {
      setOutcome({ data: await latestLoad.current(), error: null });
    } catch (failure) {
      const error = asError(failure);
      setOutcome(({ data }) => ({ data, error }));
    }
  }, []);

  useEffect(() => {
    void run().then(() => setIsLoading(false));
  }, [run]);

  const refetch = useCallback(async () => {
    setRefetches((count) => count + 1);
    await run();
    setRefetches((count) => count - 1);
  }, [run]);

  useEffect(() => onReconnected(refetch), [refetch]);

  const isRefetching = refetches > 0;
  return useMemo(() => ({ ...outcome, isLoading, isRefetching, refetch }), [outcome, isLoading, isRefetching, refetch]);
}

/** Refetches whenever `key` differs from the one last loaded; the first render does not load twice. */
export function useRefetchOnChange(key: string | number | null, refetch: () => Promise<void>): void {
  const loadedKey = useRef(key);
  useEffect(() => {
    if (loadedKey.current === key) return;
    loadedKey.current = key;
    void refetch();
  }, [key, refetch]);
}
