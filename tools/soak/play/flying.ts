/*
 * Holds the moves that get a flight and carry it through: from the charter list, for an owned
 * aircraft, from the roster or as a checkride. The accepting moves leave a held flight in the
 * program, and `advanceFlight` or `flyHandsOff` later picks it up by asking for it again, so no
 * flight state is kept here. Position reaches the program as simulator frames through `rig.show`,
 * and it has to arrive before the request that depends on it.
 */
import { sampleSnapshot } from '#main/sim/testing/sampleSnapshot.ts';
import type { ActiveFlight } from '#shared/flights/activeFlight.ts';
import { charterIdentity } from '#shared/flights/charterIdentity.ts';
import { scheduleContractId } from '#shared/flights/rotation.ts';
import { MINUTE_MS } from '#shared/math/durations.ts';
import { scriptedFlight } from '#tools/fake-sim/scriptedFlight.ts';
import { call } from '../rigs/Rig.ts';
import type { Move, Player } from './Player.ts';

const FULL_SPEED = 100_000;

/**
 * Throws a TypeError on purpose: `Player.next` reports that type as a fault, while an ordinary
 * error could pass as a refusal.
 */
function airportOf({ airports }: Player, icao: string) {
  const airport = airports.find((candidate) => candidate.icao === icao);
  if (!airport) throw new TypeError(`The held flight names ${icao}, which is no airport.`);
  return airport;
}

function park(player: Player, icao: string): Promise<void> {
  const { latitude, longitude } = airportOf(player, icao);
  return player.rig.show(sampleSnapshot({ latitude, longitude }));
}

/** Gate to gate in about a hundred frames. */
export function framesOf(player: Player, flight: ActiveFlight, frameIntervalMs = MINUTE_MS) {
  // The sink rate is negative because the aircraft descends: a draw of 250 gives a touchdown at
  // -250 feet per minute.
  const [from, to] = [airportOf(player, flight.departureIcao), airportOf(player, flight.arrivalIcao)];
  const plan = { from, to, aircraftIcao: flight.aircraftCode, touchdownFpm: -player.rng.int(60, 800) };
  return scriptedFlight(plan, { speed: FULL_SPEED, frameIntervalMs });
}

export const takeCharter: Move = async ({ rig, rng }) => {
  const job = rng.pick((await rig.ask('contracts:list-charter')).contracts);
  if (!job) return call('contracts:refresh-charter');
  return call('active-flight:accept', { contractId: job.id, travelConsent: true });
};

export const takeOwnAircraftJob: Move = async ({ rig, rng }) => {
  const owned = rng.pick((await rig.ask('aircraft-shop:list')).owned);
  // The job list is asked for only when an aircraft is owned. Lacking either one, the move answers
  // null and the turn becomes a plain read.
  const job = owned && rng.pick((await rig.ask('contracts:list-byo-charter')).contracts);
  if (!owned || !job) return null;
  const consent = { pilotTravelConsent: true, aircraftFerryConsent: true };
  const identity = charterIdentity(job.id, 'NL');
  return call('active-flight:accept-byo', { ...identity, ...consent, contractId: job.id, ownedAircraftId: owned.id });
};

export const takeRosterLeg: Move = async (player, pilot) => {
  const { rig, rng } = player;
  if (pilot.currentAirlineId === null) {
    return call('pilot:apply-airline', rng.pick(player.airlines)?.id ?? 0, null);
  }
  const schedule = await rig.ask('schedule:get');
  // A missing schedule and a roster with no pending leg both end as -1, so a single test below
  // covers the two.
  const next = schedule?.legs.findIndex(({ status }) => status === 'pending') ?? -1;
  if (!schedule || next < 0) {
    // The accept request carries no roster of its own, so a preview with a random number of legs
    // is made first.
    await rig.ask('schedule:preview', { legCount: rng.int(1, 6) });
    return call('schedule:accept');
  }
  // One time in five the leg is drawn without looking at its status, so legs that are already done
  // or not yet due are asked for too.
  const leg = player.chance(0.8) ? next : rng.int(0, schedule.legs.length);
  if (player.chance(0.15)) return call('schedule:skip-leg', leg);
  // The contract id is rebuilt from the roster's airline, its generation time and the leg's index,
  // so all three must come from the schedule just read.
  const contractId = scheduleContractId(schedule.airlineId, schedule.generatedAt, leg);
  return call('active-flight:accept', { contractId, travelConsent: true });
};

export const takeCheckride: Move = async (player) => {
  const group = player.rng.pick(await player.rig.ask('debug:rating-groups'));
  if (!group) return null;
  const { groupKey } = group;
  if (player.chance(0.3)) return call('debug:grant-rating', groupKey);
  // The plan supplies an aircraft and destination for this rating group, and the accept request
  // must repeat them. Whether a held flight gives way is left to a coin toss.
  const { aircraftCode, arrivalIcao } = await player.rig.ask('licenses:plan-checkride', { groupKey });
  const dropActiveFlight = player.chance(0.5);
  return call('licenses:accept-checkride', { groupKey, aircraftCode, arrivalIcao, dropActiveFlight });
};

/** The next of the three steps by hand: accept, start, complete. */
export const advanceFlight: Move = async (player, pilot) => {
  const flight = await player.rig.ask('active-flight:get');
  // Without a flight and with 15,000 in hand, the first turn adds 50,000, the second asks for a
  // charter, the third starts it and the fourth completes it, provided nothing is refused in
  // between.
  if (!flight && pilot.money < 20_000) return call('pilot:adjust-money', 50_000);
  if (!flight) return takeCharter(player, pilot);
  const started = flight.status === 'in_flight';
  // Awaited so that the program has heard the position before it is asked to start at the
  // departure or complete at the arrival.
  await park(player, started ? flight.arrivalIcao : flight.departureIcao);
  return call(started ? 'active-flight:complete' : 'active-flight:start');
};

/** The watchers start and complete the leg. */
export const flyHandsOff: Move = async (player) => {
  const flight = await player.rig.ask('active-flight:get');
  // Frames go one at a time, each heard before the next, because their order is the flight.
  // Without a held flight the list is empty.
  for (const frame of flight ? framesOf(player, flight) : []) await player.rig.show(frame);
  return null;
};
