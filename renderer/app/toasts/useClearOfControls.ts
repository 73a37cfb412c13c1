import { type RefObject, useLayoutEffect } from 'react';
import { watchLayout } from '#renderer/ui/watchLayout.ts';

const GAP = 8;

/** How far the stack must rise from its corner to leave the marked controls free, short of leaving the window. */
function riseNeeded(stack: HTMLElement): number {
  const { offsetLeft, offsetTop, offsetHeight } = stack;
  const controls = [...document.querySelectorAll('[data-clear-of-toasts]')]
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

/** Keeps the stack above every element that carries `data-clear-of-toasts`: screens keep their main button in its corner. */
export function useClearOfControls(stackRef: RefObject<HTMLElement | null>, active: boolean): void {
  useLayoutEffect(() => {
    const stack = stackRef.current;
    if (!stack || !active) return;
    const place = () => stack.style.setProperty('translate', `0 ${-riseNeeded(stack)}px`);
    place();
    return watchLayout(place);
  }, [stackRef, active]);
}
