/*
 * Turns an airport's raw data into the short texts on its sheet, with a dash wherever a value is
 * unknown.
 */
import { formatNumber } from '#renderer/format/numbers.ts';
import { feetOrDash } from '#renderer/ui/airport/RunwayTable.tsx';
import { longestRunwayFt } from '#renderer/ui/airport/runwayLayout.ts';
import type { Airport, AirportType, Runway } from '#shared/geo/airport.ts';
import { initialBearingDeg, wholeNmBetween } from '#shared/geo/distance.ts';
import { threeDigits } from '#shared/text/threeDigits.ts';

const TYPE_LABELS: Record<AirportType, string> = {
  large: 'Large airport',
  medium: 'Medium airport',
  small: 'Small airport',
  heliport: 'Heliport',
  seaplane: 'Seaplane base',
  closed: 'Closed',
};

export function typeLabel(type: AirportType | null): string {
  return type ? TYPE_LABELS[type] : 'Aerodrome';
}

/**
 * Two unknown headings give one dash instead of "- / -". The tests are for null, so a heading of 0
 * is kept and reads "0°".
 */
export function formatHeadings({ leHeadingDeg, heHeadingDeg }: Pick<Runway, 'leHeadingDeg' | 'heHeadingDeg'>): string {
  if (leHeadingDeg === null && heHeadingDeg === null) return '-';
  return [leHeadingDeg, heHeadingDeg]
    .map((heading) => (heading === null ? '-' : `${Math.round(heading)}°`))
    .join(' / ');
}

/**
 * Gives a dash without a starting point or when both codes are equal, where a bearing would mean
 * nothing. Otherwise the bearing is padded to three digits, as in "1,205 nm · 005°".
 */
function distanceAndBearing(from: Airport | null, to: Airport): string {
  if (!from || from.icao === to.icao) return '-';
  const bearing = initialBearingDeg(from.latitude, from.longitude, to.latitude, to.longitude);
  return `${formatNumber(wholeNmBetween(from, to))} nm · ${threeDigits(bearing)}°`;
}

/**
 * The labels serve as React keys in the sheet and must stay distinct. `|| null` turns a longest
 * runway of 0 into a dash, which plain 0 would not give: an elevation of 0 reads "0 ft".
 */
export function sheetFigures(airport: Airport, runways: readonly Runway[], currentLocation: Airport | null) {
  return [
    { label: 'ELEVATION', value: feetOrDash(airport.elevationFt) },
    { label: 'LONGEST RWY', value: feetOrDash(longestRunwayFt(runways) || null) },
    { label: 'RUNWAYS', value: `${runways.filter(({ closed }) => !closed).length} open` },
    { label: 'COORDINATES', value: `${airport.latitude.toFixed(2)}, ${airport.longitude.toFixed(2)}` },
    { label: 'FROM YOU', value: distanceAndBearing(currentLocation, airport) },
  ];
}
