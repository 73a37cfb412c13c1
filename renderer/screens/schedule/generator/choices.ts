import type { ChoiceOption } from '#renderer/ui/form/ChoiceOption.ts';
import type { AircraftByCode } from '#shared/aircraft/aircraftType.ts';
import { isAircraftRated } from '#shared/aircraft/ratingGroups.ts';
import type { Airline } from '#shared/airlines/airline.ts';
import type { ScheduleLength, SchedulePattern } from '#shared/airlines/schedulePrefs.ts';
import type { Airport } from '#shared/geo/airport.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';

/** The value of a list's first entry, which leaves the choice to crew planning. */
export const AUTOMATIC = '';

export const LENGTH_OPTIONS: ChoiceOption<ScheduleLength>[] = [
  { value: 'short', label: 'Short' },
  { value: 'medium', label: 'Medium' },
  { value: 'long', label: 'Long' },
  { value: 'mix', label: 'Mix' },
];

export const PATTERN_OPTIONS: (ChoiceOption<SchedulePattern> & { note: string })[] = [
  { value: 'open', label: 'Open chain', note: 'Each leg departs from where the previous one landed.' },
  { value: 'hub-focused', label: 'Hub focused', note: 'Drifts to a spoke or two, then biases back to base.' },
  { value: 'out-and-back', label: 'Out & back', note: 'Pairs of base → destination → base, returning home each time.' },
];

/** The fleet types that the pilot is rated on, the most numerous first. */
export function ratedTypeOptions(
  { fleet }: Pick<Airline, 'fleet'>,
  { licenses }: Pick<Pilot, 'licenses'>,
  aircraftByCode: AircraftByCode,
): ChoiceOption[] {
  return fleet
    .toSorted((a, b) => b.count - a.count)
    .flatMap(({ aircraftCode: code, count }) => {
      const type = aircraftByCode.get(code);
      if (!type || !isAircraftRated(type, licenses, aircraftByCode)) return [];
      return { value: code, label: `${type.name} (${code}) · ${count} airframes` };
    });
}

type Cities = ReadonlyMap<string, Pick<Airport, 'city'>>;

export function hubOptions({ hubIcaos }: Pick<Airline, 'hubIcaos'>, airportByIcao: Cities): ChoiceOption[] {
  return hubIcaos.flatMap((icao) => {
    const hub = airportByIcao.get(icao);
    return hub ? { value: icao, label: `${icao} · ${hub.city}` } : [];
  });
}

/** Where a block starts when no hub is chosen: the airline base if the pilot has one, else where the pilot stands. */
export function automaticStartLabel(
  pilot: Pick<Pilot, 'airlineBaseIcao' | 'currentLocationIcao'>,
  airportByIcao: Cities,
): string {
  const name = pilot.airlineBaseIcao ? 'Airline base' : 'Current location';
  const icao = pilot.airlineBaseIcao ?? pilot.currentLocationIcao;
  const airport = icao && airportByIcao.get(icao);
  return airport ? `${name} · ${icao} (${airport.city})` : name;
}
