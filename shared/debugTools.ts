import type { AircraftTier } from './aircraft/aircraftType.ts';
import type { PositioningCoverage } from './flights/travel.ts';

/** What the development-only channels take and give. */

export interface DebugInfo {
  appVersion: string;
  shellVersion: string;
  runtimeVersion: string;
  gitCommit: string | null;
  platform: string;
  arch: string;
  /** `rows` is null when the table could not be counted. */
  tables: { name: string; rows: number | null }[];
  seeds: { key: string; version: string; updatedAt: number }[];
}

export interface DebugPositioningInput {
  fromIcao: string;
  toIcao: string;
  coverage: PositioningCoverage;
  payerName?: string | null;
}

export interface DebugRatingGroup {
  groupKey: string;
  label: string;
  tier: AircraftTier;
  minLevel: number;
}
