/*
 * Draws the leg on a map: the planned route with its airports and fixes, the top of descent, the
 * track flown and the aircraft. `plotRoute` sets a continuous run of longitudes, and positions
 * from other sources are moved onto it before drawing; otherwise a route across the date line
 * would have parts a whole world away. `LiveAircraftLayer` reads the live snapshot itself, so a
 * new position does not re-render the route.
 */
import { type ReactNode, useMemo } from 'react';
import type { LiveLeg } from '#renderer/data/world/useLiveLeg.ts';
import { AircraftMarker } from '#renderer/ui/map/aircraft/AircraftMarker.tsx';
import { BaseMapTiles } from '#renderer/ui/map/BaseMapTiles.tsx';
import { DragWatcher, FitBounds, FollowController } from '#renderer/ui/map/controllers.ts';
import { MapLabels } from '#renderer/ui/map/labels/MapLabels.tsx';
import { MapLine } from '#renderer/ui/map/layers/MapLine.ts';
import { MapView } from '#renderer/ui/map/MapView.tsx';
import type { MapStyle } from '#renderer/ui/map/mapStyle.ts';
import type { AircraftCategory } from '#shared/aircraft/aircraftType.ts';
import { nearestLon } from '#shared/geo/longitude.ts';
import { useLiveSnapshot } from '../useLiveSnapshot.ts';
import { plotRoute } from './plotRoute.ts';
import { RoutePoint, TodMarker, WaypointMarker } from './routeMarkers.tsx';
import { TrailLayer } from './TrailLayer.tsx';
import { computeTopOfDescent } from './topOfDescent.ts';

const FIT_MARGIN_PX = 60;
/** Or the northern airport would lie under the telemetry bar. */
const TELEMETRY_HEADROOM_PX = 86;

interface LiveFlightMapProps {
  leg: LiveLeg;
  style: MapStyle;
  followAircraft: boolean;
  onUserDrag: () => void;
  /** Laid over the map. */
  children: ReactNode;
}

export function LiveFlightMap({ leg, style, followAircraft, onUserDrag, children }: LiveFlightMapProps) {
  const { active, departure, arrival, aircraft } = leg;
  const { routeWaypoints: waypoints, cruiseAltitudeFl } = active;
  // Keeping this result stable also keeps `labels` from being rebuilt, since it depends on
  // `route`.
  const route = useMemo(() => plotRoute(departure, arrival, waypoints), [departure, arrival, waypoints]);
  // An arrival without a known elevation is treated as lying at sea level. The result may be null,
  // and then no marker is drawn.
  const topOfDescent = useMemo(
    () => computeTopOfDescent(waypoints, cruiseAltitudeFl, arrival.elevationFt ?? 0),
    [waypoints, cruiseAltitudeFl, arrival],
  );
  const labels = useMemo(
    () => [
      { position: route.departure, text: departure.icao, sub: departure.city },
      { position: route.arrival, text: arrival.icao, sub: arrival.city },
    ],
    [route, departure, arrival],
  );
  // Stays the same string while the aircraft moves, so position updates give no cause to fit the
  // map again. A filed route arriving changes it, for instance from 'EHAM-EGLL-0' to
  // 'EHAM-EGLL-12'.
  const refitKey = `${departure.icao}-${arrival.icao}-${waypoints.length}`;

  // A route that was not filed is just a link between the airports and is drawn dashed. The top of
  // descent is computed from the waypoints' own longitudes, not the plotted ones, so it has to be
  // shifted here.
  return (
    <MapView label="Live flight map" className="min-h-0 flex-1">
      <BaseMapTiles style={style} labelled={[departure.icao, arrival.icao]} />
      <FitBounds bounds={route.line} padding={FIT_MARGIN_PX} headroom={TELEMETRY_HEADROOM_PX} refitKey={refitKey} />
      <MapLine positions={route.line} ink="beacon" weight={3} dashed={!route.filed && '8 5'} lineCap="butt" />
      {route.fixes.map(({ key, ...fix }) => (
        <WaypointMarker key={key} {...fix} />
      ))}
      <RoutePoint position={route.departure} />
      <RoutePoint position={route.arrival} />
      <MapLabels labels={labels} clearOf={route.line} withAircraft />
      {topOfDescent && <TodMarker position={[topOfDescent[0], nearestLon(topOfDescent[1], route.centreLon)]} />}
      <TrailLayer startLon={departure.longitude} />
      <LiveAircraftLayer category={aircraft.category} centreLon={route.centreLon} followAircraft={followAircraft} />
      <DragWatcher onUserDrag={onUserDrag} />
      {children}
    </MapView>
  );
}

interface LiveAircraftLayerProps {
  category: AircraftCategory;
  centreLon: number;
  followAircraft: boolean;
}

function LiveAircraftLayer({ category, centreLon, followAircraft }: LiveAircraftLayerProps) {
  const snapshot = useLiveSnapshot();
  // Without a snapshot the aircraft and the following both drop out, while the rest of the map
  // stays.
  if (!snapshot) return null;
  const { latitude: lat, headingTrue, altitudeFt } = snapshot;
  // A longitude of -175 with a centre of 182.5 becomes 185. The marker and the follow controller
  // must share this value, or the view would move to another copy of the world than the one
  // showing the aircraft.
  const lon = nearestLon(snapshot.longitude, centreLon);
  return (
    <>
      <AircraftMarker position={[lat, lon]} headingDeg={headingTrue} category={category} altitudeFt={altitudeFt} />
      {followAircraft && <FollowController lat={lat} lon={lon} />}
    </>
  );
}
