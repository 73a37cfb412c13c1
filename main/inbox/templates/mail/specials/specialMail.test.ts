import { expect, it } from 'vitest';
import { variantFor } from '#main/inbox/casting/variantFor.ts';
import { fixedOffer } from '#main/inbox/samples/fixedSamples.ts';
import { writeMail } from '../testing/writeMail.ts';

const { offer, display } = fixedOffer(0);

it('states the job, and offers positioning only to a pilot who is elsewhere', () => {
  const job = { offer, display: { ...display, depCity: null } };
  const bodyAt = (currentLocationIcao: string | null) =>
    writeMail('mail-offer-special', job, { now: 0, currentLocationIcao }).body;
  expect(bodyAt('EGLL')).toContain(
    'Heathrow (EGLL) to Paris (LFPG) in the Cessna Citation CJ4, to be flown within 3 days, for a fee of $12,000. A well',
  );
  expect(bodyAt('EHAM')).toContain('at our own cost');
  expect(bodyAt(null)).toContain('at our own cost');
});

it.each([
  [3000, 4],
  [3000, 0],
  [0, 4],
  [0, 0],
])('promises only the bonus that there is: $%d and %d reputation', (bonusPayout, bonusReputation) => {
  const { body } = writeMail('mail-offer-special', { offer: { ...offer, bonusPayout, bonusReputation }, display });
  expect([body.includes('a further $'), body.includes('your name')]).toEqual([bonusPayout > 0, bonusReputation > 0]);
});

it('finds the letter from the contract id alone, and links to its stamp', () => {
  expect(writeMail('mail-special-thanks', { contractId: 'SPC-BIAR-BIRK-x1', routeId: 'maho' })).toMatchObject({
    subject: 'She is on her feet and feeding',
    senderSeed: variantFor('akureyri-foal'),
    actions: [{ deeplink: { view: 'career', payload: { careerTab: 'specials', specialRouteId: 'akureyri-foal' } } }],
    meta: { routeId: 'akureyri-foal' },
  });
});
