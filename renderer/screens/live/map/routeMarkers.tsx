/*
 * Gives the points of the planned route their dots, with size and colour telling waypoints,
 * airports and the top of descent apart. Positions are drawn as given, so the caller must already
 * have moved them onto the map's run of longitudes.
 */
import { MapDot } from '#renderer/ui/map/layers/MapDot.ts';
import type { RouteWaypoint } from '#shared/flights/flightPlan.ts';
import type { LatLon } from '#shared/geo/greatCirclePath.ts';

export function WaypointMarker({ waypoint, position }: { waypoint: RouteWaypoint; position: LatLon }) {
  // A waypoint of type 'apt' or 'wpt' gets radius 3, and one of another type gets 4.
  const isNamedFix = waypoint.type !== 'apt' && waypoint.type !== 'wpt';
  return (
    <MapDot
      position={position}
      radius={isNamedFix ? 4 : 3}
      ink="beacon"
      fill="canvas"
      fillOpacity={1}
      tooltip={waypoint.ident}
      tooltipNote={waypoint.airway ?? undefined}
    />
  );
}

export function RoutePoint({ position }: { position: LatLon }) {
  return <MapDot position={position} radius={7} ink="beacon-ring" fill="beacon" fillOpacity={1} />;
}

export function TodMarker({ position }: { position: LatLon }) {
  return <MapDot position={position} radius={6} ink="runway" fill="runway-shoulder" fillOpacity={1} />;
}
