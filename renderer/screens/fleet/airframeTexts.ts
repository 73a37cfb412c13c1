/*
 * Formats age, hours and location for the fleet screens.
 */
import { countryName } from '#renderer/format/countries.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { roundToDecimals } from '#shared/math/rounding.ts';

/** Always with one decimal: "7.0". */
export function yearsText(ageYears: number): string {
  return roundToDecimals(ageYears, 1).toFixed(1);
}

export function hoursText(totalHours: number): string {
  return `${totalHours.toLocaleString()}h`;
}

export function cityAndCountry({ city, country }: Airport): string {
  // Empty parts are dropped before joining, so an airport without a city reads "Netherlands" and
  // not ", Netherlands".
  return [city, countryName(country)].filter(Boolean).join(', ');
}

export function placeText(airport: Airport): string {
  return `${airport.icao} · ${cityAndCountry(airport)}`;
}
