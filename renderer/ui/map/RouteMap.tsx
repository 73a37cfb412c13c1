import type { FieldPoint } from '#shared/flights/arrival.ts';
import type { LatLon } from '#shared/geo/greatCirclePath.ts';
import { nearestLon } from '#shared/geo/longitude.ts';
import { BaseMapTiles } from './BaseMapTiles.tsx';
import { FitBounds } from './controllers.ts';
import { MapLabels } from './labels/MapLabels.tsx';
import { MapDot } from './layers/MapDot.ts';
import { MapLine } from './layers/MapLine.ts';
import { MapView } from './MapView.tsx';
import type { MapStyle } from './mapStyle.ts';

interface RouteMapProps {
  departure: FieldPoint | null;
  arrival: FieldPoint | null;
  style?: MapStyle;
  /** Opens the accessible name, to tell two maps of one route apart. */
  label?: string;
}

/** One leg on the map, filling its parent. */
export function RouteMap({ departure, arrival, style = 'map', label = 'Map' }: RouteMapProps) {
  if (!departure || !arrival) {
    return <div className="grid size-full place-items-center bg-raised text-xs text-subtle">No route to display</div>;
  }

  const from: LatLon = [departure.latitude, departure.longitude];
  // The nearest copy of the arrival keeps a leg across the date line from going the long way round.
  const to: LatLon = [arrival.latitude, nearestLon(arrival.longitude, departure.longitude)];
  return (
    <MapView label={`${label} of the route from ${departure.icao} to ${arrival.icao}`} className="size-full">
      <BaseMapTiles style={style} labelled={[departure.icao, arrival.icao]} />
      <FitBounds bounds={[from, to]} refitKey={`${departure.icao}-${arrival.icao}`} />
      <MapLine positions={[from, to]} ink="accent-bright" dashed="6 4" lineCap="butt" />
      <AirportDot position={from} />
      <AirportDot position={to} />
      <MapLabels
        labels={[
          { position: from, text: departure.icao },
          { position: to, text: arrival.icao },
        ]}
        clearOf={[from, to]}
      />
    </MapView>
  );
}

function AirportDot({ position }: { position: LatLon }) {
  return <MapDot position={position} radius={6} ink="accent-bright" fill="accent" fillOpacity={1} />;
}
