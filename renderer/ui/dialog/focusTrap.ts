/**
 * Wraps Tab around inside a panel. Each press collects the focusable elements afresh, so controls
 * that appear or become disabled while the dialog is open are accounted for. Between the two ends
 * the browser moves the focus itself.
 */
const FOCUSABLE = [
  'a[href]',
  'button:not(:disabled)',
  'input:not(:disabled)',
  'select:not(:disabled)',
  'textarea:not(:disabled)',
  '[tabindex]',
  '[contenteditable="true"]',
]
  .map((selector) => `${selector}:not([tabindex="-1"])`)
  .join(',');

function focusablesIn(panel: HTMLElement): HTMLElement[] {
  // An element without a box, as under `display: none`, cannot take focus.
  return [...panel.querySelectorAll<HTMLElement>(FOCUSABLE)].filter((element) => element.getClientRects().length > 0);
}

/** Handles a press of Tab so that focus wraps around inside the panel. */
export function keepFocusInside(panel: HTMLElement, event: KeyboardEvent): void {
  const stops = focusablesIn(panel);
  const first = stops[0] ?? panel;
  const last = stops.at(-1) ?? panel;
  const focused = document.activeElement;
  // The panel can hold the focus itself; Shift+Tab from there goes to the last stop.
  const atEdge = event.shiftKey ? focused === first || focused === panel : focused === last;
  if (stops.length > 0 && panel.contains(focused) && !atEdge) return;
  event.preventDefault();
  (event.shiftKey ? last : first).focus();
}
