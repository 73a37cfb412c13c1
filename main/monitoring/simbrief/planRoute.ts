import type { RouteWaypoint } from '#shared/flights/flightPlan.ts';
import { type JsonRecord, recordOrEmpty, stringOrNull, textOrNull } from '#shared/looseJson.ts';
import { readNumber } from './planValues.ts';

/** Origin, fixes and destination, without points that lack a name or a position, or that repeat the one before. */
export function buildRouteWaypoints({ origin, navlog, destination }: JsonRecord): RouteWaypoint[] {
  return [airportPoint(origin), ...extractNavlogFixes(navlog).map(fixPoint), airportPoint(destination)]
    .filter((point) => point !== null)
    .filter((point, index, points) => point.ident !== points[index - 1]?.ident);
}

/** The answer is converted from XML, where a list of one cannot be told from a single record. */
function extractNavlogFixes(navlog: unknown): JsonRecord[] {
  const fixes = Array.isArray(navlog) ? navlog : (recordOrEmpty(navlog).fix ?? []);
  return [fixes].flat().map(recordOrEmpty);
}

function airportPoint(value: unknown): RouteWaypoint | null {
  const airport = recordOrEmpty(value);
  return fixPoint({ ident: airport.icao_code, pos_lat: airport.pos_lat, pos_long: airport.pos_long, type: 'apt' });
}

function fixPoint(fix: JsonRecord): RouteWaypoint | null {
  const ident = textOrNull(fix.ident);
  const lat = readNumber(fix.pos_lat);
  const lon = readNumber(fix.pos_long);
  if (!ident || lat === null || lon === null) return null;
  const airway = stringOrNull(fix.via_airway);
  const type = stringOrNull(fix.type)?.toLowerCase() || 'wpt';
  return { ident, lat, lon, type, airway: airway && airway !== 'DCT' ? airway : null };
}
