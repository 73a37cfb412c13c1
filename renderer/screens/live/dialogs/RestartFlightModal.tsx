/*
 * Asks for confirmation before the leg is reset, setting out what would be cleared and what would
 * be kept. Nothing is reset here: `onConfirm` hands the request to the caller. `busy` disables
 * both buttons and changes the confirm label while an action runs.
 */
import { RotateCcw, X } from 'lucide-react';
import { Button } from '#renderer/ui/Button.tsx';
import { DialogBody } from '#renderer/ui/dialog/DialogBody.tsx';
import { DialogHeader } from '#renderer/ui/dialog/DialogHeader.tsx';
import { Modal } from '#renderer/ui/dialog/Modal.tsx';
import type { ActiveFlight } from '#shared/flights/activeFlight.ts';
import type { ConfirmationProps } from './ConfirmationProps.ts';
import { SummaryRow, SummaryRows } from './SummaryRows.tsx';

export function RestartFlightModal({ active, busy, onConfirm, onClose }: ConfirmationProps & { active: ActiveFlight }) {
  // Only these three values vary with the flight. The lists of what is cleared and kept are fixed
  // wording, not worked out from the flight, so they have to be kept in step with what the restart
  // action really does.
  const { callsign, departureIcao, arrivalIcao } = active;
  // Closing the modal and pressing the lower button take the same path, `onClose`, which leaves
  // the flight alone.
  return (
    <Modal open onClose={onClose}>
      <DialogHeader
        eyebrow={<span className="text-warning">Operations · Leg reset</span>}
        title={`Restart ${callsign} from ${departureIcao}?`}
      />
      <DialogBody>
        <p className="text-note">
          The leg goes back to briefing and waits at the gate. Load the aircraft at {departureIcao} again and press
          Start flight when you are ready to go.
        </p>
        <SummaryRows>
          <SummaryRow label="Cleared" tone="warning">
            The track flown so far, the touchdown, the fuel used, and every mark the discipline monitors put on this
            attempt.
          </SummaryRow>
          <SummaryRow label="Kept">
            The job itself: {departureIcao} to {arrivalIcao}, the pay, the standing instructions, and the plan you
            filed.
          </SummaryRow>
        </SummaryRows>
        <p className="text-xs text-faint">
          Nothing is charged and your record is untouched. The filed times stay as they were, so fetch the plan again if
          you want a schedule you can still make.
        </p>
        <div className="flex flex-col gap-2">
          <Button variant="primary" size="lg" icon={<RotateCcw />} disabled={busy} onClick={onConfirm}>
            {busy ? 'Resetting…' : 'Yes, restart the leg'}
          </Button>
          <Button variant="ghost" icon={<X />} disabled={busy} onClick={onClose}>
            Leave the flight as it is
          </Button>
        </div>
      </DialogBody>
    </Modal>
  );
}
