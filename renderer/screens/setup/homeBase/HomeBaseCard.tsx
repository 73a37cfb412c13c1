/*
 * Presents the chosen home base as a passport-like card, or a prompt while none is chosen. Names
 * and codes come straight from the airport, while the runway facts are fetched separately and fill
 * in later.
 */
import { MapPin, Plane } from 'lucide-react';
import { airportsApi } from '#renderer/data/clients.ts';
import { useAsync } from '#renderer/data/useAsync.ts';
import { countryName } from '#renderer/format/countries.ts';
import { useFormat } from '#renderer/format/useFormat.ts';
import { Chip } from '#renderer/ui/Chip.tsx';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { Figure } from '#renderer/ui/figures/Figure.tsx';
import { PassportBand } from '#renderer/ui/page/PassportBand.tsx';
import { EmptyState } from '#renderer/ui/status/EmptyState.tsx';
import type { Airport } from '#shared/geo/airport.ts';

/**
 * The card gives this a key of the ICAO code, so picking another airport mounts it afresh and the
 * runways of the one before can't linger under the new name.
 */
function FieldFacts({ airport }: { airport: Airport }) {
  const { altitudeFt } = useFormat();
  const { data, isLoading } = useAsync(() => airportsApi.runways(airport.icao));
  const open = (data ?? []).filter(({ closed }) => !closed);
  // The leading 0 covers an empty list, for which Math.max would give -Infinity. A missing length
  // also counts as 0, so lengths of null and 8000 give 8000, while null alone gives 0 and reads
  // "Unknown".
  const longestFt = Math.max(0, ...open.map(({ lengthFt }) => lengthFt ?? 0));
  // Holds back the two runway facts behind a dot while they load, so that "None listed" doesn't
  // flash up first. Elevation and service are known from the airport and need no wait.
  const onceLoaded = (value: string | number) => (isLoading ? '·' : value);
  // The labels are both the React keys and the order on the card. Elevation is compared with null
  // because 0 ft is a real height, not a gap.
  const facts = {
    Runways: onceLoaded(open.length || 'None listed'),
    Longest: onceLoaded(longestFt > 0 ? altitudeFt(longestFt) : 'Unknown'),
    Elevation: airport.elevationFt === null ? 'Unknown' : altitudeFt(airport.elevationFt),
    Service: airport.scheduled ? 'Scheduled' : 'General aviation',
  };
  return (
    <div className="mt-auto grid grid-cols-2 gap-x-4 gap-y-3 border-t border-dashed border-accent/30 pt-4">
      {Object.entries(facts).map(([label, value]) => (
        <Figure key={label} label={label} size="sm">
          <div className="truncate">{value}</div>
        </Figure>
      ))}
    </div>
  );
}

export function HomeBaseCard({ airport }: { airport: Airport | null }) {
  if (!airport) return <EmptyState icon={<MapPin />} title="Pick a field and it shows up here." className="p-6" />;
  return (
    <PassportBand
      plane="md"
      className="rounded-2xl shadow-plate"
      contentClassName="flex h-full flex-col gap-4 p-6 short:gap-3 short:p-5"
    >
      <div>
        <Eyebrow tone="accent">Your home base</Eyebrow>
        <div className="figure mt-3 text-6xl font-bold text-strong short:mt-1 short:text-5xl">{airport.icao}</div>
        <div className="mt-3 text-lead leading-snug font-semibold text-strong short:mt-1">{airport.name}</div>
        <div className="mt-0.5 text-note text-muted">
          {airport.city}, {countryName(airport.country)}
        </div>
        {airport.iata && (
          <Chip tone="accent" icon={<Plane />} className="mt-3 short:mt-2">
            {airport.iata}
          </Chip>
        )}
      </div>
      <FieldFacts key={airport.icao} airport={airport} />
    </PassportBand>
  );
}
