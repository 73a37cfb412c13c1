import { beforeEach, expect, it, vi } from 'vitest';
import { CAREER_START, CareerHarness } from '../testing/CareerHarness.ts';
import { postCharter, samplePlan } from '../testing/sampleJobs.ts';

let career: CareerHarness;

beforeEach(async () => {
  career = new CareerHarness();
  await career.createPilot();
  await career.request('active-flight:accept', { contractId: postCharter(career.repos), travelConsent: false });
});

it('starts only once, with a live aircraft at the departure', async () => {
  const start = () => career.request('active-flight:start');
  await expect(start()).rejects.toThrow('Connect your sim first: Start Flight needs live telemetry.');
  career.park('EGLL');
  await expect(start()).rejects.toThrow('The aircraft is 200 NM from EHAM. Reposition to the departure gate first.');

  career.park('EHAM', { latitude: career.airport('EHAM').latitude + 3 / 60 });
  expect(await start()).toEqual({ ...career.repos.activeFlight.get(), status: 'in_flight' });
  await expect(start()).rejects.toThrow('This flight is already in flight.');
});

it('refuses a plan that was fetched for an earlier flight, even one of the same job', async () => {
  const { acceptedAt } = career.repos.activeFlight.get() ?? {};
  const file = (askedAt?: number) => career.request('active-flight:set-simbrief-ofp', samplePlan(), askedAt);
  expect((await file(acceptedAt)).routeText).toBe(samplePlan().routeText);

  await career.request('active-flight:release');
  vi.setSystemTime(Date.now() + 1);
  const job = { contractId: postCharter(career.repos), travelConsent: false };
  const next = await career.request('active-flight:accept', job);
  await expect(file(acceptedAt)).rejects.toThrow('This plan was fetched for a flight that you no longer hold.');
  expect(career.repos.activeFlight.get()).toEqual(next);
});

it('takes a briefed flight back for nothing', async () => {
  const pilot = career.pilot;
  expect(await career.request('active-flight:release')).toEqual({ pilot, isAirline: false });
  expect(await career.request('active-flight:get')).toBeNull();
  expect(career.shell.pushed('active-flight:changed')).toHaveLength(1);
  expect(await career.request('active-flight:cancel')).toMatchObject({ pilot, moneyPenalty: 0 });
});

it('lets a started flight only be cancelled, at half its payout even into debt', async () => {
  await career.takeOff();
  await expect(career.request('active-flight:release')).rejects.toThrow('Cannot release a flight that is in_flight.');
  await career.request('pilot:adjust-money', -24_900);
  expect(await career.request('active-flight:cancel')).toMatchObject({
    moneyPenalty: 625,
    reputationPenalty: 3,
    pilot: { money: -525, reputation: 57 },
  });
  expect(career.ledger.at(-1)?.description).toBe('Cancelled EHAM → EBBR (charter)');
});

it('takes an attempt instead of money for a cancelled check ride', async () => {
  const { pilot, repos } = career;
  repos.checkrides.enrol({ pilotId: pilot.id, groupKey: 'class:twin_piston', feePaid: 0, attemptsTotal: 3 });
  repos.activeFlight.setCheckrideGroupKey('class:twin_piston');
  expect(await career.request('active-flight:cancel')).toMatchObject({ pilot, moneyPenalty: 0, reputationPenalty: 0 });
  expect(repos.checkrides.find(pilot.id, 'class:twin_piston')?.attemptsUsed).toBe(1);
});

it('charges nothing for a cancellation that fails halfway', async () => {
  const before = career.pilot;
  vi.spyOn(career.repos.activeFlight, 'clear').mockImplementation(() => {
    throw new Error('disk full');
  });
  await expect(career.request('active-flight:cancel')).rejects.toThrow('disk full');
  expect(career.pilot).toEqual(before);
});

it('restarts a stranded leg with its attempt wiped, but not one that can be finished', async () => {
  const restart = () => career.request('active-flight:restart');
  await expect(restart()).rejects.toThrow('Cannot restart a flight that is briefing.');
  await career.takeOff();
  career.land();
  expect(await career.request('active-flight:block-start')).toBe(CAREER_START);
  expect(await career.request('flight-trail:get')).toHaveLength(2);

  for (const [icao, frame] of [
    ['EBBR', {}],
    ['EGLL', { onGround: false }],
    ['EGLL', { groundSpeedKts: 5 }],
  ] as const) {
    career.park(icao, frame);
    await expect(restart()).rejects.toThrow('The simulator still has this leg flying');
  }
  career.park('EGLL');
  expect(await restart()).toMatchObject({ status: 'briefing', landingRateFpm: null });
  expect(await career.request('flight-trail:get')).toEqual([]);
  expect(career.told).toContain('resetForRestart');

  await career.takeOff();
  career.snapshot = null;
  expect((await restart()).status).toBe('briefing');
});
