/*
 * Takes a job that the pilot flies in their own aircraft. It first checks the pilot, the job and
 * the aircraft, then prices the pilot's trip and the aircraft's ferry, and only then writes
 * anything. Each refusal is a thrown error whose text is meant for the player. The writes share
 * one commit scope, and the news of the pilot's move goes out after it.
 */
import { commitScope } from '#main/store/commitScope.ts';
import type { Repositories } from '#main/store/repositories.ts';
import type { AircraftType } from '#shared/aircraft/aircraftType.ts';
import type { OwnedAircraft } from '#shared/aircraft/ownedAircraft.ts';
import { isAircraftRated } from '#shared/aircraft/ratingGroups.ts';
import { tierForAircraft } from '#shared/aircraft/tiers.ts';
import { payoutForByoCharterInAircraft } from '#shared/balancing/rewards.ts';
import type { AcceptByoFlightInput } from '#shared/flights/acceptance.ts';
import type { ActiveFlight } from '#shared/flights/activeFlight.ts';
import { computeFerryCost } from '#shared/flights/ferry.ts';
import type { ByoCharterContract, FlightContract } from '#shared/flights/flightContract.ts';
import { canAfford, dollars } from '#shared/pilot/funds.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { indexAircraft } from '../indexAircraft.ts';
import { pilotFreeToFly } from './acceptFlight.ts';
import { type AircraftFerry, recordAircraftFerry } from './aircraftFerry.ts';
import { announcePositioning, planPositioning, positionPilot } from './positioning.ts';

/** Takes an own-aircraft job. The pilot pays both trips to the departure: their own and the aircraft's. */
export function acceptByoFlight(repos: Repositories, input: AcceptByoFlightInput): ActiveFlight {
  const pilot = pilotFreeToFly(repos);
  // Looked up again among the jobs open right now, so one that expired or was taken while the
  // player was deciding is refused.
  const job = repos.byoCharterContracts.listAvailable(Date.now()).find(({ id }) => id === input.contractId);
  if (!job) throw new Error('That contract is no longer available.');
  const owned = repos.pilotAircraft.findById(input.ownedAircraftId);
  if (!owned) throw new Error('That aircraft is no longer in your fleet.');
  const type = typeFitForJob(repos, pilot, owned.aircraftCode, job);

  const trip = planPositioning(repos, {
    fromIcao: pilot.currentLocationIcao,
    toIcao: job.departureIcao,
    coverage: 'self',
    consent: input.pilotTravelConsent,
  });
  const ferry = planFerry(repos, owned, type, job.departureIcao, input.aircraftFerryConsent);
  // The two trips are checked as one sum: $1,000 would pay a $40 fare or a $1,000 ferry, but not
  // both. A trip that is not needed is null and counts as 0, so a pilot in debt can still take a
  // job that starts where they and the aircraft are.
  const total = (trip?.cost ?? 0) + (ferry?.cost ?? 0);
  if (!canAfford(pilot, total)) {
    throw new Error(`Insufficient funds. Need ${dollars(total)}, have ${dollars(pilot.money)}.`);
  }

  const { callsign, flightNumber, registration } = input;
  // The move, the ferry, the new flight and the job's removal belong together. Split up, a failed
  // write could leave the pilot charged without a flight, or the job still on offer after it was
  // taken.
  const flight = commitScope(() => {
    if (trip) positionPilot(repos, trip, 'BYO charter');
    if (ferry) recordAircraftFerry(repos, ferry);
    const contract = contractInAircraft(job, type);
    const accepted = repos.activeFlight.accept({
      contract,
      callsign,
      flightNumber,
      registration,
      ownedAircraftId: owned.id,
    });
    repos.byoCharterContracts.deleteById(job.id);
    return accepted;
  });
  // Waits for the commit, since an announcement cannot be taken back if a write fails.
  if (trip) announcePositioning(trip, null);
  return flight;
}

/**
 * Returns the type only if the pilot may fly it and it can do the job. Exactly enough seats or
 * range will do: 4 passengers fit 4 seats.
 */
function typeFitForJob(repos: Repositories, pilot: Pilot, code: string, job: ByoCharterContract): AircraftType {
  const types = indexAircraft(repos);
  const type = types.get(code);
  if (!type) throw new Error(`Unknown aircraft type: ${code}`);
  if (!isAircraftRated(type, pilot.licenses, types)) throw new Error(`You're not rated to fly the ${code}.`);
  if (type.paxMax < job.pax) throw new Error(`${code} only seats ${type.paxMax}, the contract needs ${job.pax}.`);
  if (type.rangeNm < job.distanceNm) {
    throw new Error(`${code} range (${type.rangeNm} NM) is short of the ${job.distanceNm} NM route.`);
  }
  return type;
}

function planFerry(
  repos: Repositories,
  owned: OwnedAircraft,
  type: AircraftType,
  toIcao: string,
  consent: boolean,
): AircraftFerry | null {
  // An aircraft already at the departure needs no ferry, so consent is asked only when there is
  // something to pay.
  if (owned.locationIcao === toIcao) return null;
  if (!consent) throw new Error(`Aircraft ferry to ${toIcao} required but not confirmed by the player.`);
  const from = repos.airports.findByIcao(owned.locationIcao);
  const to = repos.airports.findByIcao(toIcao);
  // The cost is worked out from both airports, so a missing one stops the job before any money
  // moves.
  if (!from || !to) throw new Error('Aircraft ferry cost cannot be computed: airport reference data missing.');
  return {
    ...computeFerryCost(type, from, to),
    ownedId: owned.id,
    registration: owned.registration,
    fromIcao: from.icao,
    toIcao,
    reason: 'BYO charter positioning',
  };
}

/** The board quotes the pay of the smallest tier; the job really pays by the tier that flies it. */
function contractInAircraft(job: ByoCharterContract, type: AircraftType): FlightContract {
  // `pax` is needed for the pay but is left out of the contract's terms.
  const { pax, ...terms } = job;
  // The fields after the spread win over the job's own, so the payout for the type flown replaces
  // the quoted one.
  return {
    ...terms,
    airlineId: null,
    airlineIcao: null,
    airlineName: null,
    aircraftCode: type.code,
    payout: payoutForByoCharterInAircraft(job.distanceNm, pax, tierForAircraft(type)),
    status: 'accepted',
  };
}
