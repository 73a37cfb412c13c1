/*
 * Mounts the contract dialogs that the paperwork state calls for: the contract in force, one to
 * sign, or a resignation to confirm. The conditions are independent of each other, and the
 * paperwork decides which are set. Changing base is the exception: ContractInForce keeps that
 * dialog's open flag and request itself, and refetches the pilot to bring the new base in.
 */
import { useState } from 'react';
import { pilotApi } from '#renderer/data/clients.ts';
import { usePilot } from '#renderer/data/pilot/PilotProvider.tsx';
import { useAction } from '#renderer/data/useAction.ts';
import type { Airline } from '#shared/airlines/airline.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { ChangeBaseModal } from './base/ChangeBaseModal.tsx';
import { ContractSignModal } from './paper/ContractSignModal.tsx';
import { ExecutedContractModal } from './paper/ExecutedContractModal.tsx';
import { ResignConfirmModal } from './resign/ResignConfirmModal.tsx';
import type { Paperwork } from './usePaperwork.ts';

interface ContractDialogsProps {
  pilot: Pilot;
  paperwork: Paperwork;
}

export function ContractDialogs({ pilot, paperwork }: ContractDialogsProps) {
  const { currentAirline, heldLeg, contractOpen, signTarget, resignTarget, busy, actionError } = paperwork;
  // An open contract without a current airline renders nothing. The key on the signing dialog
  // gives each airline a fresh instance, so state from one offer is not carried over to the next.
  return (
    <>
      {contractOpen && currentAirline && (
        <ContractInForce airline={currentAirline} pilot={pilot} paperwork={paperwork} />
      )}
      {signTarget && (
        <ContractSignModal
          key={signTarget.id}
          airline={signTarget}
          pilot={pilot}
          currentAirline={currentAirline}
          heldLeg={heldLeg}
          busy={busy}
          actionError={actionError}
          onCancel={paperwork.closeContract}
          onSign={(baseIcao) => paperwork.handleSign(signTarget, baseIcao)}
        />
      )}
      {resignTarget && (
        <ResignConfirmModal
          airline={resignTarget}
          pilot={pilot}
          activeFlight={heldLeg}
          busy={busy}
          error={actionError}
          onCancel={paperwork.stay}
          onConfirm={paperwork.confirmResign}
        />
      )}
    </>
  );
}

/** The executed contract, with the change of base that opens from it. */
function ContractInForce({ airline, pilot, paperwork }: ContractDialogsProps & { airline: Airline }) {
  const { refetch } = usePilot();
  const [baseModalOpen, setBaseModalOpen] = useState(false);
  // The dialog closes last, so if the request or the refetch throws, it stays open for another
  // try. Refetching before closing means that the contract underneath already has the new base
  // when it comes back into view.
  const baseChange = useAction(async (icao: string) => {
    await pilotApi.setAirlineBase(icao);
    await refetch();
    setBaseModalOpen(false);
  }, 'Failed to change base');
  // A failed base change is shown in one place at a time: in the base dialog while that is open,
  // otherwise on the contract. The page's own error takes precedence there. The change is offered
  // only from two hubs up, since onChangeBase is undefined for an airline with one or none.
  return (
    <>
      <ExecutedContractModal
        airline={airline}
        pilot={pilot}
        busy={paperwork.busy}
        actionError={paperwork.pageError ?? (baseModalOpen ? null : baseChange.error)}
        onResign={paperwork.handleResign}
        onChangeBase={airline.hubIcaos.length > 1 ? () => setBaseModalOpen(true) : undefined}
        onCancel={() => {
          // Closing the contract also clears the action error, so the message does not outlive the
          // dialog it appeared in.
          paperwork.closeContract();
          paperwork.clearActionError();
        }}
      />
      {baseModalOpen && (
        <ChangeBaseModal
          airline={airline}
          currentBaseIcao={pilot.airlineBaseIcao}
          originIcao={pilot.currentLocationIcao}
          busy={baseChange.busy}
          error={baseChange.error}
          onConfirm={baseChange.run}
          onCancel={() => {
            setBaseModalOpen(false);
            // Without this, the message of an abandoned attempt would turn up on the contract,
            // which shows the base error as soon as this dialog is closed.
            baseChange.clearError();
          }}
        />
      )}
    </>
  );
}
