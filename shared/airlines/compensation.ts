import {
  AIRLINE_AVG_CRUISE_KTS,
  HOURLY_RATE_BASE,
  LANDING_BONUS_BASE,
  SALARY_AIRLINE_LEVEL_RATE,
  SALARY_PILOT_LEVEL_RATE,
} from '#shared/balancing/employment.ts';
import { roundToStep } from '#shared/math/rounding.ts';

/** What an airline pays a pilot. */
export interface Compensation {
  hourlyRate: number;
  /** To the cent. */
  ratePerNm: number;
  /** Paid once per flight. */
  landingBonus: number;
  airlineFactor: number;
  pilotFactor: number;
}

/** The flight whose pay the offers quote, in block hours. */
export const TYPICAL_LEG_HOURS = 3;

const LANDING_BONUS_STEP = 5;

/** For the pay of a serving pilot pass the pay level, which rises only on signing or renegotiating. */
export function computeCompensation(airline: { minPilotLevel: number }, pilot: { level: number }): Compensation {
  const airlineFactor = 1 + Math.max(0, airline.minPilotLevel - 1) * SALARY_AIRLINE_LEVEL_RATE;
  const pilotFactor = 1 + Math.max(0, pilot.level - 1) * SALARY_PILOT_LEVEL_RATE;
  const hourly = HOURLY_RATE_BASE * airlineFactor * pilotFactor;
  return {
    hourlyRate: Math.round(hourly),
    ratePerNm: Math.round((hourly * 100) / AIRLINE_AVG_CRUISE_KTS) / 100,
    landingBonus: roundToStep(LANDING_BONUS_BASE * airlineFactor, LANDING_BONUS_STEP),
    airlineFactor,
    pilotFactor,
  };
}

export function legEarnings(compensation: Compensation, distanceNm: number): number {
  return Math.round(compensation.ratePerNm * distanceNm + compensation.landingBonus);
}

export function flightEarnings(compensation: Compensation, blockHours: number): number {
  return Math.round(compensation.hourlyRate * blockHours + compensation.landingBonus);
}
