import { inBackground } from '#renderer/data/inBackground.ts';
import { latestMail } from '#renderer/data/inbox/mailList.ts';
import { loadWorldOutline } from '#renderer/ui/map/base/worldOutline.ts';
import { VIEWS } from '../views.ts';

/** Leaves the machine to the first page until that has its data. */
const HEAD_START_MS = 1000;

async function preload(): Promise<void> {
  const loads = [loadWorldOutline, ...Object.values(VIEWS).flatMap((view) => view.preload ?? [])];
  for (const load of loads) await load();
  const { preloadPortraits } = await import('#renderer/screens/inbox/SenderPortrait.tsx');
  preloadPortraits(latestMail());
}

/** Loads the map, the other pages and the mail's faces one by one, so that no first visit waits. Gives the cancel. */
export function preloadPages(): () => void {
  const timer = setTimeout(() => inBackground(preload()), HEAD_START_MS);
  return () => clearTimeout(timer);
}
