import { RefreshCw, Sparkles } from 'lucide-react';
import type { ReactNode } from 'react';
import { twoDigits } from '#renderer/format/numbers.ts';
import { AirlineBadge } from '#renderer/ui/aircraft/AirlineBadge.tsx';
import { Button } from '#renderer/ui/Button.tsx';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { HeaderPlate } from '#renderer/ui/page/HeaderPlate.tsx';
import { TONE_TEXT, type Tone } from '#renderer/ui/tone.ts';
import { PageHelpButton } from '../tour/PageHelpButton.tsx';
import { isBlockComplete } from './rosterBlock.ts';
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
        <div className="flex flex-col items-end gap-3 @max-6xl:mr-5 @6xl:flex-row @6xl:items-center">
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
    <dl className="flex divide-x rounded-xl border bg-surface py-2">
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
    </dl>
  );
}

function Counter({ caption, children }: { caption: string; children: ReactNode }) {
  return (
    <div className="flex flex-col-reverse px-3 text-center @4xl:px-4">
      <Eyebrow as="dt" className="text-3xs whitespace-nowrap @max-4xl:tracking-normal">
        {caption}
      </Eyebrow>
      <dd className="figure text-xl font-bold text-strong">{children}</dd>
    </div>
  );
}

function Tally({ count, of, tone }: { count: number; of: number; tone: Tone }) {
  return (
    <>
      <span className={TONE_TEXT[tone]}>{twoDigits(count)}</span>/{twoDigits(of)}
    </>
  );
}
