/*
 * Checks whole rosters, mostly by building them from contract ids as a job does. The prefix of an
 * id selects the operation or special load, and the id itself seeds the draws, so the results are
 * repeatable. The passenger tests check totals against cabins, manifest and flags; the crew tests
 * check seeding, the use of the pool and the special operations. A change in the order of draws
 * can break expectations that depend on a particular seed.
 */
import { describe, expect, test } from 'vitest';
import { WORLD_TYPES, worldType } from '#shared/aircraft/testing/worldTypes.ts';
import type { Airline } from '#shared/airlines/airline.ts';
import type { Airport } from '#shared/geo/airport.ts';
import type { CrewMember } from '../crewMember.ts';
import { type CrewSeat, crewPortraitId } from '../portraits.ts';
import { generateRoster, rosterForContract } from './generateRoster.ts';

const airport = (icao: string, country: string): Airport => ({
  id: 1,
  icao,
  iata: null,
  name: icao,
  city: '',
  country,
  region: null,
  latitude: 0,
  longitude: 0,
  elevationFt: 0,
  type: 'large',
  scheduled: true,
});

/**
 * The id matches the airlineId of the pool members that should fly for this airline.
 */
const AIRLINE: Airline = {
  id: 7,
  icao: 'TST',
  iata: 'TS',
  name: 'Test Air',
  callsign: null,
  country: 'NL',
  airlineType: 'full_service',
  size: 40,
  foundingYear: null,
  alliance: null,
  brandColor: null,
  minPilotLevel: 1,
  hubIcaos: ['EHAM'],
  destinationIcaos: [],
  fleet: [],
};

/**
 * The two countries differ, so the higher domestic rate of unaccompanied minors does not apply.
 */
const ROUTE = { departure: airport('EDDF', 'DE'), arrival: airport('LFPG', 'FR') };
const NO_FLAGS = { vips: 0, unaccompaniedMinors: 0, wheelchairs: 0, infants: 0 };

/**
 * Without an airline, the passenger tables are read at their 'none' entry.
 */
function roster(contractId: string, code: string, airline: Airline | null = null, crewPool: CrewMember[] = []) {
  return rosterForContract({ contractId, aircraft: worldType(code), airline, crewPool, ...ROUTE });
}

/**
 * The portrait says 'm' while the gender is 'f'. The stored stem must come back unchanged,
 * whatever the other fields say.
 */
function colleague(id: number, airlineId: number | null, seat: CrewSeat, rank: string): CrewMember {
  return {
    id,
    airlineId,
    baseIcao: 'EHAM',
    seat,
    rank,
    name: `Colleague ${id}`,
    gender: 'f',
    nationality: 'NL',
    portrait: `as-${seat}-m-00${id}`,
    age: 30,
    yearsOfService: 5,
    totalHoursH: 1500,
    languages: ['Dutch'],
    certifications: ['CRM'],
    avatarSeed: id,
    legsWithPlayer: 0,
    lastFlownAt: null,
    leftAt: null,
    leftReason: null,
  };
}

describe('passengers', () => {
  test('fit the cabins of every type', () => {
    // The type code is part of the id, so each type gets its own seed.
    for (const { code, paxTypical } of WORLD_TYPES) {
      const { total, cabins, manifest, ffStatusBreakdown, flags } = roster(`sched-7-1-${code}`, code, AIRLINE).pax;
      expect(total, code).toBeLessThanOrEqual(paxTypical);
      expect(cabins.business.sold + cabins.economy.sold, code).toBe(total);
      expect(cabins.business.sold, code).toBeLessThanOrEqual(cabins.business.seats);
      expect(cabins.economy.sold, code).toBeLessThanOrEqual(cabins.economy.seats);
      expect(manifest, code).toHaveLength(Math.min(50, total));
      expect(
        Object.values(ffStatusBreakdown).reduce((sum, count) => sum + count),
        code,
      ).toBe(total);
      // The limit is MAX_INFANTS in paxFlags.
      expect(flags.infants, code).toBeLessThanOrEqual(8);
      // The threshold equals AIRLINER_MIN_SEATS. Below it nobody has a tier, so "blue" holds the
      // whole load.
      if (paxTypical < 50)
        expect({ flags, blue: ffStatusBreakdown.blue }, code).toEqual({ flags: NO_FLAGS, blue: total });
    }
  });

  test('travel in groups that share a nationality and a surname, and have different names', () => {
    const { manifest } = roster('CHT-EDDF-LFPG-a', 'E175').pax;
    // Lone travellers have a null groupId and drop out here, while a group numbered 0 would stay.
    const groupIds = new Set(manifest.flatMap(({ groupId }) => groupId ?? []));
    expect(groupIds.size).toBeGreaterThan(1);
    for (const id of groupIds) {
      const group = manifest.filter(({ groupId }) => groupId === id);
      expect(group.length).toBeGreaterThan(1);
      // Only the last word of a name is compared, so "van der Merwe" counts as "Merwe".
      expect(new Set(group.map(({ name, nationality }) => nationality + name.split(' ').at(-1))).size).toBe(1);
    }
    // Names must be unique over the whole manifest, not just within a group.
    expect(new Set(manifest.map(({ name }) => name)).size).toBe(manifest.length);
  });

  test('are those that the client of a special job booked', () => {
    const special = (pax: number, named: boolean) =>
      generateRoster({
        ...ROUTE,
        aircraft: worldType('A320'),
        airline: null,
        seed: 'a',
        specialLoad: { pax, named, party: 'A choir' },
      }).pax;
    // All 20 fit in economy, and a booked load puts in business only those whom economy cannot
    // hold.
    expect(special(20, true)).toMatchObject({
      total: 20,
      party: 'A choir',
      flags: NO_FLAGS,
      cabins: { business: { sold: 0 } },
    });
    // An unnamed load keeps its head count but has no manifest and no tier counts, not even
    // "blue".
    expect(special(20, false)).toMatchObject({ total: 20, manifest: [], ffStatusBreakdown: { blue: 0 } });
    // A booking larger than the aircraft is cut to its typical capacity.
    expect(special(999, true).total).toBe(worldType('A320').paxTypical);
    // Here the load comes from the contract id alone, through rosterForContract.
    expect(roster('SPC-BIAR-BIRK-x', 'AT76').pax.total).toBe(1);
  });
});

