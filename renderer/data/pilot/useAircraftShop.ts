/*
 * Loads the shop's list at mount; later loads come through `refetch`.
 */
import { aircraftShopApi } from '../clients.ts';
import { useAsync } from '../useAsync.ts';

export function useAircraftShop() {
  return useAsync(aircraftShopApi.list);
}
