/*
 * Picks a special job for a pilot and prices it. Reputation decides the tier and which routes are
 * open, and the tier together with the licences decides which aircraft may be used. The open
 * routes are then tried in a partly random order until one finds an aircraft that suits its
 * category, distance, party and runways. That match feeds both halves of the result: the offer
 * with its terms and rewards, and the texts to display. Nothing is stored, so the caller decides
 * what becomes of the offer.
 */
import { jobTerms } from '#main/career/boards/jobTerms.ts';
import { indexAircraft } from '#main/career/indexAircraft.ts';
import { longestRunwayLookup } from '#main/store/repositories/world/AirportRepository.ts';
import type { Repositories } from '#main/store/repositories.ts';
import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import { isAircraftRated } from '#shared/aircraft/ratingGroups.ts';
import { tierForAircraft } from '#shared/aircraft/tiers.ts';
import {
  INBOX_OFFER_BONUS_SCORE_THRESHOLD,
  INBOX_OFFER_SPECIAL_BONUS_FRACTION,
  INBOX_OFFER_SPECIAL_BONUS_REPUTATION,
  INBOX_OFFER_SPECIAL_PAYOUT_MULT,
  INBOX_OFFER_SPECIAL_REPEAT_CHANCE,
  type OfferTier,
  offerTierFor,
} from '#shared/balancing/inbox/offers.ts';
import { PAYOUT_ROUND_TO, payoutForRoute, xpForLeg } from '#shared/balancing/rewards.ts';
import { type FlightOffer, OFFER_ID_PREFIX } from '#shared/flights/flightOffer.ts';
import type { SpecialRoute } from '#shared/flights/specials/specialRoute.ts';
import { specialRouteFromContractId } from '#shared/flights/specials/specialRouteFromContractId.ts';
import { SPECIAL_ROUTES } from '#shared/flights/specials/tables/specialRoutes.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { wholeNmBetween } from '#shared/geo/distance.ts';
import { fieldFit, type RunwayLookup } from '#shared/geo/suitability.ts';
import type { GeneratedOffer, OfferDisplay } from '#shared/inbox/attachments.ts';
import { roundToStep } from '#shared/math/rounding.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { pickRandom } from '#shared/random/Rng.ts';
import { shuffled } from '#shared/random/unseeded.ts';

/**
 * Spare range over the direct distance: a leg of 1,000 nm needs a type with a range of at least
 * 1,150 nm.
 */
const RANGE_MARGIN = 1.15;

/**
 * A route with its airports looked up and an aircraft found, so later steps need no further
 * checks.
 */
interface SpecialJob {
  route: SpecialRoute;
  origin: Airport;
  arrival: Airport;
  distanceNm: number;
  aircraft: AircraftType;
}

/** A special job that the pilot's standing and ratings allow; null when there is none. */
export function generateOffer(repos: Repositories, pilot: Pilot, now: number): GeneratedOffer | null {
  const tier = offerTierFor(pilot.reputation);
  // Worked out once, as neither the tier nor the ratings change from route to route.
  const offerable = offerableVariants(repos, pilot, tier);
  // The bound is inclusive: a route that asks for 60 is open at exactly 60.
  const eligible = SPECIAL_ROUTES.filter(({ minReputation }) => minReputation <= pilot.reputation);
  const longestRunwayM = longestRunwayLookup(repos.airports);
  // The first route with a fitting aircraft wins. One that fits none is passed over, so null means
  // that every open route was tried.
  for (const route of orderCandidates(repos, pilot, eligible)) {
    const job = fitAircraft(repos, route, offerable, longestRunwayM);
    if (job) return { offer: buildOffer(job, tier, now), display: describeJob(job) };
  }
  return null;
}

function offerableVariants(repos: Repositories, pilot: Pilot, tier: OfferTier): AircraftType[] {
  const types = indexAircraft(repos);
  return [...types.values()].filter(
    (type) => tier.categories.includes(type.category) && isAircraftRated(type, pilot.licenses, types),
  );
}

