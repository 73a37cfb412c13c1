/*
 * Lays out the main facts of an airport in a grid, taking place and elevation from the airport and
 * the runway figures from a separate list.
 */
import { Building2, MapPin, Mountain, Ruler } from 'lucide-react';
import { countryName, flagEmoji } from '#renderer/format/countries.ts';
import type { Airport, Runway } from '#shared/geo/airport.ts';
import { plural } from '#shared/text/plural.ts';
import { StatCell, StatGrid } from '../figures/StatGrid.tsx';
import { formatLatLon } from '../map/positions.ts';
import { feetOrDash } from './RunwayTable.tsx';
import { longestRunwayFt } from './runwayLayout.ts';

export function AirportFigures({ airport, runways }: { airport: Airport; runways: readonly Runway[] }) {
  // City falls back with ||, so an empty string shows a dash as well; type uses ??, which replaces
  // just null or undefined.
  const { city, country, type, scheduled, elevationFt, latitude, longitude } = airport;
  // Coordinates span two columns, so the five cells fill two rows of three: 3, then 1 + 2.
  return (
    <StatGrid cols={3}>
      <StatCell label="Location" icon={<MapPin />} sub={`${flagEmoji(country)} ${countryName(country)}`}>
        {city || '-'}
      </StatCell>
      <StatCell label="Type" icon={<Building2 />} sub={scheduled ? 'Scheduled service' : 'No scheduled service'}>
        <span className="capitalize">{type ?? 'unknown'}</span>
      </StatCell>
      <StatCell label="Longest runway" icon={<Ruler />} sub={plural(runways.length, 'runway')}>
        {feetOrDash(longestRunwayFt(runways))}
      </StatCell>
      <StatCell label="Elevation" icon={<Mountain />}>
        {feetOrDash(elevationFt)}
      </StatCell>
      <StatCell label="Coordinates" className="col-span-2">
        <span className="figure">{formatLatLon(latitude, longitude, 3)}</span>
      </StatCell>
    </StatGrid>
  );
}
