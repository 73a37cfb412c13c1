/*
 * Plays a trip that has already been booked. One progress value, running up to 1, drives
 * everything that moves: the aircraft on the chart, the readouts of the status strip and the
 * wording of the footer. The trip's figures below the strip come from the event and do not depend
 * on progress. Nothing here writes to the career, so the dialog may be left at any moment.
 */
import { usePilot } from '#renderer/data/pilot/PilotProvider.tsx';
import { useSettings } from '#renderer/data/settings/SettingsProvider.tsx';
import { useFormat } from '#renderer/format/useFormat.ts';
import { Button } from '#renderer/ui/Button.tsx';
import { DialogFooter } from '#renderer/ui/dialog/DialogFooter.tsx';
import { Modal } from '#renderer/ui/dialog/Modal.tsx';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { ProgressBar } from '#renderer/ui/figures/ProgressBar.tsx';
import type { PilotPositionedEvent, TravelLeg } from '#shared/flights/travel.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { type TravelStat, TravelStats, viaCells } from './TravelStats.tsx';
import { TripChart } from './TripChart.tsx';
import { TripHeader } from './TripHeader.tsx';
import { positionAlong, profileAt, travelDurationMs } from './tripMotion.ts';
import { coverageLine, payerLabel } from './tripWording.ts';
import { useFlightProgress } from './useFlightProgress.ts';

interface TravelModalProps {
  event: PilotPositionedEvent;
  points: readonly Airport[];
  airports: readonly Airport[];
  onClose: () => void;
}

/** A positioning trip, flown on the chart. Skipping or closing it changes nothing in the career. */
export function TravelModal({ event, points, airports, onClose }: TravelModalProps) {
  // A setting that is missing or not a number becomes NaN, and NaN > 0 is false, so it falls back
  // to a pace of 1 just as zero and negative values do.
  const pace = Number(useSettings().get('debug.travel_pace'));
  const { value, finish } = useFlightProgress(travelDurationMs(event.distanceNm, pace > 0 ? pace : 1));
  // Switches the one footer button: until the value reaches 1 it calls finish, and from then on it
  // calls onClose.
  const arrived = value >= 1;

  return (
    <Modal open onClose={onClose} size="lg">
      <TripHeader kicker="Positioning" points={points} line={coverageLine(event, points)} />
      <TripChart points={points} progress={value} airports={airports} />
      <StatusStrip legs={event.legs} progress={value} />
      <TripFigures event={event} points={points} />
      <DialogFooter
        aside={
          <span aria-live="polite">
            {arrived
              ? `You are at ${points.at(-1)?.name}, ready to sign for the aircraft.`
              : 'Sit back. Someone else is flying this one.'}
          </span>
        }
      >
        <Button variant={arrived ? 'primary' : 'secondary'} onClick={arrived ? onClose : finish} className="min-w-24">
          {arrived ? 'Continue' : 'Skip'}
        </Button>
      </DialogFooter>
    </Modal>
  );
}

/**
 * Turns the progress of the whole trip into figures for the leg being flown: first which leg and
 * how far along it, then the altitude and speed that belong to that place in the leg.
 */
function StatusStrip({ legs, progress }: { legs: readonly TravelLeg[]; progress: number }) {
  const format = useFormat();
  const { legIndex, legFraction, remainingNm } = positionAlong(legs, progress);
  // Without a leg at that index the defaults stand in, so the strip still renders, as a mainline
  // leg of 0 nm.
  const { kind = 'mainline', distanceNm = 0 } = legs[legIndex] ?? {};
  const { altitudeFt, groundSpeedKts } = profileAt(kind, distanceNm, legFraction);
  const phase = kind === 'feeder' ? 'Feeder' : 'En route';

  return (
    <div className="night on-passport flex items-center gap-4 border-t bg-passport px-6 py-2.5">
      <Eyebrow tone="accent" className="w-17 shrink-0 whitespace-nowrap">
        {progress >= 1 ? 'On stand' : phase}
      </Eyebrow>
      <ProgressBar percent={progress * 100} label="Trip flown" className="h-1 flex-1" barClassName="transition-none" />
      <Readout label="GS" value={String(groundSpeedKts)} unit="kt" widthCh={6} />
      <Readout label="ALT" value={format.altitudeFt(altitudeFt)} widthCh={9} />
      <Readout label="TO GO" value={format.distance(Math.round(remainingNm))} widthCh={9} />
    </div>
  );
}

interface ReadoutProps {
  label: string;
  value: string;
  unit?: string;
  /** Room for the longest value, so that the strip holds still while the figures run. */
  widthCh: number;
}

/**
 * The unit sits inside the span that has the minimum width, so widthCh must count it and the space
 * before it: "480 kt" needs 6.
 */
function Readout({ label, value, unit, widthCh }: ReadoutProps) {
  return (
    <div className="flex items-baseline gap-1.5 whitespace-nowrap">
      <Eyebrow className="text-3xs">{label}</Eyebrow>
      <span className="figure text-xs font-semibold text-strong" style={{ minWidth: `${widthCh}ch` }}>
        {unit ? `${value} ${unit}` : value}
      </span>
    </div>
  );
}

function TripFigures({ event, points }: Pick<TravelModalProps, 'event' | 'points'>) {
  const format = useFormat();
  const { pilot } = usePilot();
  // A trip the pilot pays for but that costs nothing is treated as covered: it shows the payer
  // instead of a fare of zero, and no balance.
  const paid = event.coverage === 'self' && event.cost > 0;
  // The balance is the pilot's money as it stands, with no fare taken off, because the booking
  // came before this event. The cell is left out while there is no pilot.
  const cells: TravelStat[] = [
    { label: 'Distance', value: format.distance(event.distanceNm) },
    paid
      ? { label: 'Fare', value: format.currency(event.cost), tone: 'warning' }
      : { label: 'Covered by', value: payerLabel(event), tone: 'success' },
    ...viaCells(points),
    ...(paid && pilot ? [{ label: 'Balance', value: format.currency(pilot.money) }] : []),
  ];
  return <TravelStats cells={cells} />;
}
