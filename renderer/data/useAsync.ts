import { useCallback, useEffect, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { LINK_LOST } from '#renderer/platform/SocketTransport.ts';
import { asError } from '#shared/errorMessage.ts';
import { onReconnected } from './onReconnected.ts';

export interface LoadStatus {
  /** True until the first call has settled. */
  isLoading: boolean;
  isRefetching: boolean;
  /** The latest failure, until the next success. With data at hand, a lost link is none. */
  error: Error | null;
  /** Loads again. Keeps its identity and never rejects. */
  refetch: () => Promise<void>;
}

export interface AsyncState<T> extends LoadStatus {
  /** The latest success, kept when a later call fails. */
  data: T | null;
}

interface Loaded<T> extends Pick<AsyncState<T>, 'data' | 'error' | 'isLoading'> {
  key: LoadKey;
}

/** What is loaded; null while there is nothing to load. */
type LoadKey = string | number | null;

function unloaded<T>(key: LoadKey): Loaded<T> {
  return { key, data: null, error: null, isLoading: key !== null };
}

/**
 * Loads at mount, after a lost link, and whenever `key` changes, which drops what was loaded for the old one. A changed
 * `load` is used by the next `refetch` but starts no call by itself.
 */
export function useAsync<T>(load: () => Promise<T>, key: LoadKey = ''): AsyncState<T> {
  const [stored, setStored] = useState(() => unloaded<T>(key));
  const loaded = stored.key === key ? stored : unloaded<T>(key);
  if (loaded !== stored) setStored(loaded);
  const [refetches, setRefetches] = useState(0);

  const latest = useRef({ load, key });
  useLayoutEffect(() => {
    latest.current = { load, key };
  });

  const run = useCallback(async () => {
    const { load, key } = latest.current;
    if (key === null) return;
    const settle = (outcome: Partial<Loaded<T>>) =>
      setStored((old) => {
        // An answer for a key that has been left behind is of no use any more.
        if (old.key !== key) return old;
        // What a lost link cut off is loaded again once it is back, and until then the old data stands.
        if (old.data !== null && outcome.error?.message === LINK_LOST) return old;
        return { ...old, ...outcome, isLoading: false };
      });
    try {
      settle({ data: await load(), error: null });
    } catch (failure) {
      settle({ error: asError(failure) });
    }
  }, []);

  useEffect(() => {
    void run();
  }, [run, key]);

  const refetch = useCallback(async () => {
    setRefetches((count) => count + 1);
    await run();
    setRefetches((count) => count - 1);
  }, [run]);

  useEffect(() => onReconnected(refetch), [refetch]);

  const { data, error, isLoading } = loaded;
  const isRefetching = refetches > 0;
  return useMemo(
    () => ({ data, error, isLoading, isRefetching, refetch }),
    [data, error, isLoading, isRefetching, refetch],
  );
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
