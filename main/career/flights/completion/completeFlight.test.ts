import { copyFileSync } from 'node:fs';
import Database from 'better-sqlite3';
import { beforeEach, expect, it, onTestFinished, vi } from 'vitest';
import { setAnalyticsSink } from '#main/career/analyticsSink.ts';
import { CareerHarness } from '#main/career/testing/CareerHarness.ts';
import { postCharter, samplePlan } from '#main/career/testing/sampleJobs.ts';
import { listBackups } from '#main/store/backups.ts';
import { careerFiles } from '#main/store/careerFile.ts';
import { readPilotSummary, withCareerFile } from '#main/store/transfer/pilotSummary.ts';
import type { AnalyticsEvent } from '#shared/analytics/analyticsEvent.ts';
import type { CharterContract } from '#shared/flights/flightContract.ts';
import { HOUR_MS } from '#shared/math/durations.ts';

let career: CareerHarness;

beforeEach(async () => {
  career = new CareerHarness();
  await career.createPilot();
  await acceptCharter();
});

function acceptCharter(job: Partial<CharterContract> = {}) {
  return career.request('active-flight:accept', { contractId: postCharter(career.repos, job), travelConsent: true });
}

/** An airliner is marked on more areas than the light aircraft is. */
async function takeAirlinerInstead(job: Partial<CharterContract> = {}): Promise<void> {
  await career.request('active-flight:release');
  career.repos.pilot.addLicense(career.pilot.id, 'A320');
  await acceptCharter({ aircraftCode: 'A320', ...job });
}

const complete = () => career.request('active-flight:complete');

function fail(): never {
  throw new Error('disk full');
}

it('closes only a started leg that stands still at its destination or alternate', async () => {
  await expect(complete()).rejects.toThrow('No live position from the simulator');
  career.park('EBBR');
  await expect(complete()).rejects.toThrow('Cannot complete a flight that is briefing, expected in_flight');
  await career.takeOff();
  await expect(complete()).rejects.toThrow('85 NM from EBBR. A leg can only be closed at EBBR.');
  await career.request('active-flight:set-simbrief-ofp', samplePlan({ alternateIcao: 'EHRD' }));
  await expect(complete()).rejects.toThrow('A leg can only be closed at EBBR or EHRD.');
  career.park('EBBR', { groundSpeedKts: 5.4 });
  await expect(complete()).rejects.toThrow('Still moving at 5 kt. Bring the aircraft to a stop first.');
});

it('pays, moves and logs, and then tells the window and the inbox', async () => {
  const signals: AnalyticsEvent[] = [];
  setAnalyticsSink((event) => signals.push(event));
  onTestFinished(() => setAnalyticsSink(null));
  career.repos.activeFlight.setStartFuelKg(900);
  career.fuelKg = 640;

  const result = await career.fly({ minutes: 47 });
  expect(result).toMatchObject({
    scoreTotal: 100,
    blockMinutes: 47,
    fuelBurnedKg: 260,
    onTimeScore: null,
    checkride: null,
  });
  expect(result.pilot).toMatchObject({ money: 26_250, xp: 100, reputation: 63, currentLocationIcao: 'EBBR' });
  expect(career.shell.pushes.map(({ channel }) => channel)).toEqual([
    'finance:recorded',
    'pilot:reputation',
    'active-flight:changed',
    'flight-completed',
  ]);
  expect(career.told.at(-1)).toBe('flightCompleted');

  const entry = await career.request('logbook:get', result.flightLogId);
  expect(entry?.track).toHaveLength(2);
  expect(entry?.roster?.pax.manifest.length).toBeGreaterThan(0);
  expect(result.pilot).toMatchObject({ totalPaxCarried: entry?.roster?.pax.total, airlineFlightHours: 0 });
  const titles = (await career.request('pilot:career-events')).map(({ title }) => title);
  expect(titles).toEqual(expect.arrayContaining(['First flight logged', 'Reputation reached grade B+']));
  expect(signals[0]?.dimensions).toEqual({
    source: 'charter',
    simbrief: 'skipped',
    aircraft: 'ga_piston',
    distance: 'short',
    score: 100,
    onTime: true,
    careerFlights: '0',
  });
});

it('writes up a late, rough diversion, and leaves the pilot at the alternate', async () => {
  const fix = { ident: 'WOODY', lat: 51.4, lon: 4.4, type: 'wpt' };
  const plan = samplePlan({ alternateIcao: 'EBCI', routeWaypoints: [{ ...fix, airway: 'N872' }] });
  await career.request('active-flight:set-simbrief-ofp', plan);
  Object.assign(career.warnings, { overspeedSec: 12.4, stallSec: 0.9 });
  Object.assign(career.foqa, { beaconViolationSec: 25, taxiOverspeedSec: 9 });

  const result = await career.fly({ minutes: 85, touchdown: { fpm: -512.4, gForce: 1.5 }, landAt: 'EBCI' });
  expect(result).toMatchObject({ arrivalIcao: 'EBBR', divertedToIcao: 'EBCI', payout: 1_250, onTimeScore: 75 });
  expect(result.pilot.currentLocationIcao).toBe('EBCI');
  expect(career.ledger.at(-1)?.description).toBe('Completed EHAM → EBBR (diverted to EBCI) (charter)');
  const onward = career.repos.charterContracts.listAvailable(Date.now());
  expect(new Set(onward.map(({ departureIcao }) => departureIcao))).toEqual(new Set(['EBCI']));

  const entry = await career.request('logbook:get', result.flightLogId);
  expect(entry).toMatchObject({ arrivalIcao: 'EBBR', divertedToIcao: 'EBCI', simbrief: { routeWaypoints: [fix] } });
  expect(entry?.scoreBreakdown?.extras).toEqual({ overspeedSec: 12, beaconSec: 25 });
  expect(entry?.scoreBreakdown?.comments).toEqual([
    'Hard touchdown at -512 fpm',
    'Peak 1.50g, hard landing',
    'Late (+25 min late)',
    'Overspeed 12s',
    'Beacon off with engines running 25s',
  ]);
});

