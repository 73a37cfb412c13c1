/*
 * Shows the one goal that nextMilestone picks for the pilot, either an airline to unlock or the
 * next level. The milestone also names the view that helps to reach it, and the card's action
 * opens that view.
 */
import { Sparkle } from 'lucide-react';
import { useMemo } from 'react';
import type { AircraftByCode } from '#shared/aircraft/aircraftType.ts';
import type { Airline } from '#shared/airlines/airline.ts';
import type { ViewId } from '#shared/navigation.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { DashCard } from '../frame/DashCard.tsx';
import { nextMilestone } from './milestone.ts';

interface NextMilestoneCardProps {
  pilot: Pilot;
  airlines: readonly Airline[];
  aircraftByCode: AircraftByCode;
  onOpen: (view: ViewId) => void;
}

export function NextMilestoneCard({ pilot, airlines, aircraftByCode, onOpen }: NextMilestoneCardProps) {
  // The search checks the airlines one after another, so it is repeated only when the pilot, the
  // list or the type map is a new object.
  const { headline, detail, footer, view } = useMemo(
    () => nextMilestone(pilot, airlines, aircraftByCode),
    [pilot, airlines, aircraftByCode],
  );
  return (
    <DashCard marker={<Sparkle />} label="Next milestone" action={{ label: 'Open', onClick: () => onOpen(view) }}>
      <p className="shrink-0 truncate text-xl leading-8 font-bold tracking-tight text-strong">{headline}</p>
      <p className="line-clamp-2 text-xs text-subtle">{detail}</p>
      <p className="figure mt-auto text-mini text-faint">{footer}</p>
    </DashCard>
  );
}
