/*
 * Draws the passenger card of a flight: the load at the top, then counts and the frequent flyer
 * mix, then the cabin itself. One PassengerLoad feeds the whole card and no state is held here.
 * PaxCard turns it into a percentage and a tone, which the chip and the progress bar share so that
 * their colours agree. The cabin section is drawn only if there is an aircraft for a seat map or a
 * manifest to list.
 */
import { CabinLoad } from '#renderer/features/cabin/CabinLoad.tsx';
import { loadPercent } from '#renderer/features/cabin/cabinLoads.ts';
import { FF_LOOK, FF_ORDER } from '#renderer/features/cabin/frequentFlyers.ts';
import { SeatMap } from '#renderer/features/cabin/seatMap/SeatMap.tsx';
import { Chip } from '#renderer/ui/Chip.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { ProgressBar } from '#renderer/ui/figures/ProgressBar.tsx';
import { StatCell, StatGrid } from '#renderer/ui/figures/StatGrid.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import { CardHeader } from '#renderer/ui/page/CardHeader.tsx';
import { ScrollArea } from '#renderer/ui/ScrollArea.tsx';
import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import { round } from '#shared/math/rounding.ts';
import type { PassengerLoad } from '#shared/people/roster.ts';
import { ManifestList } from './ManifestList.tsx';
import { loadTone, paxCounts } from './peopleWording.ts';

/**
 * A null aircraft costs the card its seat map only; the manifest can still be listed.
 */
interface PaxCardProps {
  pax: PassengerLoad;
  aircraft: AircraftType | null;
}

export function PaxCard({ pax, aircraft }: PaxCardProps) {
  // Sets the bar's length and the tone. The chip's figure comes from loadFactor instead, a
  // fraction that is multiplied by 100, so 0.873 reads "87.3% LF".
  const percent = loadPercent(pax);
  const tone = loadTone(percent);
  return (
    <Card
      title="Passengers & cabin load"
      action={<Chip tone={tone}>{(pax.loadFactor * 100).toFixed(1)}% LF</Chip>}
      className="flex flex-col gap-4"
      headerClassName="mb-0"
    >
      <div>
        <p className="figure mb-2 text-subtle">
          <b className="text-3xl text-strong">{pax.total}</b> / {pax.capacity} seats booked
        </p>
        <ProgressBar percent={percent} tone={tone} />
      </div>
      <CabinLoad pax={pax} />
      <StatGrid cols={3}>
        {paxCounts(pax).map(([label, count]) => (
          <StatCell key={label} label={label}>
            <span className="figure text-lead font-bold">{count.toLocaleString()}</span>
          </StatCell>
        ))}
      </StatGrid>
      <FfBreakdown breakdown={pax.ffStatusBreakdown} total={pax.total} />
      {(aircraft || pax.manifest.length > 0) && <CabinSection aircraft={aircraft} pax={pax} />}
    </Card>
  );
}

/**
 * The breakdown is taken as Partial, so a tier may be absent from it. Shares are rounded one by
 * one and need not add up to 100: 1 of 3 passengers reads 33%. With a total of 0 the share is set
 * to 0, since 0 / 0 would print NaN.
 */
function FfBreakdown({ breakdown, total }: { breakdown: Partial<PassengerLoad['ffStatusBreakdown']>; total: number }) {
  return (
    <div>
      <CardHeader level={3} title="Frequent flyer mix" className="mb-3" />
      <ul className="grid grid-cols-5 gap-2">
        {FF_ORDER.map((tier) => {
          // A tier without an entry is shown as 0 and not skipped, so the grid has the same cells
          // for every flight, in the order of FF_ORDER.
          const count = breakdown[tier] ?? 0;
          return (
            <li
              key={tier}
              className={cx('figure rounded-xl border border-current/25 py-2 text-center', FF_LOOK[tier].badge)}
            >
              <div className="text-lg font-bold">{count}</div>
              <div className="eyebrow flex items-center justify-center gap-1.5">
                <span className={cx('size-1.5 shrink-0 rounded-full', FF_LOOK[tier].fill)} />
                {FF_LOOK[tier].label}
              </div>
              <div className="text-mini text-subtle">{total > 0 ? round((count / total) * 100) : 0}%</div>
            </li>
          );
        })}
      </ul>
    </div>
  );
}

/**
 * PaxCard renders this only when at least one of the two parts has something to show; otherwise
 * the heading would stand alone. Both conditions are tested again here because either part can be
 * missing while the other is present.
 */
function CabinSection({ aircraft, pax }: PaxCardProps) {
  return (
    <div className="flex flex-col gap-3">
      <CardHeader level={3} title="Cabin" subtitle={`${pax.total} of ${pax.capacity} seats`} />
      {aircraft && (
        <ScrollArea label="Seat map">
          <SeatMap aircraft={aircraft} pax={pax} seatSize={14} orientation="horizontal" />
        </ScrollArea>
      )}
      {pax.manifest.length > 0 && <ManifestList manifest={pax.manifest} total={pax.total} />}
    </div>
  );
}
