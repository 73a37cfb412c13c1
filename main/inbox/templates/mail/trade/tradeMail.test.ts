import { expect, it } from 'vitest';
import { variantFor } from '#main/inbox/casting/variantFor.ts';
import { HOUR_MS } from '#shared/math/durations.ts';
import { writeMail } from '../testing/writeMail.ts';

it.each([
  [-250.4, 'Your account is overdrawn', 'overdrawn by $250.'],
  [9999, 'Low balance on your account', 'down to $9,999.'],
])('tells of a balance of %d', (balance, subject, phrase) => {
  expect(writeMail('mail-low-balance', { balance })).toMatchObject({ subject, body: expect.stringContaining(phrase) });
});

it('keeps one contact on a charter from booking to settlement', () => {
  const route = { dep: 'EGPE', arr: 'EGPO' };
  const reminder = writeMail('mail-charter-deadline', { ...route, deadlineAt: 72 * HOUR_MS }, { now: 0 });
  expect(reminder.subject).toBe('Charter due within 3 days: EGPE to EGPO');
  for (const mail of [writeMail('mail-charter-accepted', route), reminder, writeMail('mail-charter-complete', route)]) {
    expect(mail.senderSeed).toBe(variantFor('EGPEEGPO'));
  }
});
