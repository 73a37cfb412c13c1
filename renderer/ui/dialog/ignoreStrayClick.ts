import type { MouseEvent } from 'react';

let firstClickIn: Element | null = null;

/**
 * For a dialog's outermost element, while capturing. When the first half of a double click opens a dialog, or closes
 * the one in front of it, the second half lands on whatever is there now: the backdrop, or a button that pays.
 */
export function ignoreStrayClick(event: MouseEvent<Element>): void {
  const { currentTarget: dialog, target, detail: clicks } = event;
  // React also hands over the clicks of a dialog that this one drew.
  if (!(target instanceof Node && dialog.contains(target))) return;
  if (clicks < 2) firstClickIn = dialog;
  else if (firstClickIn !== dialog) {
    event.preventDefault();
    event.stopPropagation();
  }
}
