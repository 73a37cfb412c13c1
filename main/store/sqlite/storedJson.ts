// Stored JSON is read leniently: one unreadable document must not make the rest of its row unreadable.

type OnUnreadable = (error: unknown) => void;

export function readJsonDocument(text: string | null, onUnreadable?: OnUnreadable): unknown {
  if (!text) return null;
  try {
    return JSON.parse(text);
  } catch (error) {
    onUnreadable?.(error);
    return null;
  }
}

/** Anything but a JSON array reads as an empty list. The elements are not inspected. */
export function readJsonList<Element>(text: string | null, onUnreadable?: OnUnreadable): Element[] {
  const value = readJsonDocument(text, onUnreadable);
  return Array.isArray(value) ? value : [];
}

/** Anything but a JSON object reads as null. The members are not inspected. */
export function readJsonObject<Shape = Record<string, unknown>>(
  text: string | null,
  onUnreadable?: OnUnreadable,
): Shape | null {
  const value = readJsonDocument(text, onUnreadable);
  return typeof value === 'object' && !Array.isArray(value) ? (value as Shape | null) : null;
}
