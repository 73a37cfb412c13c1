/** A new set with the item added at the end, or removed when it was there. */
export function withToggled<T>(items: Iterable<T>, item: T): Set<T> {
  const next = new Set(items);
  if (!next.delete(item)) next.add(item);
  return next;
}
