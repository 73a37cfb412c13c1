/*
 * Pins which aircraft a held type code covers, which tiers it opens, and how a pool splits into
 * rating groups. The cases run against the shared world types, so the expected counts and leads
 * move when a type, level or family changes. The last test covers the separate picker grouping,
 * which keeps pistons in their families instead of merging them into classes.
 */
import { describe, expect, it } from 'vitest';
import { resolveAircraftFamilies } from './families.ts';
import { groupByRating, isAircraftRated, isTierUnlocked } from './ratingGroups.ts';
import { WORLD_TYPES, WORLD_TYPES_BY_CODE, worldType } from './testing/worldTypes.ts';
import { TIER_DISPLAY_ORDER, tierForAircraft } from './tiers.ts';

it('makes a wide-body heavy from exactly 300 tonnes', () => {
  const tiers = [299_999, 300_000].map((mtowKg) => tierForAircraft({ category: 'wide', engineCount: 2, mtowKg }));
  expect(tiers).toEqual(['wide_body', 'heavy']);
});

describe('held ratings', () => {
  // Cover can run one way only. DHC2 gives the 23 single pistons plus its family's DHC6, 24 in
  // all, but DHC6 gives just itself, because DHC2 needs a held single piston.
  it.each([
    ['C172', 23, ['single_piston']],
    ['DHC2', 24, ['single_piston', 'turboprop']],
    ['DHC6', 1, ['turboprop']],
    ['C310', 12, ['twin_piston', 'turboprop']],
    ['PC12', 3, ['turboprop', 'business_jet']],
    ['DC93', 4, ['regional_jet', 'narrow_body']],
    ['B772', 4, ['wide_body', 'heavy']],
    ['A380', 1, ['heavy']],
  ])('%s covers %i types and unlocks %j', (held, covered, tiers) => {
    expect(WORLD_TYPES.filter((type) => isAircraftRated(type, [held], WORLD_TYPES_BY_CODE))).toHaveLength(covered);
    expect(TIER_DISPLAY_ORDER.filter((tier) => isTierUnlocked(tier, [held], WORLD_TYPES_BY_CODE))).toEqual(tiers);
  });

  it('lets a code that the world no longer knows cover its family, but not a class', () => {
    const known = new Map([...WORLD_TYPES_BY_CODE].filter(([code]) => code !== 'DHC2'));
    // The family check compares codes as text and needs no map entry. The class check must look up
    // the held code to learn its tier, and finds nothing.
    expect(isAircraftRated(worldType('DHC6'), ['DHC2'], known)).toBe(true);
    expect(isTierUnlocked('single_piston', ['DHC2'], known)).toBe(false);
  });
});

describe('groupByRating', () => {
  const groups = groupByRating(WORLD_TYPES);
  const group = (key: string) => groups.find((candidate) => candidate.key === key);

  it('orders the groups up the ladder, each under its highest tier', () => {
    const perTier = TIER_DISPLAY_ORDER.map((tier) => groups.filter((candidate) => candidate.tier === tier).length);
    expect(perTier).toEqual([1, 1, 14, 11, 6, 5, 8, 6, 1]);
    // TBR leads although TBM9 comes first by code, so TBR must have the lower minimum level.
    expect(groups.slice(0, 3).map(({ key, members }) => [key, members[0].code, members.length])).toEqual([
      ['class:single_piston', 'C152', 23],
      ['class:twin_piston', 'AS60', 11],
      ['family:daher-tbm', 'TBR', 2],
    ]);
    // Its jet puts the whole family in this tier, but the order within the tier goes by the lead's
    // level.
    expect(groups.find(({ tier }) => tier === 'business_jet')?.key).toBe('family:pilatus-pc');
  });

  it.each([
    ['class:twin_piston', 'Twin piston class rating', 'Covers every aircraft in the tier.'],
    ['family:cessna-300-400', 'Cessna 300 / 400 series', 'Twin-piston light twins.'],
    ['family:learjet', 'Learjet', null],
    ['single:A380', 'Airbus A380-800', null],
  ])('words %s', (key, label, tagline) => {
    expect(group(key)).toMatchObject({ label, tagline });
  });
});

it('groups a picker by maker, pistons included, with numbers in their natural order', () => {
  const groups = resolveAircraftFamilies(WORLD_TYPES);
  const codes = (id: string) => groups.find((group) => group.id === id)?.members.map(({ code }) => code);
  // 43 families plus the 21 types that belong to none.
  expect(groups).toHaveLength(64);
  expect(groups[0]).toMatchObject({ id: 'CONC', label: 'Concorde', hasVariants: false });
  expect(codes('dehavilland-canada')).toEqual(['DHC2', 'DHC6']);
  expect(codes('boeing-787')).toEqual(['B788', 'B789', 'B78X']);
  expect(resolveAircraftFamilies([])).toEqual([]);
});
