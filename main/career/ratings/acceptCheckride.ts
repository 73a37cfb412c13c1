/*
 * Turns a request for a check ride into the pilot's active flight. The rating, aircraft, route and
 * funds are checked first, then a flight already held is dropped, and after that the course is
 * paid for when needed and the ride is filed. Enrolment and filing run inside one commitScope, and
 * the inbox hears of the ride once that scope has returned the flight.
 */
import { commitScope } from '#main/store/commitScope.ts';
import { recordMoneyChange } from '#main/store/ledger.ts';
import type { Repositories } from '#main/store/repositories.ts';
import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import type { RatingGroup } from '#shared/aircraft/ratingGroups.ts';
import { generateRegistration } from '#shared/aircraft/registration.ts';
import { TIERS } from '#shared/aircraft/tiers.ts';
import {
  CHECKRIDE_ATTEMPTS_PER_ENROLMENT,
  CHECKRIDE_DEADLINE_HOURS,
  CHECKRIDE_XP_REWARD,
} from '#shared/balancing/ratings.ts';
import type { ActiveFlight } from '#shared/flights/activeFlight.ts';
import { CHECKRIDE_PREFIX } from '#shared/flights/contractKind.ts';
import type { FlightContract } from '#shared/flights/flightContract.ts';
import { checkrideRestrictions } from '#shared/flights/restrictions.ts';
import { HOUR_MS } from '#shared/math/durations.ts';
import { canAfford } from '#shared/pilot/funds.ts';
import { randomBetween } from '#shared/random/Rng.ts';
import type { CheckrideAcceptInput } from '#shared/ratings/checkridePlan.ts';
import { sectorTerms } from '../boards/jobTerms.ts';
import { cancelActiveFlight, releaseActiveFlight } from '../flights/dropFlight.ts';
import type { CareerInbox } from '../ports.ts';
import { briefingMeta } from './checkrideBriefing.ts';
import {
  type CheckrideContext,
  requireAirport,
  requireGroupMember,
  resolveContext,
  resolveDeparture,
} from './checkrideContext.ts';
import { type CheckrideRoute, checkedRoute } from './checkrideRoute.ts';

const CHECKRIDE_CALLSIGN_PREFIX = 'CHK';

/** Files a check ride as the active flight, paying for the course first when there is none with attempts left. */
export function acceptCheckride(
  repos: Repositories,
  input: CheckrideAcceptInput,
  inbox: Pick<CareerInbox, 'onCheckrideAccepted'>,
): ActiveFlight {
  // The context is read while the old flight is still held, so its fee already counts the attempt
  // that dropping a started ride of this course will cost.
  const context = resolveContext(repos, input.groupKey);
  const { pilot, group, fee } = context;
  const aircraft = requireGroupMember(group, input.aircraftCode);
  const departure = resolveDeparture(repos, pilot);
  const route = checkedRoute(repos, departure, requireAirport(repos, input.arrivalIcao), aircraft, group.tier);
  // A lack of funds is refused here because resolveContext lets that lock through.
  if (!canAfford(pilot, fee.amount)) throw new Error('Insufficient funds for this course.');
  // Dropping comes after the checks above, so a request they refuse leaves the held flight as it
  // was.
  clearTheSlot(repos, input.dropActiveFlight);

  const flight = commitScope(() => {
    if (fee.isEnrolment) enrol(repos, context);
    return file(repos, group, aircraft, route);
  });
  // The enrolment is read again because enrol may have just created it, and the briefing takes its
  // attempt number from it.
  inbox.onCheckrideAccepted(briefingMeta(flight, group, aircraft, repos.checkrides.find(pilot.id, group.key)));
  return flight;
}

/**
 * A flight still in briefing is released and one in another status is cancelled. courseAtFiling
 * tests the same status to count a lost attempt, so the two conditions have to change together.
 */
function clearTheSlot(repos: Repositories, playerAgreed: boolean): void {
  const held = repos.activeFlight.get();
  if (!held) return;
  if (!playerAgreed) throw new Error('There is already an active flight. Finish it or confirm dropping it first.');
  if (held.status === 'briefing') releaseActiveFlight(repos);
  else cancelActiveFlight(repos);
}

function enrol(repos: Repositories, context: CheckrideContext): void {
  const { pilot, group, fee } = context;
  // A free course adds nothing to the ledger but is still enrolled, with feePaid 0.
  if (fee.amount > 0) {
    recordMoneyChange(repos, {
      amount: -fee.amount,
      category: 'license_buy',
      description: `${courseName(context)}, ${group.label}`,
    });
  }
  repos.checkrides.enrol({
    pilotId: pilot.id,
    groupKey: group.key,
    feePaid: fee.amount,
    attemptsTotal: CHECKRIDE_ATTEMPTS_PER_ENROLMENT,
  });
}

function courseName({ group, evaluation, fee }: CheckrideContext): string {
  // Tested first, so a re-sit keeps this name even when the evaluation is a tier unlock.
  if (fee.isRetake) return 'Check-ride re-sit';
  return evaluation.isTierUnlock ? `${TIERS[group.tier].label} course` : 'Type rating course';
}

function file(repos: Repositories, group: RatingGroup, aircraft: AircraftType, route: CheckrideRoute): ActiveFlight {
  // Three digits follow the prefix, as in CHK427, and the same text serves as the flight number.
  const callsign = `${CHECKRIDE_CALLSIGN_PREFIX}${randomBetween(100, 999)}`;
  repos.activeFlight.accept({
    contract: buildContract(aircraft, route),
    callsign,
    flightNumber: callsign,
    registration: generateRegistration(route.departure.country),
  });
  repos.activeFlight.setRestrictions(checkrideRestrictions(aircraft));
  // courseAtFiling compares this key to tell whether the held flight is a ride of the same course.
  repos.activeFlight.setCheckrideGroupKey(group.key);
  // Read back after both setters, so the answer carries the restrictions that briefingMeta looks
  // at.
  const flight = repos.activeFlight.get();
  if (!flight) throw new Error('Failed to file the check ride');
  return flight;
}

function buildContract(aircraft: AircraftType, { departure, arrival, distanceNm }: CheckrideRoute): FlightContract {
  const terms = sectorTerms(CHECKRIDE_PREFIX, { origin: departure, arrival, distanceNm });
  return {
    ...terms,
    airlineId: null,
    airlineIcao: null,
    airlineName: null,
    aircraftCode: aircraft.code,
    payout: 0,
    xpReward: CHECKRIDE_XP_REWARD,
    deadlineAt: Date.now() + CHECKRIDE_DEADLINE_HOURS * HOUR_MS,
    status: 'available',
  };
}
