// Stored JSON is read leniently: one unreadable document must not make the rest of its row unreadable.

type OnUnreadable = (error: unknown) => void;
type HasShape = (value: unknown) => boolean;

export function readJsonDocument(text: string | null, onUnreadable?: OnUnreadable): unknown {
  if (!text) return null;
  try {
    return JSON.parse(text);
  } catch (error) {
    onUnreadable?.(error);
    return null;
  }
}

/** Anything but a JSON array reads as an empty list, and an element without the right shape is left out. */
export function readJsonList<Element>(text: string | null, hasShape: HasShape, onUnreadable?: OnUnreadable): Element[] {
  const value = readJsonDocument(text, onUnreadable);
  return Array.isArray(value) ? value.filter(hasShape) : [];
}

/** Anything but a JSON object of the right shape reads as null. */
export function readJsonObject<Shape = Record<string, unknown>>(
  text: string | null,
  hasShape: HasShape = () => true,
  onUnreadable?: OnUnreadable,
): Shape | null {
  const value = readJsonDocument(text, onUnreadable);
  return typeof value === 'object' && !Array.isArray(value) && hasShape(value) ? (value as Shape | null) : null;
}
