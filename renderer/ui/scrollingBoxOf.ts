/** The nearest box around the element that scrolls when its content is too tall. */
export function scrollingBoxOf({ parentElement: box }: Element): HTMLElement | null {
  return box === null || getComputedStyle(box).overflowY === 'auto' ? box : scrollingBoxOf(box);
}
