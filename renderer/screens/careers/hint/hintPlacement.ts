import type { AnchorRect } from '#renderer/ui/useAnchorRect.ts';

const CARD_WIDTH = 300;
const CARD_GAP = 12;
const RING_GAP = 3;
const ARROW_REACH = 7;
/** From the card's left edge to the middle of the button. So little, that the sidebar's labels stay free beside it. */
const OVERHANG = 18;

/** Above the button, whose neighbours stay free. In window pixels, but for the arrow, which is placed within the card. */
export function placeHint({ top, left, width, height }: AnchorRect, windowHeight: number) {
  return {
    card: { bottom: windowHeight - top + CARD_GAP, left: left + width / 2 - OVERHANG, width: CARD_WIDTH },
    arrow: { bottom: -ARROW_REACH, left: OVERHANG - ARROW_REACH },
    ring: { top: top - RING_GAP, left: left - RING_GAP, width: width + 2 * RING_GAP, height: height + 2 * RING_GAP },
  };
}
