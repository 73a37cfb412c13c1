/*
 * Passes small pieces of template data through writeMail and checks the body, actions and meta of
 * the flight, flight plan and check ride briefings. The cases sit on the boundaries where the
 * wording changes, such as five shared legs or ten knots of wind.
 */
import { describe, expect, it } from 'vitest';
import { FIXED_SAMPLES } from '#main/inbox/samples/fixedSamples.ts';
import type { FiledPlan, ManifestCrewEntry } from '#shared/inbox/attachments.ts';
import { writeMail } from '../testing/writeMail.ts';

/**
 * Only role and legsTogether vary, since the crew sentences depend on nothing else about a person.
 */
function member(role: string, legsTogether: number): ManifestCrewEntry {
  const person = { name: 'Kim Aldous', portrait: 'face', nationality: 'GB', age: 30, yearsOfService: 4 };
  return { ...person, totalHoursH: null, role, legsTogether };
}

describe('the flight briefing', () => {
  it('opens with the release and its block figures', () => {
    const { body } = writeMail('mail-flight-briefing', FIXED_SAMPLES['mail-flight-briefing']);
    // The pattern follows the order in which release and blockFigures write their parts. A dot
    // does not match a line break, so it also proves that the figures stay in the first paragraph.
    expect(body).toMatch(/^KL1000, .*Amsterdam to London .*PH-BXA.* 200 nm, planned at 1h 05.*14:20Z.*15:25Z/);
  });

  // Five legs count as familiar and four do not, so 5 and 4 give "One of the crew", while 9, 5 and
  // 0 give two. The blank lines around each pattern show that the sentence stands alone in its
  // paragraph.
  it.each([
    [[member('Purser', 4), member('Senior Cabin Crew', 0)], /\n\nYou are the only pilot rostered\.\n\n/],
    [[member('First Officer', 5)], /\n\n.*all of this crew.*\n\n/],
    [[member('First Officer', 5), member('Purser', 4)], /\n\nOne of the crew.*\n\n/],
    [[member('Captain', 9), member('Purser', 5), member('Cabin Crew', 0)], /\n\nYou know 2 of the crew.*\n\n/],
    [[], /^.*\n\nThe flight deck is yours alone/],
  ])('introduces crew %#', (crew, expected) => {
    const mail = writeMail('mail-flight-briefing', { crew });
    expect(mail.body).toMatch(expected);
    expect(mail.meta).toMatchObject({ crew });
  });

  // The load is spread last and overrides the shared 180 seats and 50%. A party replaces the seat
  // count, which is why the first case mentions neither.
  it.each([
    [{ paxTotal: 1, party: 'One vet' }, '1 passenger aboard. One vet.'],
    [{ paxTotal: 90, vips: 0 }, '90 of 180 seats taken, a load factor of 50%.'],
    [{ paxTotal: 90, vips: 2 }, '90 of 180 seats taken, a load factor of 50%, with 2 VIPs aboard.'],
    [{ paxTotal: 0 }, 'This leg carries no passengers.'],
  ])('describes the load %j', (load, line) => {
    // Without crew or cabin count the middle paragraph holds just the passenger sentence, so index
    // 1 can be compared exactly.
    const { body } = writeMail('mail-flight-briefing', { paxCapacity: 180, loadFactorPct: 50, ...load });
    expect(body.split('\n\n')[1]).toBe(line);
  });
});

describe('the filed plan', () => {
  // Both airports are filled in because the template drops a plan that lacks either; a case can
  // still remove one by passing undefined.
  const filed = (plan: Partial<FiledPlan>) =>
    writeMail('mail-simbrief-briefing', { ofp: { depIcao: 'EHAM', arrIcao: 'EGLL', ...plan } as FiledPlan });

  it('mentions the wind from ten knots', () => {
    // The limit is tested before rounding: -9.6 stays silent although it would round to 10, while
    // -10.4 passes and is printed as 10.
    const notes = [-9.6, -10.4, 12].map(
      (windComponentKt) => filed({ windComponentKt }).body.match(/\d+ kt of \w+/)?.[0],
    );
    expect(notes).toEqual([undefined, '10 kt of head', '12 kt of tail']);
  });

  it('links to the document only when there is one, and drops a plan without its airports', () => {
    const pdfUrl = 'https://example.com/plan.pdf';
    expect(filed({ pdfUrl }).actions).toMatchObject([{ kind: 'external', url: pdfUrl }, { id: 'open' }]);
    // A missing arrival removes the whole plan, so the document link goes too, even though its
    // address was given.
    expect(filed({ pdfUrl, arrIcao: undefined })).toMatchObject({ actions: [{ id: 'open' }], meta: { ofp: null } });
  });
});

it('lists the limits of a check ride only when it has some', () => {
  expect(writeMail('mail-checkride-briefing', { limits: ['No stall', 'Land at EGPO'] }).body).toContain(
    ':\n  · No stall\n  · Land at EGPO\n\n',
  );
  expect(writeMail('mail-checkride-briefing', { limits: [] }).body).not.toContain('Hard limits');
});
