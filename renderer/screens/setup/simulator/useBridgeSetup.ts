/*
 * Finds a bridge on the network and connects to it, keeping its address in the settings. Searching
 * and connecting are separate actions that clear each other's error, so the one error returned
 * belongs to the latest attempt.
 */
import { useState } from 'react';
import { simApi } from '#renderer/data/clients.ts';
import { useSettings } from '#renderer/data/settings/SettingsProvider.tsx';
import { useSimConnection } from '#renderer/data/sim/SimProvider.tsx';
import { useAction } from '#renderer/data/useAction.ts';
import { SETTINGS_DEFAULTS } from '#shared/settings/settings.ts';

const DEFAULT_BRIDGE_PORT = Number(SETTINGS_DEFAULTS['sim.bridge_port']);
/** How long the answers to a search are given to arrive; they come as pushes. */
const SEARCH_MS = 900;

export type BridgeSetup = ReturnType<typeof useBridgeSetup>;

export function useBridgeSetup() {
  const settings = useSettings();
  const { state, bridges, applyConfig } = useSimConnection();
  const [scanned, setScanned] = useState(false);
  // The stored address trails the keyboard by a round trip, which would drop keystrokes if the field showed it.
  const [typedHost, setTypedHost] = useState<string | null>(null);

  // Names connecting before its declaration, which works because the body runs only on a click,
  // when both exist. The wait keeps scanning true while answers come in, and scanned is set after
  // it, so an empty list is not called a failure too early.
  const searching = useAction(async () => {
    connecting.clearError();
    await simApi.rescanBridges();
    await new Promise((resolve) => setTimeout(resolve, SEARCH_MS));
    setScanned(true);
  });

  // The address is stored before the provider is switched to the bridge, and the live connection
  // is changed last. Each write is awaited, so a failure stops the steps after it.
  const connecting = useAction(async (host: string, port: number): Promise<void> => {
    searching.clearError();
    setTypedHost(host);
    await settings.set('sim.bridge_host', host);
    await settings.set('sim.bridge_port', String(port));
    await settings.set('sim.provider', 'bridge');
    await applyConfig({ kind: 'bridge', host, port });
  });

  function editHost(host: string) {
    setTypedHost(host);
    void settings.set('sim.bridge_host', host);
  }

  // A port that does not parse, or is 0, falls back to the default.
  return {
    linkState: state,
    bridges,
    host: typedHost ?? settings.get('sim.bridge_host'),
    port: Number.parseInt(settings.get('sim.bridge_port'), 10) || DEFAULT_BRIDGE_PORT,
    editHost,
    search: searching.run,
    scanning: searching.busy,
    foundNothing: scanned && bridges.length === 0,
    connect: connecting.run,
    busy: connecting.busy,
    error: searching.error ?? connecting.error,
  };
}
