/*
 * Lays out the overview of an active flight in two columns: the plan's figures on the left,
 * weather, payout and actions on the right. The flight comes in whole and is handed on to the
 * cards, while the figure lists are built by plain functions that receive this component's
 * formatters. Dispatch state and the start action belong to the parent, so the tab itself holds no
 * state.
 */
import { PayoutPlate } from '#renderer/features/briefing/PayoutPlate.tsx';
import { SimBriefActions } from '#renderer/features/simbrief/SimBriefActions.tsx';
import type { SimBriefDispatchState } from '#renderer/features/simbrief/useSimBriefDispatch.ts';
import { formatNumber } from '#renderer/format/numbers.ts';
import { useFormat } from '#renderer/format/useFormat.ts';
import { Button } from '#renderer/ui/Button.tsx';
import { StatTile } from '#renderer/ui/figures/StatTile.tsx';
import { Notice } from '#renderer/ui/status/Notice.tsx';
import { type BriefedFlight, blockTimeText, hasOfp } from '../briefedFlight.ts';
import { FigureCard } from '../FigureCard.tsx';
import { FiledRouteCard } from './FiledRouteCard.tsx';
import { LegCard } from './LegCard.tsx';
import { fuelSummaryRows, keyFigures, loadsheetRows } from './overviewFigures.ts';
import { WeatherGlance } from './WeatherGlance.tsx';

interface OverviewTabProps {
  flight: BriefedFlight;
  simbrief: SimBriefDispatchState;
  onStart: () => void;
}

/**
 * The start button shows in whatever status the flight has; the SimBrief actions and their error
 * are tied to the briefing status. The figure tiles use their label as the React key, so two key
 * figures must not share a label.
 */
export function OverviewTab({ flight, simbrief, onStart }: OverviewTabProps) {
  const format = useFormat();
  const { active } = flight;
  // Guards the error notice as well as the actions, so an error still held in the dispatch state
  // disappears once the flight moves on from briefing.
  const inBriefing = active.status === 'briefing';
  return (
    <div className="grid grid-cols-[minmax(0,1fr)_320px] items-start gap-4">
      <div className="flex flex-col gap-4">
        <LegCard flight={flight} />
        <div className="grid grid-cols-4 gap-3">
          {keyFigures(flight, format).map((figure) => (
            <StatTile key={figure.label} size="sm" {...figure} />
          ))}
        </div>
        <div className="grid grid-cols-2 gap-4">
          <FigureCard title="Loadsheet summary" rows={loadsheetRows(flight, format)} />
          <FigureCard title="Fuel summary" rows={fuelSummaryRows(active, format)} />
        </div>
        <FiledRouteCard active={active} />
      </div>
      <div className="flex flex-col gap-4">
        <WeatherGlance active={active} />
        <EstimatedPayout flight={flight} />
        <div data-clear-of-toasts className="flex flex-col gap-2">
          <Button variant="primary" size="lg" onClick={onStart}>
            Start departure →
          </Button>
          {inBriefing && <SimBriefActions simbrief={simbrief} hasOfp={hasOfp(active)} />}
          {inBriefing && simbrief.error && (
            <Notice role="alert" tone="danger" title={simbrief.error.title}>
              {simbrief.error.detail}
            </Notice>
          )}
        </div>
      </div>
    </div>
  );
}

/**
 * Amount, miles and distance are taken from the active flight, and the block time goes through the
 * same helper as the leg card, so both places show the same text.
 */
function EstimatedPayout({ flight }: { flight: BriefedFlight }) {
  const format = useFormat();
  const { payout, distanceNm, xpReward } = flight.active;
  // The rate is worked back from the full payout, bonuses included, and rounded to whole currency
  // units: 4,500 over 300 nm gives 15. The guard keeps a zero distance from dividing and showing
  // Infinity or NaN.
  const rate = distanceNm > 0 ? Math.round(payout / distanceNm) : 0;
  return (
    <PayoutPlate
      label="Estimated payout"
      amount={format.currency(payout)}
      note={`${format.distance(distanceNm)} · ${format.currency(rate)}/nm effective`}
      stub={[
        ['Miles', `${formatNumber(xpReward)} mi`],
        ['Block', blockTimeText(flight)],
      ]}
    />
  );
}
