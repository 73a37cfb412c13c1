import { useState } from 'react';
import { inboxApi, pilotApi } from '#renderer/data/clients.ts';
import { inBackground } from '#renderer/data/inBackground.ts';
import { type Navigate, useDeepLink } from '#renderer/data/navigation.ts';
import { useActiveFlight } from '#renderer/data/pilot/ActiveFlightProvider.tsx';
import { usePilot } from '#renderer/data/pilot/PilotProvider.tsx';
import { useAction } from '#renderer/data/useAction.ts';
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import type { Airline } from '#shared/airlines/airline.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { contractWith } from './openContract.ts';

const RATING_CHOICE_TEMPLATE_ID = 'mail-airline-rating-choice';

async function openRatingChoice(navigate: Navigate): Promise<void> {
  const mail = await inboxApi.list('mail');
  const letter = mail.find(({ templateId, status }) => templateId === RATING_CHOICE_TEMPLATE_ID && status === 'unread');
  if (letter) navigate('inbox', { inboxItemId: letter.id });
}

export type Paperwork = ReturnType<typeof usePaperwork>;

/** Applying, signing and resigning: which dialog is open, what is under way, and the last failure. */
export function usePaperwork(pilot: Pilot, navigate: Navigate, linkedAirlineId: number | undefined) {
  const { airlineById } = useWorldData();
  const { applyToAirline, resign } = usePilot();
  // Leaving an airline cancels its held leg without a push.
  const { data: activeFlight, refetch: refetchFlight } = useActiveFlight();
  const [contract, setContract] = useState(linkedAirlineId === undefined ? null : contractWith(linkedAirlineId, pilot));
  const [resigning, setResigning] = useState(false);

  /** Another contract may have been opened since the request went out. */
  const closeAnswered = () => setContract((open) => (open === contract ? null : open));

  const application = useAction(async (airline: Airline) => {
    const replyId = await pilotApi.applyForAirline(airline.id);
    navigate('inbox', replyId === null ? undefined : { inboxItemId: replyId });
  }, 'Failed to submit application');

  const signature = useAction(async (airline: Airline, baseIcao: string | null) => {
    await applyToAirline(airline.id, baseIcao);
    closeAnswered();
    await refetchFlight();
    // The signature stands whether or not the mail can be read.
    inBackground(openRatingChoice(navigate));
  }, 'Failed to sign contract');

  const resignation = useAction(async () => {
    await resign();
    setResigning(false);
    closeAnswered();
    await refetchFlight();
  }, 'Failed to resign');

  function clearActionError() {
    for (const action of [application, signature, resignation]) action.clearError();
  }

  /** Each new step drops the failure of the one before. */
  function afresh<Args extends unknown[]>(step: (...args: Args) => unknown) {
    return (...args: Args) => {
      clearActionError();
      step(...args);
    };
  }

  const openContract = afresh((airlineId: number) => setContract(contractWith(airlineId, pilot)));
  const newlyLinkedId = useDeepLink(linkedAirlineId);
  if (newlyLinkedId !== undefined) openContract(newlyLinkedId);

  const currentAirline = pilot.currentAirlineId === null ? null : (airlineById.get(pilot.currentAirlineId) ?? null);
  const actionError = application.error ?? signature.error ?? resignation.error;
  return {
    currentAirline,
    /** The held leg that leaving the employer would cancel. */
    heldLeg: currentAirline && activeFlight?.airlineId === currentAirline.id ? activeFlight : null,
    contractOpen: contract?.kind === 'executed',
    signTarget: contract?.kind === 'offer' ? (airlineById.get(contract.airlineId) ?? null) : null,
    resignTarget: resigning ? currentAirline : null,
    applying: application.busy,
    busy: signature.busy || resignation.busy,
    actionError,
    /** The same for what lies under the resign dialog, which shows its own failure. */
    pageError: resigning ? null : actionError,
    clearActionError,
    openContract,
    closeContract: () => setContract(null),
    handleApply: afresh(application.run),
    handleSign: afresh(signature.run),
    handleResign: afresh(() => setResigning(true)),
    stay: () => setResigning(false),
    confirmResign: afresh(resignation.run),
  };
}
