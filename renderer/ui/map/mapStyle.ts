/*
 * Keeps a map style in React state and mirrors it to localStorage; if storage fails, the choice
 * still works until the component goes.
 */
import { useEffect, useState } from 'react';

export type MapStyle = 'map' | 'satellite';

function storedStyle(storageKey: string): MapStyle | null {
  try {
    const stored = localStorage.getItem(storageKey);
    // Other text under the key counts as nothing stored, so the default applies.
    return stored === 'map' || stored === 'satellite' ? stored : null;
  } catch (error) {
    console.warn(`[renderer] could not read ${storageKey}:`, error);
    return null;
  }
}

/** One map's style, remembered as bare text under a key of its own. */
export function useMapStylePref(
  storageKey: string,
  defaultStyle: MapStyle = 'satellite',
): [MapStyle, (style: MapStyle) => void] {
  const [style, setStyle] = useState(() => storedStyle(storageKey) ?? defaultStyle);
  // Runs after the first drawing too, so an unchosen default is also stored.
  useEffect(() => {
    try {
      localStorage.setItem(storageKey, style);
    } catch (error) {
      console.warn(`[renderer] could not store ${storageKey}:`, error);
    }
  }, [storageKey, style]);
  return [style, setStyle];
}
