import { desktop } from '#main/platform/shell.ts';
import type { SimManager } from '#main/sim/SimManager.ts';
import type { Repositories } from '#main/store/repositories.ts';
import { type SimProviderConfig, simConfigFromSettings } from '#shared/sim/providerConfig.ts';

function loadSimConfig(repos: Repositories): SimProviderConfig {
  return simConfigFromSettings(repos.settings.getAll(), desktop().platform === 'darwin');
}

/** Applies the stored connection settings without waiting for the link; a failure is logged under `logLine`. */
export function reconnectSimulator(repos: Repositories, simManager: SimManager, logLine: string): void {
  simManager.applyConfig(loadSimConfig(repos)).catch((error) => console.error(logLine, error));
}
