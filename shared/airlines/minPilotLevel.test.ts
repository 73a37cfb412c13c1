/*
 * Pins the derived level for five fleets, including the floor of 1 and the unknown-fleet fallback.
 * The first row adds 13 + 4 + 2 + 4 = 23.
 */
import { expect, it } from 'vitest';
import { deriveMinPilotLevel } from './minPilotLevel.ts';

it.each([
  ['full_service', 300, 'narrow_body', 'heavy', 23],
  ['low_cost', 500, 'narrow_body', 'narrow_body', 16],
  ['regional', 50, 'turboprop', 'regional_jet', 3],
  ['regional', 5, 'single_piston', 'turboprop', 1],
  ['full_service', 900, null, null, 5],
] as const)(
  'a %s airline of %i aircraft from %s to %s asks for level %i',
  (airlineType, size, lowestTier, highestTier, level) => {
    expect(deriveMinPilotLevel({ airlineType, size, lowestTier, highestTier })).toBe(level);
  },
);
