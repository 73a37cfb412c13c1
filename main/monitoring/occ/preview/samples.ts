/*
 * Builds a complete rule input from a short list of differences. The defaults describe one leg
 * from EHAM to EGLL, and sampleInput lays a situation over them at three depths: flight fields,
 * METAR fields by airport, and the remaining top-level input. Times are offsets from the now
 * passed in, so a sample does not age between calls.
 */
import { type ActiveFlight, NO_VIOLATIONS } from '#shared/flights/activeFlight.ts';
import { BLANK_PLAN_FIGURES } from '#shared/flights/flightPlan.ts';
import { HOUR_MS, MINUTE_MS } from '#shared/math/durations.ts';
import type { MetarReport, WeatherSnapshot } from '#shared/weather/weatherSnapshot.ts';
import { NO_READINGS, type OccAircraft, type OccInput } from '../occInput.ts';

/**
 * The const assertion keeps 'narrow' a literal type; without it the category would widen to string
 * when spread into the fleet.
 */
const NARROW_BODY = { category: 'narrow', engineCount: 2, mtowKg: 79_000 } as const;

/**
 * Typed as a fixed pair, so taking the first element by destructuring gives an aircraft even under
 * strict index checks.
 */
export const SAMPLE_FLEET: readonly [OccAircraft, OccAircraft] = [
  { code: 'A320', name: 'Airbus A320neo', manufacturer: 'Airbus', ...NARROW_BODY },
  { code: 'B738', name: 'Boeing 737-800', manufacturer: 'Boeing', ...NARROW_BODY },
];

/** How a situation differs from a briefed leg in fair weather, on which the console has nothing to say. */
export interface Situation extends Partial<Omit<OccInput, 'flight' | 'weather' | 'now'>> {
  flight?: Partial<ActiveFlight>;
  /** By airport; the departure and the arrival always report. */
  metars?: Record<string, Partial<MetarReport>>;
}

export function sampleInput(now: number, { flight, metars, ...overrides }: Situation = {}): OccInput {
  // Later entries win, so NO_READINGS has to stay first and the overrides last. The flight is
  // merged field by field: a situation that sets only fuelBlockKg to 4,000 keeps the trip, taxi
  // and alternate figures, which total 4,400, and so falls 400 short.
  return {
    ...NO_READINGS,
    flight: { ...sampleFlight(now), ...flight },
    departure: null,
    arrival: null,
    aircraft: null,
    aircraftCatalogue: [],
    weather: Object.entries({ EHAM: {}, EGLL: {}, ...metars }).map(([icao, metar]) => sampleWeather(now, icao, metar)),
    simConnected: true,
    needsManualStart: true,
    distanceToDepartureNm: 0.3,
    fuelOnBoardKg: null,
    statuses: new Map(),
    weightUnit: 'kg',
    now,
    ...overrides,
  };
}

function sampleWeather(now: number, icao: string, overrides: Partial<MetarReport>): WeatherSnapshot {
  const metar: MetarReport = {
    icao,
    raw: `${icao} 24012KT 9999 SCT030 12/08 Q1015`,
    observedAt: now - 10 * MINUTE_MS,
    fltCat: 'VFR',
    tempC: 12,
    dewpC: 8,
    windDirDeg: 240,
    windSpeedKt: 12,
    visibility: '6+',
    altimHpa: 1015,
    ...overrides,
  };
  return { icao, metar, taf: null, fetchedAt: now, stale: false };
}

/**
 * These figures have to stay inside the rules' limits, or each situation would raise extra
 * messages. The block leaves 600 kg after trip, taxi and alternate, where the reserve rule asks
 * for 105; departure is still ahead; and the deadline lies well beyond its six-hour warning.
 */
function sampleFlight(now: number): ActiveFlight {
  return {
    ...BLANK_PLAN_FIGURES,
    contractId: 'PREVIEW',
    airlineId: null,
    airlineIcao: 'KLM',
    airlineName: 'KLM Royal Dutch Airlines',
    callsign: 'KLM1007',
    flightNumber: 'KLM1007',
    registration: 'PH-EZA',
    ownedAircraftId: null,
    status: 'briefing',
    acceptedAt: now - HOUR_MS,

    departureIcao: 'EHAM',
    arrivalIcao: 'EGLL',
    distanceNm: 200,
    alternateIcao: 'EGKK',
    aircraftCode: 'A320',

    payout: 5_400,
    xpReward: 520,
    deadlineAt: now + 24 * HOUR_MS,
    minLandingRateFpm: -400,
    maxLandingRateFpm: -60,
    earlyWindowMin: 15,
    lateWindowMin: 15,

    scheduledDepartureAt: now + 30 * MINUTE_MS,
    scheduledArrivalAt: now + 90 * MINUTE_MS,
    cruiseAltitudeFl: 350,
    cruiseCostIndex: 20,
    fuelBlockKg: 5_000,
    fuelTripKg: 3_500,
    fuelTaxiKg: 200,
    fuelAlternateKg: 700,
    routeText: 'REDFA UL980 KOK UL607 SUMUM',
    routeWaypoints: [],
    simbriefWeights: null,
    simbriefFetchedAt: now - MINUTE_MS,
    departureRwy: '24',
    arrivalRwy: '27R',
    airac: '2503',

    startFuelKg: null,
    landingRateFpm: null,
    overspeedSec: 0,
    stallSec: 0,
    ...NO_VIOLATIONS,

    apuRestricted: false,
    flapsRestricted: false,
    flapsMaxIndex: 0,
    checkrideGroupKey: null,
  };
}
