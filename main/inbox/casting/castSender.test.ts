/*
 * Pins down which person is cast as the sender of a message. Casting hashes into ordered lists, so
 * a changed hash, candidate order or staffing order can surface here as different people. The
 * tests cover one airline's whole roster, then single desks across airlines and regions, then the
 * fields by which a message overrides the cast.
 */
import { expect, it } from 'vitest';
import { castSender } from './castSender.ts';
import { PEOPLE } from './people.ts';
import { outsidePools, rosterFor } from './staffRoster.ts';

it('seats the same people at an airline in every build', () => {
  expect(Object.fromEntries(rosterFor(1))).toEqual({
    ground: ['maintenance-controller', 'technical-operations'],
    finance: ['career-advisor', 'aviation-editor'],
    'flight-ops': ['chief-pilot', 'fellow-pilot'],
    safety: ['airport-operations', 'safety-manager'],
    dispatch: ['crew-scheduler', 'performance-analyst'],
    crew: ['hr-manager', 'airline-recruiter'],
  });
  // Seven of the 16 outside faces are on this payroll. The nine left are dealt out alternately,
  // five to commercial and four to passenger.
  expect(outsidePools(1)).toEqual({
    commercial: [
      'flight-dispatcher',
      'finance-manager',
      'aircraft-sales',
      'passenger-relations',
      'airline-communications',
    ],
    passenger: ['fleet-manager', 'charter-broker', 'regulator', 'vip-client'],
  });
});

// The first two rows share one seat that is held from abroad: the base region is left out of the
// choice, so another base can give another region. The finance rows agree with and without an
// airline because that desk has world scope.
it.each([
  ['dispatch', 'mail-flight-briefing', 1, 'europe', { person: 'performance-analyst', region: 'north-america' }],
  ['dispatch', 'mail-flight-briefing', 1, 'asia', { person: 'performance-analyst', region: 'europe' }],
  ['safety', 'mail-flight-debrief', 1, 'europe', { person: 'airport-operations', region: 'south-america' }],
  ['safety', 'mail-flight-debrief', 42, 'europe', { person: 'airport-operations', region: 'europe' }],
  ['crew', 'mail-contract-signed', 42, 'europe', { person: 'airline-communications', desk: 'Crew Planning' }],
  ['finance', 'mail-low-balance', 42, 'europe', { person: 'aviation-editor' }],
  ['finance', 'mail-low-balance', null, 'asia', { person: 'aviation-editor' }],
  ['unknown', 'mail-scam', 1, 'europe', { name: 'Unknown Sender', desk: null }],
] as const)('casts the %s desk for %s at airline %s in %s', (senderDept, id, currentAirlineId, region, cast) => {
  expect(castSender({ senderDept }, { region, currentAirlineId }, id)).toMatchObject(cast);
});

it('lets a message steer the cast', () => {
  const cast = (built: Parameters<typeof castSender>[0], id = 'mail-contract-signed') =>
    castSender(built, { region: 'europe', currentAirlineId: 42 }, id);
  expect(cast({ sender: 'Network Desk' })).toEqual({ name: 'Network Desk', person: null, region: null, desk: null });
  // The message's airline 1 overrides the employer 42 when the seat is filled, and the given
  // sender replaces only the name.
  expect(cast({ senderDept: 'crew', senderAirlineId: 1, sender: 'Bo' })).toMatchObject({
    name: 'Bo',
    person: 'airline-recruiter',
  });
  expect(cast({ senderDept: 'safety', senderPerson: 'police-liaison', senderRegion: 'africa' }).name).toBe(
    PEOPLE['police-liaison'][4],
  );
  // Client desks ignore the template id, so one seed keeps the same client through an offer and
  // the later thanks.
  for (let senderSeed = 0; senderSeed < 20; senderSeed++) {
    const client = { senderDept: 'commercial', senderSeed } as const;
    expect(cast(client, 'mail-offer-special')).toEqual(cast(client, 'mail-special-thanks'));
  }
});
