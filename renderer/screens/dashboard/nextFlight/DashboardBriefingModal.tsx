/*
 * Joins the held flight to its world records and its SimBrief dispatch, then hands them together
 * to the detail modal. Mounting this component is what opens the modal, and the parent closes it
 * by unmounting on onClose.
 */
import { useActiveFlight } from '#renderer/data/pilot/ActiveFlightProvider.tsx';
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import { BriefingDetailModal } from '#renderer/features/briefing/active/BriefingDetailModal.tsx';
import { useDispatchPax } from '#renderer/features/simbrief/useDispatchPax.ts';
import { useSimBriefDispatch } from '#renderer/features/simbrief/useSimBriefDispatch.ts';
import type { ActiveFlight } from '#shared/flights/activeFlight.ts';

/** The held flight's full briefing. It shows once the world data hold the flight's airports and aircraft. */
export function DashboardBriefingModal({ active, onClose }: { active: ActiveFlight; onClose: () => void }) {
  const { aircraftByCode, airportByIcao, airlineById } = useWorldData();
  const { setSimBriefOfp } = useActiveFlight();
  const aircraft = aircraftByCode.get(active.aircraftCode);
  const departure = airportByIcao.get(active.departureIcao);
  const arrival = airportByIcao.get(active.arrivalIcao);
  // Null both for a flight without an airline and for an id that is not in the map. Unlike the
  // aircraft and the airports, a missing airline does not hold the modal back.
  const airline = active.airlineId === null ? null : (airlineById.get(active.airlineId) ?? null);
  // Hooks must run in the same order on each render, so this stands above the early return and has
  // to cope with an aircraft not found yet.
  const simbrief = useSimBriefDispatch(active, aircraft?.simbriefType ?? '', useDispatchPax(active), setSimBriefOfp);

  if (!aircraft || !departure || !arrival) return null;
  const records = { active, aircraft, departure, arrival, airline };
  return <BriefingDetailModal open onClose={onClose} simbrief={simbrief} {...records} />;
}
