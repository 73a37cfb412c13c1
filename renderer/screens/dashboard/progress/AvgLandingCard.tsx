/*
 * Shows the average touchdown rate of the latest measured landings, with a bar for each of them.
 * The figures, tones and bar heights come ready from landingSummary; this card just places them.
 */
import { PlaneLanding } from 'lucide-react';
import { cx } from '#renderer/ui/cx.ts';
import { TONE_FILL, TONE_TEXT } from '#renderer/ui/tone.ts';
import type { FlightLogSummary } from '#shared/flights/flightLog.ts';
import { BigFigure } from '../frame/BigFigure.tsx';
import { DashCard } from '../frame/DashCard.tsx';
import { landingSummary } from './logbookFigures.ts';

export function AvgLandingCard({ flights }: { flights: readonly FlightLogSummary[] | null }) {
  // Null either because the logbook is absent or because it holds no measured landing. Both show a
  // dash, but the caption "no landings yet" needs a logbook. The average is a magnitude, so the
  // minus sign is written in the markup.
  const landings = flights && landingSummary(flights);
  return (
    <DashCard marker={<PlaneLanding />} label="Avg landing">
      {landings ? (
        <BigFigure unit="fpm" className={TONE_TEXT[landings.tone]}>
          −{landings.average}
        </BigFigure>
      ) : (
        <BigFigure className="text-faint">-</BigFigure>
      )}
      {flights && <p className="text-xs text-subtle">{landings?.caption ?? 'no landings yet'}</p>}
      <div aria-hidden className="mt-auto grid grid-cols-10 items-end gap-1">
        {landings?.bars.map(({ id, height, tone }) => (
          <span key={id} className={cx('rounded-xs', TONE_FILL[tone])} style={{ height }} />
        ))}
      </div>
    </DashCard>
  );
}
