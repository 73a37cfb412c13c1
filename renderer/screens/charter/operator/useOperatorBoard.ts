/*
 * Gathers the operator tab's state into one object: the loaded contracts, filters, pins, selection
 * and the acceptance in progress. Contracts flow from the loader through the filters into the
 * sorted list, and both the filtering and the sort rules are memoised. Jobs are remembered by id
 * and looked up among the current contracts, so a refresh cannot leave an outdated copy in use.
 */
import { useMemo, useState } from 'react';
import { useHangar } from '#renderer/data/pilot/HangarProvider.tsx';
import { useAction } from '#renderer/data/useAction.ts';
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import { useCharterContracts } from '#renderer/features/jobBoard/useBoard.ts';
import type { FlightContract } from '#shared/flights/flightContract.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { resolveJob } from '../accept/resolveJob.ts';
import { useAcceptance } from '../accept/useAcceptance.ts';
import { useJobList } from '../list/useJobList.ts';
import { ANY_CHARTER, type CharterFilters, charterSortRules, filterCharters } from './operatorList.ts';
import { pilotPinKey } from './pinnedJobs.ts';
import { usePinnedCharter } from './usePinnedCharter.ts';

/**
 * One shared array, since a fresh one on each render before the contracts arrive would defeat the
 * memoised filtering.
 */
const NO_JOBS: FlightContract[] = [];

export type OperatorBoard = ReturnType<typeof useOperatorBoard>;

/** The operator tab's state. The page holds it, so that it outlasts a look at the other tab. */
export function useOperatorBoard(pilot: Pilot, initialAirportFilter: string | undefined) {
  const { airportByIcao, aircraftByCode } = useWorldData();
  const hangarCodes = useHangar().codes;
  const loader = useCharterContracts(true);
  const pins = usePinnedCharter(pilotPinKey(pilot));
  const acceptance = useAcceptance<string>();
  // The initial airport is read on the first render only; later changes to the argument have no
  // effect.
  const [filters, setFilters] = useState<CharterFilters>({ ...ANY_CHARTER, airportIcao: initialAirportFilter ?? null });
  const [previousId, setPreviousId] = useState<string | null>(null);

  const jobs = loader.data?.contracts ?? NO_JOBS;
  const locationIcao = pilot.currentLocationIcao;
  const matching = useMemo(
    () => filterCharters(jobs, filters, { locationIcao, hangarCodes, airportByIcao }),
    [jobs, filters, locationIcao, hangarCodes, airportByIcao],
  );
  const sortRules = useMemo(() => charterSortRules(aircraftByCode), [aircraftByCode]);
  const list = useJobList(matching, sortRules, pins.pinned);

  const refresh = useAction(() => {
    acceptance.clearError();
    return loader.forceRefresh([...pins.pinned]);
  });

  return {
    loader,
    jobs,
    list,
    pins,
    refresh,
    acceptance,
    filters,
    // Callers pass only the fields that change, so clearing the airport leaves the other filters
    // alone.
    changeFilters: (changed: Partial<CharterFilters>) => setFilters({ ...filters, ...changed }),
    previous: jobs.find(({ id }) => id === previousId) ?? null,
    select(id: string) {
      // Clicking the selected row again keeps the earlier job: after A, B, B the previous one is
      // still A.
      if (list.selected && list.selected.id !== id) setPreviousId(list.selected.id);
      list.setSelectedId(id);
    },
    /** The job with its world records, for as long as it is on the board. */
    resolve(jobId: string | null) {
      const job = jobs.find(({ id }) => id === jobId);
      return resolveJob(job, job && aircraftByCode.get(job.aircraftCode), airportByIcao);
    },
  };
}
