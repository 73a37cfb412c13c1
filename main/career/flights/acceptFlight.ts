import { commitScope } from '#main/store/commitScope.ts';
import type { Repositories } from '#main/store/repositories.ts';
import { isAircraftRated } from '#shared/aircraft/ratingGroups.ts';
import { legPositioningIsCovered } from '#shared/airlines/skipRules.ts';
import type { AcceptFlightInput, AcceptFlightRequest } from '#shared/flights/acceptance.ts';
import type { ActiveFlight } from '#shared/flights/activeFlight.ts';
import { charterIdentity } from '#shared/flights/charterIdentity.ts';
import type { FlightContract } from '#shared/flights/flightContract.ts';
import { rollFlightRestrictions } from '#shared/flights/restrictions.ts';
import {
  buildScheduleAcceptInput,
  isLegOfBlock,
  type ScheduleLegRef,
  scheduleLegRef,
} from '#shared/flights/rotation.ts';
import type { PositioningCoverage } from '#shared/flights/travel.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { canAfford, dollars } from '#shared/pilot/funds.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { markLegActive } from '../airlines/legStates.ts';
import { indexAircraft } from '../indexAircraft.ts';
import { announcePositioning, planPositioning, positionPilot } from './positioning.ts';

function acceptingPilot(repos: Repositories): Pilot {
  const pilot = repos.pilot.get();
  if (!pilot) throw new Error('No pilot, cannot accept flight.');
  return pilot;
}

/** The pilot, provided that they hold no flight yet. */
export function pilotFreeToFly(repos: Repositories): Pilot {
  const pilot = acceptingPilot(repos);
  if (repos.activeFlight.get()) throw new Error('Finish or hand back the flight you have before taking another.');
  return pilot;
}

/** Takes the charter or roster leg that the id names. */
export function acceptFlightRequest(repos: Repositories, request: AcceptFlightRequest): ActiveFlight {
  const pilot = pilotFreeToFly(repos);
  const ref = scheduleLegRef(request.contractId);
  return ref ? acceptRosterLeg(repos, pilot, ref, request) : acceptCharter(repos, pilot, request);
}

function acceptCharter(repos: Repositories, pilot: Pilot, request: AcceptFlightRequest): ActiveFlight {
  const contract = repos.charterContracts.listAvailable(Date.now()).find(({ id }) => id === request.contractId);
  if (!contract) throw new Error('That job is no longer on the board.');

  const types = indexAircraft(repos);
  const aircraft = types.get(contract.aircraftCode);
  if (!aircraft || !isAircraftRated(aircraft, pilot.licenses, types)) {
    throw new Error(`You are not rated to fly the ${contract.aircraftCode}.`);
  }
  const departure = repos.airports.findByIcao(contract.departureIcao);
  if (!departure) throw new Error(`Unknown departure airport ${contract.departureIcao}.`);

  const identity = charterIdentity(contract.id, departure.country);
  return acceptFlight(repos, { contract, ...identity, travelConsent: request.travelConsent });
}

function acceptRosterLeg(
  repos: Repositories,
  pilot: Pilot,
  ref: ScheduleLegRef,
  { travelConsent }: AcceptFlightRequest,
): ActiveFlight {
  const input = rosterLegInput(repos, pilot, ref);
  return commitScope(() => {
    markLegActive(repos, ref.legIndex);
    return acceptFlight(repos, { ...input, travelConsent });
  });
}

function rosterLegInput(repos: Repositories, pilot: Pilot, ref: ScheduleLegRef): AcceptFlightInput {
  const { legIndex } = ref;
  const schedule = repos.airlineSchedule.get();
  const isCurrent = schedule && isLegOfBlock(ref, schedule) && schedule.airlineId === pilot.currentAirlineId;
  const leg = schedule?.legs[legIndex];
  const airline = repos.airlines.findById(ref.airlineId);
  const aircraft = schedule && repos.aircraft.findByCode(schedule.aircraftCode);
  if (!isCurrent || !leg || !airline || !aircraft) throw new Error('That leg is not on your current roster.');

  const airportByIata = new Map<string, Airport>();
  for (const iata of [leg.dep, leg.arr]) {
    const airport = repos.airports.findByIata(iata);
    if (airport) airportByIata.set(iata, airport);
  }
  const pilotLevel = pilot.payLevel;
  const input = buildScheduleAcceptInput({ schedule, leg, legIndex, airline, aircraft, pilotLevel, airportByIata });
  if (!input) throw new Error(`Could not resolve airports for ${leg.dep} → ${leg.arr}.`);
  return input;
}

function airlineCoversPositioning(repos: Repositories, contract: FlightContract): boolean {
  const ref = scheduleLegRef(contract.id);
  const schedule = repos.airlineSchedule.get();
  return !ref || !schedule || !isLegOfBlock(ref, schedule) || legPositioningIsCovered(schedule, ref.legIndex);
}

function coverageOf(repos: Repositories, { contract, positioningCovered }: AcceptFlightInput): PositioningCoverage {
  if (contract.airlineId !== null && airlineCoversPositioning(repos, contract)) return 'airline';
  return positioningCovered ? 'client' : 'self';
}

/** Brings the pilot to the departure and puts the job on the active-flight slot, all or nothing. */
export function acceptFlight(repos: Repositories, input: AcceptFlightInput): ActiveFlight {
  const { contract } = input;
  const pilot = acceptingPilot(repos);
  const trip = planPositioning(repos, {
    fromIcao: pilot.currentLocationIcao,
    toIcao: contract.departureIcao,
    coverage: coverageOf(repos, input),
    consent: input.travelConsent === true,
  });
  if (trip && !canAfford(pilot, trip.cost)) {
    throw new Error(
      `Insufficient funds to travel to ${trip.toIcao}: need ${dollars(trip.cost)}, have ${dollars(pilot.money)}.`,
    );
  }

  const isAirline = contract.airlineId !== null;
  const flight = commitScope(() => {
    if (trip) positionPilot(repos, trip, isAirline ? 'roster leg' : 'charter');
    const accepted = repos.activeFlight.accept(input);
    const restrictions = rollFlightRestrictions(repos.aircraft.findByCode(contract.aircraftCode), isAirline);
    repos.activeFlight.setRestrictions(restrictions);
    if (!isAirline) repos.charterContracts.deleteById(contract.id);
    return { ...accepted, ...restrictions };
  });
  if (trip) announcePositioning(trip, contract.airlineName);
  return flight;
}
