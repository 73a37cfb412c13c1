import type { Repositories } from '../repositories.ts';

/** Spares the player of a new career the tour steps they have seen in another. */
export function markTutorialSeen(repos: Repositories, stepIds: readonly string[]): void {
  if (stepIds.length > 0) repos.settings.set('tutorial.seen_steps', JSON.stringify([...new Set(stepIds)]));
}
