/*
 * Frames the airline record with a back button and an error banner, which stay in place while the
 * record scrolls below them.
 */
import { ArrowLeft } from 'lucide-react';
import { AirlineDetailBody } from '#renderer/features/airlineRecord/AirlineDetailBody.tsx';
import type { ContractContext } from '#renderer/features/airlineRecord/hiring/ContractContext.ts';
import { Button } from '#renderer/ui/Button.tsx';
import { ActionErrorBanner } from '#renderer/ui/status/ActionErrorBanner.tsx';
import type { Airline } from '#shared/airlines/airline.ts';

interface DetailViewProps extends ContractContext {
  airline: Airline;
  actionError: string | null;
  onBack: () => void;
}

/**
 * The rest gathers the ContractContext props, so a field added to that type reaches the body
 * without a change here.
 */
export function DetailView({ airline, actionError, onBack, ...contract }: DetailViewProps) {
  // The min-h-0 lets the column shrink below the height of its content, which keeps the scrolling
  // inside the record. Focus goes to the back button when the view mounts.
  return (
    <div className="flex h-full min-h-0 flex-1 flex-col">
      <div className="mx-auto flex w-full max-w-5xl flex-col gap-3 px-5 py-3">
        <Button autoFocus variant="ghost" icon={<ArrowLeft />} onClick={onBack} className="self-start px-2.5">
          Back to airlines
        </Button>
        {actionError && <ActionErrorBanner message={actionError} />}
      </div>
      <div className="relative min-h-0 flex-1 overflow-y-auto">
        <AirlineDetailBody airline={airline} contract={contract} />
      </div>
    </div>
  );
}
