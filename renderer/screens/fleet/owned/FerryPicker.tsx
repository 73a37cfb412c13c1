/*
 * Lets the player pick an airport and pay a crew to ferry an aircraft there, in two steps. Typed
 * text goes through the destination search, and choosing a match replaces the search with an
 * estimate of distance and cost. Confirming hands the airport code to onFerry. The query and the
 * destination are kept here, so going back from the estimate finds the search text as it was,
 * while busy and error come from the caller, which also has to take the picker away once the ferry
 * is done.
 */
import { ArrowRight } from 'lucide-react';
import { useMemo, useState } from 'react';
import { useWorldData } from '#renderer/data/world/WorldDataProvider.tsx';
import { aircraftCategoryLabels } from '#renderer/format/labels.ts';
import { useFormat } from '#renderer/format/useFormat.ts';
import { Button } from '#renderer/ui/Button.tsx';
import { StatCell, StatGrid } from '#renderer/ui/figures/StatGrid.tsx';
import { SearchField } from '#renderer/ui/form/SearchField.tsx';
import { ActionErrorBanner } from '#renderer/ui/status/ActionErrorBanner.tsx';
import { ListRow } from '#renderer/ui/table/ListRow.tsx';
import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import { computeFerryCost } from '#shared/flights/ferry.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { canAfford } from '#shared/pilot/funds.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { cityAndCountry } from '../airframeTexts.ts';
import { searchDestinations } from './destinationSearch.ts';

interface FerryPickerProps {
  aircraft: AircraftType;
  origin: Airport;
  pilot: Pick<Pilot, 'money'>;
  busy: boolean;
  /**
   * Shown in the estimate step alone, next to the button that led to it.
   */
  error: string | null;
  onFerry: (destinationIcao: string) => void;
}

export function FerryPicker(ferry: FerryPickerProps) {
  const [query, setQuery] = useState('');
  // This one value decides the step: null shows the search, an airport shows its estimate. Going
  // back just sets it to null.
  const [destination, setDestination] = useState<Airport | null>(null);

  return (
    <>
      <div className="flex items-center gap-3 border-t border-dashed border-tear pt-3 text-note text-subtle">
        <RouteEnd airport={ferry.origin} />
        <ArrowRight size={15} className="text-accent" />
        {destination ? <RouteEnd airport={destination} /> : 'pick a destination'}
      </div>
      {destination ? (
        <FerryEstimate {...ferry} destination={destination} onBack={() => setDestination(null)} />
      ) : (
        <>
          <SearchField
            autoFocus
            size="md"
            placeholder="Search by ICAO, city, country…"
            value={query}
            onChange={setQuery}
          />
          <Matches originIcao={ferry.origin.icao} query={query} onChoose={setDestination} />
        </>
      )}
    </>
  );
}

function RouteEnd({ airport }: { airport: Airport }) {
  return (
    <span className="truncate">
      <b className="figure text-strong">{airport.icao}</b> {airport.city}
    </span>
  );
}

function Matches({
  originIcao,
  query,
  onChoose,
}: {
  originIcao: string;
  query: string;
  onChoose: (airport: Airport) => void;
}) {
  const { airports } = useWorldData();
  // The search runs again when the airports, the origin or the text change, and not when the
  // picker renders for another reason, such as busy or error.
  const matches = useMemo(() => searchDestinations(airports, originIcao, query), [airports, originIcao, query]);
  // Null and an empty list mean different things here: null shows nothing at all, while an empty
  // list shows the message that no airport matched.
  if (matches === null) return null;
  if (matches.length === 0)
    return (
      <p role="status" className="text-note text-subtle">
        No matching airports.
      </p>
    );

  return (
    <div className="overflow-hidden rounded-control border bg-surface">
      {matches.map((airport) => (
        <ListRow
          key={airport.icao}
          label={`${airport.icao} ${airport.name}`}
          onSelect={() => onChoose(airport)}
          className="gap-3 px-3 py-2 text-note"
        >
          <b className="figure text-accent-bright">{airport.icao}</b>
          <span className="truncate font-medium text-strong">{cityAndCountry(airport)}</span>
          <span className="flex-1 truncate text-right text-xs text-subtle">{airport.name}</span>
        </ListRow>
      ))}
    </div>
  );
}

interface FerryEstimateProps extends FerryPickerProps {
  destination: Airport;
  onBack: () => void;
}

function FerryEstimate({ aircraft, origin, destination, pilot, busy, error, onFerry, onBack }: FerryEstimateProps) {
  const { currency } = useFormat();
  // Worked out from the type and the two airports on each render. The cost is for display and for
  // the funds check; onFerry gets the destination code and not this figure.
  const { distanceNm, cost } = computeFerryCost(aircraft, origin, destination);
  // With 10,000 in hand and a cost of 12,000, the button is disabled and says "Insufficient funds"
  // in place of the price.
  const affordable = canAfford(pilot, cost);
  const offerLabel = affordable ? `Hire crew: ${currency(cost)}` : 'Insufficient funds';

  // Choosing a match removes the search and its focused row, so the focus is put on the way back.
  // Keyboard users stay inside the picker, and pressing Enter again does not pay for the ferry.
  // The way back is disabled while busy, so the destination cannot change under a ferry in
  // progress.
  return (
    <>
      <StatGrid cols={3} className="bg-surface">
        <StatCell label="Distance">{distanceNm.toLocaleString()} NM</StatCell>
        <StatCell label="Crew">{aircraftCategoryLabels[aircraft.category]}</StatCell>
        <StatCell label="Ferry cost">
          <b className="figure text-accent-bright">{currency(cost)}</b>
        </StatCell>
      </StatGrid>
      {error && <ActionErrorBanner message={error} />}
      <div className="flex justify-between gap-3">
        <Button variant="ghost" autoFocus disabled={busy} onClick={onBack}>
          ← Pick another airport
        </Button>
        <Button variant="primary" busy={busy} disabled={!affordable} onClick={() => onFerry(destination.icao)}>
          {busy ? 'Ferrying…' : offerLabel}
        </Button>
      </div>
    </>
  );
}
