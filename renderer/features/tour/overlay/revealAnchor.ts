import { watchLayout } from '#renderer/ui/watchLayout.ts';
import { BOTTOM_ROOM } from './bubblePosition.ts';

/** Pixels. */
const TITLE_BAR_HEIGHT = 36;

/** Scrolls to an anchor that lies out of sight or where the tour's card stands. Of a tall one, its head is enough. */
function revealAnchor(element: Element): void {
  const { top, height } = element.getBoundingClientRect();
  const head = innerHeight / 3;
  if (top >= TITLE_BAR_HEIGHT && top + Math.min(height, head) <= innerHeight - BOTTOM_ROOM) return;
  element.scrollIntoView({ block: height < head / 2 ? 'center' : 'start' });
}

/** From the top of the page as laid out, whatever has been scrolled. */
function layoutTop(element: Element | null): number {
  return element instanceof HTMLElement ? element.offsetTop + layoutTop(element.offsetParent) : 0;
}

/** Reveals the anchor, and again whenever the layout moves it; the player may scroll away. Returns the way to stop. */
export function followAnchor(selector: string): () => void {
  let lastPlace = '';
  function follow() {
    const element = document.querySelector(selector);
    const place = element ? [layoutTop(element), element.clientHeight, innerHeight].join() : '';
    if (element && place !== lastPlace) revealAnchor(element);
    lastPlace = place;
  }
  follow();
  return watchLayout(follow);
}
