import { careerLibraryApi, careersApi } from '../clients.ts';
import { useAsync } from '../useAsync.ts';

export function useCareersOverview() {
  return useAsync(careersApi.overview);
}

export function useLibraryCatalog() {
  return useAsync(careerLibraryApi.catalog);
}