function flownRouteIds(repos: Repositories, pilot: Pilot): Set<string> {
  // The log also holds contracts of other kinds; those resolve to no route and flatMap drops them.
  return new Set(
    repos.flightLog.contractIdsForPilot(pilot.id).flatMap((id) => specialRouteFromContractId(id)?.id ?? []),
  );
}

/** Mostly the routes not yet flown come first. */
function orderCandidates(repos: Repositories, pilot: Pilot, eligible: readonly SpecialRoute[]): SpecialRoute[] {
  const flown = flownRouteIds(repos, pilot);
  const fresh = shuffled(eligible.filter(({ id }) => !flown.has(id)));
  const repeats = shuffled(eligible.filter(({ id }) => flown.has(id)));
  // Both groups stay in the list whichever leads, so a pilot who has flown everything still gets a
  // repeat, and a failed first group falls through to the second.
  return Math.random() < INBOX_OFFER_SPECIAL_REPEAT_CHANCE ? [...repeats, ...fresh] : [...fresh, ...repeats];
}

function fitAircraft(
  repos: Repositories,
  route: SpecialRoute,
  offerable: readonly AircraftType[],
  longestRunwayM: RunwayLookup,
): SpecialJob | null {
  const origin = repos.airports.findByIcao(route.depIcao);
  const arrival = repos.airports.findByIcao(route.arrIcao);
  // A route whose airport is not in the world data is skipped instead of ending the search.
  if (!origin || !arrival) return null;
  const distanceNm = wholeNmBetween(origin, arrival);
  // The draw is made among all types that pass, not for the smallest or cheapest. A party of 12
  // needs at least 12 typical seats, while a 'full' load sets no minimum. The runway test comes
  // last and must hold at both ends, since landing there is of no use without having been able to
  // depart.
  const aircraft = pickRandom(
    offerable
      .filter(({ category, rangeNm }) => category === route.category && rangeNm >= distanceNm * RANGE_MARGIN)
      .filter(({ paxTypical }) => route.load.pax === 'full' || paxTypical >= route.load.pax)
      .filter((type) => [origin, arrival].every((airport) => fieldFit(type, airport, longestRunwayM).ok)),
  );
  return aircraft ? { route, origin, arrival, distanceNm, aircraft } : null;
}

function buildOffer(job: SpecialJob, tier: OfferTier, now: number): FlightOffer {
  // The id is taken out to become contractId, and generatedAt is dropped so that the spread below
  // does not carry it into the offer.
  const { id, generatedAt: _, ...terms } = jobTerms(OFFER_ID_PREFIX.special, job, now);
  // Rounded before the bonus is taken from it, so the bonus is a fraction of the payout that the
  // pilot sees and is then rounded in turn.
  const payout = roundMoney(payoutForRoute(job.distanceNm) * INBOX_OFFER_SPECIAL_PAYOUT_MULT * tier.payoutMult);
  return {
    kind: 'special',
    contractId: id,
    ...terms,
    aircraftCode: job.aircraft.code,
    payout,
    xpReward: xpForLeg(job.distanceNm, tierForAircraft(job.aircraft)),
    bonusPayout: roundMoney(payout * INBOX_OFFER_SPECIAL_BONUS_FRACTION),
    bonusReputation: tier.reputationBonus + INBOX_OFFER_SPECIAL_BONUS_REPUTATION,
    bonusScoreThreshold: INBOX_OFFER_BONUS_SCORE_THRESHOLD,
  };
}

function roundMoney(amount: number): number {
  return roundToStep(amount, PAYOUT_ROUND_TO);
}

/**
 * An empty city becomes null, so readers have one sign for a missing city and can turn to the
 * airport name.
 */
function describeJob({ route, origin, arrival, aircraft }: SpecialJob): OfferDisplay {
  return {
    depCity: origin.city || null,
    depName: origin.name,
    depCountry: origin.country,
    arrCity: arrival.city || null,
    arrName: arrival.name,
    arrCountry: arrival.country,
    aircraftName: aircraft.name,
    specialTitle: route.title,
    specialClient: route.client,
    specialBody: route.body,
  };
}
