/*
 * Makes up one complete logbook entry from the pilot's location, airline and licences, and stores
 * it. The route and aircraft are picked first, then distance gives block time, and block time
 * gives the track, from whose length the landing rate and so the score follow. The flight ends at
 * the present moment and is dated backwards from there. Nothing is written unless a departure, an
 * arrival and an aircraft were found.
 */
import { markActiveLegCompleteFromFlightLog } from '#main/career/airlines/legStates.ts';
import { commitScope } from '#main/store/commitScope.ts';
import type { Repositories } from '#main/store/repositories.ts';
import type { AircraftCategory, AircraftType } from '#shared/aircraft/aircraftType.ts';
import { tierForAircraft } from '#shared/aircraft/tiers.ts';
import type { Airline } from '#shared/airlines/airline.ts';
import type { FlightLogInsert, ScoreBreakdown } from '#shared/flights/flightLog.ts';
import { BLANK_PLAN_FIGURES, type OfpSnapshot } from '#shared/flights/flightPlan.ts';
import { aircraftHasSeatbeltSign } from '#shared/flights/restrictions.ts';
import { scoreFlightAreas } from '#shared/flights/scoring/scoreFlight.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { wholeNmBetween } from '#shared/geo/distance.ts';
import { MINUTE_MS } from '#shared/math/durations.ts';
import { generateRoster } from '#shared/people/roster/generateRoster.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { buildTrackSamples, type SampleLeg } from './sampleTrack.ts';

/**
 * Keeps very short hops believable: a narrow-body trip of 10 NM works out at 21 minutes and is
 * raised to 25.
 */
const BLOCK_TIME_MIN_FLOOR = 25;
/**
 * The score and the delay are set by hand as a pair, and the scheduled arrival is derived from the
 * same delay.
 */
const ON_TIME = { score: 92, deltaMin: 2 };

/**
 * The Record type makes the compiler demand an entry for each aircraft category, so the lookup
 * below needs no fallback.
 */
const CRUISE_BY_CATEGORY: Record<AircraftCategory, { altFt: number; kts: number; kgPerNm: number }> = {
  ga_piston: { altFt: 7_500, kts: 130, kgPerNm: 0.9 },
  turboprop_single: { altFt: 14_000, kts: 220, kgPerNm: 1.4 },
  turboprop: { altFt: 18_000, kts: 280, kgPerNm: 2.5 },
  very_light_jet: { altFt: 33_000, kts: 440, kgPerNm: 4 },
  business_jet: { altFt: 40_000, kts: 440, kgPerNm: 4 },
  regional_jet: { altFt: 32_000, kts: 440, kgPerNm: 5.5 },
  narrow: { altFt: 36_000, kts: 460, kgPerNm: 7 },
  wide: { altFt: 38_000, kts: 480, kgPerNm: 12 },
  supersonic: { altFt: 50_000, kts: 1_100, kgPerNm: 22 },
};

/** Writes a plausible flight into the logbook and moves the pilot to its end. Null when none can be made up. */
export function insertSampleFlight(repos: Repositories): number | null {
  const flight = buildSampleFlightInput(repos);
  if (!flight) return null;
  return commitScope(() => {
    // The insert comes first because marking the leg needs the new logbook id.
    const id = repos.flightLog.insert(flight);
    markActiveLegCompleteFromFlightLog(repos, { id, airlineId: flight.airlineId ?? null });
    repos.pilot.setCurrentLocation(flight.arrivalIcao);
    return id;
  });
}

