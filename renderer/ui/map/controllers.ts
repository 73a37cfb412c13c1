import { type LatLngBounds, latLngBounds } from 'leaflet';
import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import type { LatLon } from '#shared/geo/greatCirclePath.ts';
import { CLOSEST_FRAMING } from './base/basemapTiles.ts';
import { useMap } from './MapView.tsx';

/** The zoom buttons and a dot beside them. */
const LEFT_CLEARANCE_PX = 54;
/** The style buttons and a dot above them. */
const FOOT_CLEARANCE_PX = 46;
/** Margins shrink in a small box: wider than the box, they would make Leaflet zoom all the way in. */
const MOST_MARGIN_SHARE = 0.6;

interface FitBoundsProps {
  /** A change alone does not reframe. */
  bounds: LatLon[] | LatLngBounds;
  /** Pixels. */
  padding?: number;
  /** Pixels kept clear above the top padding, for whatever lies over the map there. */
  headroom?: number;
  /** The closest framing, which also serves for bounds of a single point. */
  maxZoom?: number;
  /** A change frames the bounds again, wherever the player has put the view. */
  refitKey?: unknown;
}

/** Frames the bounds, and keeps them framed as the map's box changes size until something else moves the view. */
export function FitBounds({
  bounds,
  padding = 40,
  headroom = 0,
  maxZoom = CLOSEST_FRAMING,
  refitKey,
}: FitBoundsProps): null {
  const map = useMap();
  const moved = useRef(false);
  const fit = useEffectEvent(() => {
    const box = Array.isArray(bounds) ? latLngBounds(bounds) : bounds;
    const { x: width, y: height } = map.getSize();
    if (box.isValid() && width > 0 && height > 0) {
      const across = Math.min(Math.max(padding, LEFT_CLEARANCE_PX), (width * MOST_MARGIN_SHARE) / 2);
      const mostDown = ((height - headroom) * MOST_MARGIN_SHARE) / 2;
      map.fitBounds(box, {
        paddingTopLeft: [across, Math.min(padding, mostDown) + headroom],
        paddingBottomRight: [across, Math.min(Math.max(padding, FOOT_CLEARANCE_PX), mostDown)],
        maxZoom,
        animate: false,
      });
    }
    moved.current = false;
  });

  const framed = useRef<{ key: unknown } | null>(null);
  // Ahead of the layers' effects, or they would first be drawn for a view that nobody sees.
  useLayoutEffect(() => {
    if (framed.current && Object.is(framed.current.key, refitKey)) return;
    framed.current = { key: refitKey };
    fit();
  }, [refitKey]);

  useLayoutEffect(() => {
    const handlers = {
      movestart() {
        moved.current = true;
      },
      resize() {
        if (!moved.current) fit();
      },
    };
    map.on(handlers);
    return () => {
      map.off(handlers);
    };
  }, [map]);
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
