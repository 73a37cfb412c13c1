import type { AircraftTier } from '#shared/aircraft/aircraftType.ts';

/** The flight-discipline (FOQA) events that an employer follows. */
export type FoqaType = 'seatbelt' | 'beacon' | 'taxi' | 'apu' | 'flaps';

/** The areas that are marked on seconds spent outside a limit. */
export type DisciplineAreaKey = 'speed' | 'stall' | FoqaType;

export type ScoreAreaKey = 'landing' | 'ontime' | DisciplineAreaKey;

/** An area that a flight will be marked on. */
export interface PlannedArea {
  key: ScoreAreaKey;
  name: string;
  detail: string;
  /** Share of the total, from 0 to 1, among the areas that apply to the flight. */
  weight: number;
}

export interface ScoreArea extends PlannedArea {
  reading: string;
  score: number;
  /** Whole points taken off the total. The costs of a flight add up to 100 minus its total. */
  cost: number;
}

export interface FlightScore {
  areas: ScoreArea[];
  total: number;
}

export interface FlightScoreInput {
  tier: AircraftTier;
  /** Negative when descending; null when no touchdown was recorded. */
  landingRateFpm: number | null;
  landingGForce: number | null;
  /** Null when the flight had no scheduled arrival. */
  onTimeScore: number | null;
  onTimeDeltaMin: number | null;
  overspeedSec: number;
  stallSec: number;
  seatbeltSec: number;
  beaconSec: number;
  taxiOverspeedSec: number;
  apuSec: number;
  flapsSec: number;
  hasSeatbeltSign: boolean;
  apuRestricted: boolean;
  flapsRestricted: boolean;
}