function buildSampleFlightInput(repos: Repositories): FlightLogInsert | null {
  const pilot = repos.pilot.get();
  if (!pilot) return null;
  const airline = repos.airlines.findById(pilot.currentAirlineId);
  const departure = repos.airports.findByIcao(pilot.currentLocationIcao ?? pilot.homeBaseIcao ?? '');
  // Without a departure the arrival is undefined too, and the check below catches both.
  const arrival = departure && pickArrival(repos, departure, airline);
  const aircraft = pickAircraft(repos, pilot);
  if (!departure || !arrival || !aircraft) return null;

  const cruise = CRUISE_BY_CATEGORY[aircraft.category];
  const distanceNm = wholeNmBetween(departure, arrival);
  // Cruise time plus 20 minutes for the slower parts. For 300 NM in a narrow-body, 300 / 460 × 60
  // + 20 gives 59 minutes.
  const blockMinutes = Math.max(BLOCK_TIME_MIN_FLOOR, Math.round((distanceNm / cruise.kts) * 60 + 20));
  // The arrival is now, so the whole flight lies in the past and the pilot can be placed at its
  // end.
  const arrivedAt = Date.now();
  const departedAt = arrivedAt - blockMinutes * MINUTE_MS;
  const leg = { departure, arrival, departedAt, arrivedAt, cruiseAltFt: cruise.altFt, cruiseKts: cruise.kts };
  const track = buildTrackSamples(leg);
  // The noise is at least 0 and below 1, so the rate lies between -180 and -270 fpm. Tracks of
  // equal length give the same rate.
  const landingRateFpm = -180 - Math.round(deterministicNoise(track.length) * 90);
  const scoreBreakdown = sampleScore(aircraft, landingRateFpm);
  const alternateIcao = pickAlternate(repos, arrival)?.icao ?? null;
  // The arrival time is part of the seed, so the same route flown at another moment is seeded
  // differently.
  const seed = [departure.icao, arrival.icao, aircraft.code, arrivedAt].join('-');
  // The scheduled arrival lies two minutes before the actual one, in step with ON_TIME. The payout
  // for 300 NM and 59 minutes is 2,400 + 1,770 + 200 = 4,370.
  return {
    pilotId: pilot.id,
    contractId: null,
    airlineId: pilot.currentAirlineId,
    departureIcao: departure.icao,
    arrivalIcao: arrival.icao,
    alternateIcao,
    aircraftCode: aircraft.code,
    registration: 'PH-DBG',
    callsign: pilot.callsign ?? 'DEBUG1',
    scheduledDepartureAt: departedAt - 5 * MINUTE_MS,
    scheduledArrivalAt: arrivedAt - ON_TIME.deltaMin * MINUTE_MS,
    actualDepartureAt: departedAt,
    actualArrivalAt: arrivedAt,
    blockMinutes,
    scoreTotal: scoreBreakdown.total,
    scoreBreakdown,
    landingRateFpm,
    payout: Math.round(distanceNm * 8 + blockMinutes * 30 + 200),
    simbrief: samplePlanFor(leg, distanceNm * cruise.kgPerNm, alternateIcao),
    track,
    roster: generateRoster({ aircraft, airline, departure, arrival, seed }),
    pilotLevelAtCompletion: pilot.level,
  };
}

/**
 * Leaves out the centre itself, which would otherwise turn up at distance zero, and keeps the
 * order of listAll, on which the callers' first match depends.
 */
function scheduledAirportsAround(repos: Repositories, centre: Airport): { airport: Airport; distanceNm: number }[] {
  return repos.airports
    .listAll()
    .filter(({ scheduled, icao }) => scheduled && icao !== centre.icao)
    .map((airport) => ({ airport, distanceNm: wholeNmBetween(centre, airport) }));
}

function pickArrival(repos: Repositories, departure: Airport, airline: Airline | null): Airport | undefined {
  // Hub codes without a known airport are dropped instead of ending the search.
  const hubs = (airline?.hubIcaos ?? []).flatMap((icao) => repos.airports.findByIcao(icao) ?? []);
  const others = scheduledAirportsAround(repos, departure);
  // When no airport lies 150 to 600 NM away, the first scheduled one serves at whatever distance.
  const nearby = others.find(({ distanceNm }) => distanceNm >= 150 && distanceNm <= 600) ?? others[0];
  // A hub of the airline wins over a nearby airport, but not the hub the pilot is leaving from.
  // The result is undefined when neither exists.
  return hubs.find(({ icao }) => icao !== departure.icao) ?? nearby?.airport;
}

