/*
 * Ties the console's named channels to their answers. Four go to the OccService passed in; the
 * preview catalogue is instead computed afresh on each call, from the current time alone.
 */
import { z } from 'zod';
import { handle } from '#main/platform/handle.ts';
import type { OccService } from './OccService.ts';
import { previewOccMessages } from './preview/previewConsole.ts';

export function registerOccIpc(occ: OccService): void {
  handle('occ:get', [], () => occ.get());
  handle('occ:acknowledge', [z.string()], (messageId) => occ.acknowledge(messageId));

  handle('occ:debug-preview-catalogue', [], () => previewOccMessages(Date.now()));
  handle('occ:debug-preview-set', [z.array(z.string()).nullable()], (sampleIds) => occ.setPreview(sampleIds));
  handle('occ:debug-preview-state', [], () => occ.previewState());
}
