const SCAN_CONCURRENCY = 16;

/** Runs the task on every item, a bounded number at a time, and answers in the order of the items. */
export async function mapLimit<Item, Result>(
  items: readonly Item[],
  task: (item: Item) => Promise<Result>,
): Promise<Result[]> {
  const results: Result[] = [];
  const queue = items.entries();
  const work = async () => {
    for (const [index, item] of queue) results[index] = await task(item);
  };
  await Promise.all(Array.from({ length: SCAN_CONCURRENCY }, work));
  return results;
}
