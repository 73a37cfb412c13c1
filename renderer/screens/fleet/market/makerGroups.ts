import type { AircraftType } from '#shared/aircraft/aircraftType.ts';

export interface MakerGroup {
  manufacturer: string;
  types: AircraftType[];
}

const byTypeName = new Intl.Collator(undefined, { numeric: true, sensitivity: 'base' });

export function groupByManufacturer(types: readonly AircraftType[]): MakerGroup[] {
  return [...Map.groupBy(types, (type) => type.manufacturer)]
    .map(([manufacturer, own]) => ({ manufacturer, types: own.sort((a, b) => byTypeName.compare(a.name, b.name)) }))
    .sort((a, b) => a.manufacturer.localeCompare(b.manufacturer));
}

/** The makers that the pilot could buy from, or else the first, so that the showroom never opens all shut. */
export function initiallyOpenMakers(groups: readonly MakerGroup[], ratedCodes: ReadonlySet<string>): Set<string> {
  const rated = groups.filter(({ types }) => types.some(({ code }) => ratedCodes.has(code)));
  return new Set((rated.length > 0 ? rated : groups.slice(0, 1)).map(({ manufacturer }) => manufacturer));
}
