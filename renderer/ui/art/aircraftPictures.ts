/*
 * Looks up an aircraft's picture by code in two variants, which differ only in the number given to
 * apronPicture, and upper-cases the code first.
 */
import { apronPicture } from './aircraft/apronPicture.ts';
import { svgPictures } from './svgPictures.ts';

const pictures = svgPictures((code) => apronPicture(code, 0.08));
const thumbnails = svgPictures((code) => apronPicture(code, 0.03));

export function findAircraftImage(code: string): string | null {
  return pictures(code.toUpperCase());
}

export function findAircraftThumb(code: string): string | null {
  return thumbnails(code.toUpperCase());
}
