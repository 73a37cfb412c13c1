/** Those who ask in the same instant, as the listeners to one push do, get one request between them. */
export function sharedRequest<T>(request: () => Promise<T>): () => Promise<T> {
  let current: Promise<T> | null = null;
  return () => {
    if (current) return current;
    current = request();
    queueMicrotask(() => {
      current = null;
    });
    return current;
  };
}
