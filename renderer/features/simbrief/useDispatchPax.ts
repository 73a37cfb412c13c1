/*
 * Derives a passenger total for the active flight by looking up its records and generating the
 * roster for its contract.
 */
import { useMemo } from 'react';
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import type { ActiveFlight } from '#shared/flights/activeFlight.ts';
import { rosterForContract } from '#shared/people/roster/generateRoster.ts';

/** The passengers that the briefing shows, so that SimBrief plans for the same load. Null without the world records. */
export function useDispatchPax(active: ActiveFlight): number | null {
  const { airportByIcao, aircraftByCode, airlineById } = useWorldData();
  const { contractId, airlineId } = active;
  const departure = airportByIcao.get(active.departureIcao);
  const arrival = airportByIcao.get(active.arrivalIcao);
  const aircraft = aircraftByCode.get(active.aircraftCode);
  // A flight without an airline, or with one not on record, still gets a roster; only the airports
  // and the aircraft are required.
  const airline = airlineId === null ? null : (airlineById.get(airlineId) ?? null);
  // Memoised so that the roster is not generated again on each render.
  return useMemo(() => {
    if (!departure || !arrival || !aircraft) return null;
    return rosterForContract({ contractId, aircraft, airline, departure, arrival }).pax.total;
  }, [contractId, aircraft, airline, departure, arrival]);
}
