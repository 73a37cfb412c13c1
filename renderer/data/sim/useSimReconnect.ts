import { useSettings } from '../settings/SettingsProvider.tsx';
import { useAction } from '../useAction.ts';
import { useSimConnection } from './SimProvider.tsx';
import { buildSimProviderConfig } from './simConfig.ts';

/** Connects again with the saved simulator settings. */
export function useSimReconnect() {
  const { data } = useSettings();
  const { applyConfig } = useSimConnection();
  const { run, busy, error } = useAction(() => applyConfig(buildSimProviderConfig(data)));
  return { reconnect: run, busy, error };
}
