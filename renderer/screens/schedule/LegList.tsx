import { CalendarClock, GraduationCap } from 'lucide-react';
import { useEffect, useLayoutEffect, useRef } from 'react';
import { stopCodes } from '#renderer/features/travel/tripWording.ts';
import { LinkButton } from '#renderer/ui/LinkButton.tsx';
import { ActionErrorBanner } from '#renderer/ui/status/ActionErrorBanner.tsx';
import { EmptyState } from '#renderer/ui/status/EmptyState.tsx';
import { LoadFailure } from '#renderer/ui/status/LoadFailure.tsx';
import { SkeletonRows } from '#renderer/ui/status/SkeletonRows.tsx';
import { awaitedRatingText } from './awaitedRating.ts';
import { type PositioningBand, ScheduleLegRow } from './ScheduleLegRow.tsx';
import type { Positioning, Roster, RosterLeg } from './useRoster.ts';

const TOUCHES = ['wheel', 'pointerdown', 'focusin'];

interface LegListProps {
  roster: Roster;
  error: string | null;
  shown: RosterLeg | null;
  onSelect: (index: number) => void;
  onSeeDetails: (index: number) => void;
  onGoToTraining: (() => void) | undefined;
}

export function LegList({ error, onGoToTraining, ...tickets }: LegListProps) {
  const { block, isLoading, loadError, refetch } = tickets.roster;
  const hasLegs = Boolean(block?.legs.length);
  return (
    <div className="flex min-w-0 flex-1 flex-col gap-3">
      {error && <ActionErrorBanner message={error} />}
      {loadError && <LoadFailure title="Your roster could not be loaded" error={loadError} onRetry={refetch} />}
      {isLoading && <SkeletonRows label="Loading your roster" />}
      {hasLegs && <Tickets {...tickets} />}
      {!hasLegs && !isLoading && !loadError && <NoRoster roster={tickets.roster} onGoToTraining={onGoToTraining} />}
    </div>
  );
}

function Tickets({ roster, shown, onSelect, onSeeDetails }: Omit<LegListProps, 'error' | 'onGoToTraining'>) {
  const listRef = useScrollToLeg(roster.block?.generatedAt, roster.currentIndex);
  const band = roster.positioning && positioningBand(roster.positioning);
  return (
    <ol
      ref={listRef}
      data-tour="schedule-list"
      aria-label="Legs of the block"
      className="@container relative flex min-h-0 flex-1 flex-col gap-3 overflow-y-auto rounded-2xl pr-1"
    >
      {roster.legs.map((each) => (
        <li key={each.index} value={each.index + 1} data-tour={each.index === 0 ? 'schedule-leg' : undefined}>
          <ScheduleLegRow
            legIndex={each.index}
            leg={each.leg}
            contract={each.contract}
            departure={each.departure}
            arrival={each.arrival}
            selected={each === shown}
            onClick={() => onSelect(each.index)}
            onSeeDetails={() => onSeeDetails(each.index)}
            positioning={each === roster.flyable ? band : null}
          />
        </li>
      ))}
    </ol>
  );
}

function positioningBand({ points, itinerary, covered }: Positioning): PositioningBand {
  return {
    fromIcao: points[0]?.icao ?? '',
    viaIcaos: stopCodes(points),
    distanceNm: itinerary.totalDistanceNm,
    cost: covered ? 0 : itinerary.cost,
  };
}

/** Shows a leg whole, under as much of the one before it as fits. False while the list does not hold that leg. */
function showLeg(list: HTMLElement, legIndex: number): boolean {
  const [before, ticket] = [legIndex, legIndex + 1].map((number) =>
    list.querySelector<HTMLElement>(`li[value="${number}"]`),
  );
  if (!ticket) return false;
  const footInView = ticket.offsetTop + ticket.offsetHeight - list.clientHeight;
  list.scrollTo({ top: Math.min(ticket.offsetTop, Math.max(before?.offsetTop ?? 0, footInView)) });
  return true;
}

/** Shows each new block's and leg's ticket, and keeps it whole through a resize until the player touches the list. */
function useScrollToLeg(blockId: number | undefined, legIndex: number) {
  const listRef = useRef<HTMLOListElement>(null);
  const scrolledTo = useRef<string | null>(null);

  useLayoutEffect(() => {
    const key = `${blockId}:${legIndex}`;
    if (listRef.current && scrolledTo.current !== key && showLeg(listRef.current, legIndex)) scrolledTo.current = key;
  });

  useEffect(() => {
    const list = listRef.current;
    if (!list) return;
    const sizes = new ResizeObserver(() => showLeg(list, legIndex));
    const letGo = () => {
      sizes.disconnect();
      for (const type of TOUCHES) list.removeEventListener(type, letGo);
    };
    sizes.observe(list);
    for (const type of TOUCHES) list.addEventListener(type, letGo, { passive: true });
    return letGo;
  }, [legIndex]);
  return listRef;
}

function NoRoster({
  roster: { airline, awaitingRating, courseLock },
  onGoToTraining,
}: Pick<LegListProps, 'roster' | 'onGoToTraining'>) {
  return awaitingRating ? (
    <EmptyState
      icon={<GraduationCap />}
      title={`${airline.name} has not rostered you yet.`}
      body={awaitedRatingText(courseLock)}
      action={<LinkButton onClick={onGoToTraining}>Open training</LinkButton>}
      className="flex-1 rounded-2xl"
    />
  ) : (
    <EmptyState
      icon={<CalendarClock />}
      title={`No roster from ${airline.name} yet.`}
      body="Nothing has been assigned. Check back, or generate a block yourself."
      className="flex-1 rounded-2xl"
    />
  );
}
