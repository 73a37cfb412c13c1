import { layerGroup, tileLayer } from 'leaflet';
import { useMemo } from 'react';
import { basemapTiles } from './base/basemapTiles.ts';
import { OutlineLayer } from './base/OutlineLayer.ts';
import { useMapLayer } from './layers/useMapLayer.ts';
import type { MapStyle } from './mapStyle.ts';

function baseLayers(style: MapStyle) {
  const layers = layerGroup([new OutlineLayer(style)]);
  const tiles = basemapTiles(style);
  if (!tiles) return layers;
  const { url, tileSize } = tiles;
  return layers.addLayer(tileLayer(url, { tileSize, zoomOffset: tileSize === 512 ? -1 : 0, zIndex: 1 }));
}

/** The ground of a map: the bundled outline, the service's tiles over it when the build has a key, and the credits. */
export function BaseMapTiles({ style }: { style: MapStyle }) {
  useMapLayer(useMemo(() => baseLayers(style), [style]));
  const credits = basemapTiles(style)?.attribution;
  return (
    <div className="absolute right-0 bottom-0 z-1000 max-w-[calc(100%-9.5rem)] rounded-tl-md bg-canvas/80 px-2 py-0.5 text-right text-3xs text-muted">
      {credits ? (
        <>
          Powered by{' '}
          <a href="https://www.esri.com" target="_blank" rel="noreferrer" className="text-accent-bright underline">
            Esri
          </a>{' '}
          | {credits}
        </>
      ) : (
        'Made with Natural Earth'
      )}
    </div>
  );
}
