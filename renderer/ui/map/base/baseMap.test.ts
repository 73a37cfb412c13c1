import { expect, test } from 'vitest';
import { basemapTiles } from './basemapTiles.ts';
import { loadWorldOutline } from './worldOutline.ts';

test('tiles are asked for only with a key, which is encoded', () => {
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
  expect(steps.filter((step) => !(step < 0.1))).toEqual([]);
});
