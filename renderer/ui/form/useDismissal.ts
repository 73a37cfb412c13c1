import { type RefObject, useEffect, useEffectEvent } from 'react';

/** While a menu is open, reports Escape and a press outside its root. */
export function useDismissal(open: boolean, rootRef: RefObject<HTMLElement | null>, onDismiss: () => void): void {
  const dismiss = useEffectEvent(onDismiss);
  useEffect(() => {
    if (!open) return;
    const onMouseDown = ({ target }: MouseEvent) => {
      if (target instanceof Node && !rootRef.current?.contains(target)) dismiss();
    };
    const onKeyDown = (event: KeyboardEvent) => {
      if (event.key !== 'Escape') return;
      // Taken first and marked as answered, so that a dialog around the menu stays open.
      event.preventDefault();
      dismiss();
    };
    const listening = new AbortController();
    document.addEventListener('mousedown', onMouseDown, { capture: true, signal: listening.signal });
    document.addEventListener('keydown', onKeyDown, { capture: true, signal: listening.signal });
    return () => listening.abort();
  }, [open, rootRef]);
}
