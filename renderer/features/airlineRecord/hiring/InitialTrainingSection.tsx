/*
 * Names the aircraft type that a pilot will be rated on when signing with the airline. It makes no
 * decision itself: the hiring sections render it only when the pilot needs training and a starter
 * type was found.
 */
import { GraduationCap } from 'lucide-react';
import { Chip } from '#renderer/ui/Chip.tsx';
import { IconTile } from '#renderer/ui/IconTile.tsx';
import { Card } from '#renderer/ui/page/Card.tsx';
import type { AircraftType } from '#shared/aircraft/aircraftType.ts';

export function InitialTrainingSection({ aircraft }: { aircraft: AircraftType }) {
  return (
    <Card title="Initial training">
      <div className="flex items-center gap-3">
        <IconTile icon={<GraduationCap />} />
        <div>
          <p className="text-strong">
            On signing, you'll be type-rated on the <Chip tone="accent">{aircraft.code}</Chip> {aircraft.name}.
          </p>
          <p className="text-xs text-subtle">
            Additional ratings within the fleet can be purchased at the sponsored 10% rate via Training.
          </p>
        </div>
      </div>
    </Card>
  );
}
