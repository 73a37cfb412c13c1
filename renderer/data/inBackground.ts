/** For a request whose failure the player need not hear of: it is logged, and the page goes on without the answer. */
export function inBackground(request: Promise<unknown>): void {
  request.catch((error) => console.warn('[page] a background request failed:', error));
}
