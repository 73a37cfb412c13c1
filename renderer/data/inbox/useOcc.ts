/*
 * Loads the console's snapshot at mount and again at every change push.
 */
import { occApi } from '../clients.ts';
import { useAsync } from '../useAsync.ts';
import { usePush } from '../usePush.ts';

/** The operations-centre console, kept current. */
export function useOcc() {
  const snapshot = useAsync(occApi.get);
  usePush(occApi.onChanged, snapshot.refetch);
  return snapshot;
}
