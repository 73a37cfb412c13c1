import type { RouteWaypoint } from '#shared/flights/flightPlan.ts';
import { greatCircleNm } from '#shared/geo/distance.ts';
import { type LatLon, pointAlongGreatCircle } from '#shared/geo/greatCirclePath.ts';

/** The descent ends this high above the field. */
const APPROACH_AAL_FT = 3000;
/** A three-degree path. */
const DESCENT_FT_PER_NM = 318;

type Fix = Pick<RouteWaypoint, 'ident' | 'lat' | 'lon'>;

/** The plan's own top of descent, else an estimate; null when the route is too short or too low for one. */
export function computeTopOfDescent(
  waypoints: readonly Fix[],
  cruiseFl: number | null,
  arrivalElevationFt: number,
): LatLon | null {
  if (waypoints.length < 2 || !cruiseFl) return null;
  const filed = waypoints.find(({ ident }) => ident.toUpperCase() === 'TOD');
  if (filed && filed !== waypoints[0] && filed !== waypoints.at(-1)) return [filed.lat, filed.lon];

  const toLoseFt = cruiseFl * 100 - (arrivalElevationFt + APPROACH_AAL_FT);
  return toLoseFt > 0 ? pointAlongRoute(waypoints.toReversed(), toLoseFt / DESCENT_FT_PER_NM) : null;
}

function pointAlongRoute(route: readonly Fix[], distanceNm: number): LatLon | null {
  let remainingNm = distanceNm;
  for (const [index, from] of route.entries()) {
    const to = route[index + 1];
    if (!to) break;
    const legNm = greatCircleNm(from.lat, from.lon, to.lat, to.lon);
    if (legNm >= remainingNm) return pointAlongGreatCircle(from.lat, from.lon, to.lat, to.lon, remainingNm / legNm);
    remainingNm -= legNm;
  }
  return null;
}
