import { settingsApi } from '../clients.ts';
import { useAction } from '../useAction.ts';
import { useSimConnection } from './SimProvider.tsx';
import { buildSimProviderConfig } from './simConfig.ts';

/** Connects again with the simulator settings as stored: a field left a moment ago is not yet in the page's copy. */
export function useSimReconnect() {
  const { applyConfig } = useSimConnection();
  const { run, busy, error } = useAction(async () => applyConfig(buildSimProviderConfig(await settingsApi.getAll())));
  return { reconnect: run, busy, error };
}
