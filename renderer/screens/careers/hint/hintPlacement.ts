import type { AnchorRect } from '#renderer/ui/useAnchorRect.ts';

const CARD_WIDTH = 300;
const RING_GAP = 3;
const ARROW_REACH = 7;

/** In window pixels, but for the arrow, which is placed within the card. */
export function placeHint({ top, left, width, height }: AnchorRect, windowHeight: number) {
  const centre = top + height / 2;
  const cardTop = Math.max(16, Math.min(centre - 40, windowHeight - 200));
  return {
    card: { top: cardTop, left: left + width + 18, width: CARD_WIDTH },
    arrow: { top: centre - cardTop - ARROW_REACH, left: -ARROW_REACH },
    ring: { top: top - RING_GAP, left: left - RING_GAP, width: width + 2 * RING_GAP, height: height + 2 * RING_GAP },
  };
}
