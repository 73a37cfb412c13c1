/*
 * Gives the page three requests for the update service: read the status, check now, and install
 * what is downloaded.
 */
import { handle } from '#main/platform/handle.ts';
import type { UpdateService } from './UpdateService.ts';

export function registerUpdatesIpc(updateService: UpdateService): void {
  handle('updates:get', [], () => updateService.getState());
  handle('updates:check', [], () => updateService.check());
  handle('updates:install', [], () => updateService.installNow());
}
