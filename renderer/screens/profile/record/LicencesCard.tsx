/*
 * Lists the aircraft types that the pilot is licensed to fly, with their seats and range. The held
 * codes are only a filter on the world data, which supplies the names, the figures and the order
 * of the cards.
 */
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import { Chip } from '#renderer/ui/Chip.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import { Inset } from '#renderer/ui/page/Inset.tsx';
import { ScrollArea } from '#renderer/ui/ScrollArea.tsx';
import { CenteredMessage } from '#renderer/ui/status/CenteredMessage.tsx';
import type { AircraftType } from '#shared/aircraft/aircraftType.ts';

export function LicencesCard({ heldCodes }: { heldCodes: readonly string[] }) {
  // The world data already lists the types by minimum level.
  const licences = useWorldData().aircraft.filter(({ code }) => heldCodes.includes(code));
  // The subtitle counts the types found, not the codes passed in. A code that the world data lacks
  // is left out of both the count and the list, and a repeated code counts once.
  return (
    <Card title="Aircraft licences" subtitle={`${licences.length} rated`}>
      {licences.length === 0 ? (
        <CenteredMessage className="min-h-24 rounded-xl border border-dashed border-tear px-4">
          No licences yet, buy your first type rating in Training.
        </CenteredMessage>
      ) : (
        <ScrollArea label="Aircraft licences" className="max-h-80">
          <ul className="grid gap-2 @3xl:grid-cols-2">
            {licences.map((type) => (
              <LicenseCard key={type.code} type={type} />
            ))}
          </ul>
        </ScrollArea>
      )}
    </Card>
  );
}

/**
 * The name is cut off when the card is too narrow, so the title attribute repeats it in full
 * together with the range and seats.
 */
function LicenseCard({ type: { code, name, paxTypical, rangeNm } }: { type: AircraftType }) {
  // Without an argument toLocaleString follows the default locale of the runtime, so 2950 reads
  // 2,950 in US English and may be grouped differently elsewhere.
  const range = `${rangeNm.toLocaleString()} NM`;
  return (
    <li title={`${name} · ${range} · ${paxTypical} pax`} className="min-w-0">
      <Inset className="flex items-center gap-3 px-3.5 py-2.5">
        <b className="figure min-w-10 shrink-0 text-accent-bright">{code}</b>
        <div className="min-w-0 flex-1">
          <div className="truncate text-note font-semibold text-strong">{name}</div>
          <div className="text-xs text-subtle">
            {paxTypical}-seat · {range}
          </div>
        </div>
        <Chip tone="success">Rated</Chip>
      </Inset>
    </li>
  );
}
