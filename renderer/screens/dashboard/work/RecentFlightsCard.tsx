/*
 * Lists the latest flights with route, block time, score and payout. The caller supplies the
 * flights, and this card trims and formats them without loading anything. A click on a row reports
 * that flight's id, while the header action opens the logbook as a whole.
 */
import { BookOpen, Clock9 } from 'lucide-react';
import { useFormat } from '#renderer/format/useFormat.ts';
import { cx } from '#renderer/ui/cx.ts';
import { flightScoreGrade, GRADE_TONE } from '#renderer/ui/score/grade.ts';
import { TONE_FILL } from '#renderer/ui/tone.ts';
import type { FlightLogSummary } from '#shared/flights/flightLog.ts';
import { formatBlockHm } from '#shared/text/blockTime.ts';
import { CardEmpty } from '../frame/CardEmpty.tsx';
import { DashCard } from '../frame/DashCard.tsx';
import { DashList, DashRow, RowRoute } from '../frame/DashRow.tsx';

/**
 * The rows are cut from the front of the list, so the card depends on the caller's order: of 10
 * flights, newest first, the first 4 appear.
 */
const SHOWN = 4;

interface RecentFlightsCardProps {
  /** Newest first. */
  flights: readonly FlightLogSummary[] | null;
  onOpenLogbook: () => void;
  onOpenFlight: (id: number) => void;
}

export function RecentFlightsCard({ flights, onOpenLogbook, onOpenFlight }: RecentFlightsCardProps) {
  // Must stay above the early return below, since React needs the same hooks to run on each
  // render, whether the logbook is empty or not.
  const { currency } = useFormat();
  // An empty array means a logbook without flights and gets the message, with no link to the
  // logbook. Null is not caught here: it falls through to the normal card, which then has its
  // header and an empty list.
  if (flights?.length === 0) {
    return (
      <DashCard marker={<Clock9 />} label="Recent legs">
        <CardEmpty icon={<BookOpen />}>Your logbook is empty. Complete a flight and the score lands here.</CardEmpty>
      </DashCard>
    );
  }
  return (
    <DashCard
      marker={<Clock9 />}
      label="Recent legs"
      action={{ label: 'Logbook', onClick: onOpenLogbook }}
      bodyClassName="-mt-3"
    >
      <DashList>
        {flights?.slice(0, SHOWN).map(({ id, departureIcao, arrivalIcao, blockMinutes, scoreTotal, payout }) => (
          <DashRow
            key={id}
            label={`${departureIcao} to ${arrivalIcao}. Open in the logbook.`}
            onClick={() => onOpenFlight(id)}
            className="h-18"
          >
            <RowRoute from={departureIcao} to={arrivalIcao} />
            <span className="figure flex-1 truncate text-right text-mini text-subtle">
              {formatBlockHm(blockMinutes)}
            </span>
            <ScoreBadge score={scoreTotal} />
            <span className="figure min-w-16 text-right text-note font-bold text-success">{currency(payout)}</span>
          </DashRow>
        ))}
      </DashList>
    </DashCard>
  );
}

/**
 * The grade letter on a filled square. Tier d is painted in the danger tone whatever GRADE_TONE
 * holds for it; the other tiers take their tone from that table.
 */
function ScoreBadge({ score }: { score: number }) {
  const { letter, tier } = flightScoreGrade(score);
  return (
    <span
      className={cx(
        'figure grid h-6.5 w-7 shrink-0 place-items-center rounded-md text-xs font-bold text-on-accent @sm:ml-2',
        TONE_FILL[tier === 'd' ? 'danger' : GRADE_TONE[tier]],
      )}
    >
      {letter}
    </span>
  );
}
