/*
 * Holds the aircraft codes that come with each simulator, as presets to add by button and as a
 * starting hangar.
 */
import type { SimulatorId } from '#shared/sim/simulator.ts';

const MSFS_2024_STANDARD_CODES =
  'C152 C172 BE36 DA40 DA62 DHC2 C208 DHC6 PC6 PC12 TBM9 B350 C25C SF50 A20N A321LR A332 A333 B38M B748'.split(' ');
const MSFS_2020_ONLY_CODES = ['BE58', 'SR22', 'C700', 'B78X'];
/**
 * The starting hangar covers both MSFS editions, 20 codes plus 4, while the preset button adds
 * only the 20.
 */
const MSFS_DEFAULT_CODES = [...MSFS_2024_STANDARD_CODES, ...MSFS_2020_ONLY_CODES];
const XPLANE_DEFAULT_CODES = ['C172', 'SR22', 'BE58', 'C90', 'SF50', 'MD82', 'B738', 'A333'];

export const EDITION_PRESETS: Record<SimulatorId, { label: string; codes: readonly string[] }[]> = {
  msfs: [{ label: 'MSFS 2024 Standard', codes: MSFS_2024_STANDARD_CODES }],
  xplane: [{ label: 'X-Plane 12', codes: XPLANE_DEFAULT_CODES }],
};

/**
 * Builds a new set on each call, so callers cannot alter each other's.
 */
export function defaultHangarCodes(simulator: SimulatorId): Set<string> {
  return new Set(simulator === 'xplane' ? XPLANE_DEFAULT_CODES : MSFS_DEFAULT_CODES);
}
