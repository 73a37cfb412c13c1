/*
 * Decides whether a mandatory update appears as a blocking dialog, as a slim reminder bar or not
 * at all. The gate reads the update state once and hands it down; `Demand` then picks between the
 * two forms and remembers a dismissal. Both forms offer the same next step, which depends on how
 * far the update has come.
 */
import { RefreshCw, TriangleAlert } from 'lucide-react';
import { useState } from 'react';
import { Button } from '#renderer/ui/Button.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { DialogBody } from '#renderer/ui/dialog/DialogBody.tsx';
import { DialogFooter } from '#renderer/ui/dialog/DialogFooter.tsx';
import { DialogFrame } from '#renderer/ui/dialog/DialogFrame.tsx';
import { DialogHeader } from '#renderer/ui/dialog/DialogHeader.tsx';
import { IconTile } from '#renderer/ui/IconTile.tsx';
import { ActionErrorBanner } from '#renderer/ui/status/ActionErrorBanner.tsx';
import { TONE_TINT } from '#renderer/ui/tone.ts';
import type { UpdateStatus } from '#shared/updates/updateStatus.ts';
import { RestartButton } from './RestartButton.tsx';
import { UpdateProgress } from './UpdateProgress.tsx';
import { describeUpdate } from './updateWording.ts';
import { type Updates, useUpdates } from './useUpdates.ts';

/**
 * `status` travels beside `updates` because the gate has already ruled out a missing one, which
 * `updates.status` still allows.
 */
interface GateProps {
  status: UpdateStatus;
  updates: Updates;
}

/**
 * Offers the restart once the download is complete; in every other phase the button asks for a new
 * check and shows busy while one runs.
 */
function NextStep({ status, updates, size }: GateProps & { size?: 'sm' }) {
  if (status.phase === 'downloaded') return <RestartButton updates={updates} size={size} />;
  return (
    <Button variant="primary" size={size} icon={<RefreshCw />} busy={updates.checking} onClick={updates.check}>
      Try again
    </Button>
  );
}

/**
 * "Play anyway" installs and cancels nothing: it calls `onDismiss`, after which `Demand` shows the
 * reminder bar. `inFlight` is passed as false because `Demand` does not render this block during a
 * flight.
 */
function UpdateBlock({ status, updates, onDismiss }: GateProps & { onDismiss: () => void }) {
  return (
    <DialogFrame alert onClose={null} backdropClassName="top-9" className="max-w-xl overflow-y-auto">
      <DialogHeader
        band
        eyebrow="Required update"
        title="This update cannot wait"
        leading={<IconTile size="lg" tone="warning" icon={<TriangleAlert />} />}
      />
      <DialogBody>
        <p className="text-lead text-strong">{status.mandatoryReason ?? 'This version should no longer be flown.'}</p>
        <UpdateProgress status={status} inFlight={false} />
        {updates.error && <ActionErrorBanner message={updates.error} />}
        <p className="text-xs text-subtle">
          You are on version {status.currentVersion}. Updating leaves your careers, logbook and backups as they are.
        </p>
      </DialogBody>
      <DialogFooter>
        <Button variant="ghost" onClick={onDismiss}>
          Play anyway
        </Button>
        <NextStep status={status} updates={updates} />
      </DialogFooter>
    </DialogFrame>
  );
}

function ReminderBar({ status, updates }: GateProps) {
  // A flight outranks an error, and an error outranks the normal headline. Headlines carry no full
  // stop, so one is added: a downloaded update without a version number reads "An update is
  // ready."
  const standing = updates.inFlight
    ? 'Finish your flight: it can be installed after landing.'
    : (updates.error ?? `${describeUpdate(status, false).headline}.`);
  return (
    <section
      aria-label="Update reminder"
      className={cx('order-first flex h-10 shrink-0 items-center gap-2.5 border-b px-4 text-note', TONE_TINT.warning)}
    >
      <TriangleAlert size={16} className="shrink-0" />
      <p role="status" title={status.mandatoryReason ?? undefined} className="min-w-0 flex-1 truncate text-body">
        <b className="font-semibold text-strong">An important update is waiting.</b> {standing}
      </p>
      {!updates.inFlight && <NextStep status={status} updates={updates} size="sm" />}
    </section>
  );
}

function Demand({ waiting, ...gate }: GateProps & { waiting: boolean }) {
  // Only the player's own dismissal is stored. A flight or a result on show merely holds the
  // dialog back, so it appears once they are over. The flag lasts as long as this component stays
  // mounted, and is lost if the gate returns null in between.
  const [dismissed, setDismissed] = useState(false);
  if (dismissed || waiting || gate.updates.inFlight) return <ReminderBar {...gate} />;
  return <UpdateBlock {...gate} onDismiss={() => setDismissed(true)} />;
}

interface MandatoryUpdateGateProps {
  /** A flight's result is on show. The update lets the pilot read it first. */
  waiting: boolean;
}

/** Asks for a mandatory update before play goes on, but never insists and never interrupts a flight. */
export function MandatoryUpdateGate({ waiting }: MandatoryUpdateGateProps) {
  const updates = useUpdates();
  const { status, flightKnown } = updates;
  // Until the flight state is known nothing is shown, since the dialog could otherwise open over a
  // leg that is already in the air.
  return status?.mandatory && flightKnown ? <Demand status={status} updates={updates} waiting={waiting} /> : null;
}
