import { type Coords, type DoneCallback, GridLayer, SVG } from 'leaflet';
import type { MapStyle } from '../mapStyle.ts';
import { type OutlinePalette, outlineTileShapes, TILE_PX, TILE_UNITS } from './outlineTile.ts';
import { loadWorldOutline, type OutlineRing } from './worldOutline.ts';

function paletteFor(style: MapStyle): OutlinePalette {
  const roles = getComputedStyle(document.documentElement);
  return {
    sea: roles.getPropertyValue(`--${style}-sea`),
    land: roles.getPropertyValue(`--${style}-land`),
    line: roles.getPropertyValue(`--${style}-line`),
    graticule: roles.getPropertyValue('--map-graticule'),
  };
}

function svgElement(name: string, attributes: Record<string, string>): SVGElement {
  const element = SVG.create(name);
  for (const [attribute, value] of Object.entries(attributes)) element.setAttribute(attribute, value);
  return element;
}

/**
 * Land and borders from the bundled map, drawn as tiles so that Leaflet repeats them across the date line. They are SVG
 * because, without a graphics card, the page's thread copies every canvas again for every frame.
 */
export class OutlineLayer extends GridLayer {
  readonly #palette: OutlinePalette;
  /** Far out, one view holds the same tile in several copies of the world. */
  readonly #justDrawn = new Map<string, SVGElement>();

  constructor(style: MapStyle) {
    super({ tileSize: TILE_PX, zIndex: 0 });
    this.#palette = paletteFor(style);
    this.on('load', () => this.#justDrawn.clear());
  }

  protected override createTile(coords: Coords, done: DoneCallback): HTMLElement {
    const tile = document.createElement('div');
    // Opaque, and scaled as a finished image: between two zoom levels it would otherwise blur and show its edges.
    Object.assign(tile.style, { background: this.#palette.sea, willChange: 'transform' });
    void loadWorldOutline().then((rings) => {
      // The tile may have been dropped, or the map closed, while the outline was loading.
      if (!tile.isConnected) return;
      tile.append(this.#pictureOf(coords, rings));
      done(undefined, tile);
    });
    return tile;
  }

  #pictureOf(coords: Coords, rings: readonly OutlineRing[]): Node {
    const key = `${coords.z}/${coords.x}/${coords.y}`;
    const twin = this.#justDrawn.get(key);
    if (twin) return twin.cloneNode(true);
    const picture = svgElement('svg', { viewBox: `0 0 ${TILE_UNITS} ${TILE_UNITS}`, 'aria-hidden': 'true' });
    picture.append(...outlineTileShapes(coords, rings, this.#palette).map((shape) => svgElement('path', shape)));
    this.#justDrawn.set(key, picture);
    return picture;
  }
}
