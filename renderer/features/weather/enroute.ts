/*
 * Turns the averages of a flight plan into label and value pairs that describe the air at cruise.
 * A figure that the plan lacks becomes a dash, and so does a cell worked out from it. The
 * temperature is not in the plan: it is the standard temperature at the cruise level plus the
 * plan's deviation.
 */
import { formatFlightLevel } from '#renderer/format/units.ts';
import type { PlanFigures } from '#shared/flights/flightPlan.ts';
import { threeDigits } from '#shared/text/threeDigits.ts';

const SEA_LEVEL_C = 15;
const LAPSE_C_PER_1000_FT = 1.98;
const TROPOPAUSE_FT = 36_089;
const TROPOPAUSE_C = -56.5;

export type EnrouteConditions = Pick<
  PlanFigures,
  'cruiseAltitudeFl' | 'avgWindDir' | 'avgWindSpd' | 'avgTempDev' | 'avgTropopauseFt' | 'alternateIcao'
>;

/**
 * Falls 1.98°C per 1,000 ft from 15°C and stays constant from the tropopause up. FL350 gives 15 -
 * 69.3 = -54.3°C, so a deviation of 5 makes the cell read -49°C.
 */
function isaTempC(altFt: number): number {
  return altFt < TROPOPAUSE_FT ? SEA_LEVEL_C - (LAPSE_C_PER_1000_FT * altFt) / 1000 : TROPOPAUSE_C;
}

function formatIsaDev(deg: number): string {
  return deg === 0 ? 'ISA' : `ISA ${deg > 0 ? '+' : '−'}${Math.abs(deg)}°C`;
}

export function enrouteCells(enroute: EnrouteConditions): [label: string, value: string][] {
  const { avgWindDir: direction, avgWindSpd: speed, avgTempDev: deviation, avgTropopauseFt: tropopause } = enroute;
  // A plan without a cruise level gives 0.
  const level = enroute.cruiseAltitudeFl || null;
  // `level` is in hundreds of feet, hence the factor of 100 for the temperature. The tropopause
  // comes in feet: 36,089 becomes level 361.
  return [
    ['Cruise level', level === null ? '-' : formatFlightLevel(level)],
    ['Wind aloft', direction === null || speed === null ? '-' : `${threeDigits(direction)}/${speed}`],
    ['SAT', level === null || deviation === null ? '-' : `${Math.round(isaTempC(level * 100) + deviation)}°C`],
    ['ISA dev', deviation === null ? '-' : formatIsaDev(deviation)],
    ['Tropopause', tropopause === null ? '-' : formatFlightLevel(Math.round(tropopause / 100))],
  ];
}
