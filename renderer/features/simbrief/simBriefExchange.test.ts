/*
 * Checks how fetch failures are told apart and when a plan's route needs the player's consent.
 */
import { expect, it } from 'vitest';
import { buildSimBriefError } from '#shared/flights/simBrief.ts';
import { fetchError, routeMismatchQuestion } from './simBriefExchange.ts';

it('tells a missing plan from a failure, and shows no error code', () => {
  expect(fetchError(buildSimBriefError('no-ofp', 'None.').message).kind).toBe('no-ofp');
  // The code is stripped and the trailing space trimmed, while the line break inside the message
  // survives.
  expect(fetchError(buildSimBriefError('request-failed', '503,\nbusy ').message)).toEqual({
    kind: 'error',
    title: 'Could not fetch OFP',
    detail: '503,\nbusy',
  });
  expect(fetchError('No pilot id.').detail).toBe('No pilot id.');
});

// One differing airport is enough to ask; a plan that lacks an airport is not questioned.
it.each([
  ['EHAM', 'EGLL', false],
  ['', 'LFPG', false],
  ['EHRD', 'EGLL', true],
  ['EHAM', 'LFPG', true],
])('a plan from "%s" to "%s" needs consent: %s', (origin, destination, asks) => {
  const question = routeMismatchQuestion({ origin, destination }, { departureIcao: 'EHAM', arrivalIcao: 'EGLL' });
  expect(question !== null).toBe(asks);
});
