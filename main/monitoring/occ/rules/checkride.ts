/*
 * Raises the examiner's standing notices when the flight carries a check ride key, and nothing
 * otherwise. One tells which scoring areas weigh most for the aircraft's class, the other states
 * the limits. The figures in both texts are read from the shared scoring and balancing values, so
 * the wording follows when those change.
 */
import { TIERS, tierForAircraft } from '#shared/aircraft/tiers.ts';
import { CHECKRIDE_STANDARD } from '#shared/balancing/ratings.ts';
import type { ActiveFlight } from '#shared/flights/activeFlight.ts';
import { aircraftHasSeatbeltSign } from '#shared/flights/restrictions.ts';
import { areaInSentence, plannedAreas } from '#shared/flights/scoring/areas.ts';
import type { ScoreAreaKey } from '#shared/flights/scoring/score.ts';
import { round } from '#shared/math/rounding.ts';
import type { OccAircraft } from '../occInput.ts';
import type { Advisory, Rule } from './rule.ts';

const HEADLINE_AREAS = 3;

type Notice = Pick<Advisory, 'slug' | 'title' | 'body'>;

export const checkrideMessages: Rule = ({ aircraft }, flight) => {
  if (flight.checkrideGroupKey === null) return [];
  // The weighting depends on the aircraft's tier, so with no known aircraft only the limits are
  // shown.
  const notices = aircraft ? [weighting(aircraft, flight), limits(flight)] : [limits(flight)];
  // The builders supply just the wording; the fields both notices share are added here, with the
  // acceptance of the flight as their time.
  return notices.map((notice) => ({
    ...notice,
    system: 'crew',
    desk: 'Crew Control',
    severity: 'information',
    standing: true,
    occurredAt: flight.acceptedAt,
    action: null,
  }));
};

function weighting(aircraft: OccAircraft, flight: ActiveFlight): Notice {
  const tier = tierForAircraft(aircraft);
  // Only these three areas depend on the aircraft or the booking. An area not listed here falls
  // through to true in the filter below.
  const applies: Partial<Record<ScoreAreaKey, boolean>> = {
    seatbelt: aircraftHasSeatbeltSign(aircraft),
    apu: flight.apuRestricted,
    flaps: flight.flapsRestricted,
  };
  // Takes the first three areas in the order plannedAreas returns them, with no sorting here. A
  // weight of 0.25 reads as 25%.
  const headline = plannedAreas(tier, (key) => applies[key] ?? true)
    .slice(0, HEADLINE_AREAS)
    .map((area) => `${areaInSentence(area)} ${round(area.weight * 100)}%`)
    .join(', ');
  return {
    slug: 'checkride-weighting',
    title: `${TIERS[tier].label} check ride`,
    body: `An examiner is aboard. This class is marked mostly on ${headline}. Finish on ${CHECKRIDE_STANDARD.minScore} or better and the rating is entered in your licence at the gate.`,
  };
}

function limits({ arrivalIcao }: ActiveFlight): Notice {
  const { arrivalProximityNm, maxLandingRateFpm, maxLandingG, maxOverspeedSec, maxStallSec } = CHECKRIDE_STANDARD;
  return {
    slug: 'checkride-limits',
    title: 'Limits for the check',
    body: [
      `Land at ${arrivalIcao} within ${arrivalProximityNm} NM.`,
      `Touchdown no harder than ${maxLandingRateFpm} fpm and ${maxLandingG.toFixed(2)}g.`,
      `No more than ${maxOverspeedSec}s with an overspeed warning, or ${maxStallSec}s with a stall warning.`,
    ].join(' '),
  };
}