describe('crew', () => {
  test('stays together for a roster block while the passengers change', () => {
    // These two ids differ only in the last part, which changes the passenger seed but not the
    // crew seed.
    const first = roster('sched-7-1000-0', 'A320', AIRLINE);
    const second = roster('sched-7-1000-1', 'A320', AIRLINE);
    expect(roster('sched-7-1000-0', 'A320', AIRLINE)).toEqual(first);
    expect(second.crew).toEqual(first.crew);
    expect(second.pax.manifest).not.toEqual(first.pax.manifest);
    // Another block number gives another crew seed.
    expect(roster('sched-7-2000-0', 'A320', AIRLINE).crew).not.toEqual(first.crew);
  });

  test('was hired as adults', () => {
    const cabin = Array.from(
      { length: 40 },
      (_, block) => roster(`sched-7-${block}-0`, 'B77W', AIRLINE).crew.cabinCrew,
    );
    // This expects exactly 18, not just a lower bound, so some member of the 40 sampled crews must
    // have been hired at that age.
    expect(Math.min(...cabin.flat().map(({ age, yearsOfService }) => age - yearsOfService))).toBe(18);
  });

  test('comes from the pool of the operator, by rank where possible, and is made up where the pool runs out', () => {
    // Colleague 1 has no airline and must be passed over for airline 7. The purser is listed last
    // to show that rank counts before list order.
    const pool = [
      colleague(1, null, 'pilot', 'First Officer'),
      colleague(2, 7, 'pilot', 'Senior First Officer'),
      colleague(3, 7, 'cabin', 'Cabin Crew'),
      colleague(4, 7, 'cabin', 'Purser'),
    ];
    const { crew, pax } = roster('sched-7-1000-0', 'A320', AIRLINE, pool);
    // Colleague 2 flies as First Officer despite a senior rank, and the type rating is put before
    // the member's own certificates.
    expect(crew.flightCrew).toMatchObject([
      { id: 2, role: 'First Officer', certifications: ['A320 Type Rating', 'CRM'] },
    ]);
    expect(crew.cabinCrew.map(({ id, role }) => [id, role])).toEqual([
      [4, 'Purser'],
      [3, 'Cabin Crew'],
      [null, 'Cabin Crew'],
      [null, 'Cabin Crew'],
    ]);
    // The slice leaves out the two generated members, who have no stored portrait.
    const faces = [...crew.flightCrew, ...crew.cabinCrew.slice(0, 2)].map(crewPortraitId);
    expect(faces, 'as in their letters').toEqual(['as-pilot-m-002', 'as-cabin-m-004', 'as-cabin-m-003']);
    // Crew and passengers draw from separate generators, so a pool must not change who travels.
    expect(pax).toEqual(roster('sched-7-1000-0', 'A320', AIRLINE).pax);
    // With no airline, the colleague without an airline is the one who matches.
    expect(roster('CHT-a', 'A320', null, pool).crew.flightCrew[0]?.id).toBe(1);
  });

  test('is the examiner alone on a check ride', () => {
    // The pool offers a first officer, who must not be used: the examiner is generated and based
    // at the departure airport.
    const { crew, pax } = roster('CHK-EDDF-LFPG-a', 'A320', null, [colleague(1, null, 'pilot', 'First Officer')]);
    expect(crew).toMatchObject({ flightCrew: [{ id: null, role: 'Examiner', baseIcao: 'EDDF' }], cabinCrew: [] });
    expect(crew.flightCrew[0]?.certifications.slice(0, 2)).toEqual(['Type Rating Examiner', 'A320 Type Rating']);
    expect(pax).toMatchObject({ total: 0, manifest: [], flags: NO_FLAGS });
  });

  test('shrinks on a ferry, where a VIP flight keeps its cabin for a handful', () => {
    const ferry = roster('DLV-a', 'B789');
    expect(ferry.crew.cabinCrew).toEqual([]);
    // The bound is FERRY_MAX_PAX in paxCount.
    expect(ferry.pax.total).toBeLessThanOrEqual(5);
    const vip = roster('VIP-a', 'B789');
    expect(vip.crew.cabinCrew).toHaveLength(12);
    // A VIP party is at most 6 people and takes business seats first, so economy stays empty on
    // this type.
    expect(vip.pax).toMatchObject({ flags: { vips: 1 }, cabins: { economy: { sold: 0 } } });
    // The roster never lists the player, so a flight without colleagues has two empty lists.
    expect(roster('CHT-a', 'C172').crew).toEqual({ flightCrew: [], cabinCrew: [] });
  });
});
