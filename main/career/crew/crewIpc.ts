/*
 * Answers `crew:pool` with the player's standing colleagues; the first request may build them.
 */
import { handle } from '#main/platform/handle.ts';
import type { Repositories } from '#main/store/repositories.ts';
import { crewPoolForPlayer } from './crewPool.ts';

export function registerCrewIpc(repos: Repositories): void {
  handle('crew:pool', [], () => crewPoolForPlayer(repos));
}
