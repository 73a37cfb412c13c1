/*
 * Answers the page's requests to read, write and delete settings. A write and a delete take the
 * same path: the key is checked, the store is changed, the services that depend on the key are
 * told, and the reply is the full set of settings as it then stands.
 */
import { z } from 'zod';
import type { PowerSaveManager } from '#main/monitoring/watchers/PowerSaveManager.ts';
import { handle } from '#main/platform/handle.ts';
import { desktop } from '#main/platform/shell.ts';
import type { SimManager } from '#main/sim/SimManager.ts';
import type { Repositories } from '#main/store/repositories.ts';
import { rendererMayWriteSetting, type SettingKey, type Settings } from '#shared/settings/settings.ts';
import { SIM_RELOAD_KEYS } from '#shared/sim/providerConfig.ts';
import { parseSimulator } from '#shared/sim/simulator.ts';
import type { AnalyticsService } from './analytics/AnalyticsService.ts';
import { reconnectSimulator } from './simConfig.ts';

export function registerSettingsIpc(
  repos: Repositories,
  powerSave: PowerSaveManager,
  simManager: SimManager,
  analytics: AnalyticsService,
): void {
  // Call it only after the store has changed, because the reconnection and the career record read
  // the new value from there. The conditions are not exclusive: one key can set off several of
  // them.
  function afterChange(key: SettingKey): Settings {
    if (key === 'power.prevent_sleep') powerSave.sync();
    if (key === 'analytics.enabled') analytics.syncConsent();
    if (key === 'sim.simulator') recordSimulatorOfOpenCareer(repos);
    if (SIM_RELOAD_KEYS.some((reloadKey) => reloadKey === key))
      reconnectSimulator(repos, simManager, '[settings] sim reload after change failed:');
    return repos.settings.getAll();
  }

  handle('settings:get-all', [], () => repos.settings.getAll());
  // The schemas let everything through; the checks that count are the two in the handler, and both
  // come before the write.
  handle('settings:set', [z.unknown(), z.unknown()], (key, value) => {
    assertRendererMayWrite(key);
    if (typeof value !== 'string') throw new Error(`A value for ${key} must be text.`);
    repos.settings.set(key, value);
    return afterChange(key);
  });
  handle('settings:delete', [z.unknown()], (key) => {
    assertRendererMayWrite(key);
    repos.settings.delete(key);
    return afterChange(key);
  });
}

/**
 * `key` can be of any type until this returns, hence `String(key)` in the message. Afterwards the
 * compiler treats it as a `SettingKey`.
 */
function assertRendererMayWrite(key: unknown): asserts key is SettingKey {
  if (!rendererMayWriteSetting(key, desktop().isDevelopment)) {
    throw new Error(`${String(key)} is not a setting that can be changed from here.`);
  }
}

/**
 * Does nothing while no career is active. It also runs after a delete, so `parseSimulator` has to
 * cope with what the store gives for a missing key.
 */
function recordSimulatorOfOpenCareer(repos: Repositories): void {
  const career = repos.careers.active();
  if (career) repos.careers.setSimulator(career.id, parseSimulator(repos.settings.get('sim.simulator')));
}
