/*
 * Words the advice for a lost link: the bridge comes first, whatever the simulator, and without it
 * anything but X-Plane reads as Microsoft Flight Simulator.
 */
import type { SimState } from '#shared/sim/simState.ts';

export function linkLostAdvice({ via, simulator }: Pick<SimState, 'via' | 'simulator'>): string {
  if (via === 'bridge') return 'Check that the bridge is still running on your sim PC.';
  return `Check that ${simulator === 'xplane' ? 'X-Plane' : 'Microsoft Flight Simulator'} is still running.`;
}
