import { type LatLngBounds, latLngBounds, type Point } from 'leaflet';
import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import type { LatLon } from '#shared/geo/greatCirclePath.ts';
import { useMap } from './MapView.tsx';

interface FitBoundsProps {
  /** A change alone does not reframe: the view stays where the player put it until `refitKey` changes. */
  bounds: LatLon[] | LatLngBounds;
  /** Pixels. */
  padding?: number;
  /** Pixels kept clear above the top padding, for whatever lies over the map there. */
  headroom?: number;
  /** The closest framing, which also serves for bounds of a single point. */
  maxZoom?: number;
  refitKey?: unknown;
  /** A change says that the map's box has changed size. */
  sizeToken?: unknown;
  resizeDelayMs?: number;
}

export function FitBounds({
  bounds,
  padding = 40,
  headroom = 0,
  maxZoom = 12,
  refitKey,
  sizeToken,
  resizeDelayMs = 220,
}: FitBoundsProps): null {
  const map = useMap();
  const fit = useEffectEvent(() => {
    const box = Array.isArray(bounds) ? latLngBounds(bounds) : bounds;
    if (!box.isValid()) return;
    map.fitBounds(box, {
      paddingTopLeft: [padding, padding + headroom],
      paddingBottomRight: [padding, padding],
      maxZoom,
      animate: false,
    });
  });

  const framed = useRef<{ key: unknown } | null>(null);
  // Ahead of the layers' effects, or they would first be drawn for a view that nobody sees.
  useLayoutEffect(() => {
    if (framed.current && Object.is(framed.current.key, refitKey)) return;
    framed.current = { key: refitKey };
    fit();
  }, [refitKey]);

  const firstSize = useRef<Point | null>(map.getSize());
  useEffect(() => {
    if (sizeToken === undefined) return;
    const timer = setTimeout(() => {
      map.invalidateSize();
      // The first framing holds while the box is as it was, and another would draw every line again.
      if (!firstSize.current?.equals(map.getSize())) fit();
      firstSize.current = null;
    }, resizeDelayMs);
    return () => clearTimeout(timer);
  }, [map, sizeToken, resizeDelayMs]);
  return null;
}

/** Keeps the position at the centre for as long as it is drawn. */
export function FollowController({ lat, lon }: { lat: number; lon: number }): null {
  const map = useMap();
  useEffect(() => {
    const animate = !matchMedia('(prefers-reduced-motion: reduce)').matches;
    map.panTo([lat, lon], { animate, duration: 0.3 });
  }, [map, lat, lon]);
  return null;
}

export function DragWatcher({ onUserDrag }: { onUserDrag: () => void }): null {
  const map = useMap();
  const report = useEffectEvent(() => onUserDrag());
  useEffect(() => {
    const onDragStart = () => report();
    map.on('dragstart', onDragStart);
    return () => {
      map.off('dragstart', onDragStart);
    };
  }, [map]);
  return null;
}
