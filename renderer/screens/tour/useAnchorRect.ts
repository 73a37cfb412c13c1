import { useLayoutEffect, useState } from 'react';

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

/** Calls back, at most once a frame, after anything that can move an element. Returns the way to stop. */
function watchLayout(onFrame: () => void): () => void {
  let frame = 0;
  const schedule = () => {
    cancelAnimationFrame(frame);
    frame = requestAnimationFrame(onFrame);
  };
  const listening = new AbortController();
  // A page slides into place as it opens, so its anchors settle only when that animation ends.
  for (const event of ['resize', 'scroll', 'animationend']) {
    window.addEventListener(event, schedule, { capture: true, passive: true, signal: listening.signal });
  }
  const sizes = new ResizeObserver(schedule);
  sizes.observe(document.body);
  const elements = new MutationObserver(schedule);
  elements.observe(document.body, { childList: true, subtree: true });

  return () => {
    cancelAnimationFrame(frame);
    listening.abort();
    sizes.disconnect();
    elements.disconnect();
  };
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
