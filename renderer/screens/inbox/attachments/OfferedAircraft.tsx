/*
 * Draws one row with an aircraft's thumbnail and name, taking the manufacturer from the shared
 * world data by aircraft code and falling back to an empty string when the lookup finds none.
 */
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import { AircraftThumbnail } from '#renderer/ui/aircraft/AircraftThumbnail.tsx';
import { Figure } from '#renderer/ui/figures/Figure.tsx';

export function OfferedAircraft({ code, name }: { code: string; name: string }) {
  const manufacturer = useWorldData().aircraftByCode.get(code)?.manufacturer ?? '';
  return (
    <div className="flex items-center gap-4 px-4 py-3">
      <AircraftThumbnail code={code} manufacturer={manufacturer} className="h-16 w-28 rounded-lg" />
      <Figure label="Aircraft" size="sm">
        {name}
      </Figure>
    </div>
  );
}
