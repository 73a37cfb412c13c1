import { activeFlightApi, objectivesApi, pilotApi, transactionsApi } from '#renderer/data/clients.ts';
import { useAsync } from '#renderer/data/useAsync.ts';
import { usePush } from '#renderer/data/usePush.ts';

/** Reading is what advances the checklist and the goals, so it is read after everything that can move them. */
export function useObjectives() {
  const objectives = useAsync(objectivesApi.get);
  usePush(objectivesApi.onChanged, objectives.refetch);
  usePush(transactionsApi.onRecorded, objectives.refetch);
  usePush(pilotApi.onReputationChanged, objectives.refetch);
  usePush(activeFlightApi.onChanged, objectives.refetch);
  return objectives;
}
