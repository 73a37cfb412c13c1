/*
 * Draws the plate that introduces an aircraft type: maker, family and required level, then the
 * photo, then code, name and three key figures. The three blocks stand in that order in one
 * column. At the wider container size the grid has two columns, and the photo spans both rows of
 * the second, which leaves the two text blocks stacked in the first.
 */
import { aircraftCategoryLabels } from '#renderer/format/labels.ts';
import { useFormat } from '#renderer/format/useFormat.ts';
import { AircraftPhoto } from '#renderer/ui/aircraft/AircraftPhoto.tsx';
import { ManufacturerBadge } from '#renderer/ui/aircraft/ManufacturerBadge.tsx';
import { Chip } from '#renderer/ui/Chip.tsx';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { Figure } from '#renderer/ui/figures/Figure.tsx';
import { PassportBand } from '#renderer/ui/page/PassportBand.tsx';
import type { AircraftType } from '#shared/aircraft/aircraftType.ts';

/**
 * The family label may or may not end in "family", in any case. The ending is cut off and added
 * again in lower case, so "Jumbo Family" and "Jumbo" both read "Jumbo family".
 */
export function PhotoPlate({ familyLabel, type }: { familyLabel: string; type: AircraftType }) {
  // Only the range goes through the formatter; the cruise speed is written in knots whatever the
  // formatter does.
  const format = useFormat();
  return (
    <PassportBand className="rounded-2xl" contentClassName="grid grid-cols-1 @2xl:grid-cols-2">
      <div className="flex items-center gap-3 self-start px-5 py-3 low:py-2 @2xl:py-5">
        <ManufacturerBadge name={type.manufacturer} size="sm" />
        <span className="shrink-0 text-note font-semibold text-strong">{type.manufacturer}</span>
        <Eyebrow className="min-w-0 flex-1 truncate @2xl:@max-4xl:invisible">
          {familyLabel.replace(/ family$/i, '')} family
        </Eyebrow>
        <Chip tone="braid">Requires LVL {type.minPilotLevel}</Chip>
      </div>
      <AircraftPhoto
        code={type.code}
        className="aspect-[12/5] w-full @2xl:row-span-2 @2xl:aspect-[2/1] @2xl:h-full low:@max-2xl:hidden"
      />
      <div className="flex flex-wrap items-end justify-between gap-x-5 gap-y-3 self-end px-5 py-4 low:py-2.5 @2xl:flex-col @2xl:items-start @2xl:gap-y-5 @2xl:py-5">
        <div className="max-w-full min-w-0">
          <div className="flex items-baseline gap-3">
            <span className="figure text-4xl font-bold text-strong">{type.code}</span>
            <h2 className="truncate text-lg font-semibold">{type.name}</h2>
          </div>
          <Eyebrow tone="accent" className="mt-1">
            {aircraftCategoryLabels[type.category]} · {type.icaoWake} wake
          </Eyebrow>
        </div>
        <div className="flex gap-7">
          <Figure label="Range">{format.distance(type.rangeNm)}</Figure>
          <Figure label="Seats">{type.paxTypical}</Figure>
          <Figure label="Cruise">{type.cruiseSpeedKts} kt</Figure>
        </div>
      </div>
    </PassportBand>
  );
}
