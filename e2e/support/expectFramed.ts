/*
 * Measures each label in the page, in turn, against the box of its section and those of the
 * controls around it, and polls until the label is clear.
 */
import { expect, type Locator } from '@playwright/test';

/** Waits until the map shows each label whole, with nothing of the map's own lying over it. */
export async function expectFramed(map: Locator, labels: string[]): Promise<void> {
  for (const text of labels) {
    const isClear = () =>
      map.getByText(text, { exact: true }).evaluate((label) => {
        const view = label.closest('section');
        // Controls may lie beside the section, so they are sought in the marked frame or else in
        // the section's parent.
        const frame = view?.closest('[data-map-frame]') ?? view?.parentElement;
        if (!view || !frame || !label.checkVisibility({ visibilityProperty: true })) return false;
        const { left, right, top, bottom } = label.getBoundingClientRect();
        const edge = view.getBoundingClientRect();
        // Touching is not covering: a button that ends at 100 leaves a label starting at 100
        // clear.
        const isCovered = [...frame.querySelectorAll('button, a, dl')]
          .map((cover) => cover.getBoundingClientRect())
          .some((cover) => cover.left < right && cover.right > left && cover.top < bottom && cover.bottom > top);
        return !isCovered && left >= edge.left && right <= edge.right && top >= edge.top && bottom <= edge.bottom;
      });
    await expect.poll(isClear, `${text} is in plain view`).toBe(true);
  }
}
