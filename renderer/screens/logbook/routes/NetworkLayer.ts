import { type Map as LeafletMap, type LeafletMouseEvent, tooltip } from 'leaflet';
import { useEffect, useMemo } from 'react';
import { TILE_PX } from '#renderer/ui/map/base/outlineTile.ts';
import { CanvasLayer } from '#renderer/ui/map/layers/CanvasLayer.ts';
import { tooltipContent, useMapLayer } from '#renderer/ui/map/layers/useMapLayer.ts';
import { useMap } from '#renderer/ui/map/MapView.tsx';
import { type NetworkShapes, networkShapes, shapeAt } from './networkShapes.ts';
import type { RouteNetwork } from './routeNetwork.ts';

const DOT_OUTLINE_PX = 1.2;
/** A bend nearer than this to the last one cannot be seen, and every bend costs the painter a join. */
const LEAST_STEP_PX = 12;

const worldPxOf = (map: LeafletMap) => TILE_PX * 2 ** map.getZoom();

function paintNetwork(context: CanvasRenderingContext2D, { lines, dots }: NetworkShapes, map: LeafletMap): void {
  // A canvas knows no CSS variables.
  const roles = getComputedStyle(map.getContainer());
  const worldPx = worldPxOf(map);
  const origin = map.getPixelOrigin();
  context.translate(-origin.x, -origin.y);

  // The bends are slight and the ends lie under the dots, so rounding them would only cost time.
  context.lineJoin = 'bevel';
  context.strokeStyle = roles.getPropertyValue('--runway');
  for (const { paths, weight, opacity } of lines) {
    context.beginPath();
    for (const path of paths) {
      let last: (typeof path)[number] | null = null;
      for (const point of path) {
        const isTooNear = last && (Math.abs(point.x - last.x) + Math.abs(point.y - last.y)) * worldPx < LEAST_STEP_PX;
        if (isTooNear && point !== path.at(-1)) continue;
        context[last ? 'lineTo' : 'moveTo'](point.x * worldPx, point.y * worldPx);
        last = point;
      }
    }
    context.lineWidth = weight;
    context.globalAlpha = opacity;
    context.stroke();
  }

  context.globalAlpha = 1;
  context.lineWidth = DOT_OUTLINE_PX;
  context.strokeStyle = roles.getPropertyValue('--beacon-ring');
  context.fillStyle = roles.getPropertyValue('--beacon');
  for (const { x, y, radius } of dots) {
    context.beginPath();
    context.arc(x * worldPx, y * worldPx, radius, 0, 2 * Math.PI);
    context.fill();
    context.stroke();
  }
}

/** Names the route or airport under the pointer: a route at the pointer, an airport above its dot. */
function useShapeTooltip(map: LeafletMap, shapes: NetworkShapes): void {
  useEffect(() => {
    const tip = tooltip({ direction: 'top' });
    const { style } = map.getContainer();
    function hide() {
      tip.remove();
      style.cursor = '';
    }
    function show({ latlng, originalEvent }: LeafletMouseEvent) {
      const isDragging = originalEvent.buttons !== 0;
      const shape = isDragging ? undefined : shapeAt(shapes, [latlng.lat, latlng.lng], worldPxOf(map));
      if (!shape) return hide();
      const [position, lift] = 'radius' in shape ? [shape.position, shape.radius] : [latlng, 2];
      tip.options.offset = [0, -lift];
      tip.setLatLng(position).setContent(tooltipContent(shape.label)).addTo(map);
      style.cursor = 'pointer';
    }
    const handlers = { mousemove: show, click: show, mouseout: hide, movestart: hide };
    map.on(handlers);
    return () => {
      map.off(handlers);
      hide();
    };
  }, [map, shapes]);
}

/** All routes and airports as one picture: a long logbook has too many to give each a layer. */
export function NetworkLayer({ network }: { network: RouteNetwork }): null {
  const map = useMap();
  const shapes = useMemo(() => networkShapes(network), [network]);
  useMapLayer(useMemo(() => new CanvasLayer((context) => paintNetwork(context, shapes, map)), [map, shapes]));
  useShapeTooltip(map, shapes);
  return null;
}
