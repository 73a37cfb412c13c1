/*
 * Binds the plain formatting functions to the display settings, so that a component passes a
 * figure and gets finished text. The hook reads seven settings, fills in defaults for those that
 * are undefined and hands the result to bindFormatters, which wraps each formatter that depends on
 * them.
 */
import { useMemo } from 'react';
import { useSettings } from '#renderer/data/settings/SettingsProvider.tsx';
import { formatDate, formatDateTime, formatDateTimeCompact, formatTime, formatTimeZulu } from './dates.ts';
import { formatCurrency } from './numbers.ts';
import { DEFAULT_PREFERENCES, type DisplayPreferences } from './preferences.ts';
import {
  convertWeight,
  formatAltitudeFt,
  formatDistance,
  formatFlightLevel,
  formatTemperature,
  formatWeight,
  weightUnitLabel,
} from './units.ts';

export type Formatters = ReturnType<typeof bindFormatters>;

function bindFormatters(preferences: DisplayPreferences) {
  return {
    preferences,
    // The preferences have to be passed on: without them formatCurrency falls back to
    // DEFAULT_PREFERENCES and ignores the setting.
    currency: (amount: number) => formatCurrency(amount, preferences),
    distance: (nm: number) => formatDistance(nm, preferences),
    altitudeFt: (ft: number) => formatAltitudeFt(ft, preferences),
    flightLevel: formatFlightLevel,
    weight: (kg: number) => formatWeight(kg, preferences),
    weightUnit: weightUnitLabel(preferences),
    weightValue: (kg: number) => convertWeight(kg, preferences),
    temperature: (celsius: number) => formatTemperature(celsius, preferences),
    time: (epoch: number) => formatTime(epoch, preferences),
    timeZulu: formatTimeZulu,
    date: (epoch: number) => formatDate(epoch, preferences),
    dateTime: (epoch: number) => formatDateTime(epoch, preferences),
    dateTimeCompact: (epoch: number) => formatDateTimeCompact(epoch, preferences),
  };
}

/** The formatters bound to the display settings. The set keeps its identity until one of those settings changes. */
export function useFormat(): Formatters {
  // Defaults replace undefined alone. An empty or unknown text goes through to the formatters.
  const {
    'display.distance': distance = DEFAULT_PREFERENCES.distance,
    'display.altitude': altitude = DEFAULT_PREFERENCES.altitude,
    'display.temperature': temperature = DEFAULT_PREFERENCES.temperature,
    'display.weight': weight = DEFAULT_PREFERENCES.weight,
    'display.time_format': timeFormat = DEFAULT_PREFERENCES.timeFormat,
    'display.currency': currency = DEFAULT_PREFERENCES.currency,
    'display.date_format': dateFormat = DEFAULT_PREFERENCES.dateFormat,
  } = useSettings().data;
  // The list names the single values, so a new settings object with the same seven texts does not
  // rebuild the set. A new preference has to be added to the destructuring, the object and this
  // list.
  return useMemo(
    () => bindFormatters({ distance, altitude, temperature, weight, timeFormat, currency, dateFormat }),
    [distance, altitude, temperature, weight, timeFormat, currency, dateFormat],
  );
}
