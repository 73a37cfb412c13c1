import { useLayoutEffect, useState } from 'react';
import { watchLayout } from './watchLayout.ts';

/** Window pixels. */
export interface AnchorRect {
  top: number;
  left: number;
  width: number;
  height: number;
}

function measure(selector: string): AnchorRect[] {
  const box = document.querySelector(selector)?.getBoundingClientRect();
  if (!box || (box.width === 0 && box.height === 0)) return [];
  return [{ top: box.top, left: box.left, width: box.width, height: box.height }];
}

function measureAll(key: string): AnchorRect[] {
  return key === '' ? [] : key.split('|').flatMap(measure);
}

function sameRect(a: AnchorRect, b: AnchorRect | undefined): boolean {
  return a.top === b?.top && a.left === b.left && a.width === b.width && a.height === b.height;
}

/** Follows the rectangles of the selectors' elements, in order, leaving out those that are missing or hidden. */
export function useAnchorRect(selectors: readonly string[]): readonly AnchorRect[] {
  const key = selectors.join('|');
  const [measured, setMeasured] = useState(() => ({ key, rects: measureAll(key) }));
  // Measured at once: a drawing with no rectangles between two steps would take the bubble down, and the focus with it.
  if (measured.key !== key) setMeasured({ key, rects: measureAll(key) });

  useLayoutEffect(() => {
    if (key === '') return;
    const update = () => {
      const rects = measureAll(key);
      setMeasured((old) =>
        rects.length === old.rects.length && rects.every((rect, index) => sameRect(rect, old.rects[index]))
          ? old
          : { key, rects },
      );
    };
    update();
    return watchLayout(update);
  }, [key]);

  return measured.rects;
}
