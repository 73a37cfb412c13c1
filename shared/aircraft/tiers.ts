/*
 * Places an aircraft type on a ladder of nine tiers and describes each step. The tier is not
 * stored with the type but derived from its category, engine count and take-off mass. The prereq
 * links in TIERS lead from every tier back to single_piston, which has none. The display order is
 * a flat list and differs from those links in one place: regional_jet comes right after
 * business_jet but requires turboprop.
 */
import type { AircraftTier, AircraftType } from './aircraftType.ts';

/** From the lowest tier to the highest. */
export const TIER_DISPLAY_ORDER: readonly AircraftTier[] = [
  'single_piston',
  'twin_piston',
  'turboprop',
  'business_jet',
  'regional_jet',
  'narrow_body',
  'wide_body',
  'heavy',
  'supersonic',
];

export interface TierInfo {
  label: string;
  tagline: string;
  /**
   * Display text, not type codes: naming an aircraft here has no effect on the tier it gets.
   */
  examples: string;
  /** The tier to unlock first. Business jets are a side branch: nothing depends on them. */
  prereq: AircraftTier | null;
}

/**
 * The Record type forces an entry for every tier. Keep the prereq links free of loops, since code
 * that follows them stops only at null.
 */
export const TIERS: Readonly<Record<AircraftTier, TierInfo>> = {
  single_piston: {
    label: 'Single piston',
    tagline: 'Where every pilot starts.',
    examples: 'Cessna 172, Cirrus SR22, Diamond DA40',
    prereq: null,
  },
  twin_piston: {
    label: 'Twin piston',
    tagline: 'Multi-engine training begins.',
    examples: 'Beech Baron, Diamond DA42, BN2 Islander',
    prereq: 'single_piston',
  },
  turboprop: {
    label: 'Turboprop',
    tagline: 'Regional workhorses.',
    examples: 'King Air, ATR 72, Caravan, PC-12',
    prereq: 'twin_piston',
  },
  business_jet: {
    label: 'Business jet',
    tagline: 'Corporate and private jets.',
    examples: 'Citation, Phenom 300, Gulfstream G700',
    prereq: 'turboprop',
  },
  regional_jet: {
    label: 'Regional jet',
    tagline: 'Short-haul jet ops.',
    examples: 'CRJ, E175, BAe 146, Fokker 100',
    prereq: 'turboprop',
  },
  narrow_body: {
    label: 'Narrow-body',
    tagline: 'Mainline single-aisle.',
    examples: 'B737, A320, A220, B757',
    prereq: 'regional_jet',
  },
  wide_body: {
    label: 'Wide-body',
    tagline: 'Long-haul twin-aisle.',
    examples: 'B787, A330, B767',
    prereq: 'narrow_body',
  },
  heavy: {
    label: 'Heavy / jumbo',
    tagline: 'Flagship long-haul jets.',
    examples: 'B747, A380, B777, A350, A340',
    prereq: 'wide_body',
  },
  supersonic: { label: 'Supersonic', tagline: 'Mach 2+, elite club.', examples: 'Concorde', prereq: 'heavy' },
};

/**
 * The bound is inclusive and applies to the wide category alone: 300,000 kg is heavy, 299,999 kg
 * is wide_body.
 */
const HEAVY_MTOW_THRESHOLD_KG = 300_000;

/** What decides a type's tier. */
export type Airframe = Pick<AircraftType, 'category' | 'engineCount' | 'mtowKg'>;

/**
 * There is no default branch, so under strict null checks a new category without a case fails to
 * compile instead of returning undefined.
 */
export function tierForAircraft({ category, engineCount, mtowKg }: Airframe): AircraftTier {
  switch (category) {
    case 'ga_piston':
      // Any engine count other than 1 lands in twin_piston, three engines included.
      return engineCount === 1 ? 'single_piston' : 'twin_piston';
    case 'turboprop_single':
    case 'turboprop':
      return 'turboprop';
    case 'very_light_jet':
    case 'business_jet':
      return 'business_jet';
    case 'regional_jet':
      return 'regional_jet';
    case 'narrow':
      return 'narrow_body';
    case 'wide':
      return mtowKg >= HEAVY_MTOW_THRESHOLD_KG ? 'heavy' : 'wide_body';
    case 'supersonic':
      return 'supersonic';
  }
}

/** A tier's place on the ladder, from 0. */
export function tierIndex(tier: AircraftTier): number {
  // A tier left out of TIER_DISPLAY_ORDER would give -1; unlike TIERS, the array's type does not
  // force it to be complete.
  return TIER_DISPLAY_ORDER.indexOf(tier);
}

/** Whether the tier is class-rated: one rating covers every type in it. */
export function tierGrantsAllAircraft(tier: AircraftTier): boolean {
  return tier === 'single_piston' || tier === 'twin_piston';
}
