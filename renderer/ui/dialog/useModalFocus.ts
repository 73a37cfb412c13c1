import { type RefObject, useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { keepFocusInside } from './focusTrap.ts';

/** From the lowest to the topmost, which alone reacts to keys. */
const openPanels: HTMLElement[] = [];

/** What had the focus before each panel. */
const openers = new WeakMap<Element, Element | null>();

const ESCAPE = ['Escape'];

/** A dialog may have been opened from another one that has gone: then what opened that one. */
function remainingOpener(opener: Element | null): Element | null {
  if (!opener || opener.isConnected) return opener;
  const panel = opener.closest('[aria-modal="true"]');
  return panel && remainingOpener(openers.get(panel) ?? null);
}

/** For as long as its caller is mounted: holds focus in the panel, answers its closing keys, and gives focus back. */
export function useModalFocus(
  panelRef: RefObject<HTMLElement | null>,
  onClose: (() => void) | null,
  closingKeys: readonly string[] = ESCAPE,
): void {
  // Read while drawing: by the time effects run, a field that focuses itself has already taken focus.
  const [opener] = useState(() => document.activeElement);
  const close = useEffectEvent(() => onClose?.());

  useEffect(() => {
    const panel = panelRef.current;
    if (!panel) return;
    openers.set(panel, opener);
    const topmost = openPanels.at(-1) ?? panel;
    if (!topmost.contains(document.activeElement)) topmost.focus({ preventScroll: true });
    return () => {
      // A dialog that has opened over this one keeps the focus.
      if (document.activeElement !== document.body) return;
      // One that is still open beneath it takes the focus, unless the opener is a control of its own.
      const beneath = openPanels.at(-1) ?? document.body;
      const origin = remainingOpener(opener);
      const back = origin instanceof HTMLElement && beneath.contains(origin) ? origin : beneath;
      back.focus({ preventScroll: true });
    };
  }, [opener, panelRef]);

  // Before the first paint, so that a dialog that can be seen also hears its keys.
  useLayoutEffect(() => {
    const panel = panelRef.current;
    if (!panel) return;
    const foremostAt = panel.dataset.foremost ? -1 : openPanels.findIndex(({ dataset }) => dataset.foremost);
    openPanels.splice(foremostAt < 0 ? openPanels.length : foremostAt, 0, panel);

    const onKeyDown = (event: KeyboardEvent) => {
      if (openPanels.at(-1) !== panel) return;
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
      openPanels.splice(openPanels.lastIndexOf(panel), 1);
    };
  }, [panelRef, closingKeys]);
}
