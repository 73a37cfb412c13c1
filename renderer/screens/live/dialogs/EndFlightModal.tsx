/*
 * Asks the pilot to confirm closing the leg, next to the block time, the rewards and a list of
 * checks made on live simulator data. The checks only inform: the confirm button depends on `busy`
 * alone, so a failed check does not disable it. Confirming calls `onConfirm` and leaves the
 * closing of the modal to the parent. The block time and the checks are components of their own,
 * so an update from their hooks re-renders just that part.
 */
import { Check, TriangleAlert } from 'lucide-react';
import { flightTrailApi } from '#renderer/data/clients.ts';
import { useSimSnapshot } from '#renderer/data/sim/SimProvider.tsx';
import { useAsync } from '#renderer/data/useAsync.ts';
import type { LiveLeg } from '#renderer/data/world/useLiveLeg.ts';
import { formatNumber } from '#renderer/format/numbers.ts';
import { useFormat } from '#renderer/format/useFormat.ts';
import { useNow } from '#renderer/format/useNow.ts';
import { Button } from '#renderer/ui/Button.tsx';
import { DialogBody } from '#renderer/ui/dialog/DialogBody.tsx';
import { DialogFooter } from '#renderer/ui/dialog/DialogFooter.tsx';
import { DialogHeader } from '#renderer/ui/dialog/DialogHeader.tsx';
import { Modal } from '#renderer/ui/dialog/Modal.tsx';
import { StatCell, StatGrid } from '#renderer/ui/figures/StatGrid.tsx';
import { IconTile } from '#renderer/ui/IconTile.tsx';
import { Notice } from '#renderer/ui/status/Notice.tsx';
import { END_FLIGHT_PROXIMITY_NM } from '#shared/balancing/flightRules.ts';
import { resolveArrival } from '#shared/flights/arrival.ts';
import { MINUTE_MS } from '#shared/math/durations.ts';
import { formatBlockHm } from '#shared/text/blockTime.ts';
import type { ConfirmationProps } from './ConfirmationProps.ts';
import { type ClosingCheck, fieldCheck, stoppedCheck, touchdownCheck } from './closingChecks.ts';

/**
 * The modal is open for as long as it is mounted. The parent shows it by rendering it and hides it
 * by clearing the question.
 */
export function EndFlightModal({ leg, busy, onConfirm, onClose }: ConfirmationProps & { leg: LiveLeg }) {
  const { active, arrival } = leg;
  const format = useFormat();
  return (
    <Modal open onClose={onClose}>
      <DialogHeader
        eyebrow="Close the leg"
        title={
          <span className="figure">
            {active.departureIcao} → {active.arrivalIcao}
          </span>
        }
        description={
          <>
            <span className="figure">{active.callsign}</span> · {arrival.name}
          </>
        }
      />
      <DialogBody>
        <StatGrid cols={3}>
          <StatCell label="Block so far">
            <BlockSoFar />
          </StatCell>
          <StatCell label="Payout">
            <span className="text-success">{format.currency(active.payout)}</span>
          </StatCell>
          <StatCell label="Miles">
            <span className="text-accent-bright">{formatNumber(active.xpReward)}</span>
          </StatCell>
        </StatGrid>
        <ClosingChecks leg={leg} />
        <p className="text-xs text-subtle">
          Closing the leg credits the pay and the miles, scores the flight and writes it to the logbook. It cannot be
          reopened.
        </p>
      </DialogBody>
      <DialogFooter>
        <Button disabled={busy} onClick={onClose}>
          Keep flying
        </Button>
        <Button variant="success" disabled={busy} onClick={onConfirm}>
          {busy ? 'Closing…' : 'Close the leg'}
        </Button>
      </DialogFooter>
    </Modal>
  );
}

/**
 * The time since the stored block start, in minutes: a start 5,400,000 ms ago gives 90.
 */
function BlockSoFar() {
  const blockStart = useAsync(flightTrailApi.blockStart).data;
  const now = useNow();
  // Null has to leave before the subtraction, where it would count as 0 and turn the whole of
  // `now` into block time.
  if (blockStart === null) return <span className="font-normal text-faint">Not off blocks</span>;
  return formatBlockHm((now - blockStart) / MINUTE_MS);
}

function ClosingChecks({ leg: { active, arrival, alternate } }: { leg: LiveLeg }) {
  const { snapshot } = useSimSnapshot();
  // Without a snapshot this is null, and `fieldCheck` then reports that there is no live position.
  // The same fix feeds the first check and the diversion notice, so the two cannot name different
  // fields.
  const fix = snapshot && resolveArrival(snapshot, arrival, alternate, END_FLIGHT_PROXIMITY_NM);
  // A missing snapshot also hides both notices, and its ground speed becomes null for
  // `stoppedCheck`. The `??` keeps a speed of 0, which is a valid reading of a parked aircraft.
  return (
    <>
      <ul className="divide-y rounded-xl border">
        <CheckRow {...fieldCheck(fix, arrival.icao)} />
        <CheckRow {...stoppedCheck(snapshot?.groundSpeedKts ?? null)} />
        <CheckRow {...touchdownCheck(active.landingRateFpm)} />
      </ul>
      {snapshot?.enginesRunning && (
        <Notice tone="warning">
          Engines are still running. Ending here is allowed; the shutdown simply will not be part of the record.
        </Notice>
      )}
      {fix?.diverted && (
        <Notice tone="neutral">
          You are at {fix.icao}, the alternate on your flight plan, not {arrival.icao}. The leg closes out normally: the
          pay, the miles and the marks are the same. Your logbook and the debrief will both say where you actually put
          it down.
        </Notice>
      )}
    </>
  );
}

/**
 * A failed check is toned as a warning, in keeping with a list that does not hold back the confirm
 * button. The label and detail come ready worded from the check itself.
 */
function CheckRow({ ok, label, detail }: ClosingCheck) {
  return (
    <li className="flex gap-3 px-4 py-2.5">
      <IconTile
        icon={ok ? <Check /> : <TriangleAlert />}
        tone={ok ? 'success' : 'warning'}
        size="sm"
        className="mt-1 size-7 rounded-full [&_svg]:size-3.5"
      />
      <div>
        <div className="font-medium text-strong">{label}</div>
        <div className="text-xs text-subtle">{detail}</div>
      </div>
    </li>
  );
}
