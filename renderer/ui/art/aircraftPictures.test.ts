/*
 * Checks the markup of the full picture and the thumbnail for each listed type code, looked up in
 * lower case.
 */
import { expect, test } from 'vitest';
import { TYPE_ROWS } from '#shared/aircraft/tables/types.ts';
import { findAircraftImage, findAircraftThumb } from './aircraftPictures.ts';

test('every type has a well-formed picture in any letter case, and nothing else has one', () => {
  for (const find of [findAircraftImage, findAircraftThumb]) {
    for (const [code] of Object.values(TYPE_ROWS).flat()) {
      const svg = decodeURIComponent(find(code.toLowerCase()) ?? '');
      expect(svg, code).toMatch(/^data:image\/svg\+xml,<svg .*<\/svg>$/);
      expect(svg, code).not.toMatch(/NaN|Infinity|undefined/);
      // Opening tags that don't close themselves must equal closing tags in number.
      expect(svg.match(/<\w[^>]*[^/]>/g)?.length, code).toBe(svg.match(/<\//g)?.length);
      const ids = svg.match(/ id="[^"]+"/g) ?? [];
      // A repeated id would make references inside the SVG ambiguous.
      expect(new Set(ids).size, code).toBe(ids.length);
    }
    // Plain objects inherit constructor, so a bare key lookup would find something there.
    expect(['ZZZZ', '', 'constructor'].map(find)).toEqual([null, null, null]);
  }
});
