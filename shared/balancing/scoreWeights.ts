import type { AircraftTier } from '#shared/aircraft/aircraftType.ts';
import type { DisciplineAreaKey, ScoreAreaKey } from '#shared/flights/scoring/score.ts';
import { FOQA_GRACE_SEC } from './flightRules.ts';

/** Seconds at which an area has fallen to 70, which is also where its event becomes a finding. */
export const SCORE_LIMITS: Readonly<Record<DisciplineAreaKey, number>> = { speed: 10, stall: 5, ...FOQA_GRACE_SEC };

type AreaWeights = Readonly<Partial<Record<ScoreAreaKey, number>>>;

const SHORT_HAUL: AreaWeights = {
  landing: 0.24,
  ontime: 0.18,
  speed: 0.13,
  stall: 0.09,
  seatbelt: 0.1,
  beacon: 0.08,
  taxi: 0.08,
  apu: 0.05,
  flaps: 0.05,
};

/** Each row sums to 1. A tier is never marked on an area that its row leaves out. */
export const SCORE_AREA_WEIGHTS: Readonly<Record<AircraftTier, AreaWeights>> = {
  single_piston: { landing: 0.55, stall: 0.18, beacon: 0.12, taxi: 0.15 },
  twin_piston: { landing: 0.45, speed: 0.13, stall: 0.17, beacon: 0.1, taxi: 0.15 },
  turboprop: { landing: 0.38, ontime: 0.18, speed: 0.1, stall: 0.09, seatbelt: 0.08, beacon: 0.07, taxi: 0.1 },
  business_jet: { landing: 0.42, ontime: 0.33, speed: 0.05, stall: 0.05, seatbelt: 0.09, beacon: 0.03, taxi: 0.03 },
  regional_jet: SHORT_HAUL,
  narrow_body: SHORT_HAUL,
  wide_body: {
    landing: 0.22,
    ontime: 0.21,
    speed: 0.18,
    stall: 0.07,
    seatbelt: 0.13,
    beacon: 0.05,
    taxi: 0.05,
    apu: 0.05,
    flaps: 0.04,
  },
  heavy: {
    landing: 0.28,
    ontime: 0.17,
    speed: 0.14,
    stall: 0.06,
    seatbelt: 0.1,
    beacon: 0.06,
    taxi: 0.1,
    apu: 0.05,
    flaps: 0.04,
  },
  supersonic: { landing: 0.2, ontime: 0.19, speed: 0.33, stall: 0.09, seatbelt: 0.08, beacon: 0.05, taxi: 0.06 },
};
