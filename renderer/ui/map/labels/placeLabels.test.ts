/*
 * Checks on which side of its point each label lands and what becomes of labels crowded together.
 * The first test compares only the signs of the offsets, so changed gaps need not break it.
 */
import { expect, it } from 'vitest';
import { placeLabels } from './placeLabels.ts';

const VIEW = { x: 400, y: 300, width: 800, height: 600 };
const ZOOM_BUTTONS = { x: 26, y: 41, width: 32, height: 62 };
const labelAt = (x: number, y: number) => ({ x, y, width: 60, height: 30 });

it('sets a label above its point, unless the route, a button or the edge of the map is there', () => {
  // The same points serve as labels and as route, so the line starts or ends at each label's own
  // point.
  const sidesOf = (...leg: ReturnType<typeof labelAt>[]) =>
    placeLabels(leg, { view: VIEW, covers: [ZOOM_BUTTONS], line: leg }).map(
      (place) => place && [Math.sign(place.offset.x), Math.sign(place.offset.y)].join(),
    );

  expect(sidesOf(labelAt(200, 300), labelAt(600, 300))).toEqual(['0,-1', '0,-1']);
  expect(sidesOf(labelAt(400, 400), labelAt(420, 200))).toEqual(['0,1', '0,-1']);
  // Above, the first label would centre at 20 - 14 - 15 = -9, outside the view; below, it would
  // cover the route; so it goes beside.
  expect(sidesOf(labelAt(400, 20), labelAt(400, 580))).toEqual(['1,0', '1,0']);
  expect(sidesOf(labelAt(54, 90), labelAt(600, 90))).toEqual(['0,1', '0,-1']);
});

it('keeps the labels of a cluster apart and near their points, and leaves out those that find no room', () => {
  const hubs = Array.from({ length: 14 }, (_, index) => labelAt(400 - 2 * index, 300 + 2 * index));
  const places = placeLabels(hubs, { view: VIEW, covers: [], line: [] });
  const centres = hubs.flatMap(({ x, y }, index) => {
    const offset = places[index]?.offset;
    return offset ? { x: x + offset.x, y: y + offset.y } : [];
  });

  const collisions = centres.flatMap((a, index) =>
    centres.slice(index + 1).filter((b) => Math.abs(a.x - b.x) < 60 && Math.abs(a.y - b.y) < 30),
  );
  expect(collisions).toEqual([]);
  expect(centres.length).toBeGreaterThan(3);
  expect(places).toContain(null);
  const leaders = places.flatMap((place) => (place?.leader ? Math.hypot(place.leader.x, place.leader.y) : []));
  // Math.max of nothing is -Infinity, which would pass the next check without a single leader.
  expect(leaders).not.toEqual([]);
  expect(Math.max(...leaders)).toBeLessThan(40);
});
