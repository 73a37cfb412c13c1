/*
 * Turns a passenger count into a full load: seats sold by cabin, then invented travellers, then
 * the summary figures. Business is filled before economy, and both write to one Boarding record,
 * which carries the generator, the names in use and the next group number. Flags are drawn after
 * the passengers, so a change in how people are generated also changes the flags for the same
 * seed.
 */
import type { NonEmpty, Rng } from '#shared/random/Rng.ts';
import { pickFirstName, pickLastName } from '../names.ts';
import { WILDCARD_NATIONALITIES } from '../roster/wildcardNationalities.ts';
import type { Cabin, FfStatus, PassengerLoad, PaxMember } from '../roster.ts';
import { sellByCabin } from './paxCount.ts';
import { paxFlags } from './paxFlags.ts';
import type { PaxFlight } from './paxFlight.ts';
import { AIRLINER_MIN_SEATS, CABIN_GROUPS, FF_DISTRIBUTION, MEAL_CODES, SPECIAL_MEAL_CHANCE } from './paxTables.ts';

/**
 * Limits the manifest only. As business boards first, 12 business and 150 economy passengers show
 * as 12 and 38.
 */
const MANIFEST_CAP = 50;
const UNIQUE_NAME_ATTEMPTS = 12;
/** How often each end of the route stands in the nationality list, against once for a wildcard country. */
const ROUTE_COUNTRY_WEIGHT = 9;

/** The passengers generated so far, and what the next one is drawn from. */
interface Boarding {
  rng: Rng;
  capacity: number;
  nationalities: NonEmpty<string>;
  members: PaxMember[];
  usedNames: Set<string>;
  /**
   * Runs on from business into economy, so a group number is unique on the whole flight.
   */
  nextGroupId: number;
}

interface Traveller {
  cabin: Cabin;
  nationality: string;
  /**
   * Null for somebody travelling alone, who then draws a surname of their own.
   */
  group: { id: number; surname: string } | null;
}

export function generatePax(rng: Rng, total: number, flight: PaxFlight): PassengerLoad {
  const capacity = flight.aircraft.paxTypical;
  const cabins = sellByCabin(total, flight);
  const boarding: Boarding = {
    rng,
    capacity,
    nationalities: nationalityList(flight),
    members: [],
    usedNames: new Set(),
    nextGroupId: 1,
  };
  fillCabin(boarding, 'business', cabins.business.sold);
  fillCabin(boarding, 'economy', cabins.economy.sold);

  // An unnamed load still generates its passengers, so the flags drawn next do not shift. It only
  // leaves the manifest empty and the status counts at zero.
  const listed = flight.specialLoad?.named === false ? [] : boarding.members;
  return {
    total,
    capacity,
    loadFactor: total / Math.max(1, capacity),
    flags: paxFlags(rng, total, flight),
    ffStatusBreakdown: ffBreakdownOf(listed),
    cabins,
    manifest: listed.slice(0, MANIFEST_CAP),
    party: flight.specialLoad?.party ?? null,
  };
}

function nationalityList({ departureCountry, arrivalCountry }: PaxFlight): NonEmpty<string> {
  // The country stands once by itself and eight times by the fill, which makes nine and lets the
  // type prove that the list is not empty. On a domestic flight both ends add up to 18 entries.
  const weighted = (country: string): NonEmpty<string> => [
    country,
    ...Array<string>(ROUTE_COUNTRY_WEIGHT - 1).fill(country),
  ];
  return [...weighted(departureCountry), ...weighted(arrivalCountry), ...WILDCARD_NATIONALITIES];
}

function fillCabin(boarding: Boarding, cabin: Cabin, count: number): void {
  const { rng, nationalities } = boarding;
  const { share, maxSize } = CABIN_GROUPS[cabin];
  // A target and not a limit: the last group may pass it, but never the cabin's count. With 10
  // passengers and a target of 5, two groups of 3 seat 6 and leave 4 single travellers.
  const groupedTarget = Math.floor(count * share);
  let seated = 0;
  while (seated < groupedTarget) {
    const size = Math.min(count - seated, rng.int(2, maxSize));
    // One remaining seat cannot hold a group, so the loop below fills it.
    if (size < 2) break;
    const nationality = rng.pick(nationalities);
    const group = { id: boarding.nextGroupId++, surname: pickLastName(rng, nationality) };
    // A group shares nationality and surname; the given name, status and meal are drawn for each
    // member.
    for (let i = 0; i < size; i++) board(boarding, { cabin, nationality, group });
    seated += size;
  }
  for (; seated < count; seated++) board(boarding, { cabin, nationality: rng.pick(nationalities), group: null });
}

/** Seats one passenger, drawing again a few times while the name is already aboard. */
function board(boarding: Boarding, traveller: Traveller): void {
  let member = buildPaxMember(boarding, traveller);
  // After 12 redraws a repeated name is accepted, since the number of passengers must match the
  // seats sold. Each redraw replaces the whole person, including status and meal.
  for (let attempt = 0; attempt < UNIQUE_NAME_ATTEMPTS && boarding.usedNames.has(member.name); attempt++) {
    member = buildPaxMember(boarding, traveller);
  }
  boarding.usedNames.add(member.name);
  boarding.members.push(member);
}

function buildPaxMember({ rng, capacity }: Boarding, { cabin, nationality, group }: Traveller): PaxMember {
  return {
    name: `${pickFirstName(rng, nationality)} ${group?.surname ?? pickLastName(rng, nationality)}`,
    cabin,
    nationality,
    groupId: group?.id ?? null,
    ffStatus: capacity >= AIRLINER_MIN_SEATS ? rollFfStatus(rng, cabin) : null,
    meal: rng.next() < SPECIAL_MEAL_CHANCE ? rng.pick(MEAL_CODES) : null,
  };
}

function rollFfStatus(rng: Rng, cabin: Cabin): FfStatus | null {
  // The weights are percentages, added up in table order. With weights of 10 and 20, a roll of 25
  // passes the first and lands on the second; a roll beyond their sum of 30 means no status.
  const roll = rng.next() * 100;
  let reached = 0;
  for (const [status, weight] of FF_DISTRIBUTION[cabin]) {
    reached += weight;
    if (roll < reached) return status;
  }
  return null;
}

function ffBreakdownOf(members: readonly PaxMember[]): PassengerLoad['ffStatusBreakdown'] {
  const counts = { blue: 0, silver: 0, gold: 0, platinum: 0, diamond: 0 };
  // Passengers without a status count as blue, so the five figures add up to the number listed.
  for (const { ffStatus } of members) counts[ffStatus ?? 'blue']++;
  return counts;
}
