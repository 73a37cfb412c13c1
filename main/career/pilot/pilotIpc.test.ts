/*
 * Tests the pilot channels and the progression recorders against a career harness that is built
 * anew for each test. The cases cover creation on both career paths, refused and failing creation,
 * the timeline, profile edits and the reset. They act mainly through channel requests and reach
 * into the repositories to plant data or to look at what was stored.
 */
import { existsSync } from 'node:fs';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { SET_UP_KEY } from '#main/store/installation/AppState.ts';
import { mail } from '#main/store/testing/samples.ts';
import { familyForCode } from '#shared/aircraft/families.ts';
import { worldType } from '#shared/aircraft/testing/worldTypes.ts';
import { tierForAircraft } from '#shared/aircraft/tiers.ts';
import type { CreatePilotInput } from '#shared/pilot/createPilotInput.ts';
import { totalXpForLevel } from '#shared/pilot/levels.ts';
import { CareerHarness } from '../testing/CareerHarness.ts';
import { postCharter } from '../testing/sampleJobs.ts';
import { recordFlightHourMilestones, recordReputationGradeUp } from './progression.ts';

let career: CareerHarness;

beforeEach(() => {
  career = new CareerHarness();
});

/**
 * The channel answers newest first; reversing it lets the expectations read in the order things
 * happened.
 */
async function timeline(): Promise<string[]> {
  return (await career.request('pilot:career-events')).map(({ title }) => title).reverse();
}

describe('creating a pilot', () => {
  it('from zero gives a light rating and savings, whatever else was picked', async () => {
    // The airline fields are filled in on purpose: on this path neither may reach the licences,
    // while the hangar pick is still stored.
    const pilot = await career.createPilot({ airlineLicense: 'B738', ladderLicenses: ['AT75'], hangarCodes: ['C172'] });
    expect(pilot).toMatchObject({ money: 25_000, level: 1, xp: 0, reputation: 60, currentLocationIcao: 'EHAM' });
    // Compared as sets, so neither the order of the licences nor a repeated code matters.
    expect(new Set(pilot.licenses)).toEqual(new Set(familyForCode('C172')?.codes ?? ['C172']));
    expect(career.ledger).toMatchObject([{ description: 'Starting funds', amount: 25_000 }]);
    expect(career.repos.hangar.getCodes()).toEqual(['C172']);
    expect(career.repos.appState.get(SET_UP_KEY)).toBe('1');
    expect(await timeline()).toEqual(['Joined Velantra']);
  });

  it('on the airline path fills each lower tier by pick, then by hangar, then by default', async () => {
    // E175 is picked and in the hangar, yet must lose to CRJ9. GLF6 comes from the hangar alone,
    // and AT75 is in neither list, so it stands for the default.
    const { licenses, level, money } = await career.createPilot({
      careerPath: 'airline',
      airlineLicense: 'B738',
      ladderLicenses: ['E175', 'CRJ9', 'B77W'],
      hangarCodes: ['E175', 'GLF6'],
    });
    // This path opens in debt, so a negative starting balance is expected.
    expect([level, money]).toEqual([12, -50_000]);
    expect(licenses).toEqual(expect.arrayContaining(['B738', 'B737', 'CRJ9', 'GLF6', 'AT75']));
    expect(licenses.filter((code) => ['E175', 'B77W'].includes(code))).toEqual([]);
    // A family can add several codes, so distinct tiers are counted rather than licences.
    expect(new Set(licenses.map((code) => tierForAircraft(worldType(code)))).size).toBe(6);
  });

  it('leaves nothing behind when the input is refused or a write fails', async () => {
    // Each entry overrides the harness's defaults. The third has two faults, a missing rating and
    // an unknown airport, and pins that the rating is reported first. The last is valid input and
    // fails only at the write.
    const refusals: [Partial<CreatePilotInput>, string][] = [
      [{ name: '  ' }, 'Pilot name is required'],
      [{ homeBaseIcao: '' }, 'Home base is required'],
      [{ careerPath: 'airline', homeBaseIcao: 'ZZZZ' }, 'Type rating must be selected for airline career path'],
      [{ homeBaseIcao: 'ZZZZ' }, 'Unknown home base airport: ZZZZ'],
      [{ careerPath: 'airline', airlineLicense: 'X999' }, 'Unknown type rating: X999'],
      [{}, 'disk full'],
    ];
    // The timeline entry is the last write of the setup. Failing there, and finding no pilot
    // afterwards, shows that the row created earlier in the same scope was undone.
    vi.spyOn(career.repos.careerEvent, 'insert').mockImplementation(() => {
      throw new Error('disk full');
    });
    for (const [input, message] of refusals) await expect(career.createPilot(input)).rejects.toThrow(message);
    expect(await career.request('pilot:get')).toBeNull();
  });
});

