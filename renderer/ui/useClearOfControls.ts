import { type RefObject, useLayoutEffect } from 'react';
import { watchLayout } from './watchLayout.ts';

const GAP = 8;

/** How far the element must rise from its place to leave the marked controls free, short of leaving the window. */
function riseNeeded({ offsetLeft, offsetTop, offsetHeight }: HTMLElement): number {
  // What lies behind a dialog is out of use.
  const inUse = [...document.querySelectorAll('[aria-modal="true"]')].at(-1) ?? document;
  const controls = [...inUse.querySelectorAll('[data-clear-of-toasts]')]
    .map((control) => control.getBoundingClientRect())
    .filter(({ right }) => right > offsetLeft)
    .sort((a, b) => b.top - a.top);
  let top = offsetTop;
  for (const control of controls) {
    const above = control.top - GAP - offsetHeight;
    if (control.bottom > top && above < top && above >= 0) top = above;
  }
  return offsetTop - top;
}

/**
 * Keeps what floats at the window's bottom right above every element that carries `data-clear-of-toasts`: screens have
 * their main button in that corner.
 */
export function useClearOfControls(floatRef: RefObject<HTMLElement | null>, active: boolean): void {
  useLayoutEffect(() => {
    const float = floatRef.current;
    if (!float || !active) return;
    const place = () => float.style.setProperty('translate', `0 ${-riseNeeded(float)}px`);
    // Ahead of the next paint, when the page is laid out in any case. Asked for at once, it would be laid out twice.
    const firstFrame = requestAnimationFrame(place);
    const stopWatching = watchLayout(place);
    return () => {
      cancelAnimationFrame(firstFrame);
      stopWatching();
    };
  }, [floatRef, active]);
}
