import type { AircraftTier } from '#shared/aircraft/aircraftType.ts';
import type { CheckrideStandard } from '#shared/balancing/ratings.ts';
import type { PlannedArea } from '#shared/flights/scoring/score.ts';
import type { EnrolmentState } from './licenseStore.ts';

export interface CheckridePlanArgs {
  groupKey: string;
  aircraftCode?: string;
  /** Arrivals already offered; they come up again only when no other is left. */
  excludeIcaos?: string[];
}

export interface CheckrideAcceptInput {
  groupKey: string;
  aircraftCode: string;
  arrivalIcao: string;
  /** The player agreed to give up the flight now held. */
  dropActiveFlight: boolean;
}

export interface CheckrideAircraftOption {
  code: string;
  name: string;
  inHangar: boolean;
  minRunwayM: number;
}

export interface EntryRequirement {
  key: 'level' | 'prereq' | 'funds' | 'aircraft';
  label: string;
  value: string;
  met: boolean;
}

/** The active flight that a check ride would displace, and what giving it up costs. */
export interface CheckrideConflict {
  kind: `${'airline' | 'charter'}-${'in-flight' | 'briefing'}`;
  departureIcao: string;
  arrivalIcao: string;
  callsign: string;
  operatorName: string;
  moneyPenalty: number;
  reputationPenalty: number;
}

export interface CheckridePlan {
  groupKey: string;
  groupLabel: string;
  tier: AircraftTier;
  aircraftOptions: CheckrideAircraftOption[];
  aircraftCode: string;
  aircraftName: string;
  departureIcao: string;
  departureName: string;
  arrivalIcao: string;
  arrivalName: string;
  distanceNm: number;
  estBlockMinutes: number;
  /** What filing charges now. */
  fee: number;
  basePrice: number;
  sponsored: boolean;
  /** Filing opens or renews a course. */
  isEnrolment: boolean;
  isTierUnlock: boolean;
  enrolment: EnrolmentState;
  requirements: EntryRequirement[];
  standard: CheckrideStandard;
  areas: PlannedArea[];
  hasApu: boolean;
  hasSeatbeltSign: boolean;
  conflict: CheckrideConflict | null;
}

/** What the inbox needs for the briefing mail of a filed check ride. */
export interface CheckrideBriefingMeta {
  contractId: string;
  dep: string;
  arr: string;
  groupLabel: string;
  tierLabel: string;
  aircraftName: string;
  distanceNm: number;
  /** The attempt about to be flown, from 1. */
  attempt: number;
  attemptsTotal: number;
  minScore: number;
  areas: string[];
  limits: string[];
}

/** Ends the school's refusal when no destination suits the airport where the pilot stands. */
export const REPOSITION_ADVICE = 'Reposition and try again.';
