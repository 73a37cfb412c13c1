import type { WheelEvent } from 'react';
import { isShortWindow } from '../isShortWindow.ts';
import { scrollingBoxOf } from '../scrollingBoxOf.ts';

function canScrollPast(element: Element): boolean {
  const box = scrollingBoxOf(element);
  return box !== null && (box.scrollHeight > box.clientHeight || canScrollPast(box));
}

/**
 * For the box around a map, while capturing. In a low window a map can fill the view, and the page could not be
 * scrolled past it: there the wheel zooms only once the map has been clicked. A pinch, which holds Ctrl, always does.
 */
export function yieldWheel(event: WheelEvent<Element>): void {
  const box = event.currentTarget;
  const meantForMap = event.ctrlKey || box.matches(':focus-within');
  if (!meantForMap && isShortWindow() && canScrollPast(box)) event.stopPropagation();
}
