import { type RefObject, useEffect, useEffectEvent, useId, useLayoutEffect, useState } from 'react';
import { keepFocusInside } from './focusTrap.ts';

/** In the order of opening; only the last reacts to keys. */
const openModals: string[] = [];

const ESCAPE = ['Escape'];

/** For as long as its caller is mounted: holds focus in the panel, answers its closing keys, and gives focus back. */
export function useModalFocus(
  panelRef: RefObject<HTMLElement | null>,
  onClose: (() => void) | null,
  closingKeys: readonly string[] = ESCAPE,
): void {
  const id = useId();
  // Read while drawing: by the time effects run, a field that focuses itself has already taken focus.
  const [opener] = useState(() => document.activeElement);
  const close = useEffectEvent(() => onClose?.());

  useEffect(() => {
    const panel = panelRef.current;
    if (!panel) return;
    if (!panel.contains(document.activeElement)) panel.focus({ preventScroll: true });
    return () => {
      // A dialog that has opened over this one keeps the focus.
      const focusIsLost = document.activeElement === document.body;
      if (focusIsLost && opener instanceof HTMLElement && opener.isConnected) opener.focus({ preventScroll: true });
    };
  }, [opener, panelRef]);

  // Before the first paint, so that a dialog that can be seen also hears its keys.
  useLayoutEffect(() => {
    const panel = panelRef.current;
    if (!panel) return;
    openModals.push(id);

    const onKeyDown = (event: KeyboardEvent) => {
      if (openModals.at(-1) !== id) return;
      if (event.key === 'Tab') keepFocusInside(panel, event);
      // A prevented key was answered already, by a menu or by the dialog that lay above this one.
      if (!closingKeys.includes(event.key) || event.defaultPrevented) return;
      event.preventDefault();
      // Held down, a key closes one dialog, and not the next one beneath it.
      if (!event.repeat) close();
    };
    document.addEventListener('keydown', onKeyDown);

    return () => {
      document.removeEventListener('keydown', onKeyDown);
      openModals.splice(openModals.lastIndexOf(id), 1);
    };
  }, [id, panelRef, closingKeys]);
}
