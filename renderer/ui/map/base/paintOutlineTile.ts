import { toDeg } from '#shared/geo/distance.ts';
import { mercatorY, type OutlineRing } from './worldOutline.ts';

export const TILE_PX = 256;

/** Closer in, the coastline is kilometres out and would put airports in the sea, so only ground and grid are drawn. */
const LAST_COAST_ZOOM = 10;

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

export function paintOutlineTile(
  pen: CanvasRenderingContext2D,
  tile: Tile,
  rings: readonly OutlineRing[],
  palette: OutlinePalette,
): void {
  const showsCoast = tile.z <= LAST_COAST_ZOOM;
  pen.fillStyle = showsCoast ? palette.sea : palette.land;
  pen.fillRect(0, 0, TILE_PX, TILE_PX);
  if (showsCoast) {
    traceCountries(pen, tile, rings);
    pen.fillStyle = palette.land;
    pen.fill();
    pen.strokeStyle = palette.line;
    pen.lineWidth = tile.z < 4 ? 0.5 : 0.8;
    pen.lineJoin = 'bevel';
    pen.stroke();
  }
  pen.fillStyle = palette.graticule;
  paintGraticule(pen, tile);
}

function traceCountries(pen: CanvasRenderingContext2D, tile: Tile, rings: readonly OutlineRing[]): void {
  const tiles = 2 ** tile.z;
  pen.beginPath();
  for (const ring of rings) {
    if (ring.bottom * tiles < tile.y || ring.top * tiles > tile.y + 1) continue;
    // A ring that runs past the date line shows up in the neighbouring copy of the world.
    for (const column of [tile.x - tiles, tile.x, tile.x + tiles]) {
      if (ring.right * tiles < column || ring.left * tiles > column + 1) continue;
      traceRing(pen, ring, { ...tile, x: column });
    }
  }
}

/** Leaves out the steps too small to see, and cuts short every stretch that stays on one side of the tile. */
function traceRing(pen: CanvasRenderingContext2D, { points }: OutlineRing, tile: Tile): void {
  const tiles = 2 ** tile.z;
  const closing = points.at(-1);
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
    if (Number.isNaN(lastX)) pen.moveTo(x, y);
    else if (!staysOutside) {
      if (isLastPending) pen.lineTo(lastX, lastY);
      pen.lineTo(x, y);
    }
    isLastPending = staysOutside;
    lastX = x;
    lastY = y;
    lastSides = sides;
  }
}

/** One bit for each side of the tile that the point lies clear beyond. */
function sidesBeyond(x: number, y: number): number {
  return (x < -1 ? 1 : 0) | (x > TILE_PX + 1 ? 2 : 0) | (y < -1 ? 4 : 0) | (y > TILE_PX + 1 ? 8 : 0);
}

function paintGraticule(pen: CanvasRenderingContext2D, tile: Tile): void {
  const tiles = 2 ** tile.z;
  const step = GRATICULE_STEPS_DEG.findLast((degrees) => (degrees / 360) * tiles * TILE_PX >= GRATICULE_MIN_PX) ?? 30;
  const lonAt = (column: number) => (column / tiles - 0.5) * 360;
  const latAt = (row: number) => toDeg(Math.atan(Math.sinh(Math.PI * (1 - (2 * row) / tiles))));

  for (let line = Math.ceil(lonAt(tile.x) / step); line * step < lonAt(tile.x + 1); line++) {
    pen.fillRect(Math.floor((((line * step) / 360 + 0.5) * tiles - tile.x) * TILE_PX), 0, 1, TILE_PX);
  }
  for (let line = Math.ceil(latAt(tile.y + 1) / step); line * step <= latAt(tile.y); line++) {
    pen.fillRect(0, Math.floor((mercatorY(line * step) * tiles - tile.y) * TILE_PX), TILE_PX, 1);
  }
}
