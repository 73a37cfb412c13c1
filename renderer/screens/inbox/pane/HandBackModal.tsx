/*
 * Asks the player to give up the flight in hand so that another can be accepted. It shows the
 * route and callsign of the flight being given up and says what becomes of it, as worked out by
 * fateOf. It holds no state and makes no request, leaving both outcomes to the caller.
 */
import { Undo2 } from 'lucide-react';
import { Button } from '#renderer/ui/Button.tsx';
import { DialogBody } from '#renderer/ui/dialog/DialogBody.tsx';
import { DialogFooter } from '#renderer/ui/dialog/DialogFooter.tsx';
import { DialogHeader } from '#renderer/ui/dialog/DialogHeader.tsx';
import { Modal } from '#renderer/ui/dialog/Modal.tsx';
import { Figure } from '#renderer/ui/figures/Figure.tsx';
import { IconTile } from '#renderer/ui/IconTile.tsx';
import { RoutingBand } from '#renderer/ui/ticket/RoutingBand.tsx';
import type { ActiveFlight } from '#shared/flights/activeFlight.ts';

interface HandBackModalProps {
  flight: ActiveFlight;
  onCancel: () => void;
  /**
   * One press stands for two steps, as the button says: handing back this flight and accepting the
   * new one.
   */
  onConfirm: () => void;
}

function fateOf({ airlineId, checkrideGroupKey }: ActiveFlight): string {
  // Tested before the airline, so a check ride gets this text whether or not the flight has an
  // airlineId.
  if (checkrideGroupKey) return 'The check ride can be filed again from Training.';
  // Compared with null and not by truthiness, so an airline numbered 0 would still count as one.
  // Null marks a job from the board, and any other value a leg of the schedule.
  return airlineId === null
    ? 'The job does not return to the board.'
    : 'The leg returns to your schedule, to be flown later.';
}

/**
 * Closing the modal in any other way counts as cancelling, since onClose and the first button
 * share onCancel. The flight is given up through the confirming button alone.
 */
export function HandBackModal({ flight, onCancel, onConfirm }: HandBackModalProps) {
  return (
    <Modal open onClose={onCancel} size="md">
      <DialogHeader title="Hand back your flight?" leading={<IconTile icon={<Undo2 />} tone="warning" />} />
      <DialogBody>
        <div className="flex items-center justify-between rounded-xl border bg-raised/40 px-4 py-3">
          <RoutingBand size="md" origin={{ icao: flight.departureIcao }} destination={{ icao: flight.arrivalIcao }} />
          <Figure label="In briefing" align="right">
            {flight.callsign}
          </Figure>
        </div>
        <p>
          You can hold one flight at a time. Handing this one back costs neither money nor reputation. {fateOf(flight)}
        </p>
      </DialogBody>
      <DialogFooter>
        <Button onClick={onCancel}>Keep my flight</Button>
        <Button variant="primary" onClick={onConfirm}>
          Hand back and accept
        </Button>
      </DialogFooter>
    </Modal>
  );
}
