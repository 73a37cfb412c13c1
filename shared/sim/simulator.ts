export type SimulatorId = 'msfs' | 'xplane';

/** Reads a stored or received simulator value; anything but exactly "xplane" is MSFS. */
export function parseSimulator(value: unknown): SimulatorId {
  return value === 'xplane' ? 'xplane' : 'msfs';
}

export function simulatorName(id: string | null | undefined): string {
  return id === 'xplane' ? 'X-Plane' : 'MSFS';
}
