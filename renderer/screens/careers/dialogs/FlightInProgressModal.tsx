/*
 * Tells the player that the career cannot be changed during a flight, and shows which flight is in
 * the way. The flight comes from the shared active flight data, not from the caller, who supplies
 * only the ways out.
 */
import { PlaneTakeoff } from 'lucide-react';
import { useActiveFlight } from '#renderer/data/pilot/ActiveFlightProvider.tsx';
import { Button } from '#renderer/ui/Button.tsx';
import { DialogBody } from '#renderer/ui/dialog/DialogBody.tsx';
import { DialogFooter } from '#renderer/ui/dialog/DialogFooter.tsx';
import { DialogHeader } from '#renderer/ui/dialog/DialogHeader.tsx';
import { Modal } from '#renderer/ui/dialog/Modal.tsx';
import { IconTile } from '#renderer/ui/IconTile.tsx';

interface FlightInProgressModalProps {
  onClose: () => void;
  /**
   * Without it the dialog can only be dismissed.
   */
  onOpenLiveFlight?: () => void;
}

export function FlightInProgressModal({ onClose, onOpenLiveFlight }: FlightInProgressModalProps) {
  // May be empty, for instance before the data has arrived; the explanation then stands without
  // the box for number and route.
  const flight = useActiveFlight().data;

  // Closes first, so the dialog is not left open over the view that the second call brings up.
  function openLiveFlight() {
    onClose();
    onOpenLiveFlight?.();
  }

  return (
    <Modal open alert onClose={onClose}>
      <DialogHeader title="Flight in progress" leading={<IconTile icon={<PlaneTakeoff />} tone="warning" />} />
      <DialogBody>
        {flight && (
          <p className="figure flex items-baseline justify-between rounded-xl border bg-raised/50 px-4 py-3">
            <span className="text-muted">{flight.flightNumber}</span>
            <span className="text-lg font-bold text-strong">
              {flight.departureIcao} → {flight.arrivalIcao}
            </span>
          </p>
        )}
        <p>
          You cannot change career while a flight is in the air. Land and end the flight, or cancel it, and then switch.
        </p>
      </DialogBody>
      <DialogFooter>
        <Button onClick={onClose}>OK</Button>
        {onOpenLiveFlight && (
          <Button variant="primary" onClick={openLiveFlight}>
            Open Live Flight
          </Button>
        )}
      </DialogFooter>
    </Modal>
  );
}
