/*
 * Draws a single charter job for one aircraft type. The type's range gives a distance window, and
 * for each origin tried the sectors in that window are narrowed to those that the type can fly,
 * that suit the pilot's level and that are not yet posted. One is then picked by length first and
 * by arrival second. The chosen sector is recorded as posted before the job is returned, so the
 * caller must pass the same set to every draw of a batch.
 */
import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import { tierForAircraft } from '#shared/aircraft/tiers.ts';
import {
  CHARTER_DISTANCE_MEDIUM_MAX_NM,
  CHARTER_DISTANCE_MIX,
  CHARTER_DISTANCE_SHORT_MAX_NM,
  CHARTER_MAX_DISTANCE_NM,
  CHARTER_MIN_DISTANCE_NM,
  CHARTER_RANGE_USAGE,
  CHARTER_SHORT_HOP,
} from '#shared/balancing/boards.ts';
import { payoutForRoute, xpForLeg } from '#shared/balancing/rewards.ts';
import type { CharterContract } from '#shared/flights/flightContract.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { practicalRangeNm, sectorFit } from '#shared/geo/suitability.ts';
import { pickRandom } from '#shared/random/Rng.ts';
import { pickWeighted } from '#shared/random/unseeded.ts';
import { drawSector, pickByArrival, type Sector, sectorsFrom } from './fields.ts';
import { jobTerms } from './jobTerms.ts';
import type { PostedJobs } from './PostedJobs.ts';

interface CharterJobRequest {
  variant: AircraftType;
  /** The airports that the type can use. */
  fields: readonly Airport[];
  forcedOrigin: Airport | null;
  /** Whether the job may arrive at a large airport while there is any other to go to. */
  allowPrestige: boolean;
  posted: PostedJobs;
  now: number;
}

export function generateOne({
  variant,
  fields,
  forcedOrigin,
  allowPrestige,
  posted,
  now,
}: CharterJobRequest): CharterContract | null {
  const { minNm, maxNm } = rangeWindow(variant);
  // Limits that cross or meet leave no window, so the type gets no job and no origin is tried.
  if (minNm >= maxNm) return null;

  const sector = drawSector(fields, forcedOrigin, (origin) => {
    // The window only limits the distance; the fit is judged for this very pair of airports.
    const flyable = sectorsFrom(origin, fields, minNm, maxNm).filter(
      ({ arrival, distanceNm }) => sectorFit(variant, origin, arrival, distanceNm).ok,
    );
    // Large airports are removed before posted jobs are. If the smaller destinations are all
    // taken, the result is empty and another origin is tried, rather than sending a beginner to a
    // large airport.
    return pickByDistanceMix(
      variant,
      posted.stillFree(allowPrestige ? flyable : withoutPrestige(flyable), variant.code),
    );
  });
  if (!sector) return null;
  // Recorded at once so that the next draw with the same set cannot repeat this route in this
  // type.
  posted.add(sector, variant.code);
  return {
    ...jobTerms('CHT', sector, now),
    aircraftCode: variant.code,
    payout: payoutForRoute(sector.distanceNm),
    xpReward: xpForLeg(sector.distanceNm, tierForAircraft(variant)),
  };
}

function rangeWindow(variant: AircraftType): { minNm: number; maxNm: number } {
  const usage = CHARTER_RANGE_USAGE[variant.category];
  const hardCapNm = CHARTER_MAX_DISTANCE_NM[variant.category] ?? Number.POSITIVE_INFINITY;
  // The strictest limit wins on both sides. A range of 600 nm with a usage of 0.1 to 0.8 gives 60
  // to 480 nm, and a cap of 250 would cut that to 250. Categories without a cap get infinity,
  // which never wins.
  return {
    minNm: Math.max(CHARTER_MIN_DISTANCE_NM, variant.rangeNm * usage.min),
    maxNm: Math.min(variant.rangeNm * usage.max, practicalRangeNm(variant), hardCapNm),
  };
}

function withoutPrestige(sectors: Sector[]): Sector[] {
  const modest = sectors.filter(({ arrival }) => arrival.type !== 'large');
  // Falls back to the large airports when there is nothing else, so a remote origin still offers
  // work.
  return modest.length > 0 ? modest : sectors;
}

/** Picks a length first and an arrival second: far airports outnumber near ones and would crowd out short jobs. */
function pickByDistanceMix(variant: AircraftType, sectors: readonly Sector[]): Sector | null {
  // Empty buckets go before the draw. Otherwise their weight could be drawn and the job lost
  // although sectors of another length exist.
  const buckets = distanceMixBuckets(variant)
    .map(({ weight, holds }) => ({ weight, sectors: sectors.filter(({ distanceNm }) => holds(distanceNm)) }))
    .filter((bucket) => bucket.sectors.length > 0);
  const bucket = pickWeighted(buckets, ({ weight }) => weight);
  return bucket && drawFromBucket(bucket.sectors);
}

function drawFromBucket(sectors: readonly Sector[]): Sector | null {
  // The even draw steps in when the weighted one picks nothing, so a filled bucket still yields a
  // sector.
  return pickByArrival(sectors) ?? pickRandom(sectors) ?? null;
}

function distanceMixBuckets(variant: AircraftType): { weight: number; holds: (nm: number) => boolean }[] {
  const shortHop = CHARTER_SHORT_HOP[variant.category];
  // Categories with a short-hop rule use two buckets in place of the general mix of three. A hop
  // of exactly maxNm counts as short.
  if (shortHop) {
    return [
      { weight: shortHop.share, holds: (nm) => nm <= shortHop.maxNm },
      { weight: 1 - shortHop.share, holds: (nm) => nm > shortHop.maxNm },
    ];
  }
  return [
    { weight: CHARTER_DISTANCE_MIX.short, holds: (nm) => nm < CHARTER_DISTANCE_SHORT_MAX_NM },
    {
      weight: CHARTER_DISTANCE_MIX.medium,
      // The lower limit belongs to this bucket and the upper one to the next, so each distance
      // falls into exactly one bucket.
      holds: (nm) => nm >= CHARTER_DISTANCE_SHORT_MAX_NM && nm < CHARTER_DISTANCE_MEDIUM_MAX_NM,
    },
    { weight: CHARTER_DISTANCE_MIX.long, holds: (nm) => nm >= CHARTER_DISTANCE_MEDIUM_MAX_NM },
  ];
}
