/*
 * Checks through writeMail that the restriction letter fits its heading and text to the kinds it
 * is given, and that the disciplinary letters grow sterner with the level and debit the fine.
 */
import { expect, it } from 'vitest';
import { writeMail } from '../testing/writeMail.ts';

// A dot does not match a line break, so each \n in the patterns pins the layout: a blank line
// before the list, a single break between its items.
it.each([
  [['apu', 'flaps'], 'Cost restrictions', /two cost restrictions.*\n\nNo APU.*\nReduced-flap/],
  [['apu'], 'APU restriction', /a cost restriction.*\n\nNo APU.*\n\n/],
  [['flaps'], 'Flap restriction', /a cost restriction.*\n\nReduced-flap/],
] as const)('announces the restrictions %j', (kinds, heading, body) => {
  const mail = writeMail('mail-flight-restrictions', { restrictions: [...kinds], callsign: 'NWY12' });
  expect(mail.subject).toBe(`${heading} on NWY12`);
  expect(mail.body).toMatch(body);
});

it('climbs from a word to a notice to a fine that is charged on arrival', () => {
  const label = 'Taxi speed';
  expect(writeMail('mail-foqa-warning', { label, level: 1 }).subject).toBe('A quick word: Taxi speed');
  expect(writeMail('mail-foqa-warning', { label, level: 2 }).subject).toBe('Formal notice: Taxi speed');
  expect(writeMail('mail-foqa-fine', { label, fine: 4500 }).effectsOnArrival).toEqual([
    { type: 'money', amount: -4500, category: 'manual', description: 'FOQA fine: Taxi speed' },
  ]);
  // A fine of nothing must leave no effect at all, not an entry for zero.
  expect(writeMail('mail-foqa-fine', { label, fine: 0 }).effectsOnArrival).toEqual([]);
});
