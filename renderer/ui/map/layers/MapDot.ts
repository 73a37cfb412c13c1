import { circleMarker } from 'leaflet';
import { useEffect, useState } from 'react';
import type { LatLon } from '#shared/geo/greatCirclePath.ts';
import { useMap } from '../MapView.tsx';
import { inkColor, type LayerBehaviour, type MapInk, useMapLayer } from './useMapLayer.ts';

const DOT_PANE = 'dots';

interface MapDotProps extends LayerBehaviour {
  position: LatLon;
  /** Pixels. */
  radius?: number;
  ink?: MapInk;
  /** The ink when not given; "canvas" makes a hollow dot. */
  fill?: MapInk;
  fillOpacity?: number;
}

export function MapDot({
  position: [lat, lon],
  radius = 5,
  ink = 'accent',
  fill = ink,
  fillOpacity = 0.9,
  ...behaviour
}: MapDotProps): null {
  const map = useMap();
  const [dot] = useState(() =>
    circleMarker([lat, lon], {
      pane: DOT_PANE,
      weight: 2,
      interactive: Boolean(behaviour.tooltip || behaviour.onClick),
    }),
  );
  useEffect(() => {
    // A pane of their own keeps dots above every line, also one that is added later.
    if (!map.getPane(DOT_PANE)) map.createPane(DOT_PANE).style.zIndex = '450';
  }, [map]);
  useEffect(() => {
    dot
      .setLatLng([lat, lon])
      .setRadius(radius)
      .setStyle({ color: inkColor(ink), fillColor: inkColor(fill), fillOpacity });
  }, [dot, lat, lon, radius, ink, fill, fillOpacity]);
  useMapLayer(dot, behaviour);
  return null;
}
