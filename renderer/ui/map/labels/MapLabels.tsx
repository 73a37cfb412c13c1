import type { Map as LeafletMap } from 'leaflet';
import { Fragment, useEffect, useMemo, useRef, useState } from 'react';
import { cx } from '#renderer/ui/cx.ts';
import type { LatLon } from '#shared/geo/greatCirclePath.ts';
import { MapMarker } from '../layers/MapMarker.tsx';
import { useMap } from '../MapView.tsx';
import { type LabelPlace, type Point, placeLabels, type Surroundings } from './placeLabels.ts';

interface MapLabel {
  position: LatLon;
  /** Tells it from the others: of two with one text, only one is drawn. */
  text: string;
  sub?: string | null;
}

interface MapLabelsProps {
  /** Keep both lists' identity between drawings; with a new one the labels are placed again. */
  labels: readonly MapLabel[];
  /** A line that the labels should leave in view. */
  clearOf?: readonly LatLon[];
  /** An aircraft comes to stand on the points, and needs more room than their dots. */
  withAircraft?: boolean;
}

/** From the edge of a dot to the tips of an aircraft, in pixels. */
const AIRCRAFT_CLEARANCE = 9;

interface Layout {
  places: (LabelPlace | null)[];
  /** The labels are too crowded for their second lines. */
  terse: boolean;
}

/** A plate's padding and border, in pixels. */
const PLATE_FRAME = { width: 14, height: 6 };

function plateSize(lines: HTMLElement[]) {
  return {
    width: PLATE_FRAME.width + Math.max(0, ...lines.map(({ offsetWidth }) => offsetWidth)),
    height: lines.reduce((sum, { offsetHeight }) => sum + offsetHeight, PLATE_FRAME.height),
  };
}

/** The outermost element that holds what lies over the map. */
function frameOf(map: LeafletMap): Element {
  const container = map.getContainer();
  return container.closest('[data-map-frame]') ?? container.parentElement ?? container;
}

function surroundingsOf(map: LeafletMap): Omit<Surroundings, 'line'> {
  const { x: width, y: height } = map.getSize();
  const corner = map.getContainer().getBoundingClientRect();
  const covers = [...frameOf(map).querySelectorAll('.leaflet-control, [data-map-cover]')].map((cover) => {
    const { x, y, width, height } = cover.getBoundingClientRect();
    return { x: x - corner.x + width / 2, y: y - corner.y + height / 2, width, height };
  });
  return { view: { x: width / 2, y: height / 2, width, height }, covers };
}

/**
 * Names beside their points, which step aside for each other and for whatever is marked `data-map-cover`. In a crowd
 * they drop their second lines, and the last of them wait for a closer zoom.
 */
export function MapLabels({ labels, clearOf, withAircraft }: MapLabelsProps) {
  const map = useMap();
  const distinct = useMemo(() => [...new Map(labels.map((label) => [label.text, label])).values()], [labels]);
  const plates = useRef<(HTMLElement | null)[]>([]);
  const [{ places, terse }, setLayout] = useState<Layout>({ places: [], terse: false });

  useEffect(() => {
    const project = (position: LatLon) => map.latLngToContainerPoint(position);
    function layOut() {
      const clearance = withAircraft ? AIRCRAFT_CLEARANCE : 0;
      const surroundings = { ...surroundingsOf(map), line: clearOf?.map(project) ?? [], clearance };
      function placeWith(lineCount: number) {
        const boxes = distinct.map(({ position }, index) => {
          const lines = [...(plates.current[index]?.querySelectorAll('div') ?? [])];
          return { ...project(position), ...plateSize(lines.slice(0, lineCount)) };
        });
        return placeLabels(boxes, surroundings);
      }
      const full = placeWith(2);
      const crowded = full.includes(null) || full.filter((place) => place?.leader).length > 1;
      setLayout({ places: crowded ? placeWith(1) : full, terse: crowded });
    }
    layOut();
    map.on('moveend', layOut);
    // Instruments and buttons come and go with the simulator.
    const coverChanges = new MutationObserver(layOut);
    coverChanges.observe(frameOf(map), { childList: true });
    return () => {
      map.off('moveend', layOut);
      coverChanges.disconnect();
    };
  }, [map, distinct, clearOf, withAircraft]);

  return distinct.map(({ position, text, sub }, index) => {
    const { offset, leader } = places[index] ?? {};
    return (
      <Fragment key={text}>
        {leader && <Leader from={position} to={leader} />}
        <MapMarker position={position}>
          <div
            ref={(plate) => {
              plates.current[index] = plate;
            }}
            className="flex flex-col items-center rounded-md border border-border-strong bg-canvas px-1.5 py-0.5"
            style={offset ? { translate: `${offset.x}px ${offset.y}px` } : { visibility: 'hidden' }}
          >
            <div className="figure text-xs leading-tight font-bold text-strong">{text}</div>
            {sub && (
              <div className={cx('max-w-32 truncate text-2xs leading-tight text-muted', terse && 'invisible absolute')}>
                {sub}
              </div>
            )}
          </div>
        </MapMarker>
      </Fragment>
    );
  });
}

/** A marker of its own, so that it runs beneath every label. */
function Leader({ from, to }: { from: LatLon; to: Point }) {
  return (
    <MapMarker position={from} zIndexOffset={-1000}>
      <svg aria-hidden="true" className="size-px overflow-visible">
        <line x2={to.x} y2={to.y} strokeWidth={1.5} className="stroke-(--beacon)" />
      </svg>
    </MapMarker>
  );
}
