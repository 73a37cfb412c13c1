import { expect, it } from 'vitest';
import { HOUR_MS } from '#shared/math/durations.ts';
import { writeMail } from '../testing/writeMail.ts';

it('approaches only a pilot with money to lose', () => {
  expect([24_999, 25_000].map((money) => writeMail('mail-scam', {}, { money }).eligible)).toEqual([false, true]);
});

it.each([0, 1, 2, 3])('takes the stake, and has the police name the firm that was paid (pitch %i)', (now) => {
  const scam = writeMail('mail-scam', {}, { now });
  expect(scam.body).toMatch(/\$10,000.*\$100,000/);
  expect(scam.actions[0]?.effects).toEqual([
    { type: 'money', amount: -10_000, category: 'manual', description: `Investment with ${scam.sender}` },
    { type: 'scheduleFollowUp', templateId: 'mail-scam-police', when: { kind: 'delayMs', ms: 8 * HOUR_MS } },
  ]);
  expect(writeMail('mail-scam-police', scam.meta).subject).toBe(`Regarding "${scam.sender}"`);
});
