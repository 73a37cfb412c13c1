import type { ReactNode } from 'react';
import type { Airport } from '#shared/geo/airport.ts';
import { Eyebrow } from '../Eyebrow.tsx';

/** Opens a card about one end of the leg. The children stand at the right. */
export function AirportHeading({ label, airport, children }: { label: string; airport: Airport; children: ReactNode }) {
  return (
    <div className="flex items-start justify-between gap-3 border-b border-dashed border-tear pb-3">
      <div className="min-w-0">
        <Eyebrow tone="accent">{label}</Eyebrow>
        <h3 className="figure text-3xl font-bold tracking-tight">{airport.icao}</h3>
        <div className="truncate text-note text-subtle">{airport.city}</div>
      </div>
      {children}
    </div>
  );
}
