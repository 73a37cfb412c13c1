/*
 * Asks the pilot to confirm resigning and shows the full price first. The cost is worked out once
 * per render from the pilot, the airline and any held leg, and the intro, table, warnings and
 * button label all read that one result, so they agree. The dialog resigns nothing itself: it
 * reports the choice through its callbacks, and the owner feeds progress and failure back in as
 * busy and error.
 */
import { GraduationCap, LogOut, PlaneTakeoff, TrendingDown } from 'lucide-react';
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import { useFormat } from '#renderer/format/useFormat.ts';
import { Button } from '#renderer/ui/Button.tsx';
import { DialogBody } from '#renderer/ui/dialog/DialogBody.tsx';
import { DialogFooter } from '#renderer/ui/dialog/DialogFooter.tsx';
import { DialogHeader } from '#renderer/ui/dialog/DialogHeader.tsx';
import { Modal } from '#renderer/ui/dialog/Modal.tsx';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { ProgressBar } from '#renderer/ui/figures/ProgressBar.tsx';
import { IconTile } from '#renderer/ui/IconTile.tsx';
import { Notice } from '#renderer/ui/status/Notice.tsx';
import type { Airline } from '#shared/airlines/airline.ts';
import type { ResignCost } from '#shared/airlines/resignCost.ts';
import type { ActiveFlight } from '#shared/flights/activeFlight.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { CancelledLeg } from './CancelledLeg.tsx';
import { CostTable } from './CostTable.tsx';
import { leavingCost } from './leavingCost.ts';

interface ResignConfirmModalProps {
  airline: Airline;
  pilot: Pilot;
  /** Only a leg of this airline. */
  activeFlight: ActiveFlight | null;
  /**
   * Disables Stay and changes the label of the confirm button while the request runs.
   */
  busy: boolean;
  /**
   * Shown in the footer, so the dialog stays open after a failure and the pilot can try again.
   */
  error: string | null;
  onCancel: () => void;
  /**
   * Called without arguments: the button wraps it so that the click event is not passed along.
   */
  onConfirm: () => void;
}

export function ResignConfirmModal({
  airline,
  pilot,
  activeFlight,
  busy,
  error,
  onCancel,
  onConfirm,
}: ResignConfirmModalProps) {
  const { currency } = useFormat();
  // The held leg goes in here so that its cancel penalty is part of grandTotal. The same
  // activeFlight decides below whether the table shows the cancel row, which keeps rows and total
  // in step.
  const cost = leavingCost(pilot, airline, useWorldData().aircraftByCode, activeFlight);
  const { grandTotal, reputationHit } = cost;
  // The balance warning needs a real charge that exceeds the money on hand. With 500 on hand, a
  // total of 800 triggers it and a total of 500 does not. A pilot already at -50 who can leave for
  // free is not warned either, since resigning takes nothing.
  const warnings = (
    <>
      {reputationHit > 0 && (
        <Notice tone="warning" icon={<TrendingDown />} className="py-1.5 text-xs">
          Leaving this early costs {reputationHit} reputation{activeFlight && ', besides the cancelled leg'}.
        </Notice>
      )}
      {grandTotal > 0 && grandTotal > pilot.money && (
        <Notice tone="warning" className="py-1.5 text-xs">
          You have {currency(pilot.money)} on hand, resigning now would push your balance negative.
        </Notice>
      )}
    </>
  );
  return (
    <Modal open onClose={onCancel}>
      <DialogHeader
        leading={<IconTile tone="danger" icon={<LogOut />} />}
        eyebrow="Resign"
        title={`Leave ${airline.name}?`}
      />
      <DialogBody>
        <p className="text-note text-muted short:text-xs">
          {grandTotal > 0
            ? 'Two charges can apply when you leave: a flat severance fee and any unamortized portion of the training bond from the type rating they granted you on signing.'
            : `You've flown no hours for ${airline.name} and they funded no type rating, so you can walk away with no charge.`}
        </p>
        {activeFlight && (
          <Notice
            tone="danger"
            icon={<PlaneTakeoff />}
            title="Active flight will be cancelled"
            className="short:text-xs"
          >
            <CancelledLeg flight={activeFlight} act="Resigning" />
          </Notice>
        )}
        <CostTable cost={cost} cancelsLeg={activeFlight !== null} />
        {cost.bond > 0 && <BondAmortization cost={cost} airlineName={airline.name} />}
      </DialogBody>
      <DialogFooter notices={warnings} error={error}>
        <Button disabled={busy} onClick={onCancel}>
          Stay
        </Button>
        <Button variant="danger" icon={<LogOut />} busy={busy} onClick={() => onConfirm()}>
          {busy ? 'Resigning…' : `Resign · ${currency(grandTotal)}`}
        </Button>
      </DialogFooter>
    </Modal>
  );
}

/**
 * Rendered only while some bond is left.
 */
function BondAmortization({
  cost: { hoursFlown, hoursToClear },
  airlineName,
}: {
  /**
   * Typed as the plain resign cost, because a cancelled leg has no bearing on the bond.
   */
  cost: ResignCost;
  airlineName: string;
}) {
  // With 12.5 hours flown of 50 to clear, this reads "12.5h / 50h flown" and "37.5h left to
  // clear", with the bar at 25 percent. The hours left are floored at zero, so flying past the
  // mark never shows a negative number.
  return (
    <section className="flex flex-col gap-2 rounded-xl border px-4 py-3 text-xs text-subtle">
      <Eyebrow tone="accent" icon={<GraduationCap />}>
        Bond amortization
      </Eyebrow>
      <div className="flex items-baseline justify-between">
        <span>
          <b className="figure text-sm text-strong">{hoursFlown.toFixed(1)}h</b> / {hoursToClear}h flown
        </span>
        <span>{Math.max(0, hoursToClear - hoursFlown).toFixed(1)}h left to clear</span>
      </div>
      <ProgressBar label="Bond written off" percent={Math.round((hoursFlown / hoursToClear) * 100)} />
      <p>
        Stay and fly out the remaining hours to drop the bond to zero. Block hours from completed flights for{' '}
        {airlineName} count.
      </p>
    </section>
  );
}
