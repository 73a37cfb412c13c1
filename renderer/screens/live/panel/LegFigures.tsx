/*
 * Shows the figures of the active flight in a grid, with a note below on where the planned ones
 * come from. Payout, miles and distance are shown plainly, while the rest pass through a helper
 * that mutes them until a plan has been fetched. The fetch time decides both that look and which
 * note appears.
 */
import { Banknote, Clock, Fuel, Gauge, Mountain, Route, Sparkles, Split } from 'lucide-react';
import { cruiseLevelText } from '#renderer/features/briefing/active/briefedFlight.ts';
import { formatNumber } from '#renderer/format/numbers.ts';
import { useFormat } from '#renderer/format/useFormat.ts';
import { cx } from '#renderer/ui/cx.ts';
import { StatCell, StatGrid } from '#renderer/ui/figures/StatGrid.tsx';
import { StatusDot } from '#renderer/ui/status/StatusDot.tsx';
import type { ActiveFlight } from '#shared/flights/activeFlight.ts';
import { formatBlockMs } from '#shared/text/blockTime.ts';
import { Age } from './Age.tsx';

/** What the job pays, and what the plan adds once there is one. */
export function LegFigures({ active }: { active: ActiveFlight }) {
  const format = useFormat();
  // Either schedule time may be null, and the block time needs both: 10:00 off and 11:30 on blocks
  // are 5,400,000 ms apart, and that span is what gets formatted.
  const { scheduledDepartureAt: offBlocks, scheduledArrivalAt: onBlocks, simbriefFetchedAt } = active;
  // Zero is treated like null, so a fuel weight of 0 reads as a dash instead of as a real amount.
  const weight = (kg: number | null) => (kg ? format.weight(kg) : '-');
  // Styles a value by whether a plan was fetched, not by whether the value is there: without a
  // plan even a known figure is faint and italic, and with one a missing figure is a dash in the
  // normal style.
  const planned = (value: string | number) => (
    <span className={cx(simbriefFetchedAt === null && 'font-normal text-faint italic')}>{value}</span>
  );
  // The cost index falls back with ?? and not with a truth test, so an index of 0 is shown as 0.
  // Without a plan, the note tells a flight in briefing how to import one; in another status it
  // just says that the flight left without it.
  return (
    <div>
      <StatGrid className="*:py-2.5">
        <StatCell label="Payout" icon={<Banknote />}>
          <span className="text-cash">{format.currency(active.payout)}</span>
        </StatCell>
        <StatCell label="Miles" icon={<Sparkles />}>
          {formatNumber(active.xpReward)} miles
        </StatCell>
        <StatCell label="Distance" icon={<Route />}>
          {formatNumber(active.distanceNm)} NM
        </StatCell>
        <StatCell label="Cost index" icon={<Gauge />}>
          {planned(active.cruiseCostIndex ?? '-')}
        </StatCell>
        <StatCell label="Cruise" icon={<Mountain />}>
          {planned(cruiseLevelText(active))}
        </StatCell>
        <StatCell label="Block time" icon={<Clock />}>
          {planned(offBlocks === null || onBlocks === null ? '-' : formatBlockMs(onBlocks - offBlocks))}
        </StatCell>
        <StatCell label="Block fuel" icon={<Fuel />}>
          {planned(weight(active.fuelBlockKg))}
        </StatCell>
        <StatCell label="Alternate" icon={<Split />}>
          {planned(weight(active.fuelAlternateKg))}
        </StatCell>
      </StatGrid>
      {simbriefFetchedAt === null ? (
        <p className="mt-2.5 text-xs leading-relaxed text-subtle">
          Cruise altitude, fuel, and schedule come from SimBrief.{' '}
          {active.status === 'briefing' ? (
            <>
              Click <b className="font-semibold text-strong">Open SimBrief</b> to dispatch, then{' '}
              <b className="font-semibold text-strong">Fetch OFP</b> to import.
            </>
          ) : (
            'This flight left without a plan.'
          )}
        </p>
      ) : (
        <p className="mt-2.5 flex items-center gap-2 text-xs text-subtle">
          <StatusDot tone="success" className="size-1.5" />
          <span>
            OFP loaded · <Age since={simbriefFetchedAt} />
          </span>
        </p>
      )}
    </div>
  );
}
