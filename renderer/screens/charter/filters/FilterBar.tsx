/*
 * Draws a search landmark that holds the board's own filters first, then the distance, region and
 * airport controls. It keeps no state of its own: those three controls show their values from
 * `filters`, and a change goes to the parent as a patch with just the field that changed. The
 * parent has to merge that patch into the filters it holds, or the other two would be lost.
 */
import { Globe, Ruler } from 'lucide-react';
import type { ReactNode } from 'react';
import { REGION_LABELS } from '#renderer/format/labels.ts';
import { FilterDropdown } from '#renderer/ui/form/FilterDropdown.tsx';
import { SearchField } from '#renderer/ui/form/SearchField.tsx';
import type { WorldRegion } from '#shared/geo/worldRegion.ts';
import { DISTANCE_BUCKETS, type RouteFilters } from './routeFilters.ts';

/**
 * Listed by hand to fix the order of the menu; the labels come from the buckets, so a label and
 * its bounds are edited in one place.
 */
const DISTANCE_OPTIONS = (['all', 'short', 'medium', 'long'] as const).map((value) => ({
  value,
  label: DISTANCE_BUCKETS[value].label,
}));

/**
 * The regions follow the key order of `REGION_LABELS`. The cast is needed because `Object.keys`
 * returns `string[]`.
 */
const REGION_OPTIONS = [
  { value: 'all' as const, label: 'Worldwide' },
  ...(Object.keys(REGION_LABELS) as WorldRegion[]).map((value) => ({ value, label: REGION_LABELS[value] })),
];

interface FilterBarProps {
  filters: RouteFilters;
  onChange: (changed: Partial<RouteFilters>) => void;
  dataTour?: string;
  /** The board's own filters, which come first. */
  children: ReactNode;
}

export function FilterBar({ filters, onChange, dataTour, children }: FilterBarProps) {
  return (
    <search aria-label="Filter the board" data-tour={dataTour} className="flex shrink-0 flex-wrap items-center gap-2">
      {children}
      <FilterDropdown
        label="Any distance"
        icon={<Ruler />}
        options={DISTANCE_OPTIONS}
        value={filters.distanceFilter}
        onChange={(distanceFilter) => onChange({ distanceFilter })}
      />
      <FilterDropdown
        label="Worldwide"
        icon={<Globe />}
        options={REGION_OPTIONS}
        value={filters.regionFilter}
        onChange={(regionFilter) => onChange({ regionFilter })}
      />
      <SearchField
        placeholder="Search airport (city, ICAO, IATA, country)…"
        value={filters.airportSearch}
        onChange={(airportSearch) => onChange({ airportSearch })}
        active={filters.airportSearch.trim() !== ''}
        className="min-w-65 flex-1"
      />
    </search>
  );
}
