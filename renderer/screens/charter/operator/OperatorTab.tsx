/*
 * Lays out the operator tab: filters, banners, the job list beside the details of the selected
 * job, and the dialogs for accepting one. The board passed in holds the state, and this component
 * joins it with the pilot, the flight already held and the world records. Accepting takes two
 * steps: the details panel opens a pending job by id, then the dialog's confirmation sends the
 * request and refreshes the data. Both steps share the acceptance state, whose error competes with
 * the refresh error for a single banner.
 */
import { MapPin } from 'lucide-react';
import { useActiveFlight } from '#renderer/data/pilot/ActiveFlightProvider.tsx';
import { usePilot } from '#renderer/data/pilot/PilotProvider.tsx';
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import { ActiveFlightBanner } from '#renderer/features/jobBoard/ActiveFlightBanner.tsx';
import { FlightDetailPanel } from '#renderer/features/jobBoard/FlightDetailPanel.tsx';
import { LinkButton } from '#renderer/ui/LinkButton.tsx';
import { ActionErrorBanner } from '#renderer/ui/status/ActionErrorBanner.tsx';
import { Notice } from '#renderer/ui/status/Notice.tsx';
import type { FlightContract } from '#shared/flights/flightContract.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { JobGoneDialog } from '../accept/AcceptDialog.tsx';
import { BoardColumns } from '../list/BoardColumns.tsx';
import { jobAirports } from '../list/jobAirports.ts';
import { AcceptFlightModal } from './AcceptFlightModal.tsx';
import { CharterFilterBar } from './CharterFilterBar.tsx';
import { CharterList } from './CharterList.tsx';
import type { OperatorBoard } from './useOperatorBoard.ts';

/**
 * Ways out of the tab, which the page supplies: one after a job has been accepted, the other to
 * open the flight already held.
 */
export interface CharterExits {
  onAccepted: () => void | Promise<void>;
  onGoToLiveFlight: () => void;
}

export function OperatorTab({
  pilot,
  board,
  onAccepted,
  onGoToLiveFlight,
}: CharterExits & { pilot: Pilot; board: OperatorBoard }) {
  const { airportByIcao, aircraftByCode } = useWorldData();
  const { data: heldFlight, accept } = useActiveFlight();
  const { refetch: refetchPilot } = usePilot();
  const { acceptance, filters, pins } = board;
  const { selected } = board.list;
  // Only the id is stored, and it is looked up again at each render. If a refresh drops the job
  // while its dialog is open, this turns empty with the id still set, and JobGoneDialog takes the
  // dialog's place.
  const pending = board.resolve(acceptance.pending);
  // One banner serves both sources, with the acceptance error first. Starting a refresh clears
  // that error, and pressing accept clears the refresh error, so an old message does not hide the
  // outcome of the newer action.
  const error = acceptance.error ?? board.refresh.error;

  function handleAccept({ id }: FlightContract) {
    // This must come before the lookup, so that a refusal or a new dialog does not appear next to
    // an old refresh error.
    board.refresh.clearError();
    // The dialog needs the aircraft and airport records as well as the contract. A job that cannot
    // be resolved is refused with a message here and never becomes pending.
    if (board.resolve(id)) acceptance.open(id);
    else acceptance.refuse('Missing reference data for this contract.');
  }

  // Consent to travel is sent as true because the pilot has just confirmed in a dialog that states
  // any trip and its cost.
  function confirmAccept(contractId: string) {
    return acceptance.confirm(
      () => accept({ contractId, travelConsent: true }),
      async () => {
        // The board and the pilot are fetched together, and onAccepted waits for both, so the page
        // moves on with the new data in place. A rejected fetch would keep onAccepted from being
        // called.
        await Promise.all([board.loader.refetch(), refetchPilot()]);
        await onAccepted();
      },
    );
  }

  return (
    <>
      <CharterFilterBar
        jobs={board.jobs}
        filters={filters}
        onChange={board.changeFilters}
        currentLocationIcao={pilot.currentLocationIcao}
      />
      {filters.airportIcao !== null && (
        <AirportStrip icao={filters.airportIcao} onClear={() => board.changeFilters({ airportIcao: null })} />
      )}
      {heldFlight && <ActiveFlightBanner {...heldFlight} onOpen={onGoToLiveFlight} />}
      {error && <ActionErrorBanner message={error} />}
      <BoardColumns
        dataTour="charter-detail"
        selected={selected}
        detail={
          <FlightDetailPanel
            mode="charter"
            contract={selected}
            {...jobAirports(selected, airportByIcao)}
            aircraft={(selected && aircraftByCode.get(selected.aircraftCode)) ?? null}
            hasActiveFlight={heldFlight !== null}
            pinned={selected !== null && pins.pinned.has(selected.id)}
            onTogglePin={selected ? () => pins.toggle(selected.id) : undefined}
            onAccept={handleAccept}
          />
        }
      >
        <CharterList board={board} locationIcao={pilot.currentLocationIcao} />
      </BoardColumns>
      {pending && (
        <AcceptFlightModal
          job={pending}
          pilot={pilot}
          busy={acceptance.busy}
          error={acceptance.error}
          onConfirm={() => confirmAccept(pending.contract.id)}
          onClose={acceptance.close}
        />
      )}
      {acceptance.pending !== null && !pending && <JobGoneDialog onClose={acceptance.close} />}
    </>
  );
}

function AirportStrip({ icao, onClear }: { icao: string; onClear: () => void }) {
  // The name is optional: an airport without a record still shows its code, so the filter stays
  // visible and can be cleared.
  const airport = useWorldData().airportByIcao.get(icao);
  return (
    <Notice icon={<MapPin />} action={<LinkButton onClick={onClear}>Clear</LinkButton>}>
      Filtered to flights touching <span className="figure font-bold">{icao}</span>
      {airport && ` · ${airport.name}`}
    </Notice>
  );
}
