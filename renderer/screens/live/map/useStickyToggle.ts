/*
 * Holds a boolean in component state and mirrors it to localStorage. The stored text seeds the
 * state on mount, and an effect writes it back; if storage throws, the switch still works in
 * memory while mounted.
 */
import { useEffect, useState } from 'react';

function storedToggle(storageKey: string): boolean | null {
  try {
    const stored = localStorage.getItem(storageKey);
    // Null means nothing is stored and lets the fallback apply; a stored text other than "on"
    // counts as off.
    return stored === null ? null : stored === 'on';
  } catch (error) {
    console.warn(`[renderer] could not read ${storageKey}:`, error);
    return null;
  }
}

/** A switch remembered as the bare text "on" or "off". */
export function useStickyToggle(storageKey: string, fallback = false): [boolean, (on: boolean) => void] {
  const [on, setOn] = useState(() => storedToggle(storageKey) ?? fallback);
  useEffect(() => {
    try {
      localStorage.setItem(storageKey, on ? 'on' : 'off');
    } catch (error) {
      console.warn(`[renderer] could not store ${storageKey}:`, error);
    }
  }, [storageKey, on]);
  return [on, setOn];
}
