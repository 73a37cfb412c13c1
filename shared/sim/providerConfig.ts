import type { SimVia } from './simState.ts';
import { parseSimulator, type SimulatorId } from './simulator.ts';

export type ProviderKind = 'simconnect' | 'xplane' | 'bridge';

/** What to connect to. An absent port leaves the provider's own default in force. */
export interface SimProviderConfig {
  kind: ProviderKind;
  host?: string;
  port?: number;
}

/** The settings the link is built from: changing any of them reconnects the simulator. */
export const SIM_RELOAD_KEYS = [
  'sim.simulator',
  'sim.provider',
  'sim.simconnect_host',
  'sim.simconnect_port',
  'sim.bridge_host',
  'sim.bridge_port',
  'sim.xplane_port',
] as const;

type SimSettings = Readonly<Record<(typeof SIM_RELOAD_KEYS)[number], string>>;

/** SimConnect does not exist on macOS, where MSFS can only be reached through a Bridge. */
function defaultProviderKind(simulator: SimulatorId, onMac: boolean): ProviderKind {
  if (simulator === 'xplane') return 'xplane';
  return onMac ? 'bridge' : 'simconnect';
}

export function resolveProviderKind(
  simulator: SimulatorId,
  storedProvider: string | null,
  onMac: boolean,
): ProviderKind {
  return storedProvider === 'bridge' ? 'bridge' : defaultProviderKind(simulator, onMac);
}

/** A Bridge the player chose outlives a change of simulator; one that macOS forced on them does not. */
export function providerAfterSimulatorChange(
  from: SimulatorId,
  storedProvider: string | null,
  to: SimulatorId,
  onMac: boolean,
): ProviderKind {
  const choseBridge = storedProvider === 'bridge' && defaultProviderKind(from, onMac) !== 'bridge';
  return choseBridge ? 'bridge' : defaultProviderKind(to, onMac);
}

/** Incomplete settings give an incomplete configuration, which the manager reports as a connection error. */
export function simConfigFromSettings(settings: SimSettings, onMac: boolean): SimProviderConfig {
  const kind = resolveProviderKind(parseSimulator(settings['sim.simulator']), settings['sim.provider'], onMac);
  const host = kind === 'xplane' ? '' : settings[`sim.${kind}_host`];
  const port = Number(settings[`sim.${kind}_port`]);
  return {
    kind,
    ...(host ? { host } : {}),
    ...(Number.isFinite(port) && port > 0 ? { port } : {}),
  };
}

export function viaForKind(kind: string): SimVia {
  return kind === 'bridge' ? 'bridge' : 'local';
}

/** A Bridge is taken to relay MSFS until its greeting says otherwise. */
export function simulatorForKind(kind: string): SimulatorId | null {
  if (kind === 'xplane') return 'xplane';
  return kind === 'simconnect' || kind === 'bridge' ? 'msfs' : null;
}
