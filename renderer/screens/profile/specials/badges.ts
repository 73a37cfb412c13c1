/*
 * Works out which special charters a pilot has flown and how well. Flights are grouped by the
 * route their contract id points to, each group is condensed into a stamp, and each catalogue
 * route becomes a badge with or without one. The counting functions then run over those badges,
 * for any subset a caller picks.
 */
import type { FlightLogSummary } from '#shared/flights/flightLog.ts';
import { type SpecialRoute, type SpecialTier, tierForRoute } from '#shared/flights/specials/specialRoute.ts';
import { specialRouteFromContractId } from '#shared/flights/specials/specialRouteFromContractId.ts';
import { SPECIAL_ROUTES } from '#shared/flights/specials/tables/specialRoutes.ts';
import { sumOf } from '#shared/math/sum.ts';

/** What the logbook holds of one special route. */
export interface EarnedStamp {
  /**
   * Taken from the actual arrival, so it marks when the first flight ended.
   */
  firstFlownAt: number;
  /**
   * The flight with the latest arrival, which need not be the one with the best score or landing.
   */
  latestFlightLogId: number;
  timesFlown: number;
  bestScore: number;
  /** Without its sign. */
  bestLandingFpm: number | null;
  totalPayout: number;
}

export interface SpecialCharterBadge {
  route: SpecialRoute;
  tier: SpecialTier;
  /**
   * Null as long as no flight counts for the route; the other code here tests this to tell whether
   * it is stamped.
   */
  earned: EarnedStamp | null;
}

export interface StampCount {
  earned: number;
  total: number;
}

interface SpecialCharterProgress extends StampCount {
  byTier: Record<SpecialTier, StampCount>;
}

type StampedFlight = Pick<
  FlightLogSummary,
  'id' | 'contractId' | 'actualArrivalAt' | 'scoreTotal' | 'landingRateFpm' | 'payout'
>;

/**
 * Needs at least one flight, since reduce without a starting value throws on an empty array.
 * Groups made by Map.groupBy hold at least one element, so the caller meets this.
 */
function stampOf(flights: readonly StampedFlight[]): EarnedStamp {
  // Doesn't rely on the order of the logbook. When two arrivals are equal, the one listed first is
  // kept.
  const latest = flights.reduce((kept, flight) => (flight.actualArrivalAt > kept.actualArrivalAt ? flight : kept));
  const landings = flights.flatMap(({ landingRateFpm }) => (landingRateFpm === null ? [] : Math.abs(landingRateFpm)));
  return {
    firstFlownAt: Math.min(...flights.map((flight) => flight.actualArrivalAt)),
    latestFlightLogId: latest.id,
    timesFlown: flights.length,
    bestScore: Math.max(...flights.map((flight) => flight.scoreTotal)),
    bestLandingFpm: landings.length === 0 ? null : Math.min(...landings),
    totalPayout: sumOf(flights, (flight) => flight.payout),
  };
}

/** One badge for each route of the catalogue. A flight counts by its contract alone, even when it diverted. */
export function buildSpecialCharterBadges(flights: readonly StampedFlight[]): SpecialCharterBadge[] {
  // Flights that lead to no special route end up under keys that no catalogue route looks up, so
  // they drop out without a separate filter.
  const byRoute = Map.groupBy(flights, ({ contractId }) => contractId && specialRouteFromContractId(contractId)?.id);
  return SPECIAL_ROUTES.map((route) => {
    // Undefined when the route has no flights, which becomes a null stamp; the badge itself is
    // still made, in catalogue order.
    const flown = byRoute.get(route.id);
    return { route, tier: tierForRoute(route), earned: flown ? stampOf(flown) : null };
  });
}

export function countStamps(badges: readonly SpecialCharterBadge[]): StampCount {
  return { earned: badges.filter(({ earned }) => earned).length, total: badges.length };
}

/**
 * Counts the full list once for the overall figure and once more for each tier, so the overall
 * total doesn't depend on the tier counts.
 */
export function summariseProgress(badges: readonly SpecialCharterBadge[]): SpecialCharterProgress {
  const within = (tier: SpecialTier) => countStamps(badges.filter((badge) => badge.tier === tier));
  return {
    ...countStamps(badges),
    byTier: { fair: within('fair'), trusted: within('trusted'), excellent: within('excellent') },
  };
}
