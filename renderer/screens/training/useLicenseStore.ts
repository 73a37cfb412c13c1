import { activeFlightApi, licensesApi } from '#renderer/data/clients.ts';
import { useAsync } from '#renderer/data/useAsync.ts';
import { usePush } from '#renderer/data/usePush.ts';

/** The school's courses. A check ride can end while they are on show, and it spends an attempt or earns a rating. */
export function useLicenseStore() {
  const store = useAsync(licensesApi.listStore);
  usePush(activeFlightApi.onCompleted, store.refetch);
  return store;
}
