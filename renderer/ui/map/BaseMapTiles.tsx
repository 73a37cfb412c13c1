import { layerGroup, tileLayer } from 'leaflet';
import { useCallback, useMemo, useSyncExternalStore } from 'react';
import { basemapTiles, OUTLINE_DETAIL_ZOOM } from './base/basemapTiles.ts';
import { Landmarks } from './base/Landmarks.ts';
import { OutlineLayer } from './base/OutlineLayer.ts';
import { useMapLayer } from './layers/useMapLayer.ts';
import { useMap } from './MapView.tsx';
import type { MapStyle } from './mapStyle.ts';

function baseLayers(style: MapStyle) {
  const layers = layerGroup([new OutlineLayer(style)]);
  const tiles = basemapTiles(style);
  if (!tiles) return layers;
  const { url, tileSize } = tiles;
  // A tile of double size covers four ordinary ones, so the service has it a zoom level lower, and none below its zoom 0.
  const zoomOffset = tileSize === 512 ? -1 : 0;
  return layers.addLayer(tileLayer(url, { tileSize, zoomOffset, minNativeZoom: -zoomOffset, zIndex: 1 }));
}

interface BaseMapTilesProps {
  style: MapStyle;
  /** The codes of the airports that the map names itself. */
  labelled?: readonly string[];
}

/** The ground of a map: the bundled outline, under the service's tiles if the build has a key and else with landmarks. */
export function BaseMapTiles({ style, labelled = [] }: BaseMapTilesProps) {
  useMapLayer(useMemo(() => baseLayers(style), [style]));
  const credits = basemapTiles(style)?.attribution;
  return (
    <>
      {!credits && <Landmarks labelled={labelled} />}
      <div
        data-map-cover
        className="absolute right-0 bottom-0 z-1000 max-w-[calc(100%-9.5rem)] rounded-tl-md bg-canvas/80 px-2 py-0.5 text-right text-3xs text-muted"
      >
        {credits ? <TileCredits credits={credits} /> : <OutlineCredits />}
      </div>
    </>
  );
}

function TileCredits({ credits }: { credits: string }) {
  return (
    <>
      Powered by{' '}
      <a href="https://www.esri.com" target="_blank" rel="noreferrer" className="text-accent-bright underline">
        Esri
      </a>{' '}
      | {credits}
    </>
  );
}

/** Close up, the outline's coast can be a mile or two out. */
function OutlineCredits() {
  const map = useMap();
  const subscribe = useCallback(
    (onZoom: () => void) => {
      map.on('zoomend', onZoom);
      return () => map.off('zoomend', onZoom);
    },
    [map],
  );
  const isClose = useSyncExternalStore(subscribe, () => map.getZoom() > OUTLINE_DETAIL_ZOOM);
  return `${isClose ? 'Coasts are approximate · ' : ''}Made with Natural Earth`;
}
