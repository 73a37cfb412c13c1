/*
 * Finds or checks the airport pair for a check ride. planCheckrideRoute picks a random destination
 * from the airport list, while checkedRoute judges an arrival that is already chosen. Both use the
 * same distance band and runway test, so a planned route also passes the check when it is filed
 * with the same departure, tier and aircraft.
 */
import type { Repositories } from '#main/store/repositories.ts';
import type { AircraftTier, AircraftType } from '#shared/aircraft/aircraftType.ts';
import { TIERS } from '#shared/aircraft/tiers.ts';
import { CHECKRIDE_DISTANCE_BAND } from '#shared/balancing/ratings.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { wholeNmBetween } from '#shared/geo/distance.ts';
import { runwayMetres } from '#shared/math/length.ts';
import { shuffled } from '#shared/random/unseeded.ts';

type SizeClasses = readonly Airport['type'][];

const ANY_SIZE: SizeClasses = ['small', 'medium', 'large'];
const JET_FIELDS: SizeClasses = ['medium', 'large'];
const LARGE_ONLY: SizeClasses = ['large'];

/**
 * Applied to planned destinations; checkedRoute does not look at airport size or scheduled
 * service.
 */
const ALLOWED_TYPES: Record<AircraftTier, SizeClasses> = {
  single_piston: ANY_SIZE,
  twin_piston: ANY_SIZE,
  turboprop: ANY_SIZE,
  business_jet: JET_FIELDS,
  regional_jet: JET_FIELDS,
  narrow_body: JET_FIELDS,
  wide_body: LARGE_ONLY,
  heavy: LARGE_ONLY,
  supersonic: LARGE_ONLY,
};

export interface CheckrideRoute {
  departure: Airport;
  arrival: Airport;
  distanceNm: number;
}

interface RouteRequest {
  departure: Airport;
  aircraft: AircraftType;
  tier: AircraftTier;
  /** Offered again only when every candidate is among them. */
  excludeIcaos: readonly string[];
}

/** The school's pick of a destination for the ride. */
export function planCheckrideRoute(
  repos: Repositories,
  { departure, aircraft, tier, excludeIcaos }: RouteRequest,
): CheckrideRoute | null {
  // These tests need just the airport list and the distance. Runways are looked up later, one
  // airport at a time, until one fits.
  const candidates = repos.airports
    .listAll()
    .filter(({ icao, scheduled, type }) => icao !== departure.icao && scheduled && ALLOWED_TYPES[tier].includes(type))
    .map((arrival) => ({ departure, arrival, distanceNm: wholeNmBetween(departure, arrival) }))
    .filter(({ distanceNm }) => withinBand(tier, distanceNm));
  // Excluded airports return to the draw when no other candidate is left. If unseen ones exist but
  // none has a long enough runway, the answer is null.
  const unseen = candidates.filter(({ arrival }) => !excludeIcaos.includes(arrival.icao));
  const firstUsable = (routes: CheckrideRoute[]) =>
    shuffled(routes).find(({ arrival }) => runwayTakes(repos, arrival, aircraft));
  return firstUsable(unseen.length > 0 ? unseen : candidates) ?? null;
}

/** The route that the player asks to file, once it has passed the school's distance and runway rules. */
export function checkedRoute(
  repos: Repositories,
  departure: Airport,
  arrival: Airport,
  aircraft: AircraftType,
  tier: AircraftTier,
): CheckrideRoute {
  // Tested on its own so that the same airport gets this message instead of the distance one.
  if (arrival.icao === departure.icao) throw new Error('A check ride has to go somewhere.');
  const distanceNm = wholeNmBetween(departure, arrival);
  if (!withinBand(tier, distanceNm)) {
    const { minNm, maxNm } = CHECKRIDE_DISTANCE_BAND[tier];
    throw new Error(
      `${departure.icao} to ${arrival.icao} is ${distanceNm} NM; the ${TIERS[tier].label} check is flown over ${minNm} to ${maxNm} NM.`,
    );
  }
  if (!runwayTakes(repos, arrival, aircraft)) throw new Error(`${arrival.icao} is too short for the ${aircraft.name}.`);
  return { departure, arrival, distanceNm };
}

function withinBand(tier: AircraftTier, distanceNm: number): boolean {
  const { minNm, maxNm } = CHECKRIDE_DISTANCE_BAND[tier];
  // Both ends count as inside: with a band of 50 to 150 NM, 50 and 150 pass and 151 does not.
  return distanceNm >= minNm && distanceNm <= maxNm;
}

/** An airport with no runway length on file is taken on trust. */
function runwayTakes(repos: Repositories, airport: Airport, aircraft: AircraftType): boolean {
  // Closed runways and those without a length drop out here, because flatMap adds nothing for an
  // empty array.
  const lengthsFt = repos.airports
    .listRunways(airport.icao)
    .flatMap(({ closed, lengthFt }) => (closed ? [] : (lengthFt ?? [])));
  // The longest runway decides: 5000 ft is about 1524 m, enough for a minimum of 1500 m. The
  // length test has to come first, since Math.max of nothing is -Infinity and would refuse the
  // airport.
  return lengthsFt.length === 0 || runwayMetres(Math.max(...lengthsFt)) >= aircraft.minRunwayM;
}
