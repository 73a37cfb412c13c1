import { indexByCode } from './indexByCode.ts';

const full = indexByCode(
  import.meta.glob<string>('../../../src/assets/aircraft/*.{jpg,svg}', { eager: true, import: 'default' }),
);
const thumbs = indexByCode(
  import.meta.glob<string>('../../../src/assets/aircraft/thumbs/*.{jpg,svg}', { eager: true, import: 'default' }),
);

export function findAircraftImage(code: string): string | null {
  return full.get(code.toUpperCase()) ?? null;
}

export function findAircraftThumb(code: string): string | null {
  return thumbs.get(code.toUpperCase()) ?? findAircraftImage(code);
}
