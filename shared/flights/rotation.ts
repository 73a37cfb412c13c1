import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import { tierForAircraft } from '#shared/aircraft/tiers.ts';
import type { Airline } from '#shared/airlines/airline.ts';
import type { AirlineSchedule, ScheduleLeg } from '#shared/airlines/airlineSchedule.ts';
import { computeCompensation, legEarnings } from '#shared/airlines/compensation.ts';
import { toIcaoFlightNumber } from '#shared/airlines/flightNumber.ts';
import { xpForLeg } from '#shared/balancing/rewards.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { HOUR_MS } from '#shared/math/durations.ts';
import type { AcceptFlightInput } from './acceptance.ts';

export const SCHEDULE_PREFIX = 'sched';

// The terms that every roster leg carries.
const PLACEHOLDER_DEADLINE_HOURS = 24;
const PLACEHOLDER_MIN_LANDING_FPM = -300;
const PLACEHOLDER_MAX_LANDING_FPM = 150;
const PLACEHOLDER_EARLY_WINDOW_MIN = 15;
export const PLACEHOLDER_LATE_WINDOW_MIN = 10;

/** Later legs of a block are worth a little more. */
const XP_PER_LEG_INDEX = 10;

const LEG_ID = new RegExp(`^${SCHEDULE_PREFIX}-(\\d+)-(\\d+)-(\\d+)$`);

/** A roster leg as its contract id names it. The generation time is the block's identity. */
export interface ScheduleLegRef {
  airlineId: number;
  generatedAt: number;
  legIndex: number;
}

export function scheduleContractId(airlineId: number, generatedAt: number, legIndex: number): string {
  return `${SCHEDULE_PREFIX}-${airlineId}-${generatedAt}-${legIndex}`;
}

export function scheduleLegRef(contractId: string): ScheduleLegRef | null {
  const match = LEG_ID.exec(contractId);
  return match && { airlineId: Number(match[1]), generatedAt: Number(match[2]), legIndex: Number(match[3]) };
}

export function isLegOfBlock(ref: ScheduleLegRef, schedule: AirlineSchedule): boolean {
  return ref.airlineId === schedule.airlineId && ref.generatedAt === schedule.generatedAt;
}

/** The seed of a flight's crew: shared by all legs of one block, while any other job has its own. */
export function rotationSeed(contractId: string): string {
  return LEG_ID.test(contractId) ? contractId.slice(0, contractId.lastIndexOf('-')) : contractId;
}

export interface RosterLegSource {
  schedule: AirlineSchedule;
  leg: ScheduleLeg;
  legIndex: number;
  airline: Airline;
  aircraft: AircraftType;
  /** The pilot's pay level. */
  pilotLevel: number;
  airportByIata: ReadonlyMap<string, Airport>;
}

/** Turns a roster leg into a flyable job; null when one of its airports is unknown. */
export function buildScheduleAcceptInput(source: RosterLegSource): AcceptFlightInput | null {
  const { schedule, leg, legIndex, airline, aircraft, pilotLevel, airportByIata } = source;
  const departure = airportByIata.get(leg.dep);
  const arrival = airportByIata.get(leg.arr);
  if (!departure || !arrival) return null;

  const distanceNm = Math.max(0, leg.distanceNm);
  const flightNumber = toIcaoFlightNumber(leg.fl, airline.iata, airline.icao);
  return {
    contract: {
      id: scheduleContractId(schedule.airlineId, schedule.generatedAt, legIndex),
      airlineId: schedule.airlineId,
      airlineIcao: airline.icao,
      airlineName: airline.name,
      departureIcao: departure.icao,
      arrivalIcao: arrival.icao,
      aircraftCode: schedule.aircraftCode,
      distanceNm,
      payout: legEarnings(computeCompensation(airline, { level: pilotLevel }), distanceNm),
      xpReward: xpForLeg(distanceNm, tierForAircraft(aircraft)) + XP_PER_LEG_INDEX * legIndex,
      deadlineAt: Date.now() + PLACEHOLDER_DEADLINE_HOURS * HOUR_MS,
      minLandingRateFpm: PLACEHOLDER_MIN_LANDING_FPM,
      maxLandingRateFpm: PLACEHOLDER_MAX_LANDING_FPM,
      earlyWindowMin: PLACEHOLDER_EARLY_WINDOW_MIN,
      lateWindowMin: PLACEHOLDER_LATE_WINDOW_MIN,
      status: 'available',
    },
    callsign: flightNumber,
    flightNumber,
    registration: schedule.registration,
  };
}
