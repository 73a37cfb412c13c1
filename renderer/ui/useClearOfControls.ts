import { type RefObject, useLayoutEffect } from 'react';
import { watchLayout } from './watchLayout.ts';

const GAP = 8;
/** The title bar's height: its buttons close the window. */
const CEILING = 36;

/** How far the element must rise from its place to cover the fewest marked controls, short of the title bar. */
function riseNeeded(float: HTMLElement): number {
  const { offsetLeft, offsetTop, offsetHeight } = float;
  // What lies behind a dialog is out of use.
  const inUse = [...document.querySelectorAll('[aria-modal="true"]')].at(-1) ?? document;
  const controls = [...inUse.querySelectorAll('[data-clear-of-toasts]')]
    .filter((control) => !float.contains(control))
    .map((control) => control.getBoundingClientRect())
    .filter(({ right }) => right > offsetLeft);
  const coveredFrom = (top: number) =>
    controls.filter((control) => control.bottom > top && control.top < top + offsetHeight + GAP).length;
  const places = controls
    .map((control) => Math.floor(control.top) - GAP - offsetHeight)
    .filter((top) => top >= CEILING && top < offsetTop)
    .sort((a, b) => b - a);
  const best = places.reduce((lower, top) => (coveredFrom(top) < coveredFrom(lower) ? top : lower), offsetTop);
  return offsetTop - best;
}

/**
 * Keeps what floats at the window's bottom right off every element that carries `data-clear-of-toasts`, as all primary
 * buttons do.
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
