/*
 * Checks the arithmetic of windowed lists: which rows to draw for a scroll position, and the
 * spacers that stand in for the rest.
 */
import { expect, test } from 'vitest';
import { rowsInView, rowWindow } from './rowWindow.ts';

const list = { viewHeight: 600, count: 40, pitch: 60, overscan: 4 };

test('draws the rows in view and a margin, with spacers for the rest', () => {
  // Row 20 is first in view (1250 / 60) and 11 rows fit, so four spare rows each way give 16 to
  // 35.
  expect(rowWindow(rowsInView({ ...list, above: 1250 }), 40, 60)).toEqual({
    start: 16,
    end: 35,
    padTop: 960,
    padBottom: 300,
  });
  expect(rowsInView({ ...list, above: -200 })).toEqual({ start: 0, end: 15 });
});

// For 5 rows the stale 16 to 35 becomes the empty range 5 to 5 under 300 px of padding.
test.each([0, 5, 20])('a window measured before the list shrank to %i rows still spans exactly the list', (count) => {
  const { start, end, padTop, padBottom } = rowWindow({ start: 16, end: 35 }, count, 60);
  expect(end).toBe(count);
  expect(start).toBeLessThanOrEqual(end);
  expect(padTop + (end - start) * 60 + padBottom).toBe(count * 60);
});
