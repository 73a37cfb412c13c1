/*
 * Places the bubble next to its anchor, then pulls it back from the window's edges.
 */
import type { AnchorRect } from '#renderer/ui/useAnchorRect.ts';
import type { BubblePlace } from '../steps/tutorialStep.ts';

export const BUBBLE_WIDTH = 520;
const EDGE_GAP = 16;
/** The least room kept between the bubble's top edge and the bottom of the window. */
export const BOTTOM_ROOM = 220;

export function bubblePosition(
  rect: AnchorRect,
  place: BubblePlace,
  viewport: Pick<Window, 'innerWidth' | 'innerHeight'> = window,
): { left: number; top: number } {
  const maxLeft = viewport.innerWidth - BUBBLE_WIDTH - EDGE_GAP;
  const maxTop = viewport.innerHeight - BOTTOM_ROOM;
  if (place === 'right') {
    return {
      left: Math.min(rect.left + rect.width + 24, maxLeft),
      top: Math.max(Math.min(rect.top - 16, maxTop), EDGE_GAP),
    };
  }
  // The outer `Math.max` lets the left gap win: an anchor at 0, 100 wide, would centre the bubble
  // at -210, so it goes to 16.
  return {
    left: Math.max(Math.min(rect.left + (rect.width - BUBBLE_WIDTH) / 2, maxLeft), EDGE_GAP),
    top: Math.min(rect.top + rect.height + 22, maxTop),
  };
}
