/*
 * Shows the pilot's total flight hours, with the last week's hours and the number of legs below.
 * The total comes from the pilot and the rest from the logbook, so the total appears even while
 * flights is null.
 */
import { Timer } from 'lucide-react';
import { usePilot } from '#renderer/data/pilot/PilotProvider.tsx';
import { formatNumber } from '#renderer/format/numbers.ts';
import type { FlightLogSummary } from '#shared/flights/flightLog.ts';
import { BigFigure } from '../frame/BigFigure.tsx';
import { DashCard } from '../frame/DashCard.tsx';
import { weekCaption } from './logbookFigures.ts';

interface TotalHoursCardProps {
  flights: readonly FlightLogSummary[] | null;
  /**
   * Milliseconds since the epoch; the end from which weekCaption measures its week back.
   */
  nowMs: number;
}

export function TotalHoursCard({ flights, nowMs }: TotalHoursCardProps) {
  const { flightHours } = usePilot();
  return (
    <DashCard marker={<Timer />} label="Total hours">
      <BigFigure unit="h">{formatNumber(flightHours)}</BigFigure>
      {flights && (
        <>
          <p className="text-xs text-subtle">{weekCaption(flights, nowMs)}</p>
          <p className="figure mt-auto text-mini font-semibold text-accent-bright">{flights.length} legs flown</p>
        </>
      )}
    </DashCard>
  );
}
