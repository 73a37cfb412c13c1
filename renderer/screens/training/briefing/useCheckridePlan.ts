import { useRef } from 'react';
import { licensesApi } from '#renderer/data/clients.ts';
import { useAsync } from '#renderer/data/useAsync.ts';
import type { CheckridePlan, CheckridePlanArgs } from '#shared/ratings/checkridePlan.ts';

/** The school's proposal for a check ride. A request that fails leaves the last proposal standing. */
export function useCheckridePlan(groupKey: string) {
  const wishes = useRef<Omit<CheckridePlanArgs, 'groupKey'>>({});
  const {
    data: proposal,
    isLoading,
    isRefetching,
    error,
    refetch,
  } = useAsync(() => licensesApi.planCheckride({ groupKey, ...wishes.current }));

  function replan(next: typeof wishes.current) {
    wishes.current = next;
    return refetch();
  }

  return {
    proposal,
    loading: isLoading || isRefetching,
    error: error?.message,
    chooseAircraft: (aircraftCode: string) => replan({ aircraftCode }),
    /** Rules out every destination that was offered in this type. */
    askForAnother: ({ aircraftCode, arrivalIcao }: CheckridePlan) =>
      replan({ aircraftCode, excludeIcaos: [...(wishes.current.excludeIcaos ?? []), arrivalIcao] }),
  };
}
