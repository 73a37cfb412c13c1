/*
 * Holds the page's copy of the stored settings, and applies the theme to the document. Writes go
 * to the main process first and are then read back; the copy is not edited in place.
 */
import { createContext, type ReactNode, useLayoutEffect, useMemo } from 'react';
import { SETTINGS_DEFAULTS, type SettingKey } from '#shared/settings/settings.ts';
import { settingsApi } from '../clients.ts';
import { thenReload } from '../thenReload.ts';
import { type LoadStatus, useAsync } from '../useAsync.ts';
import { useRequiredContext } from '../useRequiredContext.ts';

interface SettingsState extends Omit<LoadStatus, 'isRefetching'> {
  /** Empty until the first load has succeeded, complete afterwards. */
  data: Partial<Record<SettingKey, string>>;
  /** The loaded value, or the key's default while there is none. */
  get: (key: SettingKey) => string;
  /**
   * Settles after the reload. A refused write rejects and leaves the copy as it was.
   */
  set: (key: SettingKey, value: string) => Promise<unknown>;
  remove: (key: SettingKey) => Promise<unknown>;
}

const SettingsContext = createContext<SettingsState | null>(null);

export function SettingsProvider({ children }: { children: ReactNode }) {
  const { data, isLoading, error, refetch } = useAsync(settingsApi.getAll);

  const writes = useMemo(
    () => ({ set: thenReload(settingsApi.set, refetch), remove: thenReload(settingsApi.delete, refetch) }),
    [refetch],
  );
  const settings = useMemo<SettingsState>(
    () => ({
      data: data ?? {},
      // `??` falls back only for a missing value, so a stored empty string is returned as it is.
      get: (key) => data?.[key] ?? SETTINGS_DEFAULTS[key],
      isLoading,
      error,
      refetch,
      ...writes,
    }),
    [data, isLoading, error, refetch, writes],
  );

  // Follows the default theme until the settings have loaded.
  const isDark = settings.get('display.theme') === 'dark';
  // A layout effect runs before the browser paints, so a theme change does not show one frame in
  // the old colours. The second argument of `toggle` sets the class outright, however often it
  // runs.
  useLayoutEffect(() => {
    document.documentElement.classList.toggle('dark', isDark);
  }, [isDark]);

  return <SettingsContext value={settings}>{children}</SettingsContext>;
}

export function useSettings(): SettingsState {
  return useRequiredContext(SettingsContext, 'useSettings must be used inside a <SettingsProvider>');
}
