/*
 * Derives the simulator connection from the settings, adding whether the computer is a Mac.
 */
import type { SettingKey, Settings } from '#shared/settings/settings.ts';
import {
  type ProviderKind,
  resolveProviderKind,
  type SimProviderConfig,
  simConfigFromSettings,
} from '#shared/sim/providerConfig.ts';
import { parseSimulator } from '#shared/sim/simulator.ts';
import { isMac } from '../clients.ts';

/**
 * Takes a getter, such as the one from `useSettings`, so that defaults stand in for values not yet
 * loaded.
 */
export function simProviderKind(get: (key: SettingKey) => string): ProviderKind {
  return resolveProviderKind(parseSimulator(get('sim.simulator')), get('sim.provider'), isMac());
}

/** What the main process connects to by itself under these settings. */
export function buildSimProviderConfig(settings: Settings): SimProviderConfig {
  return simConfigFromSettings(settings, isMac());
}
