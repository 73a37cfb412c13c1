import { useSettings } from '#renderer/data/settings/SettingsProvider.tsx';
import { useAction } from '#renderer/data/useAction.ts';
import type { SettingKey } from '#shared/settings/settings.ts';

/** One setting for the row that edits it. A refused write leaves the old value and says why in `error`. */
export function useSetting(key: SettingKey) {
  const { get, set } = useSettings();
  const { run, error } = useAction((value: string) => set(key, value), 'The setting could not be saved.');
  return { value: get(key), write: run, error };
}

/** Reads a switch as the main process does: the scoring and desktop switches are on unless they say "off". */
export function isSwitchedOn(key: SettingKey, value: string): boolean {
  return key.startsWith('foqa.') || key.startsWith('notifications.native') ? value !== 'off' : value === 'on';
}
