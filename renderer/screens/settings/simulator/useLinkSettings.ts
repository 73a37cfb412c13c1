/*
 * Reads the stored link to the simulator and offers the actions that change it. Each action hands
 * key and value pairs to one shared write, so they have a single error between them.
 */
import { isMac } from '#renderer/data/clients.ts';
import { useSettings } from '#renderer/data/settings/SettingsProvider.tsx';
import { simProviderKind } from '#renderer/data/sim/simConfig.ts';
import { useAction } from '#renderer/data/useAction.ts';
import type { SettingKey } from '#shared/settings/settings.ts';
import { type ProviderKind, providerAfterSimulatorChange } from '#shared/sim/providerConfig.ts';
import { parseSimulator, type SimulatorId } from '#shared/sim/simulator.ts';

export type LinkSettings = ReturnType<typeof useLinkSettings>;

export function useLinkSettings() {
  const { get, set } = useSettings();
  const simulator = parseSimulator(get('sim.simulator'));
  // The main process reconnects on every write, so a value that stays the same must not drop a working link.
  const { run: write, error } = useAction(async (...values: [SettingKey, string][]) => {
    // The pairs are written one after another, in the order given. A write that fails ends the
    // loop, and the pairs after it stay unwritten.
    for (const [key, value] of values) if (value !== get(key)) await set(key, value);
  });

  return {
    simulator,
    kind: simProviderKind(get),
    bridgeHost: get('sim.bridge_host'),
    bridgePort: get('sim.bridge_port'),
    error,
    // The provider is worked out from the simulator in use before the change, the stored provider,
    // the new simulator and the platform.
    chooseSimulator: (to: SimulatorId) =>
      write(
        ['sim.simulator', to],
        ['sim.provider', providerAfterSimulatorChange(simulator, get('sim.provider'), to, isMac())],
      ),
    chooseKind: (kind: ProviderKind) => write(['sim.provider', kind]),
    chooseBridge: (host: string, port: string | number) =>
      write(['sim.bridge_host', host], ['sim.bridge_port', String(port)]),
  };
}
