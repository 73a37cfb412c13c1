/*
 * Checks the seat map and the seating of a load against real aircraft types, from the plan of a
 * cabin through to the drawn boxes and the seat labels. The first group of tests covers the cabin
 * itself, for chosen types and then for every known one. The second seats made-up loads on a B738,
 * whose 20 business and 142 economy seats are the numbers that the load helper and the expected
 * counts rely on.
 */
import { describe, expect, it } from 'vitest';
import { familyForCode } from '#shared/aircraft/families.ts';
import { WORLD_TYPES, worldType } from '#shared/aircraft/testing/worldTypes.ts';
import type { PassengerLoad, PaxMember } from '#shared/people/roster.ts';
import { layoutSeatMap } from '../seatMap/layoutSeatMap.ts';
import { seatLabel } from '../seatMap/seatLook.ts';
import { assignSeats } from './assignSeats.ts';
import { FAMILY_TEMPLATES } from './layoutTables.ts';
import { buildSeatMap, sellableSeats } from './seatMapModel.ts';

const cabinOf = (code: string) => buildSeatMap(worldType(code));

/**
 * An economy passenger travelling alone, unless the facts say otherwise.
 */
function traveller(name: string, facts: Partial<PaxMember> = {}): PaxMember {
  return { name, cabin: 'economy', nationality: 'NL', groupId: null, ffStatus: null, meal: null, ...facts };
}

/**
 * The total can be set apart from the sold counts, to build a load whose figures do not add up.
 */
function load(business: number, economy: number, manifest: PaxMember[], total = business + economy): PassengerLoad {
  return {
    total,
    capacity: 162,
    loadFactor: total / 162,
    flags: { vips: 0, unaccompaniedMinors: 0, wheelchairs: 0, infants: 0 },
    ffStatusBreakdown: { diamond: 0, platinum: 0, gold: 0, silver: 0, blue: total },
    cabins: { business: { seats: 20, sold: business }, economy: { seats: 142, sold: economy } },
    manifest,
    party: null,
  };
}

describe('the cabin of a type', () => {
  // Each line gives deck, cabin, layout, and the first and last passenger seat. The C172 and the
  // PC12 start at 1B because a pilot has 1A.
  it.each([
    ['C172', ['main economy 1-1 1B..2B']],
    ['PC12', ['main economy 1-1 1B..5A']],
    ['B738', ['main business 2-2 1A..5D', 'main economy 3-3 6A..29D']],
    ['B744', ['main business 1-2-1 1A..9D', 'main economy 3-4-3 10A..45B', 'upper business 2-2 U1A..U7D']],
    ['A380', ['main economy 3-4-3 1A..48A', 'upper business 1-2-1 U1A..U21D']],
    ['CONC', ['main business 2-2 1A..25D']],
  ])('%s', (code, expected) => {
    const sections = cabinOf(code).decks.flatMap((deck) => deck.sections);
    const described = sections.map(({ deck, cabin, layout, rows }) => {
      const seats = rows.flatMap((row) => row.slots).filter((slot) => slot && !slot.crew);
      return `${deck} ${cabin} ${layout.join('-')} ${seats[0]?.id}..${seats.at(-1)?.id}`;
    });
    expect(described).toEqual(expected);
  });

  it('letters a row around its aisles, without an I', () => {
    const row = cabinOf('A380').decks[0]?.sections[0]?.rows[0];
    // Aisles are null and turn into spaces. Cutting one character removes the row number only
    // because this is row 1.
    expect(row?.slots.map((slot) => slot?.label.slice(1) ?? ' ').join('')).toBe('ABC DEFG HJK');
  });

  it('has templates for real families only', () => {
    // A misspelt family id would raise no error: the lookup would miss and the layout would come
    // from the passenger count.
    const families = new Set(WORLD_TYPES.map(({ code }) => familyForCode(code)?.id));
    expect([...FAMILY_TEMPLATES.keys()].filter((id) => !families.has(id))).toEqual([]);
  });

  it('draws every seat of every type once, inside its fuselage and clear of the others', () => {
    for (const type of WORLD_TYPES) {
      const map = buildSeatMap(type);
      // The set merges ids that occur twice, so a duplicate makes the count fall short just as a
      // missing seat does.
      const sold = new Set([...sellableSeats(map, 'business'), ...sellableSeats(map, 'economy')]);
      expect(sold.size, type.code).toBe(type.paxTypical);
      for (const deck of layoutSeatMap(map, 14).decks) {
        const boxes = [...deck.cockpit, ...deck.seats];
        const misplaced = boxes.filter((box, index) => {
          // Each box is held against the one drawn after it. They collide when the next starts
          // both left of this one's right edge and above its lower edge; boxes that merely share
          // an edge pass.
          const next = boxes[index + 1];
          const touchesNext = next && next.x < box.x + box.w && next.y < box.y + box.h;
          return touchesNext || box.x < deck.x || box.x + box.w > deck.x + deck.width || box.y + box.h > deck.bottom;
        });
        expect(misplaced, type.code).toEqual([]);
      }
    }
  });
});

