/*
 * Makes reading and refreshing of both boards available as request channels, each passing straight
 * on to its board's function.
 */
import { z } from 'zod';
import { handle } from '#main/platform/handle.ts';
import type { Repositories } from '#main/store/repositories.ts';
import { getByoCharterContracts, refreshByoCharterContracts } from './byoBoard.ts';
import { getCharterContracts, refreshCharterContracts } from './charterBoard.ts';

/**
 * May be left out by the caller; the refresh handlers then go on with an empty list, so no job is
 * spared as pinned.
 */
const pinnedIds = z.array(z.string()).optional();

export function registerContractsIpc(repos: Repositories): void {
  handle('contracts:list-charter', [], () => getCharterContracts(repos));
  handle('contracts:refresh-charter', [pinnedIds], (pinned) => refreshCharterContracts(repos, pinned ?? []));
  handle('contracts:list-byo-charter', [], () => getByoCharterContracts(repos));
  handle('contracts:refresh-byo-charter', [pinnedIds], (pinned) => refreshByoCharterContracts(repos, pinned ?? []));
}
