/*
 * Renders the logbook's summary figures: the page header, a row of tiles, and a panel for
 * experience from earlier logbooks. The header and the panel share one pair of counters and differ
 * only in the caption over the hours. Nothing is added up here, so the figures appear just as the
 * caller passes them.
 */
import { BookOpen } from 'lucide-react';
import { PageHelpButton } from '#renderer/features/tour/PageHelpButton.tsx';
import { formatNumber } from '#renderer/format/numbers.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { Counter, Counters } from '#renderer/ui/figures/Counters.tsx';
import { StatTile } from '#renderer/ui/figures/StatTile.tsx';
import { IconTile } from '#renderer/ui/IconTile.tsx';
import { HeaderPlate } from '#renderer/ui/page/HeaderPlate.tsx';
import type { LogbookStats } from '#shared/flights/logbookStats.ts';
import { ExportLogbookButton } from './ExportLogbookButton.tsx';
import { fpm, orDash, wholeHours } from './readings.ts';

/**
 * Time is held in minutes and turned into hours only on display, through wholeHours.
 */
interface Experience {
  flights: number;
  minutes: number;
}

/**
 * The empty flag only disables the export button; the counters are still shown, since totals can
 * hold experience without any flight to export.
 */
export function LogbookHeader({ totals, empty }: { totals: Experience; empty: boolean }) {
  return (
    <HeaderPlate
      eyebrow="Operations / Logbook"
      title="Flight log"
      description="Every leg you've flown: routes, landings and scores. Select a flight for the full report."
      helpSlot={<PageHelpButton view="logbook" />}
      className="z-1"
      rightSlot={
        <>
          <ExportLogbookButton disabled={empty} />
          <ExperienceFigures {...totals} hoursCaption="Block hours" />
        </>
      }
    />
  );
}

export function LogbookTiles({ totals, stats }: { totals: Experience; stats: LogbookStats }) {
  // The rate gets a percent sign without being multiplied, so it must already be on a scale of 0
  // to 100: 92.34 reads as 92.3%.
  const onTime = orDash(stats.onTimeRate, (rate) => `${rate.toFixed(1)}%`);
  return (
    <div data-tour="logbook-stats" className="grid grid-cols-5 gap-3 whitespace-nowrap">
      <StatTile size="lg" label="Total flights" value={formatNumber(totals.flights)} />
      <StatTile size="lg" label="Block hours" value={wholeHours(totals.minutes)} />
      <StatTile size="lg" label="On-time rate" value={onTime} tone="success" />
      <StatTile size="lg" label="Avg landing" value={orDash(stats.avgLanding, fpm)} />
      <StatTile size="lg" label="Best landing" value={orDash(stats.bestLanding, fpm)} tone="success" />
    </div>
  );
}

/**
 * The text says this experience is counted in the totals above, but this component cannot ensure
 * it. The caller has to include the same flights and minutes in the totals given to the header and
 * tiles.
 */
export function BroughtForward(experience: Experience) {
  return (
    <div className="flex items-center gap-4 rounded-2xl border border-dashed border-tear py-3 pr-3 pl-5 short:py-1.5 short:pr-1.5 short:pl-3">
      <IconTile icon={<BookOpen />} tone="braid" />
      <div className="min-w-0 flex-1">
        <Eyebrow as="h2" tone="braid">
          Brought forward
        </Eyebrow>
        <p className="mt-0.5 text-note text-subtle">Experience from earlier logbooks, counted in the totals above.</p>
      </div>
      <ExperienceFigures {...experience} hoursCaption="Block time" />
    </div>
  );
}

function ExperienceFigures({ flights, minutes, hoursCaption }: Experience & { hoursCaption: string }) {
  return (
    <Counters>
      <Counter caption="Flights">{formatNumber(flights)}</Counter>
      <Counter caption={hoursCaption}>{wholeHours(minutes)}</Counter>
    </Counters>
  );
}
