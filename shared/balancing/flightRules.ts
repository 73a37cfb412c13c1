import type { FoqaType } from '#shared/flights/scoring/score.ts';

/** Seconds of each event that it takes to make a finding. */
export const FOQA_GRACE_SEC: Readonly<Record<FoqaType, number>> = {
  seatbelt: 30,
  beacon: 20,
  taxi: 10,
  apu: 20,
  flaps: 15,
};

export const TAXI_SPEED_LIMIT_KTS = 30;
/** From this ground speed on, an aircraft on the ground is rolling. */
export const ROLLING_THRESHOLD_KTS = 5;
export const START_FLIGHT_PROXIMITY_NM = 3;
export const END_FLIGHT_PROXIMITY_NM = 3;
/** A leg is closed or restarted by hand only below this ground speed. */
export const END_FLIGHT_GS_KTS = 5;

/** The touchdown window printed on a contract. It is not used for grading. */
export const DEFAULT_MIN_LANDING_RATE_FPM = -300;
export const DEFAULT_MAX_LANDING_RATE_FPM = 150;

export const DEFAULT_EARLY_WINDOW_MIN = 15;
export const DEFAULT_LATE_WINDOW_MIN = 15;
/** Punctuality points lost for each minute beyond the late window. */
export const ONTIME_LATE_PENALTY_PER_MIN = 2.5;
