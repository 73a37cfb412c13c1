import { RefreshCw, TriangleAlert } from 'lucide-react';
import { useRef, useState } from 'react';
import { Button } from '#renderer/ui/Button.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { DialogBody } from '#renderer/ui/dialog/DialogBody.tsx';
import { DialogFooter } from '#renderer/ui/dialog/DialogFooter.tsx';
import { DialogHeader } from '#renderer/ui/dialog/DialogHeader.tsx';
import { useDialogOpen } from '#renderer/ui/dialog/useDialogOpen.ts';
import { useModalFocus } from '#renderer/ui/dialog/useModalFocus.ts';
import { IconTile } from '#renderer/ui/IconTile.tsx';
import { ActionErrorBanner } from '#renderer/ui/status/ActionErrorBanner.tsx';
import { TONE_TINT } from '#renderer/ui/tone.ts';
import type { UpdateStatus } from '#shared/updates/updateStatus.ts';
import { RestartButton } from './RestartButton.tsx';
import { UpdateProgress } from './UpdateProgress.tsx';
import { describeUpdate } from './updateWording.ts';
import { type Updates, useUpdates } from './useUpdates.ts';

const TITLE = 'This update cannot wait';

interface GateProps {
  status: UpdateStatus;
  updates: Updates;
}

function NextStep({ status, updates, size }: GateProps & { size?: 'sm' }) {
  if (status.phase === 'downloaded') return <RestartButton updates={updates} size={size} />;
  return (
    <Button variant="primary" size={size} icon={<RefreshCw />} busy={updates.checking} onClick={updates.check}>
      Try again
    </Button>
  );
}

function UpdateBlock({ status, updates, onDismiss }: GateProps & { onDismiss: () => void }) {
  const panelRef = useRef<HTMLDivElement>(null);
  useModalFocus(panelRef, null);
  return (
    <div className="absolute inset-0 z-1200 flex animate-fade-in items-center justify-center bg-canvas/92 p-4 backdrop-blur-sm">
      <div
        ref={panelRef}
        role="alertdialog"
        aria-modal="true"
        aria-label={TITLE}
        tabIndex={-1}
        className="max-h-full w-full max-w-xl animate-rise-in overflow-y-auto rounded-2xl border bg-surface shadow-dialog outline-none"
      >
        <DialogHeader
          band
          eyebrow="Required update"
          title={TITLE}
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
      </div>
    </div>
  );
}

function ReminderBar({ status, updates }: GateProps) {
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

function Demand(gate: GateProps) {
  const [dismissed, setDismissed] = useState(false);
  // The block lies under every dialog, the debrief included, and would take the keyboard from it unseen.
  const dialogOpen = useDialogOpen('dialog');
  if (dismissed || dialogOpen || gate.updates.inFlight) return <ReminderBar {...gate} />;
  return <UpdateBlock {...gate} onDismiss={() => setDismissed(true)} />;
}

/** Asks for a mandatory update before play goes on, but never insists and never interrupts a flight. */
export function MandatoryUpdateGate() {
  const updates = useUpdates();
  const { status, flightKnown } = updates;
  return status?.mandatory && flightKnown ? <Demand status={status} updates={updates} /> : null;
}
