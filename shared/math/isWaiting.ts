/**
 * Whether a wait of `periodMs` that began at `since` goes on. One that begins further ahead than it lasts was stored
 * while the PC's clock was wrong, and is over.
 */
export function isWaiting(since: number, periodMs: number, now: number): boolean {
  return Math.abs(now - since) < periodMs;
}
