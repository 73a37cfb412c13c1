import { expect, it } from 'vitest';
import { placeLabels } from './placeLabels.ts';

const VIEW = { x: 400, y: 300, width: 800, height: 600 };
const labelAt = (x: number, y: number) => ({ x, y, width: 60, height: 30 });

it('sets a label above its point, unless the route or the edge of the map is there', () => {
  const sidesOf = (...leg: ReturnType<typeof labelAt>[]) =>
    placeLabels(leg, leg, VIEW).map(({ offset }) => [Math.sign(offset.x), Math.sign(offset.y)].join());

  expect(sidesOf(labelAt(200, 300), labelAt(600, 300))).toEqual(['0,-1', '0,-1']);
  expect(sidesOf(labelAt(400, 400), labelAt(420, 200))).toEqual(['0,1', '0,-1']);
  expect(sidesOf(labelAt(400, 20), labelAt(400, 580))).toEqual(['1,0', '1,0']);
});

it('keeps the labels of a cluster apart, with a leader to those that stand off', () => {
  const hubs = [0, 2, 4, 9, 12, 15, 22, 26, 30].map((step) => labelAt(400 - step, 300 + step));
  const places = placeLabels(hubs, [], VIEW);
  const centres = hubs.map(({ x, y }, index) => {
    const offset = places[index]?.offset ?? { x: 0, y: 0 };
    return { x: x + offset.x, y: y + offset.y };
  });

  const collisions = centres.flatMap((a, index) =>
    centres.slice(index + 1).filter((b) => Math.abs(a.x - b.x) < 60 && Math.abs(a.y - b.y) < 30),
  );
  expect(collisions).toEqual([]);
  expect(places.some(({ leader }) => leader !== null)).toBe(true);
});
