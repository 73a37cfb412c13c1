import { polyline } from 'leaflet';
import { useEffect, useState } from 'react';
import type { LatLon } from '#shared/geo/greatCirclePath.ts';
import { inkColor, type LayerBehaviour, type MapInk, useMapLayer } from './useMapLayer.ts';

interface MapLineProps extends LayerBehaviour {
  /** Keep a long list's identity between drawings; a new one is projected again. */
  positions: LatLon[];
  ink?: MapInk;
  weight?: number;
  opacity?: number;
  /** A text gives the lengths of dash and gap in pixels, such as "6 4". */
  dashed?: boolean | string;
  lineCap?: 'round' | 'butt';
}

export function MapLine({
  positions,
  ink = 'accent',
  weight = 2.5,
  opacity = 0.95,
  dashed = false,
  lineCap = 'round',
  ...behaviour
}: MapLineProps): null {
  const [line] = useState(() => polyline([], { interactive: Boolean(behaviour.tooltip || behaviour.onClick) }));
  useEffect(() => {
    line.setLatLngs(positions);
  }, [line, positions]);
  useEffect(() => {
    const dashArray = dashed === true ? '5 7' : dashed || '';
    line.setStyle({ color: inkColor(ink), weight, opacity, lineCap, dashArray });
  }, [line, ink, weight, opacity, dashed, lineCap]);
  useMapLayer(line, behaviour);
  return null;
}
