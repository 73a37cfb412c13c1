/*
 * Provides the modal for accepting a charter job: the route and aircraft in the header, the
 * caller's own content in the middle, and the error with both buttons in the footer. It holds no
 * state, so progress and callbacks come from the caller. A second, smaller dialog takes its place
 * when there is no job left to confirm.
 */
import type { ReactNode } from 'react';
import { AircraftThumbnail } from '#renderer/ui/aircraft/AircraftThumbnail.tsx';
import { Button } from '#renderer/ui/Button.tsx';
import { DialogBody } from '#renderer/ui/dialog/DialogBody.tsx';
import { DialogFooter } from '#renderer/ui/dialog/DialogFooter.tsx';
import { DialogHeader } from '#renderer/ui/dialog/DialogHeader.tsx';
import { Modal } from '#renderer/ui/dialog/Modal.tsx';
import { CenteredMessage } from '#renderer/ui/status/CenteredMessage.tsx';
import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import type { JobTerms } from '#shared/flights/flightContract.ts';

/**
 * Split from the dialog's other props so that a confirmation can take these four and pass them
 * through together.
 */
export interface AcceptProgress {
  busy: boolean;
  error: string | null;
  onConfirm: () => void;
  onClose: () => void;
}

interface AcceptDialogProps extends AcceptProgress {
  eyebrow: string;
  job: JobTerms;
  aircraft: AircraftType;
  /** Of an aircraft that the pilot owns. */
  registration?: string;
  confirmLabel: string;
  /**
   * When false, the confirm button is disabled while Cancel still works.
   */
  affordable: boolean;
  children: ReactNode;
}

/** The frame of both boards' confirmations. */
export function AcceptDialog({
  eyebrow,
  job,
  aircraft,
  registration,
  confirmLabel,
  affordable,
  busy,
  error,
  onConfirm,
  onClose,
  children,
}: AcceptDialogProps) {
  // Cancel is disabled during a request, but the modal's own onClose stays connected, so the
  // handler must cope with being called then; `close` in useAcceptance returns early while busy. A
  // missing registration is filtered out of the description, leaving no stray separator.
  return (
    <Modal open onClose={onClose}>
      <DialogHeader
        leading={<AircraftThumbnail code={aircraft.code} manufacturer={aircraft.manufacturer} size="lg" />}
        eyebrow={eyebrow}
        title={
          <span className="figure">
            {job.departureIcao} → {job.arrivalIcao}
          </span>
        }
        description={[registration, aircraft.code, aircraft.name].filter(Boolean).join(' · ')}
      />
      <DialogBody className="gap-3">{children}</DialogBody>
      <DialogFooter error={error}>
        <Button disabled={busy} onClick={onClose}>
          Cancel
        </Button>
        <Button variant="primary" busy={busy} disabled={!affordable} onClick={onConfirm}>
          {busy ? 'Working…' : confirmLabel}
        </Button>
      </DialogFooter>
    </Modal>
  );
}

/** What a confirmation turns into when its job leaves the board. */
export function JobGoneDialog({ onClose }: { onClose: () => void }) {
  // With no DialogHeader to supply a title, the modal is named through `label`.
  return (
    <Modal open onClose={onClose} label="Confirm flight">
      <CenteredMessage>Flight reference data unavailable.</CenteredMessage>
    </Modal>
  );
}
