/*
 * Keeps the contract action that is open to the pilot at the foot of the record: resigning, a
 * notice of the level still needed, or signing. The bar changes nothing itself; it hands a press
 * to the callbacks of the contract context and passes `busy` to the buttons.
 */
import { LogOut, X } from 'lucide-react';
import { useFormat } from '#renderer/format/useFormat.ts';
import { Button } from '#renderer/ui/Button.tsx';
import { PinnedFoot } from '#renderer/ui/PinnedFoot.tsx';
import type { Airline } from '#shared/airlines/airline.ts';
import { computeCompensation } from '#shared/airlines/compensation.ts';
import { RESIGN_PENALTY } from '#shared/balancing/penalties.ts';
import type { ContractContext } from './ContractContext.ts';
import { SignButton } from './SignButton.tsx';

interface ContractActionBarProps extends ContractContext {
  airline: Airline;
  brandColor: string;
}

export function ContractActionBar(props: ContractActionBarProps) {
  return (
    <PinnedFoot data-clear-of-toasts className="border-t bg-canvas/95 py-3 backdrop-blur-sm">
      <div className="mx-auto max-w-5xl px-5">
        <ContractAction {...props} />
      </div>
    </PinnedFoot>
  );
}

function ContractAction({ airline, brandColor, pilot, onApply, onResign, busy }: ContractActionBarProps) {
  const { currency } = useFormat();
  // This comes before the level check so that a pilot in service is offered resignation even below
  // the airline's minimum level.
  if (pilot.currentAirlineId === airline.id) {
    return (
      <Button variant="danger-soft" size="lg" icon={<LogOut />} disabled={busy} onClick={onResign} className="w-full">
        Resign from {airline.name} ({currency(RESIGN_PENALTY)} penalty)
      </Button>
    );
  }
  if (pilot.level < airline.minPilotLevel) {
    return (
      <div className="flex h-11 items-center gap-2 rounded-control border border-dashed border-tear bg-surface px-4 text-note">
        <X size={16} className="text-danger" />
        <span className="flex-1 font-semibold text-strong">Not eligible</span>
        <span className="text-subtle">
          Need level {airline.minPilotLevel} (you're L{pilot.level})
        </span>
      </div>
    );
  }
  // Pay is computed for the pilot's present level. An employer at this point must be another
  // airline, since this one's own pilots returned above, so any non-null id means a switch.
  return (
    <SignButton
      airline={airline}
      compensation={computeCompensation(airline, pilot)}
      brandColor={brandColor}
      isSwitch={pilot.currentAirlineId !== null}
      busy={busy}
      onClick={onApply}
    />
  );
}
