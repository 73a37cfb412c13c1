/*
 * Collects what the locks and prices of ratings depend on into one object: the pilot, the fleet of
 * the current airline, the aircraft by code, the sponsorship ratio and whether the airline still
 * owes a rating. Rating groups are then derived from that same object, so a group and its
 * evaluation rest on the same aircraft data.
 */
import type { Repositories } from '#main/store/repositories.ts';
import { groupByRating, type RatingGroup } from '#shared/aircraft/ratingGroups.ts';
import { airlineOwesRating } from '#shared/airlines/fleetRatings.ts';
import { SPONSORED_RATING_COST_RATIO } from '#shared/balancing/ratings.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import type { LicenseTunables } from '#shared/ratings/licenseStore.ts';
import { indexAircraft } from '../indexAircraft.ts';
import type { LicenseStanding } from './evaluateLicenseGroup.ts';

/** Read it before granting anything: a grant ends the airline's debt of a rating. */
export function readLicenseStanding(repos: Repositories, pilot: Pilot): LicenseStanding {
  const aircraftByCode = indexAircraft(repos);
  const airline = repos.airlines.findById(pilot.currentAirlineId);
  // A pilot without an airline gets an empty fleet here, not an error.
  const airlineFleetCodes = airline?.fleet.map((entry) => entry.aircraftCode) ?? [];
  return {
    pilot,
    airlineFleetCodes,
    aircraftByCode,
    tunables: getTunables(repos),
    airlineCoversRating: airlineOwesRating(pilot, airlineFleetCodes, aircraftByCode),
  };
}

export function ratingGroupsOf({ aircraftByCode }: LicenseStanding): RatingGroup[] {
  return groupByRating([...aircraftByCode.values()]);
}

function getTunables(repos: Repositories): LicenseTunables {
  const ratio = Number(repos.settings.get('licenses.sponsored_ratio'));
  // NaN fails both comparisons, so 'abc' falls back to the default just as 1.5 does, while 0.25
  // and the bounds 0 and 1 are kept.
  return { sponsoredRatio: ratio >= 0 && ratio <= 1 ? ratio : SPONSORED_RATING_COST_RATIO };
}
