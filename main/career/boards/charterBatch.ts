/*
 * Decides how many charter jobs to make, in which types and from which origins, and leaves each
 * single job to generateOne. A full batch covers all types of the rating groups the pilot holds;
 * an onward batch covers one type out of one airport. Both end in jobsFrom, which narrows the
 * airports to those the type can use and passes one shared set of posted jobs through all draws,
 * so that no job repeats.
 */
import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import { groupByRating } from '#shared/aircraft/ratingGroups.ts';
import {
  CHARTER_CONTRACTS_PER_VARIANT_MAX,
  CHARTER_CONTRACTS_PER_VARIANT_MIN,
  CHARTER_CURRENT_LOCATION_BIAS_RATIO,
  CHARTER_EARLY_CAREER_LOCATION_BIAS_RATIO,
  CHARTER_EARLY_CAREER_MAX_LEVEL,
  CHARTER_ONWARD_CONTRACTS_MAX,
  CHARTER_ONWARD_CONTRACTS_MIN,
  CHARTER_PRESTIGE_MIN_LEVEL,
} from '#shared/balancing/boards.ts';
import type { CharterContract } from '#shared/flights/flightContract.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { fieldFit } from '#shared/geo/suitability.ts';
import { randomBetween } from '#shared/random/Rng.ts';
import { generateOne } from './charterJob.ts';
import type { Fields } from './fields.ts';
import type { PostedJobs } from './PostedJobs.ts';

interface BatchRequest {
  fields: Fields;
  pilotLevel: number;
  posted: PostedJobs;
  now: number;
}

interface FullBatchRequest extends BatchRequest {
  aircraft: readonly AircraftType[];
  pilotLicenses: readonly string[];
  pilotLocation: Airport | null;
}

/** Jobs for every type of every rating group that the pilot holds, a share of them from where the pilot stands. */
export function generateCharterBatch(request: FullBatchRequest): CharterContract[] {
  const { fields, pilotLevel, pilotLicenses, pilotLocation } = request;
  // Lower levels get a larger share of jobs where they stand; the maximum level itself still
  // counts as early career.
  const bias =
    pilotLevel <= CHARTER_EARLY_CAREER_MAX_LEVEL
      ? CHARTER_EARLY_CAREER_LOCATION_BIAS_RATIO
      : CHARTER_CURRENT_LOCATION_BIAS_RATIO;
  return groupByRating(request.aircraft)
    .filter((group) => group.members.some(({ code }) => pilotLicenses.includes(code)))
    .flatMap((group) => group.members)
    .flatMap((variant) => {
      const count = randomBetween(CHARTER_CONTRACTS_PER_VARIANT_MIN, CHARTER_CONTRACTS_PER_VARIANT_MAX);
      // When the type cannot use the pilot's airport, no origin is forced and all its jobs start
      // by chance.
      const fromPilot = pilotLocation && fits(variant, pilotLocation, fields) ? Math.round(count * bias) : 0;
      // With a count of 10 and a bias of 0.6, the first 6 entries are the pilot's airport and the
      // last 4 are null.
      const origins = Array.from({ length: count }, (_, i) => (i < fromPilot ? pilotLocation : null));
      return jobsFrom(origins, variant, request);
    });
}

/** A few jobs in one type out of the airport where it has just landed. */
export function generateOnwardCharterBatch(
  request: BatchRequest & { variant: AircraftType; origin: Airport },
): CharterContract[] {
  const { variant, origin, fields } = request;
  // Without this check, the forced origin would be used although the type does not fit there,
  // since only the drawn airports are filtered in jobsFrom.
  if (!fits(variant, origin, fields)) return [];
  const count = randomBetween(CHARTER_ONWARD_CONTRACTS_MIN, CHARTER_ONWARD_CONTRACTS_MAX);
  const origins = Array.from({ length: count }, () => origin);
  // generateOne moves on to other origins when the forced one has no free sector left. Those jobs
  // do not start here and are removed, so fewer than the drawn count may remain.
  return jobsFrom(origins, variant, request).filter((job) => job.departureIcao === origin.icao);
}

/**
 * Judges the airport alone; whether a certain sector suits the type is checked when the job is
 * drawn.
 */
function fits(variant: AircraftType, airport: Airport, fields: Fields): boolean {
  return fieldFit(variant, airport, fields.longestRunwayM).ok;
}

/** At most one job per entry of `origins`, where null leaves the origin to chance. */
function jobsFrom(
  origins: (Airport | null)[],
  variant: AircraftType,
  { fields, pilotLevel, posted, now }: BatchRequest,
): CharterContract[] {
  // Filtered once per type, as the answer is the same for all its jobs.
  const usable = fields.scheduled.filter((airport) => fits(variant, airport, fields));
  const allowPrestige = pilotLevel >= CHARTER_PRESTIGE_MIN_LEVEL;
  return origins.flatMap(
    (forcedOrigin) => generateOne({ variant, fields: usable, forcedOrigin, allowPrestige, posted, now }) ?? [],
  );
}
