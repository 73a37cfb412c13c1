import { useEffect, useMemo, useRef } from 'react';
import { useSettings } from '#renderer/data/settings/SettingsProvider.tsx';
import { readSeenSteps, writeSeenSteps } from './seenSteps.ts';

/**
 * The career's seen list, to which the step on screen is added. Null until the settings have loaded: a list that
 * is merely unknown must not be taken for an empty one and overwritten.
 */
export function useSeenSteps(showingId: string | null): ReadonlySet<string> | null {
  const { data, set } = useSettings();
  const stored = data['tutorial.seen_steps'];
  const seen = useMemo(() => (stored === undefined ? null : readSeenSteps(stored)), [stored]);
  // The stored list lags behind the writes, and each write replaces it whole.
  const written = useRef<string[]>([]);

  useEffect(() => {
    if (seen === null || showingId === null) return;
    const marked = new Set([...seen, ...written.current]);
    if (marked.has(showingId)) return;
    written.current.push(showingId);
    void set('tutorial.seen_steps', writeSeenSteps(marked, showingId));
  }, [seen, showingId, set]);

  return seen;
}
