/*
 * Checks that the template registry is complete and that its templates produce whole text in a
 * running career. The first test compares the lists by id. The second sets up a newcomer or an
 * employed pilot, writes each registered template in turn, and looks for gaps in the wording,
 * repeated action ids and actions lost in storage. Its soft expectations carry the template id, so
 * one run reports every template that fails them instead of stopping at the first.
 */
import { expect, it } from 'vitest';
import { regenerateScheduleForCurrentAirline } from '#main/career/airlines/buildSchedule.ts';
import { samplePlan } from '#main/career/testing/sampleJobs.ts';
import { INBOX_MAIL_DELAYS } from '#shared/balancing/inbox/pacing.ts';
import { CAREER_DOSSIER_TEMPLATE_ID, type CareerDossier } from '#shared/careers/careerDossier.ts';
import { scheduleContractId } from '#shared/flights/rotation.ts';
import { startInboxCareer } from '../testing/InboxCareer.ts';
import { INBOX_TEMPLATES, INBOX_TEMPLATES_BY_ID, triggeredTemplates } from './registry.ts';
import { HAND_WRITTEN_IDS } from './templateIds.ts';

const DOSSIER: CareerDossier = {
  bio: 'Nine years on the island run.',
  rank: 'Captain',
  level: 17,
  employer: null,
  hours: 5_200,
  flights: 3_100,
  ratings: ['ATR 72'],
  fleet: [],
  money: 80_000,
  next: { flightNumber: 'EXC410', from: 'London (EGLL)', to: 'Paris (LFPG)', aircraft: 'ATR 72', offBlocksAt: 0 },
};

it('registers every template that a rule can name, once', () => {
  // An id without a template would shift the rest, and one with two templates would show twice, so
  // this comparison catches both.
  expect(INBOX_TEMPLATES.slice(0, HAND_WRITTEN_IDS.length).map(({ id }) => id)).toEqual(HAND_WRITTEN_IDS);
  // A duplicate id would overwrite its twin in the map and leave it smaller than the list.
  expect(INBOX_TEMPLATES_BY_ID.size).toBe(INBOX_TEMPLATES.length);
  expect(Object.keys(INBOX_MAIL_DELAYS).filter((id) => !INBOX_TEMPLATES_BY_ID.has(id))).toEqual([]);
  expect(triggeredTemplates('flightCompleted').map(({ id }) => id)).toEqual([
    'news-t-recent-field',
    'news-t-line-veterans',
  ]);
});

it.each(['a newcomer', 'a line pilot'])('writes every template in full for %s', async (who) => {
  const career = await startInboxCareer({ level: 14, initialLicenseCode: 'B738' });
  if (who === 'a line pilot') {
    // These steps build on one another: the contract id is derived from the employer and the
    // schedule's `generatedAt`, and the flight is accepted under it before the plan is set and the
    // flight logged.
    const airlineId = career.employ();
    const schedule = regenerateScheduleForCurrentAirline(career.repos);
    const contractId = scheduleContractId(airlineId, schedule?.generatedAt ?? 0, 0);
    await career.request('active-flight:accept', { contractId, travelConsent: true });
    await career.request('active-flight:set-simbrief-ofp', samplePlan());
    career.logFlight();
  }

  for (const { id } of INBOX_TEMPLATES) {
    // The career file cannot be written without its dossier, and has no sample.
    if (id === CAREER_DOSSIER_TEMPLATE_ID) career.app.inbox.deliverSystemMail(id, { dossier: DOSSIER });
    const item = id === CAREER_DOSSIER_TEMPLATE_ID ? career.newest(id) : await career.request('inbox:debug-spawn', id);
    // The defaults let a missing item fail the checks below under its template id instead of
    // throwing here.
    const { sender = '', senderOrg, subject = '', body = '', actions = [] } = item ?? {};
    const captions = actions.flatMap(({ label, consequenceText }) => [label, consequenceText]);

    expect.soft(body.length, id).toBeGreaterThan(80);
    expect.soft([sender, subject], id).not.toContain('');
    // An absent `senderOrg` or caption joins as an empty string and passes; the pattern catches
    // such a value only where it was printed into a text.
    expect
      .soft([sender, senderOrg, subject, body, ...captions].join('\n'), id)
      .not.toMatch(/undefined|\bnull\b|NaN|\[object|[{}]/);
    expect.soft(new Set(actions.map((action) => action.id)).size, id).toBe(actions.length);
    // The store leaves out an action whose shape it does not know.
    expect.soft(career.repos.inbox.get(item?.id ?? '')?.actions, id).toEqual(actions);
  }
  // Letters still pending after the spawns must name registered templates too.
  expect(career.repos.inbox.listPending().filter(({ templateId }) => !INBOX_TEMPLATES_BY_ID.has(templateId))).toEqual(
    [],
  );
  await expect(career.request('inbox:debug-spawn', 'mail-nothing')).rejects.toThrow('Unknown template: mail-nothing');
});
