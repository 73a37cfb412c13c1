/*
 * Follows a pilot through an airline job: the conditions for joining, the one rating the airline
 * pays for, and the cost of resigning. The tests share one fleet and one airline with entry level
 * 13, and look types up among the shipped ones.
 */
import { expect, it } from 'vitest';
import { WORLD_TYPES, WORLD_TYPES_BY_CODE } from '#shared/aircraft/testing/worldTypes.ts';
import { checkAirlineEligibility } from './eligibility.ts';
import { airlineOwesRating, ratingChoicesFor } from './fleetRatings.ts';
import { computeResignCost } from './resignCost.ts';

/**
 * GONE is meant to match no type, so the fleet also exercises the skipping of unknown codes.
 */
const fleetCodes = ['B77W', 'B738', 'GONE'];
const airline = { id: 7, minPilotLevel: 13, fleet: fleetCodes.map((aircraftCode) => ({ aircraftCode, count: 5 })) };

it('asks for the tiers on the way to the lowest fleet tier, but not for that tier', () => {
  // One short on both counts, 12 against 13 and 44 against 45, which tests each bound at its edge.
  const novice = { level: 12, reputation: 44, licenses: ['C172', 'BE58'] };
  expect(checkAirlineEligibility(novice, airline, WORLD_TYPES_BY_CODE)).toMatchObject({
    eligible: false,
    starterTier: 'narrow_body',
    reasons: ['Level 13 required', 'Reputation 45 required', 'Type ratings required: Turboprop, Regional jet'],
  });
  // Exactly on both bounds, and still without a narrow_body rating, which must not be held against
  // the pilot.
  const ready = { level: 13, reputation: 45, licenses: ['C172', 'BE58', 'AT75', 'E175'] };
  expect(checkAirlineEligibility(ready, airline, WORLD_TYPES_BY_CODE).eligible).toBe(true);
});

it('owes an unrated recruit one rating, from the groups within reach', () => {
  const recruit = { level: 30, licenses: ['E175'], currentAirlineId: 7, airlineTrainingGranted: false };
  const owes = (change: object) => airlineOwesRating({ ...recruit, ...change }, fleetCodes, WORLD_TYPES_BY_CODE);
  expect([owes({}), owes({ licenses: ['B738'] }), owes({ airlineTrainingGranted: true })]).toEqual([
    true,
    false,
    false,
  ]);

  const choices = (level: number) =>
    ratingChoicesFor({ ...recruit, level }, fleetCodes, WORLD_TYPES, WORLD_TYPES_BY_CODE);
  // The rating held is one step below narrow_body; the fleet's higher tier is not offered.
  expect(choices(30).map(({ tier }) => tier)).toEqual(['narrow_body']);
  expect(choices(1)).toEqual([]);
});

// The trained rows fit a bond that shrinks by 2,400 an hour: 72,000 − 12 × 2,400 = 43,200. At 40
// hours it is 0, not negative.
it.each([
  [false, 0, 0, 0],
  [false, 0.5, 10_000, 0],
  [true, 0, 10_000, 72_000],
  [true, 12, 10_000, 43_200],
  [true, 40, 10_000, 0],
])('resigning (trained: %s) after %d hours', (airlineTrainingGranted, airlineFlightHours, severance, bond) => {
  const pilot = { currentAirlineId: 7, airlineTrainingGranted, airlineFlightHours };
  const cost = computeResignCost(pilot, airline, WORLD_TYPES_BY_CODE);
  expect(cost).toMatchObject({ severance, bond, total: severance + bond });
});
