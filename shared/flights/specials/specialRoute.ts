import type { AircraftCategory } from '#shared/aircraft/aircraftType.ts';

export const SPECIAL_TIER_FAIR = 45;
export const SPECIAL_TIER_TRUSTED = 70;
export const SPECIAL_TIER_EXCELLENT = 82;

export const SPECIAL_TIERS = ['fair', 'trusted', 'excellent'] as const;
export type SpecialTier = (typeof SPECIAL_TIERS)[number];

/** Who travels on a special job. */
export interface SpecialLoad {
  /** A fixed head count, or 'full' for the load of an ordinary revenue flight. */
  pax: number | 'full';
  /** One line saying who is aboard: the cabin note of the briefing. */
  party: string;
  /** False when the party travels without a manifest. */
  named: boolean;
}

/** A hand-written, one-of-a-kind charter, offered by mail and never on a board. */
export interface SpecialRoute {
  /** Stable: it keys the thank-you letter, the pictures and the set of jobs already flown. */
  id: string;
  /** No two jobs share an airport pair, because a contract id names nothing else. */
  depIcao: string;
  arrIcao: string;
  category: AircraftCategory;
  minReputation: number;
  title: string;
  client: string;
  body: string;
  load: SpecialLoad;
}

export function tierForRoute({ minReputation }: Pick<SpecialRoute, 'minReputation'>): SpecialTier {
  if (minReputation >= SPECIAL_TIER_EXCELLENT) return 'excellent';
  return minReputation >= SPECIAL_TIER_TRUSTED ? 'trusted' : 'fair';
}
