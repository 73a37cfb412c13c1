/*
 * Lets the pilot give up the held flight, either by releasing it or by cancelling it. Releasing
 * acts on the first click, while cancelling first puts the question from `cancelWording` to the
 * pilot. Both go through the shared `actions`, so both are disabled while any flight action is
 * running.
 */
import { useFormat } from '#renderer/format/useFormat.ts';
import { Button } from '#renderer/ui/Button.tsx';
import { useConfirm } from '#renderer/ui/dialog/ConfirmProvider.tsx';
import type { ActiveFlight } from '#shared/flights/activeFlight.ts';
import { cancelWording } from './cancelWording.ts';
import type { FlightActions } from './useFlightActions.ts';

export function ReleaseFlightButton({ actions }: { actions: FlightActions }) {
  return (
    <Button variant="ghost" size="sm" disabled={actions.busy} onClick={actions.release}>
      Release flight · no penalty
    </Button>
  );
}

export function CancelFlightButton({ active, actions }: { active: ActiveFlight; actions: FlightActions }) {
  const { label, question } = cancelWording(active, useFormat());
  const confirm = useConfirm();
  async function confirmAndCancel() {
    // The question comes first, so declining it ends the handler before `cancel` is called.
    if (await confirm(question)) await actions.cancel();
  }
  return (
    <Button
      variant="danger-soft"
      size="sm"
      disabled={actions.busy}
      onClick={confirmAndCancel}
      className="border-transparent"
    >
      {label}
    </Button>
  );
}
