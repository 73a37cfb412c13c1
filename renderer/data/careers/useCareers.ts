import { careerLibraryApi, careersApi, transactionsApi } from '../clients.ts';
import { useAsync } from '../useAsync.ts';
import { usePush } from '../usePush.ts';

export function useCareersOverview() {
  const overview = useAsync(careersApi.overview);
  // A flight that ends while the cards are open moves the open career's figures.
  usePush(transactionsApi.onRecorded, overview.refetch);
  return overview;
}

export function useLibraryCatalog() {
  return useAsync(careerLibraryApi.catalog);
}
