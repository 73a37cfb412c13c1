/**
 * The display settings as stored. Any text can be stored, so a formatter tests for the values that it knows and
 * treats every other one as the default.
 */
export interface DisplayPreferences {
  distance: string;
  altitude: string;
  temperature: string;
  weight: string;
  timeFormat: string;
  currency: string;
  dateFormat: string;
}

export const DEFAULT_PREFERENCES: DisplayPreferences = {
  distance: 'nm',
  altitude: 'ft',
  temperature: 'c',
  weight: 'kg',
  timeFormat: '24h',
  currency: 'USD',
  dateFormat: 'iso',
};
