import type { AircraftTier, AircraftType } from '#shared/aircraft/aircraftType.ts';
import type { Airline } from '#shared/airlines/airline.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';

export interface LicenseTunables {
  /** Share of the base price, 0 to 1, paid for a group that the current airline flies. */
  sponsoredRatio: number;
}

export type LockReasonCode = 'level' | 'tier-prereq' | 'insufficient-funds';

/** One rating group judged for the pilot. */
export interface LicenseGroupEvaluation {
  status: 'owned' | 'locked' | 'available';
  /** This rating would be the pilot's first in its tier. */
  isTierUnlock: boolean;
  tierUnlocked: boolean;
  /** What the course costs this pilot now. */
  price: number;
  /** The price before sponsorship. */
  basePrice: number;
  sponsored: boolean;
  lockReason: LockReasonCode | null;
  lockMessage: string | null;
  minLevel: number;
}

/** An airline that flies a type. */
export type OperatorSummary = Pick<Airline, 'id' | 'icao' | 'name' | 'airlineType'>;

/** How far a paid course has got; all zero without one. */
export interface EnrolmentState {
  enrolled: boolean;
  attemptsUsed: number;
  attemptsTotal: number;
  attemptsRemaining: number;
}

export interface LicenseStoreEntry {
  groupKey: string;
  groupLabel: string;
  groupTagline: string | null;
  tier: AircraftTier;
  members: AircraftType[];
  operatedBy: OperatorSummary[];
  evaluation: LicenseGroupEvaluation;
  checkride: EnrolmentState;
}

export interface LicenseStore {
  pilot: Pilot;
  tunables: LicenseTunables;
  entries: LicenseStoreEntry[];
}
