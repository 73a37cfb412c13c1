import { toDeg } from '#shared/geo/distance.ts';
import { mercatorY, type OutlineRing } from './worldOutline.ts';

export const TILE_PX = 256;

/** Paths are written in whole tenths of a pixel, which are quicker to write and to read than fractions. */
const UNITS_PER_PX = 10;
export const TILE_UNITS = TILE_PX * UNITS_PER_PX;

const LEAST_STEP_PX = 1.5;

const GRATICULE_STEPS_DEG = [30, 15, 10, 5, 2, 1, 0.5, 0.2, 0.1, 0.05, 0.02, 0.01, 0.005, 0.002, 0.001];
const GRATICULE_MIN_PX = 56;

export interface OutlinePalette {
  sea: string;
  land: string;
  line: string;
  graticule: string;
}

interface Tile {
  x: number;
  y: number;
  z: number;
}

/** What lies on a tile's sea, in a square of `TILE_UNITS`, each as the attributes of an SVG path. */
export function outlineTileShapes(
  tile: Tile,
  rings: readonly OutlineRing[],
  palette: OutlinePalette,
): Record<string, string>[] {
  const graticule = { d: traceGraticule(tile), fill: palette.graticule };
  const countries = {
    d: traceCountries(tile, rings),
    fill: palette.land,
    stroke: palette.line,
    'stroke-width': `${units(tile.z < 4 ? 0.5 : 0.8)}`,
    'stroke-linejoin': 'bevel',
  };
  return [countries, graticule];
}

const units = (px: number) => Math.round(px * UNITS_PER_PX);
const at = (x: number, y: number) => `${units(x)} ${units(y)}`;
const box = (x: number, y: number, width: number, height: number) =>
  `M${at(x, y)}h${units(width)}v${units(height)}h${units(-width)}z`;

function traceCountries(tile: Tile, rings: readonly OutlineRing[]): string {
  const tiles = 2 ** tile.z;
  let path = '';
  for (const ring of rings) {
    if (ring.bottom * tiles < tile.y || ring.top * tiles > tile.y + 1) continue;
    // A ring that runs past the date line shows up in the neighbouring copy of the world.
    for (const column of [tile.x - tiles, tile.x, tile.x + tiles]) {
      if (ring.right * tiles < column || ring.left * tiles > column + 1) continue;
      path += traceRing(ring, { ...tile, x: column });
    }
  }
  return path;
}

/** Leaves out the steps too small to see, and cuts short every stretch that stays on one side of the tile. */
function traceRing({ points }: OutlineRing, tile: Tile): string {
  const tiles = 2 ** tile.z;
  const closing = points.at(-1);
  let path = '';
  let lastX = Number.NaN;
  let lastY = Number.NaN;
  let lastSides = 0;
  let isLastPending = false;
  for (const point of points) {
    const x = (point.x * tiles - tile.x) * TILE_PX;
    const y = (point.y * tiles - tile.y) * TILE_PX;
    if (Math.abs(x - lastX) + Math.abs(y - lastY) < LEAST_STEP_PX && point !== closing) continue;
    const sides = sidesBeyond(x, y);
    const staysOutside: boolean = sides !== 0 && sides === lastSides;
    if (Number.isNaN(lastX)) path += `M${at(x, y)}`;
    else if (!staysOutside) {
      if (isLastPending) path += `L${at(lastX, lastY)}`;
      path += `L${at(x, y)}`;
    }
    isLastPending = staysOutside;
    lastX = x;
    lastY = y;
    lastSides = sides;
  }
  return path;
}

/** One bit for each side of the tile that the point lies clear beyond. */
function sidesBeyond(x: number, y: number): number {
  return (x < -1 ? 1 : 0) | (x > TILE_PX + 1 ? 2 : 0) | (y < -1 ? 4 : 0) | (y > TILE_PX + 1 ? 8 : 0);
}

function traceGraticule(tile: Tile): string {
  const tiles = 2 ** tile.z;
  const step = GRATICULE_STEPS_DEG.findLast((degrees) => (degrees / 360) * tiles * TILE_PX >= GRATICULE_MIN_PX) ?? 30;
  const lonAt = (column: number) => (column / tiles - 0.5) * 360;
  const latAt = (row: number) => toDeg(Math.atan(Math.sinh(Math.PI * (1 - (2 * row) / tiles))));

  let path = '';
  for (let line = Math.ceil(lonAt(tile.x) / step); line * step < lonAt(tile.x + 1); line++) {
    path += box(Math.floor((((line * step) / 360 + 0.5) * tiles - tile.x) * TILE_PX), 0, 1, TILE_PX);
  }
  for (let line = Math.ceil(latAt(tile.y + 1) / step); line * step <= latAt(tile.y); line++) {
    path += box(0, Math.floor((mercatorY(line * step) * tiles - tile.y) * TILE_PX), TILE_PX, 1);
  }
  return path;
}
