/*
 * Shows both ends of the leg as airport cells over a progress bar, and opens an airport sheet when
 * a code is clicked. One piece of state says which sheet is open. The bar subscribes to the live
 * position by itself, apart from the cells, and turns it into a share of the direct distance.
 */
import { useMemo, useState } from 'react';
import type { LiveLeg } from '#renderer/data/world/useLiveLeg.ts';
import { formatTimeZulu } from '#renderer/format/dates.ts';
import { AirportInfoModal } from '#renderer/ui/airport/AirportInfoModal.tsx';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { ProgressBar } from '#renderer/ui/figures/ProgressBar.tsx';
import { LinkButton } from '#renderer/ui/LinkButton.tsx';
import type { Airport } from '#shared/geo/airport.ts';
import { wholeNmBetween } from '#shared/geo/distance.ts';
import { useCoarsePosition } from '../useCoarsePosition.ts';
import { useLiveSnapshot } from '../useLiveSnapshot.ts';

export function LegRoute({ leg: { active, departure, arrival } }: { leg: LiveLeg }) {
  // Holds the end whose sheet is open, or null for none, so the two can't be open together. The
  // same word picks the airport from { departure, arrival } and is passed on as the sheet's role.
  const [sheet, setSheet] = useState<'departure' | 'arrival' | null>(null);
  return (
    <div>
      <div className="mb-3 grid grid-cols-2 gap-4">
        <RouteCell
          label="Departure"
          airport={departure}
          at={active.scheduledDepartureAt}
          onOpen={() => setSheet('departure')}
        />
        <RouteCell
          label="Arrival"
          airport={arrival}
          at={active.scheduledArrivalAt}
          onOpen={() => setSheet('arrival')}
          className="text-right"
        />
      </div>
      <RouteProgressBar departure={departure} arrival={arrival} />
      {sheet && (
        <AirportInfoModal open onClose={() => setSheet(null)} airport={{ departure, arrival }[sheet]} role={sheet} />
      )}
    </div>
  );
}

interface RouteCellProps {
  label: string;
  airport: Airport;
  /**
   * Scheduled time in epoch milliseconds, shown in Zulu; null gives a dash, so the cell keeps its
   * line of text.
   */
  at: number | null;
  onOpen: () => void;
  className?: string;
}

function RouteCell({ label, airport, at, onOpen, className }: RouteCellProps) {
  return (
    <div className={className}>
      <Eyebrow>{label}</Eyebrow>
      <LinkButton onClick={onOpen} className="figure text-3xl font-bold text-strong hover:text-accent-bright">
        {airport.icao}
      </LinkButton>
      <div className="truncate text-xs text-subtle">{airport.city}</div>
      <div className="figure mt-1 text-note font-semibold">{at === null ? '-' : formatTimeZulu(at)}</div>
    </div>
  );
}

/**
 * The position hooks live here and not in LegRoute, so a new position redraws the bar without the
 * cells or an open sheet.
 */
function RouteProgressBar({ departure, arrival }: Pick<LiveLeg, 'departure' | 'arrival'>) {
  const position = useCoarsePosition(useLiveSnapshot());
  const percent = useMemo(() => {
    // Measured straight between the fields, not along the filed route: 75 NM from departure on a
    // 300 NM leg gives 25 percent. Without a position, or when both fields round to 0 NM apart,
    // the bar stays at 0, which also avoids dividing by zero.
    const totalNm = wholeNmBetween(departure, arrival);
    return position && totalNm > 0 ? (wholeNmBetween(departure, position) / totalNm) * 100 : 0;
  }, [position, departure, arrival]);
  return <ProgressBar label="Route progress" percent={percent} />;
}
