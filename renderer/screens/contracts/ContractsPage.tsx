/*
 * Switches between the list of airlines and the detail of one, with the contract dialogs mounted
 * beside either. Board and paperwork are created at this level, so their state outlives the switch
 * between the views.
 */
import { useState } from 'react';
import type { Navigate } from '#renderer/data/navigation.ts';
import type { Airline } from '#shared/airlines/airline.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { ListView } from './board/ListView.tsx';
import { useHiringBoard } from './board/useHiringBoard.ts';
import { ContractDialogs } from './ContractDialogs.tsx';
import { DetailView } from './DetailView.tsx';
import { usePaperwork } from './usePaperwork.ts';

interface ContractsPageProps {
  pilot: Pilot;
  navigate: Navigate;
  /** An offer mail's link: opens that airline's contract. */
  initialSignAirlineId?: number;
}

export function ContractsPage({ pilot, navigate, initialSignAirlineId }: ContractsPageProps) {
  const board = useHiringBoard(pilot);
  const paperwork = usePaperwork(pilot, navigate, initialSignAirlineId);
  // Null stands for the list. The airline object itself is kept, so the detail shows it as it was
  // when opened.
  const [detail, setDetail] = useState<Airline | null>(null);
  return (
    <>
      {detail ? (
        <DetailView
          airline={detail}
          pilot={pilot}
          busy={paperwork.busy || paperwork.applying}
          actionError={paperwork.pageError}
          onApply={() => paperwork.handleApply(detail)}
          onResign={paperwork.handleResign}
          onBack={() => {
            setDetail(null);
            // The error belongs to an action taken in the detail, so it is cleared on the way back
            // and does not follow the pilot into the list.
            paperwork.clearActionError();
          }}
        />
      ) : (
        <ListView pilot={pilot} board={board} paperwork={paperwork} onOpenDetail={setDetail} />
      )}
      <ContractDialogs pilot={pilot} paperwork={paperwork} />
    </>
  );
}
