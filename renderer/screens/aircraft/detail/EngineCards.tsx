/*
 * Draws a card for each lettered powerplant of a type, up to two, all with the same engine text
 * and the rating per engine from the reference record.
 */
import { Fan } from 'lucide-react';
import { formatNumber } from '#renderer/format/numbers.ts';
import { Figure } from '#renderer/ui/figures/Figure.tsx';
import { IconTile } from '#renderer/ui/IconTile.tsx';
import { Inset } from '#renderer/ui/page/Inset.tsx';
import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import { findAircraftReference } from '#shared/aircraft/reference.ts';
import { engineText } from './specCells.ts';

/**
 * The length of this list limits the cards: an engine count of 1 gives A, and both 2 and 4 give A
 * and B.
 */
const POWERPLANTS = ['A', 'B'];

export function EngineCards({ type }: { type: AircraftType }) {
  // A type without a record still gets its cards, with a note in place of the rating.
  const reference = findAircraftReference(type.code);
  return (
    <div className="grid gap-3 @2xl:auto-cols-fr @2xl:grid-flow-col">
      {POWERPLANTS.slice(0, type.engineCount).map((letter) => (
        <Inset key={letter} className="flex items-center gap-3">
          <IconTile icon={<Fan />} />
          <Figure label={`Powerplant ${letter}`} size="sm" className="flex-1">
            {engineText(type)}
          </Figure>
          {reference ? (
            <span className="figure shrink-0 font-bold text-accent-bright">
              {formatNumber(reference.perEngineRating)} {reference.ratingUnit}
            </span>
          ) : (
            <span className="text-xs text-danger">rating not in dataset</span>
          )}
        </Inset>
      ))}
    </div>
  );
}
