/*
 * Turns a cast member's work into a list of jobs, functions that each accept one flight when
 * called. An airline pilot's roster is drawn up and accepted at once, and the jobs then accept its
 * legs by number. A freelancer's job posts a contract for one leg of the itinerary and accepts it
 * in the same call, in the pilot's own aircraft if there is one. The jobs are to be called in
 * order, each when its flight is due, since a charter's terms and deadline are taken from the
 * clock at the call.
 */
import type { Sector } from '#main/career/boards/fields.ts';
import { jobTerms } from '#main/career/boards/jobTerms.ts';
import { requirePilot } from '#main/career/pilot/currentPilot.ts';
import type { OwnedAircraft } from '#shared/aircraft/ownedAircraft.ts';
import { tierForAircraft } from '#shared/aircraft/tiers.ts';
import { payoutForByoCharter, payoutForRoute, xpForByoCharter, xpForLeg } from '#shared/balancing/rewards.ts';
import type { ActiveFlight } from '#shared/flights/activeFlight.ts';
import { charterIdentity } from '#shared/flights/charterIdentity.ts';
import { scheduleContractId } from '#shared/flights/rotation.ts';
import { wholeNmBetween } from '#shared/geo/distance.ts';
import { DAY_MS } from '#shared/math/durations.ts';
import type { AirlineWork, CastMember, FreelanceWork } from '../cast/castMember.ts';
import { airportOf, type Stage, typeOf } from './stage.ts';

/** The briefed leg and those after it. */
const LEGS_LEFT_ON_ROSTER = 6;

/** Accepts one flight. */
export type Job = () => Promise<ActiveFlight>;

/** The pilot's flights in order: all but the last are for the logbook. */
export async function lineUpJobs(stage: Stage, member: CastMember): Promise<Job[]> {
  const { work, aircraft } = member;
  return work.kind === 'airline' ? rosterLegs(stage, aircraft.code, work) : charters(stage, aircraft.code, work);
}

async function rosterLegs(
  { request }: Stage,
  aircraftCode: string,
  { length, legsFlown }: AirlineWork,
): Promise<Job[]> {
  const legCount = legsFlown + LEGS_LEFT_ON_ROSTER;
  // The preview comes first: the accept call names no schedule and takes up the one just made.
  await request('schedule:preview', { aircraftCode, length, legCount, pattern: 'out-and-back' });
  const { airlineId, generatedAt } = await request('schedule:accept');
  // With 10 legs flown, the roster has 16 legs and there are 11 jobs: ten for the logbook and one
  // to brief. The other five legs stay on the roster.
  return Array.from({ length: legsFlown + 1 }, (_, leg) => {
    const contractId = scheduleContractId(airlineId, generatedAt, leg);
    return () => request('active-flight:accept', { contractId, travelConsent: true });
  });
}

/** The boards would send a bush pilot anywhere, so the itinerary's legs are posted on them, at the usual pay. */
function charters(stage: Stage, aircraftCode: string, { itinerary }: FreelanceWork): Job[] {
  const [owned] = stage.repos.pilotAircraft.listForPilot(requirePilot(stage.repos).id);
  const stops = itinerary.map((icao) => airportOf(stage, icao));
  // Each stop is paired with the next, so A, B, C gives A to B and B to C, and the last stop adds
  // nothing.
  return stops.flatMap((origin, index) => {
    const arrival = stops[index + 1];
    if (!arrival) return [];
    const sector = { origin, arrival, distanceNm: wholeNmBetween(origin, arrival) };
    return () => (owned ? acceptInOwnAircraft(stage, sector, owned) : acceptCharter(stage, sector, aircraftCode));
  });
}

/** With a board's few hours, the briefed flight would be overdue on the player's first evening. */
function bookedAhead(prefix: string, sector: Sector) {
  // The terms are spread first, so that this deadline wins over any they bring.
  return { ...jobTerms(prefix, sector, Date.now()), deadlineAt: Date.now() + 7 * DAY_MS };
}

function acceptCharter(stage: Stage, sector: Sector, aircraftCode: string): Promise<ActiveFlight> {
  const job = {
    ...bookedAhead('CHT', sector),
    aircraftCode,
    payout: payoutForRoute(sector.distanceNm),
    xpReward: xpForLeg(sector.distanceNm, tierForAircraft(typeOf(stage, aircraftCode))),
  };
  // The contract must be on the board before it can be accepted by its id.
  stage.repos.charterContracts.insertBatch([job]);
  return stage.request('active-flight:accept', { contractId: job.id, travelConsent: false });
}

function acceptInOwnAircraft(stage: Stage, sector: Sector, owned: OwnedAircraft): Promise<ActiveFlight> {
  // Drawn once, as the pay and the experience must rest on the same number of passengers.
  const pax = stage.luck.int(2, typeOf(stage, owned.aircraftCode).paxTypical);
  const job = {
    ...bookedAhead('BYO', sector),
    pax,
    payout: payoutForByoCharter(sector.distanceNm, pax),
    xpReward: xpForByoCharter(sector.distanceNm, pax),
  };
  stage.repos.byoCharterContracts.insertBatch([job]);
  return stage.request('active-flight:accept-byo', {
    ...charterIdentity(job.id, sector.origin.country),
    registration: owned.registration,
    contractId: job.id,
    ownedAircraftId: owned.id,
    pilotTravelConsent: false,
    aircraftFerryConsent: false,
  });
}
