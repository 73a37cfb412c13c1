import { BOTTOM_ROOM } from './bubblePosition.ts';

/** Pixels. */
const TITLE_BAR_HEIGHT = 36;

/** Scrolls to an anchor that lies out of sight or where the tour's card stands. Of a tall one, its head is enough. */
export function revealAnchor(selector: string): void {
  const element = document.querySelector(selector);
  if (!element) return;
  const { top, height } = element.getBoundingClientRect();
  const head = innerHeight / 3;
  if (top >= TITLE_BAR_HEIGHT && top + Math.min(height, head) <= innerHeight - BOTTOM_ROOM) return;
  element.scrollIntoView({ block: height < head / 2 ? 'center' : 'start' });
}
