/*
 * Lets React draw the content of a Leaflet marker: the marker's icon wraps a plain div, and a
 * portal renders the children into it. Position and stacking go to the existing marker through an
 * effect.
 */
import { divIcon, marker } from 'leaflet';
import { type ReactNode, useEffect, useState } from 'react';
import { createPortal } from 'react-dom';
import type { LatLon } from '#shared/geo/greatCirclePath.ts';
import { type LayerBehaviour, useMapLayer } from './useMapLayer.ts';

interface MapMarkerProps extends LayerBehaviour {
  position: LatLon;
  /** Raises it above other markers. */
  zIndexOffset?: number;
  children: ReactNode;
}

/** Any element, centred on a position: an aircraft symbol, a lettered pin. */
export function MapMarker({ position: [lat, lon], zIndexOffset = 0, children, ...behaviour }: MapMarkerProps) {
  // Made once, so the portal keeps its target; the first drawing's props settle whether the pin is
  // interactive.
  const [{ holder, pin }] = useState(() => {
    const html = document.createElement('div');
    html.className = 'w-max -translate-1/2';
    // With a zero-sized icon, the holder's shift by half its own size centres it on the position.
    const icon = divIcon({ html, className: '', iconSize: [0, 0] });
    const interactive = Boolean(behaviour.tooltip || behaviour.onClick);
    return { holder: html, pin: marker([lat, lon], { icon, interactive, keyboard: false }) };
  });
  useEffect(() => {
    pin.setLatLng([lat, lon]).setZIndexOffset(zIndexOffset);
  }, [pin, lat, lon, zIndexOffset]);
  useMapLayer(pin, behaviour);
  return createPortal(children, holder);
}
