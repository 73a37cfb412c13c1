interface Coalescer<T> {
  push: (value: T) => void;
  /** Drops the value that is waiting, if any. */
  cancel: () => void;
}

/** Publishes at most once per interval, always the newest value, and no later than one interval after it came. */
export function coalesce<T>(intervalMs: number, publish: (value: T) => void): Coalescer<T> {
  let newest: T;
  let timer: ReturnType<typeof setTimeout> | undefined;
  return {
    push(value) {
      newest = value;
      timer ??= setTimeout(() => {
        timer = undefined;
        publish(newest);
      }, intervalMs);
    },
    cancel() {
      clearTimeout(timer);
      timer = undefined;
    },
  };
}
