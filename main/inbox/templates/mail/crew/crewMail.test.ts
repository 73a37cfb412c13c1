import { expect, it } from 'vitest';
import { writeMail } from '../testing/writeMail.ts';
import { REACTION_CABIN_ROUGH } from './colleagueWording.ts';

it.each([
  [7, 'face', { senderDept: 'crew', body: expect.stringContaining('One of your colleagues') }],
  [8, 'face', { senderDept: 'crew', body: expect.stringContaining('First Officer Ines Prado') }],
  [25, null, { senderDept: 'crew', signOff: 'neutral', body: expect.stringContaining("their sister's") }],
  [
    20,
    'face',
    { sender: 'Ines Prado', senderPortrait: 'face', body: expect.stringMatching(/^Hi Alex,.*my sister's/is) },
  ],
])('voices a swap request after %i legs with portrait %s', (requesterLegs, requesterPortrait, expected) => {
  const requester = { requesterName: 'Ines Prado', requesterRank: 'First Officer', requesterLegs, requesterPortrait };
  const mail = writeMail('mail-schedule-swap', { ...requester, reasonIndex: 99 });
  expect(mail).toMatchObject(expected);
  expect(mail.actions[0]?.effects).toEqual([{ type: 'reputation', delta: 1 }, { type: 'regenerateSchedule' }]);
});

it('chooses a reaction by the seat, whatever the role says', () => {
  const mail = writeMail('mail-crew-flight-reaction', {
    crewRole: 'Captain',
    seat: 'cabin',
    band: 'rough',
    arr: 'EGLL',
  });
  expect(REACTION_CABIN_ROUGH.map((letter) => letter('Alex'))).toContain(mail.body);
  expect(mail).toMatchObject({
    subject: 'About the arrival into EGLL',
    signOffKey: 'mail-crew-flight-reaction-cabin-rough',
  });
});

it('counts the legs in a farewell only when there were some', () => {
  expect(writeMail('mail-crew-departure', { reason: 'retired', legs: 1 }).body).toMatch(/\n\nP\.S\. .* 1 leg /);
  expect(writeMail('mail-crew-departure', { legs: 0 }).body).not.toContain('P.S.');
});

it.each([
  ['Purser', 'behind your flight deck'],
  ['Senior Cabin Crew', 'behind your flight deck'],
  ['First Officer', 'in your right seat'],
])('writes the milestone of a %s from %s', (crewRole, place) => {
  expect(writeMail('mail-crew-milestone', { crewRole, legs: 25 }).body).toContain(place);
});
