import type { SettingKey } from '#shared/settings/settings.ts';
import { type ProviderKind, resolveProviderKind, type SimProviderConfig } from '#shared/sim/providerConfig.ts';
import { parseSimulator } from '#shared/sim/simulator.ts';
import { isMac } from '../clients.ts';

type ReadSetting = (key: SettingKey) => string;

export function simProviderKind(get: ReadSetting): ProviderKind {
  return resolveProviderKind(parseSimulator(get('sim.simulator')), get('sim.provider'), isMac());
}

/** What to connect to. A form passes its own `get` and the `kind` being picked, before either is saved. */
export function buildSimProviderConfig(get: ReadSetting, kind = simProviderKind(get)): SimProviderConfig {
  const host = kind === 'xplane' ? '' : get(`sim.${kind}_host`);
  const port = Number.parseInt(get(`sim.${kind}_port`), 10);
  return { kind, ...(host && { host }), ...(Number.isFinite(port) && port > 0 && { port }) };
}
