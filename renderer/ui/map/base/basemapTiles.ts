import { BUILD_SETTINGS } from '#shared/settings/buildSettings.ts';
import type { MapStyle } from '../mapStyle.ts';

const STATIC_SERVICE = 'https://static-map-tiles-api.arcgis.com/arcgis/rest/services/static-basemap-tiles-service/v1';
const KEYED_IMAGERY = 'https://ibasemaps-api.arcgis.com/arcgis/rest/services/World_Imagery/MapServer';

interface BasemapLayer {
  /** The address template; the service takes the row before the column. */
  url: string;
  tileSize: 256 | 512;
}

const LAYERS: Record<MapStyle, BasemapLayer> = {
  map: { url: `${STATIC_SERVICE}/arcgis/dark-gray/static/tile/{z}/{y}/{x}`, tileSize: 512 },
  satellite: { url: `${KEYED_IMAGERY}/tile/{z}/{y}/{x}`, tileSize: 256 },
};

const ATTRIBUTION: Record<MapStyle, string> = {
  map: 'Esri, HERE, Garmin, FAO, NOAA, USGS, © OpenStreetMap contributors',
  satellite: 'Esri, Maxar, Earthstar Geographics, and the GIS User Community',
};

/** Without a key there is only the bundled outline, which shows nothing new from closer than this. */
export const OUTLINE_DETAIL_ZOOM = 10;
export const HAS_TILES = Boolean(BUILD_SETTINGS.esriKey);
export const CLOSEST_FRAMING = HAS_TILES ? 12 : OUTLINE_DETAIL_ZOOM;

/** The tile layer of a style with its data credits, or null in a build without a key. */
export function basemapTiles(
  style: MapStyle,
  key = BUILD_SETTINGS.esriKey,
): (BasemapLayer & { attribution: string }) | null {
  if (!key) return null;
  const { url, tileSize } = LAYERS[style];
  return { url: `${url}?token=${encodeURIComponent(key)}`, tileSize, attribution: ATTRIBUTION[style] };
}
