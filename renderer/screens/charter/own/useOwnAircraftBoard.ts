/*
 * Gathers the contracts, the fleet, the filters and the chosen aircraft into the one object that
 * the tab and its list share. The fleet and the licences give the rated aircraft, those and the
 * filters give the matching jobs, and these feed the sorted list.
 */
import { useMemo, useState } from 'react';
import { useAircraftShop } from '#renderer/data/pilot/useAircraftShop.ts';
import { useAction } from '#renderer/data/useAction.ts';
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import { useByoCharterContracts } from '#renderer/features/jobBoard/useBoard.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { useJobList } from '../list/useJobList.ts';
import { ANY_BYO_JOB, BYO_SORT_RULES, type ByoFilters, filterByoJobs } from './byoJobs.ts';
import { ratedFleet } from './fleetFit.ts';

export type OwnAircraftBoard = ReturnType<typeof useOwnAircraftBoard>;

export function useOwnAircraftBoard({ licenses }: Pilot) {
  const { airportByIcao, aircraftByCode } = useWorldData();
  const loader = useByoCharterContracts(true);
  const shop = useAircraftShop();
  const refresh = useAction(() => loader.forceRefresh([]));
  const [filters, setFilters] = useState(ANY_BYO_JOB);
  const [chosenId, choose] = useState<number | null>(null);

  // Memoised because the matching jobs depend on this array: a new one on each render would filter
  // all jobs again each time.
  const rated = useMemo(
    () => ratedFleet(shop.data?.owned ?? [], licenses, aircraftByCode),
    [shop.data, licenses, aircraftByCode],
  );
  const matching = useMemo(
    () => filterByoJobs(loader.data?.contracts ?? [], filters, rated, airportByIcao),
    [loader.data, filters, rated, airportByIcao],
  );
  const list = useJobList(matching, BYO_SORT_RULES);

  return {
    loader,
    list,
    refresh,
    fleetLoad: shop,
    rated,
    chosenId,
    choose,
    filters,
    // Keys left out keep their value, so passing the complete ANY_BYO_JOB resets all filters.
    changeFilters: (changed: Partial<ByoFilters>) => setFilters({ ...filters, ...changed }),
    // Searches all loaded contracts, not the filtered ones, so an open dialog keeps its job when a
    // filter hides the row.
    findJob: (jobId: string | null | undefined) => loader.data?.contracts.find(({ id }) => id === jobId),
    select(id: string) {
      // A choice of aircraft belongs to one job, so it is dropped on moving to another and kept
      // when the same row is clicked again.
      if (id !== list.selectedId) choose(null);
      list.setSelectedId(id);
    },
    async reloadAfterAccepting() {
      await Promise.all([loader.refetch(), shop.refetch()]);
      // Runs only after both reloads have succeeded; if either rejects, the choice stays.
      choose(null);
    },
  };
}
