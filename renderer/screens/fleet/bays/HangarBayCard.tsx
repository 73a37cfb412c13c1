/*
 * Draws one owned aircraft as a wide ticket: bay number, photo, identity and age on the left,
 * worth and price paid on the stub at the right. The aircraft record supplies most of the text,
 * the type adds maker, category and model name, and the world data adds the city. The whole ticket
 * is a single selectable row. Whatever depends on the type is left out or replaced when the type
 * is unknown.
 */
import { ArrowRight, MapPin, Send } from 'lucide-react';
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import { aircraftCategoryLabels } from '#renderer/format/labels.ts';
import { useFormat } from '#renderer/format/useFormat.ts';
import { AircraftPhoto } from '#renderer/ui/aircraft/AircraftPhoto.tsx';
import { ConditionChip } from '#renderer/ui/aircraft/ConditionChip.tsx';
import { Chip } from '#renderer/ui/Chip.tsx';
import { DottedLine } from '#renderer/ui/DottedLine.tsx';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { Figure } from '#renderer/ui/figures/Figure.tsx';
import { IconTile } from '#renderer/ui/IconTile.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import { PassportBand } from '#renderer/ui/page/PassportBand.tsx';
import { StatusDot } from '#renderer/ui/status/StatusDot.tsx';
import { ListRow } from '#renderer/ui/table/ListRow.tsx';
import { Perforation } from '#renderer/ui/ticket/Perforation.tsx';
import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import type { OwnedAircraft } from '#shared/aircraft/ownedAircraft.ts';
import { computeSalePrice, currentAgeYears } from '#shared/market/valuation.ts';
import { twoDigits } from '#shared/text/twoDigits.ts';
import { hoursText, yearsText } from '../airframeTexts.ts';

interface HangarBayCardProps {
  bay: number;
  owned: OwnedAircraft;
  /**
   * Null when the aircraft's code matches no known type. The card must still render then, because
   * the aircraft is owned all the same.
   */
  type: AircraftType | null;
  onClick: () => void;
}

export function HangarBayCard({ bay, owned, type, onClick }: HangarBayCardProps) {
  const format = useFormat();
  // An airport that is not in the world data gives undefined, and the row then shows the ICAO code
  // alone.
  const city = useWorldData().airportByIcao.get(owned.locationIcao)?.city;
  // Without a type there is no estimate, although the calculation itself reads only the owned
  // aircraft. The condition chip then disappears and the worth reads "-", while the price paid is
  // still shown.
  const estimate = type && computeSalePrice(owned);
  // The pilot's own name wins, then the model name, then the bare type code, so the heading has a
  // fallback for an unknown type. Only null or undefined moves on to the next choice; an empty
  // name would be shown as it is.
  const headline = owned.name ?? type?.name ?? owned.aircraftCode;

  return (
    <Card padding="none" className="overflow-hidden transition-shadow hover:shadow-lifted">
      <ListRow
        label={`${headline}, ${owned.registration}`}
        onSelect={onClick}
        className="items-stretch gap-0 rounded-2xl p-0"
      >
        <PassportBand grid={false} className="grid w-9 shrink-0 place-items-center">
          <Eyebrow tone="braid" className="rotate-180 [writing-mode:vertical-rl]">
            BAY {twoDigits(bay)}
          </Eyebrow>
        </PassportBand>
        <AircraftPhoto code={type?.code ?? null} className="w-36 shrink-0 @4xl:w-72" />
        <div className="min-w-0 flex-1 p-4 @4xl:px-6">
          <div className="flex flex-wrap gap-1.5">
            <Chip tone="accent">{owned.aircraftCode}</Chip>
            <Chip>{owned.registration}</Chip>
            {estimate && <ConditionChip grade={estimate.conditionGrade} />}
            <Chip icon={<StatusDot tone="success" className="size-1.5" />}>Airworthy</Chip>
          </div>
          <h2 className="mt-2 truncate text-xl font-bold tracking-tight">{headline}</h2>
          <DottedLine>
            {type && <span>{type.manufacturer}</span>}
            {type && <span>{aircraftCategoryLabels[type.category]}</span>}
            <span>
              <MapPin />
              <b className="figure">{owned.locationIcao}</b> {city}
            </span>
          </DottedLine>
          <div className="mt-3 flex gap-6">
            <Figure label="Age" size="sm">
              {yearsText(currentAgeYears(owned))}y
            </Figure>
            <Figure label="Hours" size="sm">
              {hoursText(owned.totalHours)}
            </Figure>
            <Figure label="Bought" size="sm">
              {format.date(owned.purchasedAt)}
            </Figure>
          </div>
        </div>
        <Perforation />
        <div className="flex min-w-40 shrink-0 flex-col items-end justify-between p-4 @4xl:min-w-60 @4xl:px-6">
          <Figure label="Current worth" tone="success" align="right">
            <div className="text-lg @4xl:text-2xl">{estimate ? format.currency(estimate.salePrice) : '-'}</div>
            <div className="text-xs font-normal text-subtle">paid {format.currency(owned.purchasePrice)}</div>
          </Figure>
          <div aria-hidden className="flex items-center gap-1.5 text-xs font-semibold text-accent-bright">
            Details <ArrowRight size={14} />
            <IconTile icon={<Send />} size="sm" className="ml-1.5" />
          </div>
        </div>
      </ListRow>
    </Card>
  );
}
