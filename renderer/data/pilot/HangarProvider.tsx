/*
 * Holds the installed aircraft types for the component tree and reloads them after each edit, and
 * when the pilot or the chosen simulator changes. It reads both of those contexts, so it has to
 * sit inside `PilotProvider` and `SettingsProvider`.
 */
import { createContext, type ReactNode, useMemo } from 'react';
import { hangarApi } from '../clients.ts';
import { useSettings } from '../settings/SettingsProvider.tsx';
import { thenReload } from '../thenReload.ts';
import { type LoadStatus, useAsync, useRefetchOnChange } from '../useAsync.ts';
import { useRequiredContext } from '../useRequiredContext.ts';
import { usePilot } from './PilotProvider.tsx';

interface Hangar extends Omit<LoadStatus, 'isRefetching'>, ReturnType<typeof hangarOperations> {
  /** The aircraft types installed in the current simulator; empty until loaded. */
  codes: ReadonlySet<string>;
}

const HangarContext = createContext<Hangar | null>(null);

function hangarOperations(reload: () => Promise<void>) {
  return {
    setCodes: thenReload(hangarApi.set, reload),
    add: thenReload(hangarApi.add, reload),
    remove: thenReload(hangarApi.remove, reload),
  };
}

export function HangarProvider({ children }: { children: ReactNode }) {
  const { data, isLoading, error, refetch } = useAsync(hangarApi.get);
  // Creating a pilot fills the hangar, and each simulator has a hangar of its own.
  useRefetchOnChange(usePilot().pilot?.id ?? null, refetch);
  // Until the settings have loaded this is the default simulator; a different stored one then
  // triggers a second load.
  useRefetchOnChange(useSettings().get('sim.simulator'), refetch);

  const operations = useMemo(() => hangarOperations(refetch), [refetch]);
  // `new Set(null)` is empty, which covers the time before the first answer. The memo keeps the
  // same set between renders, so consumers can depend on its identity.
  const hangar = useMemo(
    () => ({ codes: new Set(data), isLoading, error, refetch, ...operations }),
    [data, isLoading, error, refetch, operations],
  );
  return <HangarContext value={hangar}>{children}</HangarContext>;
}

export function useHangar(): Hangar {
  return useRequiredContext(HangarContext, 'useHangar must be used inside a <HangarProvider>');
}
