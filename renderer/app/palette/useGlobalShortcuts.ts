import { useEffectEvent, useLayoutEffect } from 'react';
import type { Navigate } from '#renderer/data/navigation.ts';
import { createShortcutReader, type Shortcut } from './shortcuts.ts';

function isTyping(): boolean {
  const focused = document.activeElement;
  return focused instanceof HTMLElement && (focused.matches('input, textarea, select') || focused.isContentEditable);
}

export function useGlobalShortcuts({ navigate, openPalette }: { navigate: Navigate; openPalette: () => void }): void {
  const run = useEffectEvent((shortcut: Shortcut) => (shortcut === 'palette' ? openPalette() : navigate(shortcut)));

  // Before the first paint, or a key pressed at the first sight of the page would be lost.
  useLayoutEffect(() => {
    const readShortcut = createShortcutReader();
    function onKeyDown(event: KeyboardEvent) {
      const shortcut = readShortcut(event, isTyping());
      if (shortcut === null) return;
      event.preventDefault();
      // The page under a dialog must not change, and the palette would open beneath it, unseen.
      if (!document.querySelector('[aria-modal="true"]')) run(shortcut);
    }
    window.addEventListener('keydown', onKeyDown);
    return () => window.removeEventListener('keydown', onKeyDown);
  }, []);
}
