/*
 * Puts together the contracts page: header, contract in force, open offers, controls, and the long
 * list of airlines. The board supplies lists that are already filtered, and the paperwork supplies
 * the actions and the error to show. Offers and list draw their rows through one shared factory,
 * so they differ only in whether a row counts as offered. The long list renders just the rows near
 * the viewport, which ties it to the page's scroll element and to the fixed row height.
 */
import { Building2 } from 'lucide-react';
import { type ReactNode, type RefObject, useRef } from 'react';
import { PageHelpButton } from '#renderer/features/tour/PageHelpButton.tsx';
import { WorldDataGate } from '#renderer/features/worldLists/WorldDataGate.tsx';
import { Counter, Counters } from '#renderer/ui/figures/Counters.tsx';
import { CardHeader } from '#renderer/ui/page/CardHeader.tsx';
import { HeaderPlate } from '#renderer/ui/page/HeaderPlate.tsx';
import { Page } from '#renderer/ui/page/Page.tsx';
import { ActionErrorBanner } from '#renderer/ui/status/ActionErrorBanner.tsx';
import { EmptyState } from '#renderer/ui/status/EmptyState.tsx';
import { useWindowedRows } from '#renderer/ui/table/useWindowedRows.ts';
import type { Airline } from '#shared/airlines/airline.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { positionForPilot } from '#shared/pilot/ranks.ts';
import type { Paperwork } from '../usePaperwork.ts';
import { AirlineListRow, ROW_PITCH } from './AirlineListRow.tsx';
import { BoardControls } from './BoardControls.tsx';
import { emptyStateCopy, filtersActive } from './boardState.ts';
import { CurrentContractHero } from './CurrentContractHero.tsx';
import type { HiringBoard } from './useHiringBoard.ts';

interface ListViewProps {
  pilot: Pilot;
  board: HiringBoard;
  paperwork: Paperwork;
  onOpenDetail: (airline: Airline) => void;
}

/**
 * Called by `map`, so it has to return an element with its own key.
 */
type RowRenderer = (airline: Airline) => ReactNode;

export function ListView({ pilot, board, paperwork, onOpenDetail }: ListViewProps) {
  // Set on the page and read by the windowed list, which needs the element that really scrolls.
  const scrollRef = useRef<HTMLDivElement>(null);
  const { currentAirline, signTarget, pageError, openContract } = paperwork;
  // Called in two steps: the first fixes `hasOffer` for a whole list, the second draws one
  // airline. `row(true)` therefore gives rows whose button opens the contract, and `row(false)`
  // rows that apply, save for the employer. The key is the airline's id, so a row keeps its
  // identity when sorting or scrolling moves it.
  const row =
    (hasOffer: boolean): RowRenderer =>
    (airline) => (
      <AirlineListRow
        key={airline.id}
        airline={airline}
        pilot={pilot}
        hasOffer={hasOffer}
        onClick={() => onOpenDetail(airline)}
        onApply={() => paperwork.handleApply(airline)}
        onViewContract={() => openContract(airline.id)}
      />
    );
  // Scroll anchoring is off because the windowed list swaps rows for padding while scrolling, and
  // the browser would otherwise try to correct the position on its own. The error banner stays
  // hidden while there is a `signTarget`, and it is sticky so that it remains in view far down the
  // list.
  return (
    <Page ref={scrollRef} className="@container [overflow-anchor:none]">
      <BoardHeader pilot={pilot} />
      <WorldDataGate>
        {currentAirline && (
          <section>
            <CardHeader title="● ACTIVE CONTRACT" className="mb-3" />
            <CurrentContractHero
              airline={currentAirline}
              pilot={pilot}
              onView={() => openContract(currentAirline.id)}
              onResign={paperwork.handleResign}
            />
          </section>
        )}
        {board.offered.length > 0 && <OpenOffers airlines={board.offered} row={row(true)} />}
        <BoardControls board={board} />
        {pageError && !signTarget && (
          <ActionErrorBanner message={pageError} className="sticky top-3 z-10 backdrop-blur-3xl" />
        )}
        {board.visible.length === 0 ? (
          <EmptyState
            icon={<Building2 />}
            className="min-h-72"
            {...emptyStateCopy(board.state.tab, filtersActive(board.state, board.search))}
          />
        ) : (
          <WindowedAirlines airlines={board.visible} scrollRef={scrollRef} row={row(false)} />
        )}
      </WorldDataGate>
    </Page>
  );
}

/**
 * The first counter is '00' or '01' out of 1, since a pilot has a single `currentAirlineId` or
 * null.
 */
function BoardHeader({ pilot }: { pilot: Pilot }) {
  return (
    <HeaderPlate
      eyebrow="Career / Contracts"
      title="Contracts"
      description="Sign with an airline to unlock its routes, fleet and payout multiplier. One active contract at a time."
      helpSlot={<PageHelpButton view="contracts" />}
      rightSlot={
        <Counters>
          <Counter caption="Active">
            {pilot.currentAirlineId === null ? '00' : '01'}
            <span className="text-base text-muted">/1</span>
          </Counter>
          <Counter caption={positionForPilot(pilot)}>
            <span className="text-braid">LVL {pilot.level}</span>
          </Counter>
        </Counters>
      }
    />
  );
}

function OpenOffers({ airlines, row }: { airlines: readonly Airline[]; row: RowRenderer }) {
  // Chooses singular or plural for title and subtitle alike; the caller leaves the section out at
  // zero.
  const isOne = airlines.length === 1;
  // The negative margin cancels the gap that the last row carries below itself, which would
  // otherwise add to the space before the controls.
  return (
    <section data-tour="contracts-proposals" className="-mb-3">
      <CardHeader
        title={`● ${airlines.length} OPEN ${isOne ? 'OFFER' : 'OFFERS'}`}
        subtitle={`${isOne ? 'This carrier' : 'These carriers'} approached you`}
        className="mb-3"
      />
      <ul aria-label="Open offers">{airlines.map(row)}</ul>
    </section>
  );
}

interface WindowedAirlinesProps {
  /**
   * The full list, not the part on screen.
   */
  airlines: readonly Airline[];
  scrollRef: RefObject<HTMLElement | null>;
  row: RowRenderer;
}

function WindowedAirlines({ airlines, scrollRef, row }: WindowedAirlinesProps) {
  const listRef = useRef<HTMLUListElement>(null);
  // `pitch` must equal the real height of a row with its gap, because positions are calculated and
  // not measured. Ten rows stand for 10 × 116 = 1160 pixels, so a row that grew by 4 would put the
  // tenth 40 off.
  const { start, end, padTop, padBottom } = useWindowedRows({
    scrollRef,
    listRef,
    count: airlines.length,
    pitch: ROW_PITCH,
  });
  // The padding stands in for the rows left out, so the scrollbar behaves as if all were there.
  // `end` is exclusive: a start of 10 and an end of 25 draw 15 rows.
  return (
    <ul
      ref={listRef}
      aria-label="Available airlines"
      data-tour="contracts-list"
      style={{ paddingTop: padTop, paddingBottom: padBottom }}
    >
      {airlines.slice(start, end).map(row)}
    </ul>
  );
}
