import { type Coords, type DoneCallback, GridLayer } from 'leaflet';
import type { MapStyle } from '../mapStyle.ts';
import { type OutlinePalette, paintOutlineTile, TILE_PX } from './paintOutlineTile.ts';
import { loadWorldOutline } from './worldOutline.ts';

function paletteFor(style: MapStyle): OutlinePalette {
  const roles = getComputedStyle(document.documentElement);
  return {
    sea: roles.getPropertyValue(`--${style}-sea`),
    land: roles.getPropertyValue(`--${style}-land`),
    line: roles.getPropertyValue(`--${style}-line`),
    graticule: roles.getPropertyValue('--map-graticule'),
  };
}

/** Land and borders from the bundled map, painted as tiles so that Leaflet repeats them across the date line. */
export class OutlineLayer extends GridLayer {
  readonly #palette: OutlinePalette;

  constructor(style: MapStyle) {
    super({ tileSize: TILE_PX, zIndex: 0 });
    this.#palette = paletteFor(style);
  }

  protected override createTile(coords: Coords, done: DoneCallback): HTMLElement {
    const canvas = document.createElement('canvas');
    const density = Math.ceil(devicePixelRatio);
    canvas.width = TILE_PX * density;
    canvas.height = TILE_PX * density;
    void loadWorldOutline().then((rings) => {
      const pen = canvas.getContext('2d', { alpha: false });
      // The tile may have been dropped, or the map closed, while the outline was loading.
      if (!pen || !canvas.isConnected) return;
      pen.scale(density, density);
      paintOutlineTile(pen, coords, rings, this.#palette);
      done(undefined, canvas);
    });
    return canvas;
  }
}