describe('seating a load', () => {
  const boeing = cabinOf('B738');
  const party = (size: number) => Array.from({ length: size }, (_, n) => traveller(`Visser ${n}`, { groupId: 1 }));
  // The map keeps the order in which seats were given out, so the ids come back in that order.
  const partySeats = (pax: PassengerLoad) =>
    [...assignSeats(boeing, pax)].filter(([, { groupId }]) => groupId === 1).map(([id]) => id);

  it('keeps a party on one side of the aisle, and puts one too large for that in the first free seats', () => {
    // The row is drawn at random, so the pattern only asks that all three seats share one. The
    // search runs from the left, which makes it A to C.
    expect(partySeats(load(0, 90, party(3))).join(' ')).toMatch(/^(\d+)A \1B \1C$/);
    // No block in 3-3 holds four, so the party gets the first free seats and straddles the aisle
    // between C and D.
    expect(partySeats(load(0, 90, party(4)))).toEqual(['6A', '6B', '6C', '6D']);
  });

  it('seats each named passenger once, in the cabin booked, and the same way every time', () => {
    const pax = load(5, 100, [traveller('Ada', { cabin: 'business' }), traveller('Bo'), ...party(2)]);
    const seats = assignSeats(boeing, pax);
    const named = [...seats.values()].filter(({ paxIndex }) => paxIndex !== null);
    // Only 4 of the 105 passengers are on the manifest; the other occupants have a null index and
    // are filtered out above.
    expect(named.map(({ paxIndex }) => paxIndex).sort()).toEqual([0, 1, 2, 3]);
    expect(named.find(({ paxIndex }) => paxIndex === 0)?.cabin).toBe('business');
    // The clone has equal values but new objects, so the seating must follow from the content of
    // the load.
    expect(assignSeats(boeing, structuredClone(pax))).toEqual(seats);
  });

  // For 150 sold in economy, 142 fit and the other 8 move to business. With a total of 8 against
  // 10 sold in business, economy drops to 0 and business fills 8.
  it.each([
    ['as sold', load(5, 100, []), [5, 100]],
    ['with economy overflowing forward', load(0, 150, []), [8, 142]],
    ['with an excess taken off economy first', load(10, 100, [], 8), [8, 0]],
    ['no further than its seats', load(30, 200, []), [20, 142]],
    ['with nobody', load(0, 0, []), [0, 0]],
  ])('fills the cabins %s', (_, pax, expected) => {
    const cabins = [...assignSeats(boeing, pax).values()].map(({ cabin }) => cabin);
    expect(['business', 'economy'].map((name) => cabins.filter((cabin) => cabin === name).length)).toEqual(expected);
  });

  it('tells who has a seat, by its label and not its id', () => {
    const slot = { id: 'U1A', label: '1A', cabin: 'business', deck: 'upper', crew: false } as const;
    const occupant = (paxIndex: number | null) => ({ paxIndex, groupId: null, cabin: slot.cabin });
    // Passenger 0 is included because a plain truth test on the index would lose the name.
    expect([undefined, occupant(null), occupant(0)].map((who) => seatLabel(slot, who, [traveller('Ada')]))).toEqual([
      '1A · empty · business, upper deck',
      '1A · occupied · business, upper deck',
      '1A · Ada · business, upper deck',
    ]);
  });
});
