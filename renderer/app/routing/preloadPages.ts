import { inBackground } from '#renderer/data/inBackground.ts';
import { loadWorldOutline } from '#renderer/ui/map/base/worldOutline.ts';
import { VIEWS } from '../views.ts';

/** Leaves the machine to the first page until that has its data. */
const HEAD_START_MS = 1000;

async function preload(): Promise<void> {
  const loads = [loadWorldOutline, ...Object.values(VIEWS).flatMap((view) => view.preload ?? [])];
  for (const load of loads) await load();
}

/** Fetches the map and the code of the other pages one by one, so that no first visit waits for them. Gives the cancel. */
export function preloadPages(): () => void {
  const timer = setTimeout(() => inBackground(preload()), HEAD_START_MS);
  return () => clearTimeout(timer);
}
