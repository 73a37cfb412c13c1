/*
 * Checks the wording of the debrief, the fuel note and the schedule by writing whole letters
 * through `writeMail` and reading the subject and body. The tables sit on the edges where the
 * wording changes, and the longer cases combine several fields to show which one wins and how
 * numbers are rounded.
 */
import { describe, expect, it } from 'vitest';
import { writeMail } from '../testing/writeMail.ts';
import { DEBRIEF_ROUGH, DEBRIEF_SEVERE, DEBRIEF_SMOOTH } from './debriefWording.ts';

const SECTOR = { flightLogId: 1, depIcao: 'EHAM', arrIcao: 'EGLL' };

describe('the debrief', () => {
  // One row for each outcome: smooth, firm with no remark, rough, severe, and no recorded rate.
  // The rate of +60 shows that a positive value is worded as a rough landing.
  it.each([
    [-50, ', nicely flown', DEBRIEF_SMOOTH],
    [-300, '', null],
    [60, ', review your arrival', DEBRIEF_ROUGH],
    [-900, ', review your arrival', DEBRIEF_SEVERE],
    [null, '', null],
  ])('judges a touchdown of %s fpm', (landingRateFpm, verdict, comments) => {
    const { subject, body } = writeMail('mail-flight-debrief', { ...SECTOR, landingRateFpm });
    expect(subject).toBe(`Debrief: EHAM to EGLL${verdict}`);
    // Searching all three lists proves that exactly one remark appears and that it comes from the
    // right list. Index 1 follows from `flightLogId` 1, so reordering a list does not break this
    // but changing how the key picks would.
    const said = [...DEBRIEF_SMOOTH, ...DEBRIEF_ROUGH, ...DEBRIEF_SEVERE].filter((line) => body.includes(line));
    expect(said).toEqual(comments ? [comments[1]] : []);
  });

  it.each([
    [5, 'on schedule'],
    [-5, 'on schedule'],
    [6, '6 min behind schedule'],
    [-6, '6 min ahead of schedule'],
  ])('reports %i minutes as %s', (onTimeDeltaMin, phrase) => {
    expect(writeMail('mail-flight-debrief', { onTimeDeltaMin }).body).toContain(`You arrived ${phrase}.`);
  });

  it('puts a diversion before a good landing, and keeps fuel in kilograms', () => {
    // -49.6 prints as -50, 1.1 as 1.10g and 2400.5 as 2,401 kg, even though the pilot's unit is
    // pounds. The score of 0 must still be printed.
    const flown = { divertedToIcao: 'EGKK', landingRateFpm: -49.6, landingGForce: 1.1, fuelBurnedKg: 2400.5 };
    const { subject, body } = writeMail(
      'mail-flight-debrief',
      { ...SECTOR, ...flown, scoreTotal: 0, callouts: ['A first.'] },
      { weightUnit: 'lb' },
    );
    expect(subject).toBe('Debrief: EHAM to EGLL, diverted to EGKK');
    expect(body).toContain('The sector finished at EGKK, your filed alternate, rather than EGLL.');
    expect(body).toContain('Touchdown recorded at -50 fpm, 1.10g peak, graded greaser.');
    expect(body).toContain(
      '2,401 kg.\n\nFlight assessed at 0 out of 100.\n\nWorth noting from this sector:\n• A first.',
    );
  });
});

// The percentage is taken from the meta as given: burning 1000 against 500 does not alter the
// phrase.
it.each([
  [-10.5, '10% under the OFP'],
  [15.5, '16% over the OFP'],
  [-0.3, 'right on the OFP'],
])('words a fuel deviation of %d as %s', (deltaPct, phrase) => {
  const { body } = writeMail(
    'mail-fuel-performance',
    { deltaPct, burnedKg: 1000, plannedKg: 500 },
    { weightUnit: 'lb' },
  );
  expect(body).toContain(`You burned 2,205 lb against a planned 1,102 lb, ${phrase}.`);
});

it('sums up a roster block, naming the earlier of two longest legs', () => {
  const out = { fl: 'NW1', dep: 'AMS', arr: 'LIS', depCity: 'Amsterdam', arrCity: null, depT: null, distanceNm: 997.4 };
  // Equal distances force a tie. Two legs of 997.4 total 1994.8, shown as 1,995, while one leg
  // alone shows 997, so the sum is rounded once at the end.
  const legs = [out, { ...out, dep: 'LIS', arr: 'AMS' }];
  const mail = writeMail('mail-schedule', { generatedAt: 5, aircraftCode: 'B738', legs });
  expect(mail).toMatchObject({ subject: 'Your new schedule: 2 legs on the B738', meta: { generatedAt: 5, legs } });
  expect(mail.body).toContain('2 legs for 1,995 NM total, touching 2 airports');
  expect(mail.body).toContain('Longest sector is Amsterdam (AMS) to LIS at 997 NM.');
});
