/*
 * Builds and sends the briefing for an accepted flight: route, times, crew manifest and passenger
 * load. The world data is looked up first, then the roster is generated from the contract, and
 * both are flattened into the data of one mail. Building is kept apart from sending, so the same
 * data can be had without a delivery. No briefing goes out when the lookup comes back incomplete.
 */
import { crewPoolForPlayer } from '#main/career/crew/crewPool.ts';
import type { Mailroom } from '#main/inbox/delivery/Mailroom.ts';
import type { MetaOf } from '#main/inbox/templates/templateMeta.ts';
import { hoursAndMinutes } from '#main/inbox/templates/text.ts';
import type { Repositories } from '#main/store/repositories.ts';
import type { ActiveFlight } from '#shared/flights/activeFlight.ts';
import type { ManifestCrewEntry } from '#shared/inbox/attachments.ts';
import { MINUTE_MS } from '#shared/math/durations.ts';
import type { CrewMember } from '#shared/people/crewMember.ts';
import { crewPortraitId } from '#shared/people/portraits.ts';
import { rosterForContract } from '#shared/people/roster/generateRoster.ts';
import type { RosterCrewMember } from '#shared/people/roster.ts';

export function deliverFlightBriefing(mailroom: Mailroom, flight: ActiveFlight): void {
  const meta = briefingMeta(mailroom.repos, flight);
  if (meta) mailroom.deliverOnce('mail-flight-briefing', meta);
}

/** Names the same people as the logbook will. Null when the world data lacks the aircraft or an airport. */
export function briefingMeta(repos: Repositories, flight: ActiveFlight): MetaOf<'mail-flight-briefing'> | null {
  const { contractId, aircraftCode, callsign } = flight;
  const aircraft = repos.aircraft.findByCode(aircraftCode);
  const departure = repos.airports.findByIcao(flight.departureIcao);
  const arrival = repos.airports.findByIcao(flight.arrivalIcao);
  if (!aircraft || !departure || !arrival) return null;

  // A missing airline is no reason to give up, unlike a missing airport: the operator then reads
  // "Charter".
  const airline = repos.airlines.findById(flight.airlineId);
  // The same pool serves twice, once to generate the roster and once to look up the legs flown
  // together, so the ids in both agree.
  const crewPool = crewPoolForPlayer(repos);
  const { crew, pax } = rosterForContract({ contractId, aircraft, airline, departure, arrival, crewPool });
  const { flightCrew, cabinCrew } = crew;
  // Without a captain on the roster the name becomes null, and everyone on the flight deck is
  // listed among the first officers, because that list is simply all but this member.
  const captain = flightCrew.find(({ role }) => role === 'Captain');
  // Empty city names become null here, while a count of zero stays zero. The load factor is a
  // fraction until it is rounded to a percentage, so 0.834 is shown as 83.
  return {
    crew: [...flightCrew, ...cabinCrew].map((member) => crewEntry(member, crewPool)),
    details: {
      callsign,
      aircraftCode,
      aircraftName: aircraft.name,
      registration: flight.registration,
      operator: airline?.name ?? 'Charter',
      depIcao: departure.icao,
      arrIcao: arrival.icao,
      depCity: departure.city || null,
      arrCity: arrival.city || null,
      distanceNm: flight.distanceNm,
      depTimeZ: zulu(flight.scheduledDepartureAt),
      arrTimeZ: zulu(flight.scheduledArrivalAt),
      blockTime: scheduledBlockTime(flight),
    },
    contractId,
    dep: departure.icao,
    arr: arrival.icao,
    aircraftCode,
    callsign,
    captain: captain?.name ?? null,
    firstOfficers: flightCrew.filter((member) => member !== captain).map(({ name }) => name),
    cabinCount: cabinCrew.length,
    purser: cabinCrew.find(({ role }) => role === 'Purser')?.name ?? null,
    paxTotal: pax.total,
    paxCapacity: pax.capacity,
    loadFactorPct: Math.round(pax.loadFactor * 100),
    vips: pax.flags.vips,
    party: pax.party,
  };
}

function crewEntry(member: RosterCrewMember, pool: readonly CrewMember[]): ManifestCrewEntry {
  const { name, role, nationality, age, yearsOfService, totalHoursH } = member;
  // Crew members who are not in the player's pool count as never having flown with the player.
  const legsTogether = pool.find(({ id }) => id === member.id)?.legsWithPlayer ?? 0;
  return { name, role, portrait: crewPortraitId(member), nationality, age, yearsOfService, totalHoursH, legsTogether };
}

function zulu(at: number | null): string | null {
  // Characters 11 to 15 of an ISO time are the hours and minutes in UTC: "T14:05:00.000Z" at the
  // end of the string gives "14:05Z". The test is against null, so a timestamp of 0 would still be
  // formatted.
  return at === null ? null : `${new Date(at).toISOString().slice(11, 16)}Z`;
}

function scheduledBlockTime({ scheduledDepartureAt: from, scheduledArrivalAt: to }: ActiveFlight): string | null {
  // Both times are needed. A gap of 5,370,000 ms is 89.5 minutes and rounds to 90, and an arrival
  // before the departure is held at 0 rather than shown as a negative duration.
  return from === null || to === null ? null : hoursAndMinutes(Math.max(0, Math.round((to - from) / MINUTE_MS)));
}
