/*
 * Words a METAR and the times around it for the screen. `metarCells`, `decodeMetarSummary` and
 * `glanceLine` write the same report at three lengths; the first two share `windText` and hand it
 * their own form for a steady wind. Missing figures are null in the report, so the tests are
 * against null where 0 is a real reading, such as 0°C or a calm wind. The age is measured against
 * the current clock, so its text goes stale unless it is drawn again.
 */
import { MINUTE_MS } from '#shared/math/durations.ts';
import { threeDigits } from '#shared/text/threeDigits.ts';
import { twoDigits } from '#shared/text/twoDigits.ts';
import { qnhText, visibilityText } from '#shared/weather/metarTexts.ts';
import type { MetarReport } from '#shared/weather/weatherSnapshot.ts';

export const WEATHER_SERVICE_NAME = 'aviationweather.gov';

/** The service's way of writing six statute miles or more. */
const UNLIMITED_VISIBILITY = '6+';

export function formatObsAge(observedAt: number | null): string {
  // A time of 0 counts as no observation, just as null does.
  if (!observedAt) return '';
  // Rounds before splitting into hours, so 59.5 minutes gives "1h ago" and not "60m ago". An
  // observation ahead of the clock counts as 0 minutes old.
  const minutes = Math.max(0, Math.round((Date.now() - observedAt) / MINUTE_MS));
  if (minutes < 60) return `${minutes}m ago`;
  const rest = minutes % 60;
  return `${Math.floor(minutes / 60)}h${rest === 0 ? '' : ` ${rest}m`} ago`;
}

/** "1812Z → 1918Z": the day of the month and the hour. */
export function formatValidRange(from: number, to: number): string | null {
  const dayAndHour = (time: Date) => `${twoDigits(time.getUTCDate())}${twoDigits(time.getUTCHours())}Z`;
  // A 0 at either end counts as missing, and half a range is not shown.
  return from && to ? `${dayAndHour(new Date(from))} → ${dayAndHour(new Date(to))}` : null;
}

export function metarCells(metar: MetarReport): [label: string, value: string][] {
  const { visibility, tempC, altimHpa } = metar;
  return [
    ['WIND', windText(metar, (direction, speed) => `${direction}/${speed}`) ?? '-'],
    ['VIS', visibility ? visibilityText(visibility) : '-'],
    ['TEMP', tempC === null ? '-' : `${tempC}°C`],
    ['QNH', altimHpa === null ? '-' : qnhText(altimHpa)],
  ];
}

export function decodeMetarSummary(metar: MetarReport): string | null {
  const { visibility, tempC, dewpC, altimHpa } = metar;
  const wind = windText(metar, (direction, speed) => `${direction}° at ${speed} kt`);
  // A missing figure leaves a falsy entry, which the filter below drops. The dew point is written
  // only behind a temperature, so a report with a dew point alone does not mention it.
  const parts = [
    wind && `Wind ${wind}`,
    visibility && `vis ${visibility === UNLIMITED_VISIBILITY ? '10 km+' : visibilityText(visibility)}`,
    tempC !== null && `${tempC}°C${dewpC === null ? '' : ` / dp ${dewpC}°C`}`,
    altimHpa !== null && qnhText(altimHpa),
  ];
  // With nothing to tell, the empty text becomes null, so a caller can leave the summary out.
  return parts.filter(Boolean).join(', ') || null;
}

/** "270/05 · 6+ SM", for a row with no room for more. */
export function glanceLine(metar: MetarReport | null): string {
  if (!metar) return '-';
  const { windDirDeg, windSpeedKt, visibility } = metar;
  // Needs both direction and speed, so a variable wind is left out here, while `windText` would
  // write its speed.
  const wind = windDirDeg !== null && windSpeedKt !== null && `${threeDigits(windDirDeg)}/${twoDigits(windSpeedKt)}`;
  return [wind, visibility && visibilityText(visibility)].filter(Boolean).join(' · ') || '-';
}

/** A variable wind has a speed but no direction. */
function windText(metar: MetarReport, steady: (direction: string, speed: number) => string): string | null {
  // Without a speed there is no wind text, even if a direction is known. A speed of 0 passes and
  // is written.
  if (metar.windSpeedKt === null) return null;
  return metar.windDirDeg === null
    ? `${metar.windSpeedKt} kt`
    : steady(threeDigits(metar.windDirDeg), metar.windSpeedKt);
}
