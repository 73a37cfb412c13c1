import { RefreshCw, Sparkles } from 'lucide-react';
import { PageHelpButton } from '#renderer/features/tour/PageHelpButton.tsx';
import { AirlineBadge } from '#renderer/ui/aircraft/AirlineBadge.tsx';
import { Button } from '#renderer/ui/Button.tsx';
import { Counter, Counters, Tally } from '#renderer/ui/figures/Counters.tsx';
import { HeaderPlate } from '#renderer/ui/page/HeaderPlate.tsx';
import { isBlockComplete } from '#shared/flights/rosterBlock.ts';
import type { Roster } from './useRoster.ts';

export const SCHEDULE_HEADING = { eyebrow: 'Operations / Airline schedule', title: 'Airline schedule' };

interface ScheduleHeaderProps {
  roster: Roster;
  busy: boolean;
  onNewBlock: () => void;
}

export function ScheduleHeader({ roster, busy, onNewBlock }: ScheduleHeaderProps) {
  const { airline, block } = roster;
  const done = block !== null && isBlockComplete(block);
  return (
    <HeaderPlate
      {...SCHEDULE_HEADING}
      description={`Your scheduled trip with ${airline.name}. Fly each leg in order to earn payout and miles.`}
      helpSlot={<PageHelpButton view="flights" />}
      badge={<AirlineBadge icao={airline.icao} size="lg" className="@max-4xl:hidden" />}
      rightSlot={
        <div className="flex flex-col items-end gap-3 @6xl:flex-row @6xl:items-center short:@4xl:flex-row short:@4xl:items-center low:flex-row low:items-center">
          <BlockCounters roster={roster} />
          <Button
            data-tour="schedule-regen"
            variant={done ? 'primary' : 'secondary'}
            icon={done ? <Sparkles /> : <RefreshCw />}
            disabled={busy}
            onClick={onNewBlock}
          >
            {done ? 'Generate next block' : 'New block'}
          </Button>
        </div>
      }
    />
  );
}

function BlockCounters({ roster: { block, budget, aircraft } }: { roster: Roster }) {
  const legs = block?.legs ?? [];
  const flown = legs.filter(({ status }) => status === 'completed').length;
  return (
    <Counters>
      <Counter caption="Legs flown">
        <Tally count={flown} of={legs.length} tone="accent" />
      </Counter>
      {budget && (
        <Counter caption={budget.nextCosts ? 'Skips now cost' : 'Free skips used'}>
          <Tally
            count={budget.free - budget.freeLeft}
            of={budget.free}
            tone={budget.nextCosts ? 'warning' : 'accent'}
          />
        </Counter>
      )}
      {block && aircraft && <Counter caption={block.registration}>{aircraft.code}</Counter>}
    </Counters>
  );
}
