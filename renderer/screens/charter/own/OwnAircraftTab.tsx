/*
 * Joins the job list, the detail panel and the accept dialogs around one board and one acceptance.
 * Accepting in the panel stores a job id and an aircraft id, and both are looked up again on each
 * render to fill the dialog. Confirming sends the request through acceptByo and hands over the
 * board's reload as the step to follow it.
 */
import { useActiveFlight } from '#renderer/data/pilot/ActiveFlightProvider.tsx';
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import { ActionErrorBanner } from '#renderer/ui/status/ActionErrorBanner.tsx';
import type { OwnedAircraft } from '#shared/aircraft/ownedAircraft.ts';
import { charterIdentity } from '#shared/flights/charterIdentity.ts';
import type { ByoCharterContract } from '#shared/flights/flightContract.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { JobGoneDialog } from '../accept/AcceptDialog.tsx';
import { type ResolvedJob, resolveJob } from '../accept/resolveJob.ts';
import { useAcceptance } from '../accept/useAcceptance.ts';
import { BoardColumns } from '../list/BoardColumns.tsx';
import { AcceptByoFlightModal } from './AcceptByoFlightModal.tsx';
import { ByoCharterFilterBar } from './ByoCharterFilterBar.tsx';
import { ByoFlightDetailPanel } from './ByoFlightDetailPanel.tsx';
import { ByoList } from './ByoList.tsx';
import { useOwnAircraftBoard } from './useOwnAircraftBoard.ts';

/** The board of jobs that the pilot flies in an aircraft of their own. */
export function OwnAircraftTab({ pilot }: { pilot: Pilot }) {
  const { airportByIcao } = useWorldData();
  const { data: heldFlight, acceptByo } = useActiveFlight();
  const board = useOwnAircraftBoard(pilot);
  // Holds ids and not objects, so the dialog shows the job and aircraft as last loaded, and a job
  // that has left the board is noticed.
  const acceptance = useAcceptance<{ jobId: string; ownedId: number }>();
  const { filters, refresh } = board;
  const { selected } = board.list;

  // Without a pending acceptance the id is undefined and matches nothing. The search covers the
  // rated fleet only, so an aircraft that has dropped out of it is not found either.
  const airframe = board.rated.find(({ owned }) => owned.id === acceptance.pending?.ownedId);
  const pending = resolveJob(board.findJob(acceptance.pending?.jobId), airframe?.type, airportByIcao);

  function confirmAccept({ contract, departure }: ResolvedJob<ByoCharterContract>, owned: OwnedAircraft) {
    // The pilot's consent is set only where their location is known and differs from the
    // departure, while the ferry consent needs just a different aircraft location. With the pilot
    // at EGLL and both aircraft and job at KJFK, they are true and false. The registration stands
    // after the spread, so the owned aircraft's own one wins over any that charterIdentity
    // returns.
    const input = {
      contractId: contract.id,
      ownedAircraftId: owned.id,
      ...charterIdentity(contract.id, departure.country),
      registration: owned.registration,
      pilotTravelConsent: pilot.currentLocationIcao !== null && pilot.currentLocationIcao !== departure.icao,
      aircraftFerryConsent: owned.locationIcao !== departure.icao,
    };
    // The reload is passed as a function and not called here, which leaves its timing to the
    // acceptance.
    return acceptance.confirm(() => acceptByo(input), board.reloadAfterAccepting);
  }

  // Ids that are held but no longer resolve to a job bring up the job-gone dialog instead of the
  // accept dialog; closing it clears them through the same close function.
  return (
    <>
      <ByoCharterFilterBar filters={filters} onChange={board.changeFilters} />
      {refresh.error && <ActionErrorBanner message={refresh.error} onDismiss={refresh.clearError} />}
      <BoardColumns
        selected={selected}
        detail={
          <ByoFlightDetailPanel
            contract={selected}
            fleetLoad={board.fleetLoad}
            rated={board.rated}
            selectedAircraftId={board.chosenId}
            onSelectAircraft={board.choose}
            hasActiveFlight={heldFlight !== null}
            acceptError={acceptance.error}
            onAccept={(jobId, ownedId) => acceptance.open({ jobId, ownedId })}
          />
        }
      >
        <ByoList board={board} locationIcao={pilot.currentLocationIcao} />
      </BoardColumns>
      {pending && airframe && (
        <AcceptByoFlightModal
          job={pending}
          owned={airframe.owned}
          pilot={pilot}
          busy={acceptance.busy}
          error={acceptance.error}
          onConfirm={() => confirmAccept(pending, airframe.owned)}
          onClose={acceptance.close}
        />
      )}
      {acceptance.pending && !pending && <JobGoneDialog onClose={acceptance.close} />}
    </>
  );
}
