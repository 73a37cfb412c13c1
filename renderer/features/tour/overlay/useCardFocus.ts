import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';

const focusIsLost = () => document.activeElement === document.body;

/** Gives the ref of the card's forward button, which takes the focus at each step and hands it back at the end. */
export function useCardFocus(stepId: string): RefObject<HTMLButtonElement | null> {
  const forwardRef = useRef<HTMLButtonElement>(null);
  const focused = useRef<{ stepId: string; button: HTMLElement | null } | null>(null);
  const [opener] = useState(() => document.activeElement);

  useEffect(() => {
    const [button, last] = [forwardRef.current, focused.current];
    // Within a step the bar can turn into a bubble: that must not take the focus from a field of the page.
    if (stepId !== last?.stepId || (button !== last.button && focusIsLost())) button?.focus({ preventScroll: true });
    focused.current = { stepId, button };
  });

  const handBack = useEffectEvent(() => {
    if (focusIsLost() && opener instanceof HTMLElement) opener.focus({ preventScroll: true });
  });
  useEffect(() => () => handBack(), []);

  return forwardRef;
}