function pickAlternate(repos: Repositories, arrival: Airport): Airport | undefined {
  // Both limits are exclusive. Finding none is allowed, and the flight is then logged with a null
  // alternate.
  return scheduledAirportsAround(repos, arrival).find(({ distanceNm }) => distanceNm > 20 && distanceNm < 80)?.airport;
}

function pickAircraft(repos: Repositories, pilot: Pilot): AircraftType | undefined {
  const held = repos.aircraft.listAll().filter(({ code }) => pilot.licenses.includes(code));
  const firstOf = (wanted: AircraftCategory) => held.find(({ category }) => category === wanted);
  // A held narrow-body is preferred, then a regional jet, then whatever held type comes first. A
  // pilot without a matching licence gets undefined, and no flight is made.
  return firstOf('narrow') ?? firstOf('regional_jet') ?? held[0];
}

function deterministicNoise(x: number): number {
  const wave = Math.sin(x * 12.9898) * 43_758.5453;
  // Subtracting the floor leaves a fraction from 0 up to 1 for negative waves as well: -3.2
  // becomes 0.8.
  return wave - Math.floor(wave);
}

function sampleScore(aircraft: AircraftType, landingRateFpm: number): ScoreBreakdown {
  // Runs the shared scoring on a flight without exceedances, so that the areas have the shape of
  // real ones. Only the landing rate varies between samples of the same aircraft type.
  const { total, areas } = scoreFlightAreas({
    tier: tierForAircraft(aircraft),
    landingRateFpm,
    landingGForce: null,
    onTimeScore: ON_TIME.score,
    onTimeDeltaMin: ON_TIME.deltaMin,
    overspeedSec: 0,
    stallSec: 0,
    seatbeltSec: 0,
    beaconSec: 0,
    taxiOverspeedSec: 0,
    apuSec: 0,
    flapsSec: 0,
    hasSeatbeltSign: aircraftHasSeatbeltSign(aircraft),
    apuRestricted: false,
    flapsRestricted: false,
  });
  // The detail is stripped from each area before it is stored, and the total takes the place of a
  // landing score if no landing area came back.
  return {
    total,
    landing: areas.find(({ key }) => key === 'landing')?.score ?? total,
    ontime: ON_TIME.score,
    route: null,
    areas: areas.map(({ detail, ...area }) => area),
    comments: ['Smooth climbout', `Touched down at ${landingRateFpm} fpm`],
  };
}

function samplePlanFor(
  { departure, arrival, departedAt, cruiseAltFt }: SampleLeg,
  tripFuelKg: number,
  alternateIcao: string | null,
): OfpSnapshot {
  // The blank figures are spread first so that the values after them win. At 36,000 ft the flight
  // level is 360, and a trip of 2,100 kg gives 3,600 kg of block fuel.
  return {
    ...BLANK_PLAN_FIGURES,
    cruiseAltitudeFl: Math.round(cruiseAltFt / 100),
    cruiseCostIndex: 30,
    fuelTripKg: Math.round(tripFuelKg),
    fuelBlockKg: Math.round(tripFuelKg + 1_500),
    fuelTaxiKg: 200,
    fuelAlternateKg: 800,
    alternateIcao,
    routeText: `${departure.icao} DCT ${arrival.icao}`,
    routeWaypoints: [departure, arrival].map(({ icao, latitude, longitude, elevationFt }) => ({
      ident: icao,
      lat: latitude,
      lon: longitude,
      altFt: Math.round(elevationFt ?? 0),
      type: 'apt',
    })),
    fetchedAt: departedAt - 30 * MINUTE_MS,
    weights: null,
  };
}
