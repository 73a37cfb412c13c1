/*
 * Turns figures held in nautical miles, feet, kilograms and degrees Celsius into text in the unit
 * that the preferences name. A converted figure is rounded to a whole number, while a distance,
 * altitude or weight shown in its own unit reaches the locale's number format as it is, so
 * decimals can appear. Temperatures are rounded in both units.
 */
import { FEET_TO_METRES } from '#shared/math/length.ts';
import { KG_TO_LB } from '#shared/math/mass.ts';
import { DEFAULT_PREFERENCES } from './preferences.ts';

const NM_TO_KM = 1.852;

const systemFormatter = new Intl.NumberFormat(undefined, { signDisplay: 'negative' });

function withUnit(value: number, unit: string): string {
  return `${systemFormatter.format(value)} ${unit}`;
}

export function formatDistance(nm: number, prefs = DEFAULT_PREFERENCES): string {
  // 100 NM becomes 185.2 and reads "185 km".
  return prefs.distance === 'km' ? withUnit(Math.round(nm * NM_TO_KM), 'km') : withUnit(nm, 'NM');
}

export function formatAltitudeFt(ft: number, prefs = DEFAULT_PREFERENCES): string {
  return prefs.altitude === 'm' ? withUnit(Math.round(ft * FEET_TO_METRES), 'm') : withUnit(ft, 'ft');
}

export function formatFlightLevel(flightLevel: number): string {
  return `FL${flightLevel}`;
}

export function weightUnitLabel(prefs = DEFAULT_PREFERENCES): 'kg' | 'lb' {
  return prefs.weight === 'lb' ? 'lb' : 'kg';
}

/** The weight as a whole number of the display unit. */
export function convertWeight(kg: number, prefs = DEFAULT_PREFERENCES): number {
  return Math.round(prefs.weight === 'lb' ? kg * KG_TO_LB : kg);
}

export function formatWeight(kg: number, prefs = DEFAULT_PREFERENCES): string {
  // Kilograms skip convertWeight: 70.4 keeps its decimal here, though convertWeight returns 70 for
  // it.
  return prefs.weight === 'lb' ? withUnit(convertWeight(kg, prefs), 'lb') : withUnit(kg, 'kg');
}

export function formatTemperature(celsius: number, prefs = DEFAULT_PREFERENCES): string {
  return prefs.temperature === 'f' ? `${Math.round((celsius * 9) / 5 + 32)}°F` : `${Math.round(celsius)}°C`;
}
