/*
 * Draws a type's seats as a bar divided between business and economy. The split comes from the
 * reference record; without one, the typical seat count goes to economy as a whole and the note
 * below says that the split is not known.
 */
import { cx } from '#renderer/ui/cx.ts';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { Inset } from '#renderer/ui/page/Inset.tsx';
import { TONE_TINT, type Tone } from '#renderer/ui/tone.ts';
import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import { findAircraftReference } from '#shared/aircraft/reference.ts';

export function CabinBar({ type }: { type: AircraftType }) {
  const reference = findAircraftReference(type.code);
  const business = reference?.businessSeats ?? 0;
  // Only a missing value falls back: an economy count of 0 on record stays 0 and its segment
  // disappears.
  const economy = reference?.economySeats ?? type.paxTypical;
  return (
    <Inset>
      <div className="flex justify-between gap-3">
        <Eyebrow>Reference {business > 0 ? 'two-class' : 'single-class'} layout</Eyebrow>
        <Eyebrow tone="accent">{type.paxTypical} seats</Eyebrow>
      </div>
      <div className="my-2.5 flex h-9 gap-1">
        <CabinSegment label="BUSINESS" seats={business} tone="braid" />
        <CabinSegment label="ECONOMY" seats={economy} tone="accent" />
      </div>
      <p className="text-xs text-subtle">
        {reference ? 'Reference configuration. Operator layouts differ.' : 'Class split not in dataset.'}
      </p>
    </Inset>
  );
}

function CabinSegment({ label, seats, tone }: { label: string; seats: number; tone: Tone }) {
  // Without this an empty class would still take up the width of its label and padding.
  if (seats === 0) return null;
  // The segments grow from a zero basis, so 20 and 180 seats get roughly 10% and 90% of the bar. A
  // label too wide for its share keeps its own width.
  return (
    <div
      className={cx(
        'eyebrow grid basis-0 place-items-center rounded-lg border px-3 whitespace-nowrap',
        TONE_TINT[tone],
      )}
      style={{ flexGrow: seats }}
    >
      {label} · {seats}
    </div>
  );
}
