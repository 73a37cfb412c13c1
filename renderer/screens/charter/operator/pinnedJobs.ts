import type { Pilot } from '#shared/pilot/pilot.ts';

const STORAGE_PREFIX = 'charter:pins:';

type PinStorage = Pick<Storage, 'getItem' | 'setItem' | 'removeItem'>;

/** The creation time tells apart careers whose pilots have the same id. */
export function pilotPinKey({ id, createdAt }: Pick<Pilot, 'id' | 'createdAt'>): string {
  return `${id}-${createdAt}`;
}

function storageKey(pinKey: string): string {
  return STORAGE_PREFIX + pinKey;
}

/** Pins stored under the pilot's id alone go to the first career that asks. */
function adoptLegacyPins(storage: PinStorage, pinKey: string): void {
  const legacyKey = storageKey(pinKey.replace(/-.*/, ''));
  const legacyPins = storage.getItem(legacyKey);
  if (storage.getItem(storageKey(pinKey)) !== null || legacyPins === null) return;
  storage.setItem(storageKey(pinKey), legacyPins);
  storage.removeItem(legacyKey);
}

export function loadPinned(storage: PinStorage, pinKey: string): ReadonlySet<string> {
  try {
    adoptLegacyPins(storage, pinKey);
    const stored: unknown = JSON.parse(storage.getItem(storageKey(pinKey)) ?? '[]');
    return new Set(Array.isArray(stored) ? stored.filter((id) => typeof id === 'string') : []);
  } catch {
    // Pins are a convenience: the board opens without them when they cannot be read.
    return new Set();
  }
}

export function savePinned(storage: PinStorage, pinKey: string, pinned: ReadonlySet<string>): void {
  try {
    storage.setItem(storageKey(pinKey), JSON.stringify([...pinned]));
  } catch (error) {
    console.warn('[charter] could not store the pinned jobs:', error);
  }
}
