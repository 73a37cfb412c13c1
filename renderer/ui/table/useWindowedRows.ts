import { type RefObject, useEffect, useState } from 'react';
import { type RowWindow, rowsInView, rowWindow } from './rowWindow.ts';

interface WindowedList {
  scrollRef: RefObject<HTMLElement | null>;
  listRef: RefObject<HTMLElement | null>;
  count: number;
  /** Pixels from the top of one row to the top of the next; every row must take exactly this. */
  pitch: number;
  overscan?: number;
}

/** Which rows of a long list to draw, measured at most once per display frame. */
export function useWindowedRows({ scrollRef, listRef, count, pitch, overscan = 4 }: WindowedList): RowWindow {
  const [range, setRange] = useState(() => ({ start: 0, end: Math.ceil(window.innerHeight / pitch) + overscan }));
  // Followed as state, since the scrolling element may be drawn later than the hook's caller, or replaced.
  const [scroller, setScroller] = useState<HTMLElement | null>(null);
  useEffect(() => setScroller(scrollRef.current));

  useEffect(() => {
    if (!scroller) return;
    let frame: number | null = null;
    const measure = () => {
      frame = null;
      if (!listRef.current) return;
      const above = scroller.getBoundingClientRect().top - listRef.current.getBoundingClientRect().top;
      const next = rowsInView({ above, viewHeight: scroller.clientHeight, count, pitch, overscan });
      setRange((last) => (last.start === next.start && last.end === next.end ? last : next));
    };
    const requestMeasure = () => {
      frame ??= requestAnimationFrame(measure);
    };
    const resizes = new ResizeObserver(requestMeasure);
    resizes.observe(scroller);
    scroller.addEventListener('scroll', requestMeasure, { passive: true });
    requestMeasure();
    return () => {
      if (frame !== null) cancelAnimationFrame(frame);
      resizes.disconnect();
      scroller.removeEventListener('scroll', requestMeasure);
    };
  }, [scroller, listRef, count, pitch, overscan]);

  return rowWindow(range, count, pitch);
}
