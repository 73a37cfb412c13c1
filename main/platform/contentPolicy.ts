import { SIMBRIEF_ORIGIN } from '#shared/flights/planDocument.ts';

const TILE_HOSTS = 'https://static-map-tiles-api.arcgis.com https://ibasemaps-api.arcgis.com';

/** Confines the page to the program's own files, the map tiles and the flight-plan viewer. */
export const CONTENT_POLICY = [
  "default-src 'none'",
  "script-src 'self'",
  "style-src 'self' 'unsafe-inline'",
  "font-src 'self' data:",
  "media-src 'self'",
  `img-src 'self' data: ${TILE_HOSTS}`,
  `connect-src 'self' ws://localhost:* ws://127.0.0.1:* ${TILE_HOSTS}`,
  `frame-src ${SIMBRIEF_ORIGIN}`,
  "form-action 'none'",
  "base-uri 'none'",
].join('; ');
