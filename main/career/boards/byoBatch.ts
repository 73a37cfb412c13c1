/*
 * Generates a batch of own-aircraft jobs without storing them. The batch first plans an origin for
 * every job, then draws a passenger band by weight, and within that band a head count and a
 * sector. The set of posted jobs is shared by the whole batch and grows with each job, so later
 * draws avoid earlier ones. Jobs that find no sector are dropped, so the batch can be smaller than
 * planned.
 */
import {
  BYO_CHARTER_BATCH_SIZE_MAX,
  BYO_CHARTER_BATCH_SIZE_MIN,
  BYO_CHARTER_CURRENT_LOCATION_BIAS_RATIO,
  BYO_CHARTER_FLEET_LOCATION_BIAS_RATIO,
  BYO_CHARTER_PAX_BANDS,
  BYO_DISTANCE_SKEW_EXPONENT,
  BYO_DISTANCE_TOLERANCE_RATIO,
  type ByoPaxBand,
} from '#shared/balancing/boards.ts';
import { payoutForByoCharter, xpForByoCharter } from '#shared/balancing/rewards.ts';
import { byoContractId } from '#shared/flights/byoContractId.ts';
import type { ByoCharterContractInsert } from '#shared/flights/flightContract.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { randomBetween } from '#shared/random/Rng.ts';
import { pickWeighted } from '#shared/random/unseeded.ts';
import { drawSector, type Fields, pickByArrival, type Sector, sectorsFrom } from './fields.ts';
import { jobTerms } from './jobTerms.ts';
import type { PostedJobs } from './PostedJobs.ts';

/**
 * Keeps the search from getting too narrow around short targets: a target of 60 nm accepts at
 * least 20 to 100 nm, whatever the ratio gives.
 */
const MIN_TOLERANCE_NM = 40;

interface ByoBatchRequest {
  fields: Fields;
  pilotLocation: Airport | null;
  /** Where the pilot's aircraft are parked, each airport once. */
  fleetLocations: readonly Airport[];
  posted: PostedJobs;
  now: number;
}

/** Jobs that name a head count and no type: whether an owned aircraft can fly one is judged at acceptance. */
export function generateByoCharterBatch(request: ByoBatchRequest): ByoCharterContractInsert[] {
  const { fields } = request;
  // An unknown runway length is replaced by the band's own minimum and so counts as long enough.
  const takes = (airport: Airport, band: ByoPaxBand) =>
    (fields.longestRunwayM(airport.icao) ?? band.minRunwayM) >= band.minRunwayM;
  // Worked out once per batch, because filtering all scheduled airports again for each job would
  // repeat the same work.
  const pools = BYO_CHARTER_PAX_BANDS.map((band) => ({
    band,
    airports: fields.scheduled.filter((airport) => takes(airport, band)),
  }));

  return plannedOrigins(request).flatMap((planned) => {
    const pool = pickWeighted(pools, ({ band }) => band.weight);
    if (!pool) return [];
    // A planned origin too short for the drawn band is given up and the job may start anywhere, so
    // the planned shares are upper targets for forced origins.
    const forcedOrigin = planned && takes(planned, pool.band) ? planned : null;
    return generateOne(pool.band, pool.airports, forcedOrigin, request) ?? [];
  });
}

/** One entry per job: the pilot's location, then the fleet's airports in turn, then null for anywhere. */
function plannedOrigins({ pilotLocation, fleetLocations }: ByoBatchRequest): (Airport | null)[] {
  const size = randomBetween(BYO_CHARTER_BATCH_SIZE_MIN, BYO_CHARTER_BATCH_SIZE_MAX);
  // With a size of 100 and both ratios at 0.3, jobs 0 to 29 start at the pilot, 30 to 59 at the
  // fleet and the other 40 anywhere. Without a location or a fleet, that share goes to anywhere as
  // well.
  const fromPilot = pilotLocation ? Math.round(size * BYO_CHARTER_CURRENT_LOCATION_BIAS_RATIO) : 0;
  const fromFleet = fleetLocations.length > 0 ? Math.round(size * BYO_CHARTER_FLEET_LOCATION_BIAS_RATIO) : 0;
  return Array.from({ length: size }, (_, i) => {
    if (i < fromPilot) return pilotLocation;
    // Taking turns spreads the share evenly: with two airports, jobs 30, 31 and 32 get the first,
    // the second and the first again.
    return i < fromPilot + fromFleet ? (fleetLocations[(i - fromPilot) % fleetLocations.length] ?? null) : null;
  });
}

function generateOne(
  band: ByoPaxBand,
  fields: readonly Airport[],
  forcedOrigin: Airport | null,
  { posted, now }: ByoBatchRequest,
): ByoCharterContractInsert | null {
  const pax = randomBetween(band.min, band.max);
  const sector = drawSector(fields, forcedOrigin, (origin) => {
    // Runs again for each origin tried, always with the same head count, since a route is taken
    // only for that number of passengers.
    const free = posted.stillFree(sectorsFrom(origin, fields, band.distMin, band.distMax), pax);
    const candidates = nearDrawnDistance(free, band);
    // The first candidate stands in when the weighted draw picks none; an empty list gives null
    // and makes drawSector try another origin.
    return pickByArrival(candidates) ?? candidates[0] ?? null;
  });
  if (!sector) return null;
  // Must happen before the next job is drawn, or the same batch could hold this route and head
  // count twice.
  posted.add(sector, pax);
  const terms = jobTerms('BYO', sector, now);
  // The id has to follow the spread, as it replaces the plain one from the terms with one that
  // carries the head count.
  return {
    ...terms,
    id: byoContractId(terms.id, pax),
    pax,
    payout: payoutForByoCharter(sector.distanceNm, pax),
    xpReward: xpForByoCharter(sector.distanceNm, pax),
  };
}

/** The sectors around a distance drawn towards the short end of the band; all of them when none lies there. */
function nearDrawnDistance(sectors: Sector[], { distMin, distMax }: ByoPaxBand): Sector[] {
  // An exponent above 1 favours short distances: with an exponent of 2 and a band of 100 to 500
  // nm, a draw of 0.5 becomes 0.25 and the target 200 nm.
  const targetNm = distMin + Math.random() ** BYO_DISTANCE_SKEW_EXPONENT * (distMax - distMin);
  const toleranceNm = Math.max(MIN_TOLERANCE_NM, targetNm * BYO_DISTANCE_TOLERANCE_RATIO);
  const near = sectors.filter(({ distanceNm }) => Math.abs(distanceNm - targetNm) <= toleranceNm);
  return near.length > 0 ? near : sectors;
}
