/*
 * Lists the aircraft types on sale as new, in one foldable card per manufacturer. The tab groups
 * the types, works out which makers start open, and passes its remaining props through the
 * sections down to the rows. Each section keeps its own open state, while the rated and owned
 * counts are taken from the props at render. A click on a row becomes an offer without a listing
 * and goes to onPick.
 */
import { Check, ChevronRight, Plane } from 'lucide-react';
import { useMemo, useState } from 'react';
import { aircraftCategoryLabels } from '#renderer/format/labels.ts';
import { useFormat } from '#renderer/format/useFormat.ts';
import { AircraftThumbnail } from '#renderer/ui/aircraft/AircraftThumbnail.tsx';
import { Chip } from '#renderer/ui/Chip.tsx';
import { cx } from '#renderer/ui/cx.ts';
import { DottedLine } from '#renderer/ui/DottedLine.tsx';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import { EmptyState } from '#renderer/ui/status/EmptyState.tsx';
import { ListRow } from '#renderer/ui/table/ListRow.tsx';
import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import type { OwnedAircraft } from '#shared/aircraft/ownedAircraft.ts';
import { canAfford } from '#shared/pilot/funds.ts';
import { groupByManufacturer, initiallyOpenMakers, type MakerGroup } from './makerGroups.ts';
import type { MarketProps } from './offer.ts';
import { RatingPill } from './RatingPill.tsx';

interface ShowroomProps extends MarketProps {
  owned: readonly OwnedAircraft[];
}

export function ShowroomTab({ allAircraft, ...showroom }: ShowroomProps & { allAircraft: readonly AircraftType[] }) {
  // Grouping also sorts the makers and their types, so the result is kept for as long as
  // allAircraft is the same array. The hook stands before the early return because React needs the
  // same hooks on each render.
  const groups = useMemo(() => groupByManufacturer(allAircraft), [allAircraft]);
  if (groups.length === 0) {
    return (
      <EmptyState
        icon={<Plane />}
        title="No aircraft data"
        body="Aircraft seed appears to be empty. Try restarting the dev server."
      />
    );
  }

  // Worked out again on each render, but a section reads its share of it just once, when it
  // mounts.
  const openMakers = initiallyOpenMakers(groups, showroom.ratedCodes);
  return (
    <div className="flex flex-col gap-2.5">
      {groups.map((group) => (
        <ManufacturerSection
          key={group.manufacturer}
          group={group}
          initiallyOpen={openMakers.has(group.manufacturer)}
          {...showroom}
        />
      ))}
    </div>
  );
}

interface ManufacturerSectionProps extends ShowroomProps {
  group: MakerGroup;
  initiallyOpen: boolean;
}

function ManufacturerSection({ group: { manufacturer, types }, initiallyOpen, ...showroom }: ManufacturerSectionProps) {
  // The prop is no more than the starting value. A rating gained while the tab is open changes the
  // count below but neither opens nor shuts the section, and the player's own clicks are kept.
  const [open, setOpen] = useState(initiallyOpen);
  // Counts types, not licences: with five types of which two have their code in ratedCodes, the
  // line reads "5 aircraft · 2 rated" and takes the accent tone. At zero the tone is left to
  // Eyebrow.
  const ratedCount = types.filter(({ code }) => showroom.ratedCodes.has(code)).length;

  return (
    <Card padding="none" className="overflow-hidden">
      <h2>
        <button
          type="button"
          aria-expanded={open}
          onClick={() => setOpen(!open)}
          className="flex w-full items-center gap-4 rounded-2xl px-4 py-3 text-left -outline-offset-2 transition-colors hover:bg-raised/55"
        >
          <AircraftThumbnail code="" manufacturer={manufacturer} />
          <span className="flex-1">
            <span className="block text-lead font-bold">{manufacturer}</span>
            <Eyebrow as="span" tone={ratedCount > 0 ? 'accent' : undefined}>
              {types.length} aircraft · {ratedCount} rated
            </Eyebrow>
          </span>
          <ChevronRight size={18} className={cx('text-faint transition-transform', open && 'rotate-90')} />
        </button>
      </h2>
      {open && (
        <div className="border-t border-dashed border-tear">
          {types.map((type) => (
            <ShowroomRow key={type.code} type={type} {...showroom} />
          ))}
        </div>
      )}
    </Card>
  );
}

function ShowroomRow({ type, owned, ratedCodes, pilot, onPick }: ShowroomProps & { type: AircraftType }) {
  const format = useFormat();
  // Counts airframes, so three owned of the same code read "Own 3". At zero the chip is left out.
  const ownedCount = owned.filter(({ aircraftCode }) => aircraftCode === type.code).length;

  // The null listing marks the offer as a new aircraft: its price is then the purchase price, and
  // the purchase goes by type code instead of listing id. The content-visibility class lets the
  // browser skip drawing rows that are off screen, and the intrinsic size holds 2.75rem for a row
  // not yet drawn, so a long list keeps a steady scroll height.
  return (
    <ListRow
      label={type.name}
      onSelect={() => onPick({ aircraft: type, listing: null })}
      className="px-4 [contain-intrinsic-size:auto_2.75rem] [content-visibility:auto]"
    >
      <AircraftThumbnail code={type.code} manufacturer={type.manufacturer} />
      <div className="min-w-0 flex-1">
        <div className="mb-1 flex items-center gap-2">
          <Chip>{type.code}</Chip>
          <span className="truncate font-semibold text-strong">{type.name}</span>
          {ownedCount > 0 && (
            <Chip tone="success" icon={<Check />}>
              Own {ownedCount}
            </Chip>
          )}
        </div>
        <DottedLine>
          <span>{aircraftCategoryLabels[type.category]}</span>
          <span>L{type.minPilotLevel}</span>
          <span>{type.paxTypical} pax</span>
          <span>{type.rangeNm.toLocaleString()} nm</span>
        </DottedLine>
      </div>
      <div className="flex flex-col items-end gap-1">
        <span className="figure text-lead font-bold text-strong">{format.currency(type.purchasePrice)}</span>
        <RatingPill rated={ratedCodes.has(type.code)} affordable={canAfford(pilot, type.purchasePrice)} />
      </div>
    </ListRow>
  );
}
