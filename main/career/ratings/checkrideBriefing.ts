/*
 * Builds what the player is told before a check ride: the route, the attempt number, the marked
 * areas with their shares, and the limits that apply. The facts come from the filed flight, the
 * rating group and the aircraft, while the limits come from CHECKRIDE_STANDARD, so the text
 * follows a change to that standard.
 */
import type { AircraftTier, AircraftType } from '#shared/aircraft/aircraftType.ts';
import type { RatingGroup } from '#shared/aircraft/ratingGroups.ts';
import { TIERS } from '#shared/aircraft/tiers.ts';
import { CHECKRIDE_ATTEMPTS_PER_ENROLMENT, CHECKRIDE_STANDARD } from '#shared/balancing/ratings.ts';
import type { ActiveFlight } from '#shared/flights/activeFlight.ts';
import { aircraftHasSeatbeltSign, checkrideRestrictions } from '#shared/flights/restrictions.ts';
import { areaInSentence, plannedAreas } from '#shared/flights/scoring/areas.ts';
import type { PlannedArea, ScoreAreaKey } from '#shared/flights/scoring/score.ts';
import type { CheckrideEnrolment } from '#shared/pilot/checkrideEnrolment.ts';
import type { CheckrideBriefingMeta } from '#shared/ratings/checkridePlan.ts';

/** What a ride in this type is marked on, largest share first. */
export function checkrideAreas(tier: AircraftTier, aircraft: AircraftType): PlannedArea[] {
  const { apuRestricted, flapsRestricted } = checkrideRestrictions(aircraft);
  // Areas not named here count as applying, through the ?? true below. An aircraft without a
  // seatbelt sign, for instance, is not marked on that area.
  const applies: Partial<Record<ScoreAreaKey, boolean>> = {
    seatbelt: aircraftHasSeatbeltSign(aircraft),
    apu: apuRestricted,
    flaps: flapsRestricted,
  };
  return plannedAreas(tier, (key) => applies[key] ?? true);
}

export function briefingMeta(
  flight: ActiveFlight,
  group: RatingGroup,
  aircraft: AircraftType,
  enrolment: CheckrideEnrolment | null,
): CheckrideBriefingMeta {
  // attemptsUsed counts the attempts already spent, so 1 used makes this attempt 2. Without an
  // enrolment it reads as attempt 1 of the usual total. Weights are fractions: 0.25 is shown as
  // 25%, and rounding can keep the shares from adding up to exactly 100.
  return {
    contractId: flight.contractId,
    dep: flight.departureIcao,
    arr: flight.arrivalIcao,
    groupLabel: group.label,
    tierLabel: TIERS[group.tier].label,
    aircraftName: aircraft.name,
    distanceNm: flight.distanceNm,
    attempt: (enrolment?.attemptsUsed ?? 0) + 1,
    attemptsTotal: enrolment?.attemptsTotal ?? CHECKRIDE_ATTEMPTS_PER_ENROLMENT,
    minScore: CHECKRIDE_STANDARD.minScore,
    areas: checkrideAreas(group.tier, aircraft).map(
      (area) => `${areaInSentence(area)} at ${Math.round(area.weight * 100)}%`,
    ),
    limits: hardLimits(aircraft, flight),
  };
}

/**
 * The seatbelt and APU rows are left out where they do not apply. The APU row follows the
 * restriction stored on the flight, so the flight has to be read after setRestrictions.
 */
function hardLimits(aircraft: AircraftType, flight: ActiveFlight): string[] {
  const standard = CHECKRIDE_STANDARD;
  return [
    `Land at ${flight.arrivalIcao}, within ${standard.arrivalProximityNm} NM`,
    `Touchdown no harder than ${standard.maxLandingRateFpm} fpm and ${standard.maxLandingG.toFixed(2)}g`,
    `No more than ${standard.maxOverspeedSec}s with an overspeed warning`,
    `No more than ${standard.maxStallSec}s of stall warning`,
    ...(aircraftHasSeatbeltSign(aircraft)
      ? [`Seatbelt sign on below the line, inside ${standard.maxSeatbeltSec}s`]
      : []),
    `Beacon on whenever an engine is running, inside ${standard.maxBeaconSec}s`,
    `Taxi under the speed limit, inside ${standard.maxTaxiOverspeedSec}s`,
    ...(flight.apuRestricted ? [`APU off once airborne, inside ${standard.maxApuSec}s`] : []),
  ];
}
