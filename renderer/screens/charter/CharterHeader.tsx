/*
 * Draws the top of the charter page: title, a description for the current tab, counters and the
 * refresh button. The operator board comes in from the parent, while the flight in progress is
 * read from its provider. Job count, refresh tally and button belong to the operator board and
 * disappear on the other tab, which leaves only the in-progress counter.
 */
import { RefreshCw } from 'lucide-react';
import { useActiveFlight } from '#renderer/data/pilot/ActiveFlightProvider.tsx';
import { PageHelpButton } from '#renderer/features/tour/PageHelpButton.tsx';
import { formatNumber } from '#renderer/format/numbers.ts';
import { Button } from '#renderer/ui/Button.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { Counter, Counters, Tally } from '#renderer/ui/figures/Counters.tsx';
import { HeaderPlate } from '#renderer/ui/page/HeaderPlate.tsx';
import { TONE_TEXT } from '#renderer/ui/tone.ts';
import { SPENT_HINT } from './list/RefreshControl.tsx';
import type { OperatorBoard } from './operator/useOperatorBoard.ts';

const DESCRIPTIONS = {
  operator: 'Operator-supplied contracts. The aircraft is assigned, you provide the skill and fly the leg.',
  'own-aircraft':
    'Bring-your-own contracts. You pick a rated aircraft from your fleet, payout reflects what you put on the line.',
};

/**
 * Derived from the keys above, so a tab cannot exist without a description.
 */
export type CharterTab = keyof typeof DESCRIPTIONS;

export function CharterHeader({ tab, board: { jobs, loader, refresh } }: { tab: CharterTab; board: OperatorBoard }) {
  const inProgress = useActiveFlight().data !== null;
  // The zeros stand in until the loader has data. During that time the tally reads 0 of 0 in the
  // warning tone and the button carries no hint.
  const { left = 0, allowance = 0, nextCost = 0 } = loader.data?.refreshes ?? {};
  const onOperatorTab = tab === 'operator';
  // Running out of refreshes colours the tally but does not disable the button; only a refresh
  // already under way does. Once the next one has a cost, the hint appears as the button's title.
  return (
    <HeaderPlate
      eyebrow="Operations / Charter board"
      title="Charter"
      // Room for the longer of the two, or the tabs would move under the pointer.
      description={<span className="block min-h-[2lh] short:@5xl:min-h-0">{DESCRIPTIONS[tab]}</span>}
      helpSlot={<PageHelpButton view="charter" />}
      rightSlot={
        <div className="flex flex-col items-end gap-3 @4xl:flex-row @4xl:items-center @4xl:pt-4 short:pt-0 low:flex-row low:items-center">
          <Counters>
            {onOperatorTab && <Counter caption="Available">{formatNumber(jobs.length)}</Counter>}
            <Counter caption="In progress">{inProgress ? <span className={TONE_TEXT.success}>1</span> : 0}</Counter>
            {onOperatorTab && (
              <Counter caption="Refreshes left">
                <Tally count={left} of={allowance} tone={left === 0 ? 'warning' : 'accent'} />
              </Counter>
            )}
          </Counters>
          {onOperatorTab && (
            <Button
              icon={<RefreshCw className={cx(refresh.busy && 'animate-spin')} />}
              title={nextCost > 0 ? SPENT_HINT : undefined}
              disabled={refresh.busy}
              onClick={() => refresh.run()}
              // Room for the longer label, or it could push the description onto a second line and the page with it.
              className="min-w-35 low:min-w-32 low:px-2.5"
            >
              {refresh.busy ? 'Refreshing…' : 'Refresh'}
            </Button>
          )}
        </div>
      }
    />
  );
}
