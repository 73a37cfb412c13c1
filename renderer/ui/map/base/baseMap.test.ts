/*
 * Checks the base map's tile addresses, outline geometry and choice of landmarks as plain data,
 * with no Leaflet map. The outline tests read the real bundled countries, parsed once and shared
 * through the promise that the loader keeps. The landmark test uses made-up pixel positions.
 */
import { expect, test } from 'vitest';
import type { Airport } from '#shared/geo/airport.ts';
import { basemapTiles } from './basemapTiles.ts';
import { outlineTileShapes } from './outlineTile.ts';
import { pickLandmarks } from './pickLandmarks.ts';
import { loadWorldOutline, mercatorY } from './worldOutline.ts';

test('tiles are asked for only with a key, which is encoded', () => {
  // Passed explicitly, because an omitted key falls back to the build's own.
  expect(basemapTiles('map', '')).toBeNull();
  expect(basemapTiles('satellite', 'a&b')?.url).toMatch(/^https:.*\/tile\/\{z\}\/\{y\}\/\{x\}\?token=a%26b$/);
});

test('no coast of the outline map leaps across the world at the date line', async () => {
  const rings = await loadWorldOutline();
  const steps = rings.flatMap(({ points }) =>
    // Antarctica is closed along the pole, below the visible world.
    points.filter(({ y }) => y <= 1).map(({ x }, index, visible) => Math.abs(x - (visible[index - 1]?.x ?? x))),
  );
  expect(rings.length).toBeGreaterThan(1000);
  // Negated so that a NaN step fails too.
  expect(steps.filter((step) => !(step < 0.1))).toEqual([]);
});

test.each([12, 16])('at zoom %i there is land in Kansas and none between Oahu and Molokai', async (z) => {
  const rings = await loadWorldOutline();
  const hasLand = (lat: number, lon: number) => {
    const tile = { x: Math.floor((lon / 360 + 0.5) * 2 ** z), y: Math.floor(mercatorY(lat) * 2 ** z), z };
    const shapes = outlineTileShapes(tile, rings, { sea: 'sea', land: 'land', line: 'line', graticule: 'grid' });
    // A ring whose box overlaps the tile writes its M regardless; an L means a segment was kept.
    return shapes.some(({ fill, d }) => fill === 'land' && d?.includes('L'));
  };
  expect([hasLand(38, -98), hasLand(21.15, -157.5)]).toEqual([true, false]);
});

test('landmarks are the larger airports, each town once and none on top of another or of a labelled one', () => {
  const at = (x: number, icao: string, city: string, type: Airport['type']) => ({
    airport: { icao, city, type },
    x,
    y: 0,
  });
  const sightings = [
    at(0, 'KAAO', 'Andover', 'small'),
    at(50, 'KICT', 'Wichita', 'large'),
    at(300, 'KIAB', 'Wichita, Kansas', 'medium'),
    at(600, 'KHUT', 'Hutchinson', 'small'),
    at(900, 'KXXX', 'Gone', 'closed'),
  ];
  const picked = (labelled?: string[], enough?: number) =>
    pickLandmarks(sightings, labelled, enough).map(({ icao }) => icao);
  // KAAO is 50 px from KICT, within the 130 kept clear; KIAB shortens to the same Wichita.
  expect(picked()).toEqual(['KICT', 'KHUT']);
  // KAAO's plate crowds out KICT, which leaves the name Wichita free for KIAB.
  expect(picked(['KAAO'])).toEqual(['KIAB', 'KHUT']);
  expect(picked(['KICT'])).toEqual(['KHUT']);
  // The limit is tested between sizes, so one large airport ends the search.
  expect(picked([], 1)).toEqual(['KICT']);
});
