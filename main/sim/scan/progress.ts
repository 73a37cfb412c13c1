import type { ScanProgress } from '#shared/sim/aircraftScan.ts';
import { mapLimit } from './mapLimit.ts';

const PROGRESS_INTERVAL_MS = 80;

export type OnProgress = (progress: ScanProgress) => void;

/** `mapLimit`, reporting at the start and after every item. */
export function mapWithProgress<Item, Result>(
  items: readonly Item[],
  task: (item: Item) => Promise<Result>,
  onProgress?: OnProgress,
): Promise<Result[]> {
  let scanned = 0;
  onProgress?.({ scanned, total: items.length });
  return mapLimit(items, async (item) => {
    const result = await task(item);
    scanned++;
    onProgress?.({ scanned, total: items.length });
    return result;
  });
}

/** Thins the reports of one scan out; the first and the final one always go through. */
export function progressReporter(send: OnProgress): OnProgress {
  let lastSentAt = Number.NEGATIVE_INFINITY;
  return (progress) => {
    const now = Date.now();
    if (progress.scanned < progress.total && now - lastSentAt < PROGRESS_INTERVAL_MS) return;
    lastSentAt = now;
    send(progress);
  };
}
