/*
 * Builds crew letters through writeMail and checks what the pilot would read: who speaks, which
 * wording is chosen and which effects the first button carries. The swap and reaction tests go
 * through wordingsOf, which writes a letter for a run of numbers, rejects broken prose in every
 * one and returns the distinct bodies. The size of that set then shows how many wordings a pool
 * really offers. The remaining tests write single letters at the edges where the voice or the text
 * changes.
 */
import { expect, it } from 'vitest';
import { writeMail } from '../testing/writeMail.ts';
import { REACTION_CABIN_ROUGH } from './colleagueWording.ts';

/**
 * Matches the traces of a badly filled template: a missing value turned into text, double spaces,
 * two blank lines in a row, a space before a comma or full stop, doubled punctuation, or a
 * sentence that starts in lower case.
 */
const BROKEN_PROSE = /undefined|null|NaN|false|\[object| {2}|\n{3}| [,.]|[,.][,.]|[.?!] [a-z]/;

/** The different bodies that a letter gets as the number that picks its wording runs on. */
function wordingsOf(write: (n: number) => { subject: string; body: string }): string[] {
  // The numbers run from 2 to 41. A swap request with 0 legs leaves the count out and one with 1
  // leg says "1 leg", so either would add bodies that the mask below does not fold together.
  const letters = Array.from({ length: 40 }, (_, n) => write(n + 2));
  for (const { subject, body } of letters) expect(`${subject}\n${body}`).not.toMatch(BROKEN_PROSE);
  // Without the mask, "(2 legs)" and "(3 legs)" would make two bodies of one wording, and the set
  // would count numbers instead of wordings.
  return [...new Set(letters.map(({ body }) => body.replace(/\(\d+ legs\)/, '(N legs)')))];
}

// One row for each voice: a stranger at 0 legs, a known colleague relayed by Crew Planning at 8,
// and the colleague writing in person at 20.
it.each([
  [0, 'One of your colleagues', "their sister's wedding"],
  [8, 'First Officer Ines Prado', "their sister's wedding"],
  [20, 'Ines', "my sister's wedding"],
])('says who wants which block, and why, in all four swap requests after %i legs', (requesterLegs, who, why) => {
  const requester = { requesterName: 'Ines Prado', requesterRank: 'First Officer', requesterPortrait: 'face' };
  const bodies = wordingsOf((legCount) =>
    writeMail('mail-schedule-swap', { ...requester, requesterLegs, legCount, aircraftCode: 'B738', reasonIndex: 0 }),
  );
  expect(bodies).toHaveLength(4);
  for (const body of bodies) {
    expect(body).toContain(who);
    expect(body).toContain('your current B738 block (N legs)');
    // Some wordings open a sentence with the reason and so capitalise it, hence the comparison in
    // lower case.
    expect(body.toLowerCase()).toContain(why);
    // A stranger's name must not slip into the body; from the known voice on, it has to be there.
    expect(body.includes('Ines')).toBe(requesterLegs > 0);
  }
});

it('has three reactions of its own for each seat and each kind of landing', () => {
  const bodies = (['pilot', 'cabin'] as const).flatMap((seat) =>
    (['smooth', 'rough'] as const).map((band) =>
      wordingsOf((flightLogId) => writeMail('mail-crew-flight-reaction', { seat, band, flightLogId, arr: 'EGLL' })),
    ),
  );
  expect(bodies.map(({ length }) => length)).toEqual([3, 3, 3, 3]);
  // Four pools of three add up to 12 only if no wording is shared between seats or bands.
  expect(new Set(bodies.flat()).size).toBe(12);
});

it.each([
  ['upgrade', 'Moving to the left seat', 'command course'],
  ['transfer', 'Transferring out', 'another base'],
  ['retired', 'Last leg', 'handed in my pass'],
] as const)('says farewell for the reason %s', (reason, subject, telling) => {
  const mail = writeMail('mail-crew-departure', { reason });
  expect(mail.subject).toBe(subject);
  // The dot stops at a line break, so the telling phrase has to stand on the same line as the
  // greeting by name.
  expect(mail.body).toMatch(new RegExp(`Alex, .*${telling}`));
});

// 7 and 8 legs sit on either side of the limit for being known. 25 legs would be enough for a
// personal letter, but without a portrait the request stays with Crew Planning.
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
  // Index 99 lies beyond the six reasons, and the rows expect the wedding, the first of them. With
  // no legCount the block is described without a count.
  const mail = writeMail('mail-schedule-swap', { ...requester, reasonIndex: 99 });
  expect(mail).toMatchObject(expected);
  expect(mail.actions[0]?.effects).toEqual([{ type: 'reputation', delta: 1 }, { type: 'regenerateSchedule' }]);
});

it('has a jumpseat request come from the one who asks', () => {
  expect(writeMail('mail-jumpseat', { contractId: 'CHT-1', requesterName: 'Ines Prado' }).sender).toBe('Ines Prado');
});

it('chooses a reaction by the seat, whatever the role says', () => {
  const mail = writeMail('mail-crew-flight-reaction', {
    crewRole: 'Captain',
    seat: 'cabin',
    band: 'rough',
    arr: 'EGLL',
  });
  // The role says Captain, so a body from the cabin pool proves that the seat made the choice.
  expect(REACTION_CABIN_ROUGH.map((letter) => letter('Alex'))).toContain(mail.body);
  expect(mail).toMatchObject({
    subject: 'About the arrival into EGLL',
    signOffKey: 'mail-crew-flight-reaction-cabin-rough',
  });
});

it('counts the legs in a farewell only when there were some', () => {
  // The space after "leg" rules out "1 legs".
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
