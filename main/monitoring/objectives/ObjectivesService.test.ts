/*
 * Runs `ObjectivesService` against a small test career with only the mailer mocked. Each test
 * changes the career through the repositories, then calls `get`, because reading is what latches
 * tasks, pays rewards and refills the board. What was stored or paid is then checked through the
 * settings, the ledger, the mail mock and the pushed messages.
 */
import { describe, expect, it, vi } from 'vitest';
import { recordMoneyChange } from '#main/store/ledger.ts';
import { acceptCharter, loggedFlight } from '#main/store/testing/samples.ts';
import { createTestPilot, openTestCareer } from '#main/store/testing/testCareer.ts';
import type { FlightLogInsert } from '#shared/flights/flightLog.ts';
import { CHECKLISTS } from './checklists.ts';
import { ObjectivesService } from './ObjectivesService.ts';

function openCareer(careerPath: 'zero' | 'airline' = 'zero') {
  const { repos, shell } = openTestCareer({ world: 'small' });
  const pilot = createTestPilot(repos, { careerPath });
  const deliverSystemMail = vi.fn();
  const objectives = new ObjectivesService(repos, { deliverSystemMail });
  // Optional tasks are left out, so `finishChecklist` also shows that a checklist completes
  // without them.
  const requiredIds = CHECKLISTS[careerPath].tasks.filter(({ optional }) => !optional).map(({ id }) => id);
  return {
    repos,
    shell,
    objectives,
    deliverSystemMail,
    // Writing the list directly makes the next read an ordinary one, not a first read. That read
    // therefore pays the checklist bonus, which is why 'Line check complete' turns up in the goal
    // tests.
    finishChecklist: () => repos.settings.set('tutorial.objectives_done', JSON.stringify(requiredIds)),
    // Each call is a full `get`, so it can settle goals and pay as well as list ids.
    board: () => objectives.get()?.goals.map(({ id }) => id),
    bonuses: () => repos.transactions.listForPilot(pilot.id, null, 'bonus').map((row) => [row.description, row.amount]),
    fly(legs: number, flight: Partial<FlightLogInsert> = {}) {
      for (let leg = 0; leg < legs; leg++) repos.flightLog.insert(loggedFlight({ pilotId: pilot.id, ...flight }));
    },
  };
}

describe('the checklist', () => {
  it('keeps a task done when its fact turns false, and shows progress up to the goal', () => {
    const { repos, objectives, shell } = openCareer();
    acceptCharter(repos);
    recordMoneyChange(repos, { amount: 7_000, category: 'flight_payout', description: 'A charter' });
    objectives.get();
    // Without a held flight or a logged one, `hasAcceptedFlight` is false again. Only the stored
    // id keeps `zero.take-job` done.
    repos.activeFlight.clear();
    expect(objectives.get()?.tasks.filter(({ done }) => done)).toMatchObject([
      { id: 'zero.take-job' },
      { id: 'zero.earn', progress: { current: 5_000, goal: 5_000 } },
    ]);
    // The second read latches nothing new, so it must stay silent.
    expect(shell.pushed('objectives:changed')).toHaveLength(1);
  });

  it.each([
    ['pays and writes once when it is finished', true, [['Line check complete', 10_000]]],
    ['adopts a career that was past it at the first read', false, []],
  ])('%s', (_name, readBefore, paid) => {
    const { repos, objectives, fly, bonuses, deliverSystemMail } = openCareer('airline');
    if (readBefore) expect(objectives.get()).toMatchObject({ requiredDone: 1, requiredTotal: 6, goals: [] });
    const airlineId = repos.airlines.listAll()[0]?.id ?? 0;
    repos.pilot.signWithAirline(airlineId, 'EGLL');
    fly(3, { airlineId });
    // The fourth leg counts for no airline: 4 flown against 3 for the airline satisfies
    // `airline.charter`.
    fly(1);
    // Both reads happen before the first assertion, so a second payment would show in the bonuses
    // below.
    for (const read of [objectives.get(), objectives.get()])
      expect(read).toMatchObject({ complete: true, rewardPaid: true });
    expect(bonuses()).toEqual(paid);
    const letter = ['mail-objectives-complete', { path: 'airline', reward: 10_000 }];
    expect(deliverSystemMail.mock.calls).toEqual(readBefore ? [letter] : []);
  });
});

describe('the goal board', () => {
  it('pays a goal once and replaces it in the same read, even after a failed write', () => {
    const { repos, objectives, finishChecklist, board, fly, bonuses } = openCareer();
    finishChecklist();
    // Neither entry names a goal in the pool, so all three slots are filled afresh.
    repos.settings.set('tutorial.goals_held', '["goal.retired", 7]');
    expect(board()).toEqual(['goal.turboprop', 'goal.greasers', 'goal.explorer']);
    // Five legs do two things: they meet `goal.greasers` and make `goal.own-aircraft` eligible for
    // the slot that comes free.
    fly(5, { landingRateFpm: -149 });
    vi.spyOn(repos.settings, 'set').mockImplementationOnce(() => {
      throw new Error('disk I/O error');
    });
    expect(board).toThrow('disk I/O error');
    expect(board()).toEqual(['goal.turboprop', 'goal.explorer', 'goal.own-aircraft']);
    expect(objectives.get()?.goalsMet).toBe(1);
    expect(bonuses()).toEqual([
      ['Put five smooth landings in the book', 2_000],
      ['Line check complete', 5_000],
    ]);
    expect(repos.careerEvent.listForPilot(1).map(({ type }) => type)).toEqual(['goal_met']);
  });

  it('offers a ladder from its first rung not yet passed, without paying the passed ones', () => {
    const { repos, objectives, finishChecklist, fly, bonuses } = openCareer();
    finishChecklist();
    repos.settings.set('tutorial.goals_met', '["goal.own-aircraft","goal.turboprop","goal.greasers","goal.explorer"]');
    // 60 legs pass the rungs at 25 and 50, so the ladder starts at 100. At 10 minutes each they
    // make 10 hours, short of the 50-hour rung.
    fly(60, { blockMinutes: 10 });
    expect(objectives.get()).toMatchObject({
      goalsMet: 4,
      goals: [{ title: 'Fly 100 legs', reward: 18_000, current: 60 }, { id: 'goal.hours.50' }, { id: 'goal.level.15' }],
    });
    // The single bonus is the checklist's. The rungs at 25 and 50 were never held, so they are
    // neither paid nor counted as met.
    expect(bonuses()).toHaveLength(1);
  });
});
