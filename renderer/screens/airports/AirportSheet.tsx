/*
 * Lays out all that is shown about one airport: its identity, a map, a runway diagram, key
 * figures, a runway table and frequencies. The runways are loaded once here and handed to the map,
 * diagram, figures and table, so these agree; the frequency table gets only the airport's code.
 * The button in the identity block leaves for the charter view.
 */
import { Plane, Radio } from 'lucide-react';
import type { Navigate } from '#renderer/data/navigation.ts';
import { CountryBand } from '#renderer/features/worldLists/CountryBand.tsx';
import { countryName } from '#renderer/format/countries.ts';
import { AirportMap } from '#renderer/ui/airport/AirportMap.tsx';
import { FrequencyTable } from '#renderer/ui/airport/FrequencyTable.tsx';
import { RunwayDiagram } from '#renderer/ui/airport/RunwayDiagram.tsx';
import { useRunways } from '#renderer/ui/airport/useRunways.ts';
import { Button } from '#renderer/ui/Button.tsx';
import { Chip } from '#renderer/ui/Chip.tsx';
import { Eyebrow } from '#renderer/ui/Eyebrow.tsx';
import { KeyValueList, KeyValueRow } from '#renderer/ui/figures/KeyValueList.tsx';
import { MapStyleToggle } from '#renderer/ui/map/MapStyleToggle.tsx';
import { useMapStylePref } from '#renderer/ui/map/mapStyle.ts';
import { Card } from '#renderer/ui/page/Card.tsx';
import { CardHeader } from '#renderer/ui/page/CardHeader.tsx';
import type { Airport } from '#shared/geo/airport.ts';
import { RunwaysCard } from './RunwaysCard.tsx';
import { sheetFigures, typeLabel } from './sheetFigures.ts';

interface AirportSheetProps {
  airport: Airport;
  /** Where the pilot is. */
  currentLocation: Airport | null;
  /**
   * Used by "Fly here", which opens the charter view with its airport filter set to this field's
   * code.
   */
  navigate: Navigate;
}

export function AirportSheet({ airport, currentLocation, navigate }: AirportSheetProps) {
  // Nullish as long as there is no runway data. The map gets this raw value and can tell "not
  // known" from "none", while the other parts take the empty list below.
  const knownRunways = useRunways(airport.icao);
  const runways = knownRunways ?? [];
  // One state for the map and the toggle laid over it, so a change of style redraws the map.
  const [style, setStyle] = useMapStylePref('airports:map-style-v1', 'satellite');
  return (
    <article className="@container relative flex h-full flex-col gap-5 overflow-y-auto rounded-2xl *:shrink-0">
      <Card padding="none" className="overflow-hidden">
        <CountryBand country={airport.country} detail={airport.region} caption="Aerodrome information sheet" />
        <AirportIdentity airport={airport} onFly={() => navigate('charter', { flightsAirportFilter: airport.icao })} />
        <div className="grid border-t @2xl:grid-cols-[minmax(0,1fr)_320px]">
          <AirportMap airport={airport} runways={knownRunways} style={style} className="min-h-85">
            <MapStyleToggle value={style} onChange={setStyle} />
          </AirportMap>
          <div className="flex flex-col gap-3 px-5 pt-5 pb-3">
            <CardHeader level={3} title="Runway layout" />
            <div className="h-56">
              <RunwayDiagram runways={runways} />
            </div>
            <KeyValueList>
              {sheetFigures(airport, runways, currentLocation).map(({ label, value }) => (
                <KeyValueRow key={label} label={<Eyebrow as="span">{label}</Eyebrow>}>
                  {value}
                </KeyValueRow>
              ))}
            </KeyValueList>
          </div>
        </div>
      </Card>
      <div className="grid items-start gap-5 @4xl:grid-cols-[3fr_2fr]">
        <RunwaysCard runways={runways} />
        <Card
          title={
            <>
              <Radio /> Frequencies
            </>
          }
        >
          <FrequencyTable icao={airport.icao} />
        </Card>
      </div>
    </article>
  );
}

/**
 * The heading block of the sheet. It knows nothing of navigation: the sheet passes `onFly` with
 * the target already bound.
 */
function AirportIdentity({ airport, onFly }: { airport: Airport; onFly: () => void }) {
  const { icao, iata, name, city, country, type, scheduled } = airport;
  // Dropping empty parts before joining avoids a stray comma: a city and a country give "Oslo,
  // Norway", a country alone gives "Norway".
  const place = [city, countryName(country)].filter(Boolean).join(', ');
  return (
    <div className="flex items-center gap-5 px-6 py-5">
      <div className="min-w-0 flex-1">
        <div className="flex items-center gap-3">
          <h2 className="figure text-4xl font-bold">{icao}</h2>
          {iata && <Chip tone="accent">{iata}</Chip>}
        </div>
        <p className="mt-1 truncate text-lead font-semibold text-strong">{name}</p>
        <p className="text-note text-subtle">
          {place} · {typeLabel(type)} ·{' '}
          {scheduled ? <span className="text-success">Scheduled service</span> : 'No scheduled service'}
        </p>
      </div>
      <Button variant="primary" icon={<Plane />} data-tour="airports-fly" onClick={onFly}>
        Fly here
      </Button>
    </div>
  );
}
