import { SECOND_MS } from '#shared/math/durations.ts';
import type { SimState } from '#shared/sim/simState.ts';
import { simulatorName } from '#shared/sim/simulator.ts';
import type { SimSnapshot } from '#shared/sim/snapshot.ts';
import { threeDigits } from '#shared/text/threeDigits.ts';

export type LinkTone = SimState['status'] | 'warning';

/** The link is up but the simulator behind it is not delivering, as with a Bridge that has no simulator attached. */
function isDegraded(state: SimState): boolean {
  return state.status === 'connected' && state.message !== null;
}

export function linkTone(state: SimState): LinkTone {
  return isDegraded(state) ? 'warning' : state.status;
}

function simLabel(state: SimState): string {
  return state.simulator ? simulatorName(state.simulator) : 'sim';
}

function speedAndLevel({ groundSpeedKts, indicatedAltitudeFt, altitudeFt }: SimSnapshot): string {
  const flightLevel = Math.max(0, Math.round((indicatedAltitudeFt ?? altitudeFt) / 100));
  return `${Math.round(groundSpeedKts)}kt · FL${threeDigits(flightLevel)}`;
}

/** The text of the status pill. */
export function labelFor(state: SimState, snapshot: SimSnapshot | null): string {
  if (state.status === 'connecting') return 'Connecting…';
  if (state.status === 'error') return 'Not connected';
  if (state.status === 'disconnected') return 'Disconnected';
  if (isDegraded(state)) return state.via === 'bridge' ? `Bridge · no ${simLabel(state)}` : 'No data';
  return snapshot ? speedAndLevel(snapshot) : 'Connected';
}

/** The tooltip of the status pill. The age is that of the last frame, and null without one. */
export function titleFor({ status, simulator, via, message }: SimState, ageMs: number | null = null): string {
  const lines = [
    `Status: ${status}`,
    simulator && `Simulator: ${simulatorName(simulator)}`,
    `Provider: ${via}`,
    message && `Note: ${message}`,
    ageMs !== null && `Last update: ${Math.max(0, Math.round(ageMs / SECOND_MS))}s ago`,
  ];
  return lines.filter(Boolean).join('\n');
}

/** The headline of the connection banner. */
export function headlineFor(state: SimState): string {
  const { via, simulator } = state;
  switch (linkTone(state)) {
    case 'warning':
      return `Connected via ${via}, waiting for ${simulator ? simulatorName(simulator) : 'the simulator'}`;
    case 'connected':
      return `Connected via ${via}`;
    case 'connecting':
      return `Connecting via ${via}…`;
    case 'error':
      return `Connection error (${via})`;
    case 'disconnected':
      return 'Not connected';
  }
}
