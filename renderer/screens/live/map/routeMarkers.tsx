import { MapDot } from '#renderer/ui/map/layers/MapDot.ts';
import { MapMarker } from '#renderer/ui/map/layers/MapMarker.tsx';
import type { RouteWaypoint } from '#shared/flights/flightPlan.ts';
import type { LatLon } from '#shared/geo/greatCirclePath.ts';

export function WaypointMarker({ waypoint, position }: { waypoint: RouteWaypoint; position: LatLon }) {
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

export function RoutePoint({ position, label, sub }: { position: LatLon; label: string; sub: string | null }) {
  return (
    <>
      <MapDot position={position} radius={7} ink="beacon-ring" fill="beacon" fillOpacity={1} />
      <MapMarker position={position}>
        <div className="-translate-y-[calc(50%+14px)] rounded-md border border-border-strong bg-canvas px-2 py-1 text-center">
          <div className="figure text-xs leading-tight font-bold text-strong">{label}</div>
          <div className="max-w-32 truncate text-2xs text-muted">{sub}</div>
        </div>
      </MapMarker>
    </>
  );
}

export function TodMarker({ position }: { position: LatLon }) {
  return <MapDot position={position} radius={6} ink="runway" fill="runway-shoulder" fillOpacity={1} />;
}
