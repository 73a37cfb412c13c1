/*
 * Works out what a check ride would look like before the pilot commits to it. The group key is
 * resolved to a context of pilot, evaluation, course and fee; then the aircraft is picked, because
 * the route depends on it and on the departure. The result joins the route, the cost, the entry
 * requirements and what an active flight would lose if it were displaced. Requirements that are
 * not met are reported in the plan, while a missing destination throws.
 */
import type { Repositories } from '#main/store/repositories.ts';
import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import type { RatingGroup } from '#shared/aircraft/ratingGroups.ts';
import { CHECKRIDE_STANDARD } from '#shared/balancing/ratings.ts';
import type { ActiveFlight } from '#shared/flights/activeFlight.ts';
import { estimateBlockMinutes } from '#shared/flights/blockEstimate.ts';
import { cancellationPenalties } from '#shared/flights/flightEndings.ts';
import { aircraftHasApu, aircraftHasSeatbeltSign } from '#shared/flights/restrictions.ts';
import {
  type CheckrideConflict,
  type CheckridePlan,
  type CheckridePlanArgs,
  REPOSITION_ADVICE,
} from '#shared/ratings/checkridePlan.ts';
import { parseSimulator, simulatorName } from '#shared/sim/simulator.ts';
import { checkrideAreas } from './checkrideBriefing.ts';
import { requireGroupMember, resolveContext, resolveDeparture } from './checkrideContext.ts';
import { planCheckrideRoute } from './checkrideRoute.ts';
import { entryRequirements } from './entryRequirements.ts';

/** Proposes a check ride from where the pilot stands. Writes nothing. */
export function planCheckride(repos: Repositories, args: CheckridePlanArgs): CheckridePlan {
  const context = resolveContext(repos, args.groupKey);
  const { pilot, group, evaluation, course, fee } = context;
  const hangar = new Set(repos.hangar.getCodes());
  const aircraft = pickAircraft(group, args.aircraftCode, hangar);
  const departure = resolveDeparture(repos, pilot);
  // Destinations that were already offered are passed back by the caller, which is how repeated
  // requests lead to different proposals.
  const route = planCheckrideRoute(repos, {
    departure,
    aircraft,
    tier: group.tier,
    excludeIcaos: args.excludeIcaos ?? [],
  });
  if (!route) {
    throw new Error(
      `No suitable check-ride destination within range of ${departure.icao} for the ${aircraft.name}. ${REPOSITION_ADVICE}`,
    );
  }

  // Lists all members of the group, installed or not, so another type can be chosen; the
  // requirements use the same list.
  const aircraftOptions = group.members.map(({ code, name, minRunwayM }) => ({
    code,
    name,
    inHangar: hangar.has(code),
    minRunwayM,
  }));
  const simulator = simulatorName(parseSimulator(repos.settings.get('sim.simulator')));
  // The fee is what filing now would cost, and can be 0 while basePrice is not, for example when
  // the airline pays or the course still has attempts left.
  return {
    groupKey: group.key,
    groupLabel: group.label,
    tier: group.tier,
    aircraftOptions,
    aircraftCode: aircraft.code,
    aircraftName: aircraft.name,
    departureIcao: departure.icao,
    departureName: departure.name,
    arrivalIcao: route.arrival.icao,
    arrivalName: route.arrival.name,
    distanceNm: route.distanceNm,
    estBlockMinutes: estimateBlockMinutes(route.distanceNm, aircraft.cruiseSpeedKts),
    fee: fee.amount,
    basePrice: evaluation.basePrice,
    sponsored: evaluation.sponsored,
    isEnrolment: fee.isEnrolment,
    isTierUnlock: evaluation.isTierUnlock,
    enrolment: course,
    requirements: entryRequirements(context, aircraftOptions, simulator),
    standard: CHECKRIDE_STANDARD,
    areas: checkrideAreas(group.tier, aircraft),
    hasApu: aircraftHasApu(aircraft),
    hasSeatbeltSign: aircraftHasSeatbeltSign(aircraft),
    conflict: describeConflict(repos.activeFlight.get()),
  };
}

/**
 * A requested code must belong to the group but need not be in the hangar. Without a request the
 * first installed member wins, and with none installed the first member of the group.
 */
function pickAircraft(group: RatingGroup, requested: string | undefined, hangar: ReadonlySet<string>): AircraftType {
  if (requested) return requireGroupMember(group, requested);
  return group.members.find(({ code }) => hangar.has(code)) ?? group.members[0];
}

function describeConflict(flight: ActiveFlight | null): CheckrideConflict | null {
  if (!flight) return null;
  // Any status other than briefing counts as started. A charter under way thus gives
  // 'charter-in-flight' with the cancellation penalties, while one in briefing gives
  // 'charter-briefing' and costs nothing.
  const started = flight.status !== 'briefing';
  return {
    kind: `${flight.airlineId === null ? 'charter' : 'airline'}-${started ? 'in-flight' : 'briefing'}`,
    departureIcao: flight.departureIcao,
    arrivalIcao: flight.arrivalIcao,
    callsign: flight.callsign,
    operatorName: flight.airlineName ?? 'Charter',
    ...(started ? cancellationPenalties(flight) : { moneyPenalty: 0, reputationPenalty: 0 }),
  };
}
