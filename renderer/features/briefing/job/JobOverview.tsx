/*
 * Lays out the first tab of a job's briefing: the map and the detail cards on the left, the
 * payout, the passenger load and the caller's action on the right. Job and briefing are passed on
 * unchanged to the cards, so nothing is derived again here. The only thing the tab manages itself
 * is the map style, which the map and its toggle share.
 */
import type { ReactNode } from 'react';
import { loadPercent } from '#renderer/features/cabin/cabinLoads.ts';
import { formatNumber } from '#renderer/format/numbers.ts';
import { useFormat } from '#renderer/format/useFormat.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { ProgressBar } from '#renderer/ui/figures/ProgressBar.tsx';
import { MapStyleToggle } from '#renderer/ui/map/MapStyleToggle.tsx';
import { useMapStylePref } from '#renderer/ui/map/mapStyle.ts';
import { RouteMap } from '#renderer/ui/map/RouteMap.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import type { PassengerLoad } from '#shared/people/roster.ts';
import { formatBlockMinutes } from '#shared/text/blockTime.ts';
import type { FlightBriefing } from '../flightBriefing.ts';
import { PayoutPlate } from '../PayoutPlate.tsx';
import type { BriefedJob } from './briefedJob.ts';
import { AircraftCard, RouteCard, TermsCard } from './JobCards.tsx';

/**
 * Names the preference under which the map style is kept; with another key the tab no longer finds
 * the style chosen under this one.
 */
const MAP_STYLE_KEY = 'flights:briefing-map-style-v1';

interface JobOverviewProps {
  job: BriefedJob;
  briefing: FlightBriefing;
  /**
   * Goes into the payout plate as its note, and stays undefined when the caller has no breakdown
   * to give.
   */
  payoutBreakdown?: string;
  /** The begin button, when there is one. */
  children: ReactNode;
}

/**
 * The payout is the contract's full amount and is not recomputed from the breakdown, which is
 * display text only. The children come last in the right column, beneath the payout and the load.
 */
export function JobOverview({ job, briefing, payoutBreakdown, children }: JobOverviewProps) {
  const format = useFormat();
  // One value and one setter serve both map and toggle, so a click on the toggle restyles the map
  // at once. The frame around them is positioned and isolated, which keeps the stacking order of
  // the map's layers from reaching the cards outside it.
  const [mapStyle, setMapStyle] = useMapStylePref(MAP_STYLE_KEY);
  return (
    <div className="grid grid-cols-[minmax(0,1fr)_340px] items-start gap-4">
      <div className="grid grid-cols-2 gap-4">
        <div
          data-map-frame
          className="relative isolate col-span-2 h-65 overflow-hidden rounded-2xl border shadow-paper"
        >
          <RouteMap departure={job.departure} arrival={job.arrival} style={mapStyle} />
          <MapStyleToggle value={mapStyle} onChange={setMapStyle} />
        </div>
        <RouteCard departure={job.departure} arrival={job.arrival} />
        <AircraftCard aircraft={job.aircraft} briefing={briefing} />
        <TermsCard job={job} briefing={briefing} className="col-span-2" />
      </div>
      <div className="flex flex-col gap-4">
        <PayoutPlate
          label="Total payout"
          amount={format.currency(job.contract.payout)}
          note={payoutBreakdown}
          stub={[
            ['Miles reward', `${formatNumber(job.contract.xpReward)} mi`],
            ['Block time', formatBlockMinutes(briefing.blockTimeMin)],
          ]}
        />
        <PaxOnboard pax={briefing.pax} />
        {children}
      </div>
    </div>
  );
}

function PaxOnboard({ pax }: { pax: PassengerLoad }) {
  // Computed once for both the caption and the bar, so the two cannot disagree. The helper gets
  // the whole load, since the share needs the total as well as the capacity.
  const percent = loadPercent(pax);
  return (
    <Card>
      <div className="flex justify-between gap-3">
        <Eyebrow>Pax onboard</Eyebrow>
        <Eyebrow tone="success">{percent}% load</Eyebrow>
      </div>
      <div className="figure mt-1 text-2xl font-bold text-strong">
        {pax.total} <span className="text-base font-medium text-faint">/ {pax.capacity}</span>
      </div>
      <ProgressBar percent={percent} className="mt-2.5" />
    </Card>
  );
}
