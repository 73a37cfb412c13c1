/*
 * Shows the selected flight as a map and a boarding pass, or two placeholders when `contract` is
 * null. The panel passes its props on to `JobPass`, which gets the figures from `usePassFields`
 * and the main button's text and disabled state from `mainAction`. Nothing here holds state:
 * accepting, skipping and pinning all go back to the parent through callbacks, and the skip and
 * pin buttons appear only when their callback is given.
 */
import { Bookmark, SkipForward } from 'lucide-react';
import type { ScheduleLegOverride } from '#renderer/features/briefing/flightBriefing.ts';
import { remainingMs } from '#renderer/format/durations.ts';
import { Button } from '#renderer/ui/Button.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { ProgressBar } from '#renderer/ui/figures/ProgressBar.tsx';
import { IconButton } from '#renderer/ui/IconButton.tsx';
import { BoardingPass } from '#renderer/ui/ticket/BoardingPass.tsx';
import type { TicketStatus } from '#renderer/ui/ticket/StatusBadge.tsx';
import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import type { ScheduleLegStatus } from '#shared/airlines/airlineSchedule.ts';
import type { FlightContract } from '#shared/flights/flightContract.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { DetailMap } from './DetailMap.tsx';
import { DetailPanel } from './DetailPanel.tsx';
import { EmptyPanel } from './EmptyPanel.tsx';
import { type JobStanding, mainAction } from './mainAction.ts';
import { usePassFields } from './usePassFields.tsx';

/**
 * The pass has no status of its own for a skipped leg, so it reads as scheduled like a pending
 * one; the main button's label is what tells the two apart.
 */
const LEG_PASS_STATUS: Record<ScheduleLegStatus, TicketStatus> = {
  pending: 'scheduled',
  skipped: 'scheduled',
  active: 'active',
  completed: 'completed',
};

/**
 * The standing is partial because `JobPass` fills the gaps. With none of it given, the defaults
 * describe a charter that can be accepted, with no flight held. A roster view must therefore pass
 * `mode: 'airline'`, or its leg gets charter wording, fields and deadline rule.
 */
interface FlightDetailPanelProps extends Partial<JobStanding> {
  contract: FlightContract | null;
  departure: Airport | null;
  arrival: Airport | null;
  aircraft: AircraftType | null;
  onAccept: (contract: FlightContract) => void;
  scheduleLeg?: ScheduleLegOverride;
  onSkipLeg?: () => void;
  skipIsFree?: boolean;
  pinned?: boolean;
  onTogglePin?: () => void;
}

/** The selected job or roster leg: its map over its boarding pass. */
export function FlightDetailPanel({ contract, ...rest }: FlightDetailPanelProps) {
  return (
    <DetailPanel label="Selected flight">
      {contract ? (
        <>
          <DetailMap job={contract} departure={rest.departure} arrival={rest.arrival} />
          <JobPass contract={contract} {...rest} />
        </>
      ) : (
        <>
          <EmptyPanel message="Select a flight to preview" className="h-1/2 min-h-65" />
          <EmptyPanel message="No flight selected" className="flex-1" />
        </>
      )}
    </DetailPanel>
  );
}

/**
 * Kept apart from the panel so that its hook runs only with a contract at hand; the type narrows
 * `contract` to non-null.
 */
function JobPass({
  contract,
  departure,
  arrival,
  aircraft,
  onAccept,
  hasActiveFlight = false,
  mode = 'charter',
  isNextLeg = true,
  legStatus = 'pending',
  scheduleLeg,
  onSkipLeg,
  skipIsFree = false,
  pinned = false,
  onTogglePin,
}: FlightDetailPanelProps & { contract: FlightContract }) {
  const fields = usePassFields({ contract, aircraft, mode, scheduleLeg });
  // Judged at render time, and a deadline that falls exactly now counts as expired. `mainAction`
  // takes it into account for charters only; a roster leg is held back by its place in the
  // rotation instead.
  const expired = remainingMs(contract.deadlineAt) <= 0;
  const { label, title, disabled } = mainAction({ mode, hasActiveFlight, isNextLeg, legStatus }, expired);

  return (
    <BoardingPass
      origin={{ icao: contract.departureIcao, city: departure?.city }}
      destination={{ icao: contract.arrivalIcao, city: arrival?.city }}
      status={mode === 'charter' ? 'available' : LEG_PASS_STATUS[legStatus]}
      dataGrid={fields}
      bodyExtra={aircraft && <PassengerBar aircraft={aircraft} />}
      barcodeId={`${contract.departureIcao} · ${contract.arrivalIcao} · ${contract.aircraftCode}`}
      className="shadow-none"
      footer={
        <div className="flex gap-2 cramped:*:h-9">
          {onSkipLeg && <SkipButton free={skipIsFree} onClick={onSkipLeg} />}
          <Button
            variant="primary"
            size="lg"
            title={title}
            disabled={disabled}
            onClick={() => onAccept(contract)}
            className="flex-1 px-3"
          >
            {label}
          </Button>
          {onTogglePin && <PinButton pinned={pinned} onClick={onTogglePin} />}
        </div>
      }
    />
  );
}

/**
 * The bar shows the typical load as a share of the maximum: 150 of 180 gives 83 percent after
 * rounding. These are figures of the aircraft type, not the passengers booked on this job.
 */
function PassengerBar({ aircraft: { paxTypical, paxMax } }: { aircraft: AircraftType }) {
  return (
    <div className="flex items-center gap-3">
      <Eyebrow className="text-3xs">Passengers</Eyebrow>
      <ProgressBar percent={Math.round((paxTypical / paxMax) * 100)} className="flex-1" />
      <span className="figure text-xs font-semibold text-body">
        {paxTypical}/{paxMax}
      </span>
    </div>
  );
}

/**
 * `free` changes the wording and the hover colour, nothing else; the charge itself is not decided
 * here. The hover classes are limited to `enabled:`.
 */
function SkipButton({ free, onClick }: { free: boolean; onClick: () => void }) {
  return (
    <Button
      size="lg"
      icon={<SkipForward />}
      title={free ? 'Hand this leg back, no charge on this one' : 'Hand this leg back (fee and reputation apply)'}
      onClick={onClick}
      className={cx(
        'px-3.5',
        free
          ? 'enabled:hover:border-accent enabled:hover:text-accent-bright'
          : 'enabled:hover:border-warning enabled:hover:text-warning',
      )}
    >
      {free ? 'Skip' : 'Skip · fee'}
    </Button>
  );
}

/**
 * `aria-pressed` carries the pinned state to assistive technology, while sighted users see the
 * bookmark filled in.
 */
function PinButton({ pinned, onClick }: { pinned: boolean; onClick: () => void }) {
  return (
    <IconButton
      label={pinned ? 'Unpin' : 'Pin'}
      title={pinned ? 'Unpin from board' : 'Pin to top of board'}
      aria-pressed={pinned}
      icon={<Bookmark className={cx(pinned && 'fill-current text-warning')} />}
      variant="secondary"
      size="lg"
      onClick={onClick}
    />
  );
}
