import { map as createMap, type Map as LeafletMap } from 'leaflet';
import { createContext, type ReactNode, use, useLayoutEffect, useRef, useState } from 'react';
import type { LatLon } from '#shared/geo/greatCirclePath.ts';
import { cx } from '../cx.ts';
import { yieldWheel } from './yieldWheel.ts';
import './map.css';

const MapContext = createContext<LeafletMap | null>(null);

/** The Leaflet map of the `MapView` around the caller. */
export function useMap(): LeafletMap {
  const map = use(MapContext);
  if (!map) throw new Error('useMap must be used within a MapView');
  return map;
}

/** Read once, when the map is made. */
interface InitialView {
  center?: LatLon;
  zoom?: number;
  zoomControl?: boolean;
  scrollWheelZoom?: boolean;
  worldCopyJump?: boolean;
}

interface MapViewProps extends InitialView {
  /** The accessible name. */
  label: string;
  /** Must give the map a height. */
  className?: string;
  /** Layers and controllers of the kit, and any positioned element to lay over the map. */
  children: ReactNode;
}

export function MapView({ label, className, children, ...view }: MapViewProps) {
  const containerRef = useRef<HTMLElement>(null);
  const [initial] = useState(view);
  const [map, setMap] = useState<LeafletMap | null>(null);

  // Ahead of the first paint, which so has the map in it instead of an empty box.
  useLayoutEffect(() => {
    const container = containerRef.current;
    if (!container) return;
    const created = createMap(container, {
      center: [25, 0],
      zoom: 2,
      minZoom: 0,
      maxZoom: 18,
      zoomSnap: 0.25,
      attributionControl: false,
      ...initial,
    });
    const resizes = new ResizeObserver(() => created.invalidateSize());
    resizes.observe(container);
    setMap(created);
    return () => {
      resizes.disconnect();
      // Leaflet ends a zoom on a timer that it never cancels, and throws if the map has gone by then.
      Object.assign(created, { _animatingZoom: false }).remove();
    };
  }, [initial]);

  return (
    <div
      onWheelCapture={yieldWheel}
      className={cx('map-view night relative isolate overflow-hidden text-body', className)}
    >
      <section ref={containerRef} aria-label={label} className="absolute inset-0 z-0" />
      {map && <MapContext value={map}>{children}</MapContext>}
    </div>
  );
}
