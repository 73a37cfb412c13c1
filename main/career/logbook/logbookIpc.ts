/*
 * Connects the logbook's request channels to the store, the export and the replay, with a zod
 * schema for each argument. Where a channel works on the pilot's whole logbook, having no pilot
 * gives an empty answer instead of an error.
 */
import { z } from 'zod';
import { handle } from '#main/platform/handle.ts';
import type { Repositories } from '#main/store/repositories.ts';
import { exportLogbook } from './exportLogbook.ts';
import { replayCompletion } from './replayCompletion.ts';

const flightId = z.number().int();

export function registerLogbookIpc(repos: Repositories): void {
  handle('logbook:list', [], () => {
    const pilot = repos.pilot.get();
    return pilot ? repos.flightLog.listForPilot(pilot.id) : [];
  });

  handle('logbook:get', [flightId], (id) => repos.flightLog.getById(id));

  handle('logbook:update-notes', [flightId, z.string()], (id, notes) => {
    repos.flightLog.updateNotes(id, notes);
    // Reads the flight back, so the caller sees the notes as stored; for an unknown id the tests
    // expect null.
    return repos.flightLog.getById(id);
  });

  handle('logbook:delete', [flightId], (id) => repos.flightLog.deleteById(id));

  handle('logbook:export', [z.enum(['csv', 'json'])], (format) => exportLogbook(repos, format));

  handle('logbook:clear', [], () => {
    const pilot = repos.pilot.get();
    if (!pilot) return 0;
    // Counted before the delete, because afterwards the answer would be 0.
    const count = repos.flightLog.countForPilot(pilot.id);
    repos.flightLog.deleteAllForPilot(pilot.id);
    return count;
  });

  handle('logbook:replay-completion', [], () => replayCompletion(repos));
}
