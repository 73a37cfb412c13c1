/*
 * Presents one passenger load as three independent cards: how full the aircraft is, its frequent
 * flyers by tier, and the special services booked. They share no state and read everything from
 * the `PassengerLoad` they are given. Bars for the load measure against seats, while bars for the
 * tiers measure against the largest tier.
 */
import { Figure } from '#renderer/ui/figures/Figure.tsx';
import { KeyValueList, KeyValueRow } from '#renderer/ui/figures/KeyValueList.tsx';
import { ProgressBar } from '#renderer/ui/figures/ProgressBar.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import type { PassengerLoad, PaxFlags } from '#shared/people/roster.ts';
import { CabinLoad } from './CabinLoad.tsx';
import { loadPercent } from './cabinLoads.ts';
import { FF_LOOK, FF_ORDER } from './frequentFlyers.ts';
import { ShareBar } from './ShareBar.tsx';

/**
 * A list of pairs, because its order is the order of the rows on the card.
 */
const SPECIAL_SERVICES: [flag: keyof PaxFlags, label: string][] = [
  ['vips', 'VIP'],
  ['unaccompaniedMinors', 'Unaccompanied minor'],
  ['wheelchairs', 'Wheelchair (WCHR)'],
  ['infants', 'Infant (INF)'],
];

export function LoadCard({ pax }: { pax: PassengerLoad }) {
  const { total, capacity, party } = pax;
  // Comes from the load's own `loadFactor`, not from `total` and `capacity`, which only feed the
  // sentence under the figure.
  const percent = loadPercent(pax);
  return (
    <Card>
      <Figure label="Load factor" size="lg" tone="accent">
        <span className="text-4xl">{percent}%</span>
      </Figure>
      <p className="mt-1 text-note text-subtle">
        {party ? `${total} aboard of ${capacity} seats` : `${total} of ${capacity} seats sold`}
      </p>
      {party && <p className="mt-3 border-t pt-3 text-note">{party}</p>}
      <ProgressBar percent={percent} className="mt-3" />
      <CabinLoad pax={pax} className="mt-4 border-t border-dashed border-tear pt-4" />
    </Card>
  );
}

export function FrequentFlyersCard({ pax: { ffStatusBreakdown: counts } }: { pax: PassengerLoad }) {
  // Filtering `FF_ORDER` keeps the tiers in rank order, whatever the key order of the counts. Blue
  // is listed too, although it gets no badge elsewhere.
  const tiers = FF_ORDER.filter((tier) => counts[tier] > 0);
  if (tiers.length === 0) return null;
  // The largest tier fills its bar: counts of 8 and 2 give 100 and 25 percent. The return above
  // guarantees at least one count here.
  const largest = Math.max(...tiers.map((tier) => counts[tier]));
  return (
    <Card title="Frequent flyers">
      <div className="flex flex-col gap-3">
        {tiers.map((tier) => (
          <ShareBar
            key={tier}
            label={FF_LOOK[tier].label}
            fill={FF_LOOK[tier].fill}
            percent={(counts[tier] / largest) * 100}
            mark="dot"
          >
            <b>{counts[tier]}</b>
          </ShareBar>
        ))}
      </div>
    </Card>
  );
}

export function SpecialServicesCard({ pax }: { pax: PassengerLoad }) {
  const booked = SPECIAL_SERVICES.filter(([flag]) => pax.flags[flag] > 0);
  return (
    <Card title="Special services" headerClassName="mb-2">
      {booked.length === 0 ? (
        <p className="text-note text-faint">None on this manifest.</p>
      ) : (
        <KeyValueList className="-mb-2">
          {booked.map(([flag, label]) => (
            <KeyValueRow key={flag} label={label}>
              {pax.flags[flag]}
            </KeyValueRow>
          ))}
          <KeyValueRow label="Empty seats">{pax.capacity - pax.total}</KeyValueRow>
        </KeyValueList>
      )}
    </Card>
  );
}
