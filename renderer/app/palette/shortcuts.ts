import type { ViewId } from '#shared/navigation.ts';

type KeyPress = Pick<KeyboardEvent, 'key' | 'ctrlKey' | 'metaKey' | 'altKey' | 'shiftKey'>;

export type Shortcut = 'palette' | ViewId;

/** How long a pressed "g" waits for its letter. */
const LEADER_TTL_MS = 1500;

const G_KEY_MAP: Record<string, ViewId> = {
  d: 'dashboard',
  f: 'flights',
  c: 'career',
  l: 'logbook',
  v: 'live-flight',
  t: 'training',
  o: 'contracts',
  a: 'airports',
  r: 'airlines',
  x: 'fleet',
  m: 'finance',
  h: 'help',
  s: 'settings',
  k: 'aircraft',
  p: 'careers',
};

/** Makes the function that is fed every key press and answers with the shortcut that it completes, if any. */
export function createShortcutReader(): (press: KeyPress, typing: boolean) => Shortcut | null {
  let leaderAt: number | null = null;

  return ({ key, ctrlKey, metaKey, altKey, shiftKey }, typing) => {
    const letter = key.toLowerCase();
    const isPaletteChord = (ctrlKey || metaKey) && letter === 'k';
    if (typing && !isPaletteChord) return null;

    const followsLeader = leaderAt !== null && Date.now() - leaderAt < LEADER_TTL_MS;
    leaderAt = null;
    if (isPaletteChord) return 'palette';
    if (ctrlKey || metaKey || altKey) return null;
    if (key === '?') return 'palette';
    if (followsLeader) return G_KEY_MAP[letter] ?? null;
    if (key === 'g' && !shiftKey) leaderAt = Date.now();
    return null;
  };
}
