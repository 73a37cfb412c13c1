/*
 * Answers the objectives:get request with whatever the given service returns at that moment.
 */
import { handle } from '#main/platform/handle.ts';
import type { ObjectivesService } from './ObjectivesService.ts';

export function registerObjectivesIpc(objectives: ObjectivesService): void {
  handle('objectives:get', [], () => objectives.get());
}
