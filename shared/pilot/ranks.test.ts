/*
 * Pins the rung that a level reaches on each ladder, then how employment picks between the
 * ladders. Level -1 covers the fallback to the first rung, and 9 and 10 lie on either side of an
 * airline step.
 */
import { expect, it } from 'vitest';
import { airlinePosition, charterPosition, insigniaForLevel, insigniaForPilot, positionForPilot } from './ranks.ts';

it.each([
  [-1, 'Cadet', 'Student Pilot'],
  [9, 'Cadet', 'Charter Pilot'],
  [10, 'First Officer', 'Charter Pilot'],
  [17, 'Captain', 'Senior Charter Captain'],
  [29, 'Training Captain', 'Veteran Charter Captain'],
  [35, 'Chief Pilot', 'Veteran Charter Captain'],
])('makes level %i a %s or a %s', (level, airline, charter) => {
  expect([airlinePosition(level), charterPosition(level)]).toEqual([airline, charter]);
});

// At level 13 the charter ladder gives three bars but the airline ladder only two, so being hired
// lowers the braid.
it('changes ladder with employment, even when that costs braid', () => {
  expect(positionForPilot({ level: 12, currentAirlineId: null })).toBe('Charter Pilot');
  expect(insigniaForPilot({ level: 13, currentAirlineId: null })).toMatchObject({ ladder: 'charter', bars: 3 });
  expect(insigniaForPilot({ level: 13, currentAirlineId: 7 })).toMatchObject({ title: 'First Officer', bars: 2 });
  expect(insigniaForLevel(30, 'airline')).toMatchObject({ bars: 4, thin: false, wing: true, stars: 2 });
});