it('records every level and hour milestone passed, and each reputation grade only once', async () => {
  await career.createPilot();
  // Enough XP for two levels in one step, so both must get their own entry.
  await career.request('pilot:adjust-xp', totalXpForLevel(3));
  // The first climb records A. The fall records nothing, nor do the second climb to 85 and the one
  // to 75, because A is already on the timeline. Only 93 reaches a higher grade, A+.
  for (const [from, to] of [
    [60, 85],
    [85, 60],
    [60, 85],
    [60, 75],
    [85, 93],
  ] as const) {
    recordReputationGradeUp(career.repos, from, to);
  }
  // The upper end counts as passed: arriving at exactly 1,000 hours records that milestone.
  recordFlightHourMilestones(career.repos, 250, 1_000);
  // The first entry is the one for joining, which another test covers.
  expect((await timeline()).slice(1)).toEqual([
    'Reached Level 2',
    'Reached Level 3',
    'Reputation reached grade A',
    'Reputation reached grade A+',
    '500 flight hours',
    '1,000 flight hours',
  ]);
});

it('edits the profile without moving the pilot', async () => {
  await career.createPilot();
  const update = { name: ' Ada Stone ', avatarId: null, nationality: 'GB', homeBaseIcao: 'EGLL', clearPortrait: true };
  // The refused edit is sent first, with the same values apart from the home base.
  await expect(career.request('pilot:update-profile', { ...update, homeBaseIcao: 'ZZZZ' })).rejects.toThrow(
    'Unknown home base airport',
  );
  // The name comes back trimmed, and the pilot stays at EHAM although the base is now EGLL.
  expect(await career.request('pilot:update-profile', update)).toMatchObject({
    name: 'Ada Stone',
    homeBaseIcao: 'EGLL',
    currentLocationIcao: 'EHAM',
  });
});

it('resets to an empty career, after writing a safety copy', async () => {
  await career.createPilot();
  // From here on the test leaves traces in the areas that the reset clears, and also in two that
  // it must keep: the own-aircraft jobs and the charter refresh count.
  await career.request('active-flight:accept', { contractId: postCharter(career.repos), travelConsent: false });
  await career.fly();
  career.repos.airlineHistory.insert(career.pilot.id, career.airline('KLM').id, Date.now());
  career.repos.inbox.insert(mail());
  await career.request('aircraft-shop:list');
  const { contracts: ownJobs } = await career.request('contracts:list-byo-charter');
  career.repos.settings.set('charter.refreshes', `${Date.now()}:2`);
  career.repos.settings.set('inbox.onboarded', 'on');
  career.repos.settings.set('tutorial.objectives_reward', 'paid');

  // The first reset answers the path of a copy that exists on disk. The second finds an already
  // empty career, writes no copy and answers null.
  expect(existsSync((await career.request('pilot:reset')) ?? '')).toBe(true);
  expect(await career.request('pilot:reset')).toBeNull();
  expect(career.repos.settings.get('inbox.onboarded')).toBe('off');
  expect(career.repos.settings.get('tutorial.objectives_reward')).toBe('');
  const { byoCharterContracts, charterContracts, inbox, usedListings } = career.repos;
  expect([charterContracts.listAvailable(Date.now()), inbox.list(), usedListings.listAll()]).toEqual([[], [], []]);
  // Without this, two empty lists would satisfy the next check.
  expect(ownJobs).not.toEqual([]);
  expect(byoCharterContracts.listAvailable(Date.now())).toEqual(ownJobs);
  // The stored text contains the time, so this holds only while the clock stands still between the
  // two reads.
  expect(career.repos.settings.get('charter.refreshes')).toBe(`${Date.now()}:2`);

  // A second career must not inherit flights, timeline entries or airline history from the first.
  await career.createPilot();
  expect([await career.request('pilot:flight-minutes'), await timeline()]).toEqual([0, ['Joined Velantra']]);
  expect(await career.request('pilot:airline-history')).toEqual([]);
  career.expectLedgerToBalance();
});
