import { useCallback, useState } from 'react';
import { errorMessage } from '#shared/errorMessage.ts';

interface Action<Args extends unknown[]> {
  /** Never rejects: a failure lands in `error`. Keeps its identity for as long as `perform` does. */
  run: (...args: Args) => Promise<void>;
  busy: boolean;
  /** The sentence to show, until the next attempt starts. */
  error: string | null;
  clearError: () => void;
}

/** The busy flag and the failure text of one thing that the player can ask for. */
export function useAction<Args extends unknown[]>(
  perform: (...args: Args) => Promise<unknown>,
  fallbackError = 'Something went wrong',
): Action<Args> {
  const [busy, setBusy] = useState(false);
  const [error, setError] = useState<string | null>(null);

  const run = useCallback(
    async (...args: Args) => {
      setBusy(true);
      setError(null);
      try {
        await perform(...args);
      } catch (failure) {
        setError(errorMessage(failure) || fallbackError);
      } finally {
        setBusy(false);
      }
    },
    [perform, fallbackError],
  );

  return { run, busy, error, clearError: () => setError(null) };
}
