import { z } from 'zod';
import { handle } from '#main/platform/handle.ts';
import type { ProviderKind } from '#shared/sim/providerConfig.ts';
import type { SimManager } from './SimManager.ts';

const providerConfig = z.object({
  // An unknown kind is not a failed request: the manager answers it with a state that names it.
  kind: z.custom<ProviderKind>((kind) => typeof kind === 'string'),
  host: z.string().optional(),
  port: z.number().optional(),
});

export function registerSimIpc(simManager: SimManager): void {
  handle('sim:get-state', [], () => simManager.getState());
  handle('sim:apply-config', [providerConfig], (config) => simManager.applyConfig(config));
  handle('sim:stop', [], () => simManager.stop());
  handle('sim:list-bridges', [], () => simManager.listBridges());
  handle('sim:rescan-bridges', [], () => simManager.rescanBridges());
}
