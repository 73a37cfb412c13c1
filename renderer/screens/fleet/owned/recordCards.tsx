/*
 * Draws two read-only cards about an owned airframe: how much it has been used and how it was
 * bought. Both work from the owned record alone, hold no state and start no requests. The usage
 * card sets one computed average above a notice and a row of tiles without data, while the
 * purchase card lists its facts in a shared field layout.
 */
import { Banknote, Calendar, Clock, Tag } from 'lucide-react';
import type { ReactNode } from 'react';
import { formatNumber } from '#renderer/format/numbers.ts';
import { useFormat } from '#renderer/format/useFormat.ts';
import { Figure } from '#renderer/ui/figures/Figure.tsx';
import { IconTile } from '#renderer/ui/IconTile.tsx';
import { CardHeader } from '#renderer/ui/page/CardHeader.tsx';
import { Inset } from '#renderer/ui/page/Inset.tsx';
import { Notice } from '#renderer/ui/status/Notice.tsx';
import type { OwnedAircraft } from '#shared/aircraft/ownedAircraft.ts';
import { currentAgeYears } from '#shared/market/valuation.ts';
import { hoursPerYear } from './airframeFigures.ts';

/**
 * Labels of the tiles that read NO DATA. Each is also a React key, so they must differ.
 */
const UNTRACKED = ['Flights', 'Hrs / month', 'Last flown'];

export function UtilizationCard({ owned }: { owned: OwnedAircraft }) {
  // 1,200 hours over 4 years gives 300. An airframe too young for an average gives null and shows
  // a dash, whereas 0 is a real result and is printed as such.
  const average = hoursPerYear(owned.totalHours, currentAgeYears(owned));
  return (
    <Inset className="flex flex-col gap-3">
      <CardHeader
        level={3}
        title="Utilization"
        subtitle={
          <>
            <b className="text-strong">{average === null ? '-' : `~${formatNumber(average)} H / YR`}</b> lifetime avg
          </>
        }
      />
      <Notice tone="danger" className="py-2 text-xs">
        Per-airframe utilization isn't tracked yet. Flights aren't attributed to individual hulls.
      </Notice>
      <div className="grid grid-cols-3 gap-3">
        {UNTRACKED.map((label) => (
          <Figure key={label} label={label} tone="danger">
            <span className="text-xs">NO DATA</span>
          </Figure>
        ))}
      </div>
    </Inset>
  );
}

/**
 * Any condition other than 'new' reads as Used. An age of 0 is worded as "New off line", and other
 * ages are printed unrounded, so 3.5 becomes "3.5 yr".
 */
export function AcquisitionCard({ owned }: { owned: OwnedAircraft }) {
  const format = useFormat();
  return (
    <Inset>
      <CardHeader level={3} title="Acquisition record" />
      <div className="mt-3 grid grid-cols-2 gap-3">
        <AcqField icon={<Calendar />} label="Bought on" value={format.date(owned.purchasedAt)} />
        <AcqField icon={<Tag />} label="Bought as" value={owned.condition === 'new' ? 'New' : 'Used'} />
        <AcqField
          icon={<Clock />}
          label="Age at purchase"
          value={owned.ageYearsAtPurchase > 0 ? `${owned.ageYearsAtPurchase} yr` : 'New off line'}
        />
        <AcqField icon={<Banknote />} label="Paid" value={format.currency(owned.purchasePrice)} />
      </div>
    </Inset>
  );
}

function AcqField({ icon, label, value }: { icon: ReactNode; label: string; value: string }) {
  return (
    <div className="flex items-center gap-3">
      <IconTile icon={icon} tone="neutral" size="sm" />
      <Figure label={label} size="sm">
        {value}
      </Figure>
    </div>
  );
}
