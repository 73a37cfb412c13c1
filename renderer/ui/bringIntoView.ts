/** For the `ref` of what appears in answer to the player, and may do so out of sight. */
export function bringIntoView(element: Element | null): void {
  element?.scrollIntoView({ block: 'nearest' });
}
