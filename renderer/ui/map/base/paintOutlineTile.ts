import { mercatorY, type OutlineRing } from './worldOutline.ts';

export const TILE_PX = 256;

/** Closer in, the coastline is kilometres out and would put airports in the sea, so only ground and grid are drawn. */
const LAST_COAST_ZOOM = 10;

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
    pen.lineJoin = 'round';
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
      ring.points.forEach(({ x, y }, index) => {
        pen[index === 0 ? 'moveTo' : 'lineTo']((x * tiles - column) * TILE_PX, (y * tiles - tile.y) * TILE_PX);
      });
    }
  }
}

function paintGraticule(pen: CanvasRenderingContext2D, tile: Tile): void {
  const tiles = 2 ** tile.z;
  const step = GRATICULE_STEPS_DEG.findLast((degrees) => (degrees / 360) * tiles * TILE_PX >= GRATICULE_MIN_PX) ?? 30;
  const lonAt = (column: number) => (column / tiles - 0.5) * 360;
  const latAt = (row: number) => (Math.atan(Math.sinh(Math.PI * (1 - (2 * row) / tiles))) * 180) / Math.PI;

  for (let line = Math.ceil(lonAt(tile.x) / step); line * step < lonAt(tile.x + 1); line++) {
    pen.fillRect(Math.floor((((line * step) / 360 + 0.5) * tiles - tile.x) * TILE_PX), 0, 1, TILE_PX);
  }
  for (let line = Math.ceil(latAt(tile.y + 1) / step); line * step <= latAt(tile.y); line++) {
    pen.fillRect(0, Math.floor((mercatorY(line * step) * tiles - tile.y) * TILE_PX), TILE_PX, 1);
  }
}