it('still pays a flight without a touchdown, a track, a schedule, a known alternate, a usable fuel reading or a steady clock', async () => {
  const withoutTimes = { scheduledDepartureAt: 0, scheduledArrivalAt: 0 };
  await career.request('active-flight:set-simbrief-ofp', samplePlan({ alternateIcao: 'ZZZZ', ...withoutTimes }));
  career.repos.activeFlight.setStartFuelKg(900);
  career.fuelKg = 950;
  await career.takeOff();
  career.park('EBBR');
  vi.setSystemTime(Date.now() - HOUR_MS);

  const result = await complete();
  expect(result).toMatchObject({
    scoreTotal: 0,
    scoreAreas: [],
    reputationDelta: 0,
    onTimeScore: null,
    blockMinutes: 1,
    actualDepartureAt: result.actualArrivalAt,
    fuelBurnedKg: null,
  });
  expect(result.pilot.money).toBe(26_250);
  expect(await career.request('logbook:get', result.flightLogId)).toMatchObject({
    scoreBreakdown: null,
    alternateIcao: null,
    simbrief: { alternateIcao: 'ZZZZ' },
  });
});

it.each([
  [-31, 'Very early', 100],
  [-30, 'Early', 100],
  [5, 'On time', 100],
  [15, 'Late', 75],
])("judges an arrival at %i min by the job's own early and late windows", async (offMin, onTimeLabel, onTimeScore) => {
  await takeAirlinerInstead({ earlyWindowMin: 30, lateWindowMin: 5 });
  await career.request('active-flight:set-simbrief-ofp', samplePlan());
  expect(await career.fly({ minutes: 60 + offMin })).toMatchObject({
    onTimeDeltaMin: offMin,
    onTimeLabel,
    onTimeScore,
    scoreAreas: expect.arrayContaining([expect.objectContaining({ key: 'ontime', score: onTimeScore })]),
  });
});

it.each([
  [true, false, ['apu']],
  [false, true, ['flaps']],
])(
  'marks the APU (%s) and the flaps (%s) only where they were restricted',
  async (apuRestricted, flapsRestricted, lost) => {
    await takeAirlinerInstead();
    career.repos.activeFlight.setRestrictions({ apuRestricted, flapsRestricted, flapsMaxIndex: 3 });
    Object.assign(career.foqa, { apuViolationSec: 300, flapsViolationSec: 300 });
    const { scoreAreas } = await career.fly();
    expect(scoreAreas.filter(({ cost }) => cost > 0).map(({ key }) => key)).toEqual(lost);
  },
);

it('does not call it the first flight of a pilot who came with experience', async () => {
  career.repos.pilot.setPriorExperience(600, 8);
  await career.fly();
  expect(await career.request('pilot:flight-minutes')).toBe(660);
  expect((await career.request('pilot:career-events')).map(({ type }) => type)).not.toContain('first_flight');
});

it('has the career backed up from its start, after the first flight and after every fifth from then on', async () => {
  const backups = () => listBackups().map(({ kind, marker }) => [kind, marker]);
  expect(backups()).toEqual([['auto', 0]]);
  for (let flown = 1; flown <= 6; flown++) {
    await career.fly();
    await acceptCharter();
  }
  expect(backups()).toEqual([
    ['auto', 6],
    ['auto', 1],
  ]);
});

it('leaves the flight in the career file itself, where a lost write-ahead log cannot take it', async () => {
  const { database } = careerFiles();
  const reader = new Database(database, { readonly: true });
  reader.exec('BEGIN; SELECT * FROM pilot');
  await career.fly();
  reader.close();
  await acceptCharter();
  await career.fly();

  const copy = `${database}.copy`;
  copyFileSync(database, copy);
  expect(withCareerFile(copy, readPilotSummary)?.flights).toBe(2);
});

it('undoes everything when the logbook cannot be written, but survives losing the onward jobs', async () => {
  const before = career.pilot;
  vi.spyOn(career.repos.flightLog, 'insert').mockImplementationOnce(fail);
  await expect(career.fly()).rejects.toThrow('disk full');
  expect(career.pilot).toEqual(before);
  expect(career.shell.pushed('finance:recorded')).toEqual([]);

  vi.spyOn(career.repos.charterContracts, 'insertBatch').mockImplementation(fail);
  expect((await complete()).pilot.money).toBe(26_250);
});
