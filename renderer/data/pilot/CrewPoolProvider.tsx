import { createContext, type ReactNode, useContext } from 'react';
import type { CrewMember } from '#shared/people/crewMember.ts';
import { activeFlightApi, crewApi } from '../clients.ts';
import { useAsync, useRefetchOnChange } from '../useAsync.ts';
import { usePush } from '../usePush.ts';
import { usePilot } from './PilotProvider.tsx';

const NO_CREW: readonly CrewMember[] = [];
const CrewPoolContext = createContext(NO_CREW);

/** The standing crew, in the main process's order: a briefing names the rostered people only if it draws from the same list. */
export function CrewPoolProvider({ children }: { children: ReactNode }) {
  const { pilot } = usePilot();
  const { data, refetch } = useAsync(crewApi.pool);
  useRefetchOnChange(pilot && [pilot.currentAirlineId, pilot.airlineBaseIcao, pilot.homeBaseIcao].join(), refetch);
  // A colleague may leave, and be replaced, after any flight.
  usePush(activeFlightApi.onCompleted, refetch);
  return <CrewPoolContext value={data ?? NO_CREW}>{children}</CrewPoolContext>;
}

/** Empty until the pool has arrived. */
export function useCrewPoolList(): readonly CrewMember[] {
  return useContext(CrewPoolContext);
}
