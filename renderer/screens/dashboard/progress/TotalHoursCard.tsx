import { Timer } from 'lucide-react';
import { formatNumber } from '#renderer/format/numbers.ts';
import type { FlightLogSummary } from '#shared/flights/flightLog.ts';
import { BigFigure } from '../frame/BigFigure.tsx';
import { DashCard } from '../frame/DashCard.tsx';
import { totalHours, weekCaption } from './logbookFigures.ts';

interface TotalHoursCardProps {
  flights: readonly FlightLogSummary[];
  /** Brought forward from before the logbook. */
  priorMinutes: number;
  nowMs: number;
}

export function TotalHoursCard({ flights, priorMinutes, nowMs }: TotalHoursCardProps) {
  return (
    <DashCard marker={<Timer />} label="Total hours">
      <BigFigure unit="h">{formatNumber(totalHours(flights, priorMinutes))}</BigFigure>
      <p className="text-xs text-subtle">{weekCaption(flights, nowMs)}</p>
      <p className="figure mt-auto text-mini font-semibold text-accent-bright">{flights.length} legs flown</p>
    </DashCard>
  );
}
