/*
 * Checks how stored text settings become a connection configuration, and which provider remains
 * after a change of simulator. Both depend on the platform, so the cases run with and without
 * macOS.
 */
import { expect, it } from 'vitest';
import { providerAfterSimulatorChange, simConfigFromSettings } from './providerConfig.ts';

const DEFAULTS = {
  'sim.simulator': 'msfs',
  'sim.provider': 'simconnect',
  'sim.simconnect_host': '',
  'sim.simconnect_port': '500',
  'sim.bridge_host': '',
  'sim.bridge_port': '7891',
  'sim.xplane_port': '8086',
};

// A port of '500x' parses to NaN and an empty one to 0, so both are left out, while the spaces
// around 7000 do no harm. 'XPLANE' in capitals is not recognised as X-Plane and ends at
// SimConnect.
it.each([
  [{}, false, { kind: 'simconnect', port: 500 }],
  [{}, true, { kind: 'bridge', port: 7891 }],
  [{ 'sim.simulator': 'XPLANE', 'sim.simconnect_host': 'pc' }, false, { kind: 'simconnect', host: 'pc', port: 500 }],
  [{ 'sim.simulator': 'xplane', 'sim.bridge_host': 'pc' }, true, { kind: 'xplane', port: 8086 }],
  [
    { 'sim.simulator': 'xplane', 'sim.provider': 'bridge', 'sim.bridge_port': ' 7000 ' },
    false,
    { kind: 'bridge', port: 7000 },
  ],
  [{ 'sim.simconnect_port': '500x' }, false, { kind: 'simconnect' }],
  [{ 'sim.simconnect_port': '' }, false, { kind: 'simconnect' }],
])('builds the configuration of %j (macOS: %s)', (changes, onMac, config) => {
  // The strict comparison tells an absent `host` or `port` from one that is present but undefined.
  expect(simConfigFromSettings({ ...DEFAULTS, ...changes }, onMac)).toStrictEqual(config);
});

// A stored Bridge for MSFS counts as the player's choice only off macOS, so there it survives the
// move to X-Plane; on macOS it was the default and gives way.
it.each([
  ['msfs', 'bridge', false, 'xplane', 'bridge'],
  ['msfs', 'bridge', true, 'xplane', 'xplane'],
  ['msfs', 'simconnect', true, 'xplane', 'xplane'],
  ['xplane', 'bridge', false, 'msfs', 'bridge'],
  ['xplane', 'xplane', false, 'msfs', 'simconnect'],
  ['xplane', 'xplane', true, 'msfs', 'bridge'],
] as const)('from %s over %s (macOS: %s) to %s uses %s', (from, stored, onMac, to, kind) => {
  expect(providerAfterSimulatorChange(from, stored, to, onMac)).toBe(kind);
});
