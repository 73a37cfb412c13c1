import type { Map as LeafletMap } from 'leaflet';
import { Fragment, useEffect, useMemo, useRef, useState } from 'react';
import type { LatLon } from '#shared/geo/greatCirclePath.ts';
import { MapMarker } from '../layers/MapMarker.tsx';
import { useMap } from '../MapView.tsx';
import { type Box, type LabelPlace, type Point, placeLabels } from './placeLabels.ts';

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
}

function viewOf(map: LeafletMap): Box {
  const { x: width, y: height } = map.getSize();
  return { x: width / 2, y: height / 2, width, height };
}

/** Names that are always shown beside their points, and that step aside for each other at every zoom. */
export function MapLabels({ labels, clearOf }: MapLabelsProps) {
  const map = useMap();
  const distinct = useMemo(() => [...new Map(labels.map((label) => [label.text, label])).values()], [labels]);
  const plates = useRef<(HTMLElement | null)[]>([]);
  const [places, setPlaces] = useState<LabelPlace[]>([]);

  useEffect(() => {
    const project = (position: LatLon) => map.latLngToContainerPoint(position);
    function place() {
      const boxes = distinct.map(({ position }, index) => {
        const { x, y } = project(position);
        const plate = plates.current[index];
        return { x, y, width: plate?.offsetWidth ?? 0, height: plate?.offsetHeight ?? 0 };
      });
      setPlaces(placeLabels(boxes, clearOf?.map(project) ?? [], viewOf(map)));
    }
    place();
    map.on('zoomend resize', place);
    return () => {
      map.off('zoomend resize', place);
    };
  }, [map, distinct, clearOf]);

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
            className="rounded-md border border-border-strong bg-canvas px-1.5 py-0.5 text-center"
            style={offset ? { translate: `${offset.x}px ${offset.y}px` } : { visibility: 'hidden' }}
          >
            <div className="figure text-xs leading-tight font-bold text-strong">{text}</div>
            {sub && <div className="max-w-32 truncate text-2xs leading-tight text-muted">{sub}</div>}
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
