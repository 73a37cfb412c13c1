/*
 * Draws an airport on a map: base tiles, a line for each runway with two known ends, and a dot at
 * the airport's coordinates. MapView starts at a zoom chosen from the airport's type. Recenter and
 * Surroundings render nothing and only steer the view through `useMap`, so they belong inside
 * MapView.
 */
import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import type { Airport, Runway } from '#shared/geo/airport.ts';
import type { LatLon } from '#shared/geo/greatCirclePath.ts';
import { cx } from '../cx.ts';
import { BaseMapTiles } from '../map/BaseMapTiles.tsx';
import { HAS_TILES } from '../map/base/basemapTiles.ts';
import { MapDot } from '../map/layers/MapDot.ts';
import { MapLine } from '../map/layers/MapLine.ts';
import { MapView, useMap } from '../map/MapView.tsx';
import type { MapStyle } from '../map/mapStyle.ts';
import { placedRunways } from './runwayLayout.ts';

const SURROUNDINGS_ZOOM = 8;

/**
 * The smaller the field, the closer the view: 13 for a large one, 14 for a medium one, 15 for any
 * other type.
 */
function initialZoom({ type }: Airport): number {
  if (type === 'large') return 13;
  return type === 'medium' ? 14 : 15;
}

interface AirportMapProps {
  airport: Airport;
  /** Null until they are known. */
  runways: readonly Runway[] | null;
  style: MapStyle;
  className?: string;
  /** Laid over the map. */
  children?: ReactNode;
}

export function AirportMap({ airport, runways, style, className, children }: AirportMapProps) {
  const center: LatLon = [airport.latitude, airport.longitude];
  // Null and an empty list both give no lines here. The separate test of `runways` before
  // Surroundings keeps the map from zooming out while they are still unknown.
  const placed = placedRunways(runways ?? []);
  return (
    <MapView
      label={`Map of ${airport.icao}`}
      center={center}
      zoom={initialZoom(airport)}
      className={cx('size-full', className)}
    >
      <BaseMapTiles style={style} labelled={placed.length > 0 ? [airport.icao] : []} />
      {placed.map(({ id, ends, closed }) => (
        <MapLine
          key={id}
          positions={ends}
          weight={3}
          lineCap="butt"
          ink={closed ? 'runway-closed' : 'runway'}
          opacity={closed ? 0.6 : 0.95}
        />
      ))}
      <MapDot position={center} radius={6} ink="beacon-ring" fill="beacon" />
      <Recenter key={airport.icao} center={center} ends={placed.flatMap((runway) => runway.ends)} />
      {!HAS_TILES && runways && placed.length === 0 && <Surroundings />}
      {children}
    </MapView>
  );
}

/**
 * Frames what is known when it is first drawn. Runways that arrive later move the view only if the map's box is too
 * small to show them whole.
 */
function Recenter({ center, ends }: { center: LatLon; ends: LatLon[] }): null {
  const map = useMap();
  // True once the first framing is done. The caller keys this component by ICAO code, so another
  // airport starts again at false.
  const drawn = useRef(false);
  const hasRunways = ends.length > 0;
  // Reads the latest `center` and `ends` without making them dependencies; both are new arrays on
  // each render and would rerun the effect each time.
  const frame = useEffectEvent(() => {
    // On the first run known runways are fitted. On a later run they are fitted only if some end
    // lies outside the view; otherwise neither branch applies and the view stays as the user left
    // it.
    if (hasRunways && !(drawn.current && map.getBounds().contains(ends))) {
      map.fitBounds(ends, { padding: [40, 40], maxZoom: 15, animate: false });
    } else if (!drawn.current) {
      map.setView(center, map.getZoom(), { animate: false });
    }
    drawn.current = true;
  });
  // Runs on mount and when runways appear or vanish, not when one list replaces another.
  useEffect(() => frame(), [hasRunways]);
  return null;
}

/** With neither tiles nor runways, a close view would show nothing. */
function Surroundings(): null {
  const map = useMap();
  useEffect(() => {
    map.setZoom(SURROUNDINGS_ZOOM, { animate: false });
  }, [map]);
  return null;
}
