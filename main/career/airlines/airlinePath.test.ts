/*
 * Plays the airline side of a career through the same requests that the page sends, against a
 * fresh harness for each test. The helpers sign the pilot, read the current roster and accept its
 * legs; the tests then compare pilot, ledger, roster and held flight. Several tests make a
 * repository write fail once, to prove that a change spanning many writes is undone as a whole.
 * Many expected figures build on the starting pilot, so a change to the setup shifts them.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import type { AirlineSchedule } from '#shared/airlines/airlineSchedule.ts';
import { computeCompensation, legEarnings } from '#shared/airlines/compensation.ts';
import { scheduleContractId } from '#shared/flights/rotation.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { setLevel } from '../testing/arrange.ts';
import { CareerHarness } from '../testing/CareerHarness.ts';
import { postCharter, samplePlan } from '../testing/sampleJobs.ts';
import { markLegActive } from './legStates.ts';

let career: CareerHarness;

beforeEach(async () => {
  career = new CareerHarness();
  // This pilot starts at level 12, and with the 10 points added below has a reputation of 70. The
  // refusal messages further down quote figures that follow from both.
  await career.createPilot({ careerPath: 'airline', airlineLicense: 'B738', homeBaseIcao: 'EGLL' });
  await career.request('pilot:adjust-reputation', 10);
});

/**
 * Lifts the level when it is too low, but not reputation or ratings, so a test can still be
 * refused on those. Without a base the choice is left to the airline's side of the request.
 */
async function sign(icao: string, base: string | null = null): Promise<Pilot> {
  const { id, minPilotLevel } = career.airline(icao);
  if (career.pilot.level < minPilotLevel) setLevel(career, minPilotLevel);
  return career.request('pilot:apply-airline', id, base);
}

function block(): AirlineSchedule {
  const schedule = career.repos.airlineSchedule.get();
  if (!schedule) throw new Error('The pilot has no roster.');
  return schedule;
}

function acceptLeg(index: number, travelConsent = false) {
  // The id contains the airline and the moment the roster was generated, so it fits only the
  // roster that is stored at the time of the call.
  const contractId = scheduleContractId(block().airlineId, block().generatedAt, index);
  return career.request('active-flight:accept', { contractId, travelConsent });
}

const statuses = () => block().legs.map(({ status }) => status);

it('plays an airline career from signing to resigning with the ledger always adding up', async () => {
  const klm = career.airline('KLM');
  await sign('KLM', 'EHAM');
  expect(career.pilot).toMatchObject({ currentAirlineId: klm.id, currentLocationIcao: 'EHAM', money: -50_000 });
  expect(block().legs).toHaveLength(10);
  career.expectLedgerToBalance();

  const prefs = { aircraftCode: 'B738', legCount: 4, pattern: 'out-and-back', length: 'short' } as const;
  const preview = await career.request('schedule:preview', prefs);
  // Accepting takes no arguments: it stores the block that was last previewed, unchanged.
  expect(await career.request('schedule:accept')).toEqual(preview);

  // Pay follows the level at signing, not the level since gained.
  const pay = computeCompensation(klm, career.pilot);
  // Raised only after `pay` was computed. If the payouts followed the current level, the legs
  // below would no longer match it.
  setLevel(career, career.pilot.level + 2);
  for (const index of [0, 1]) {
    const flight = await acceptLeg(index);
    expect(flight).toMatchObject({
      airlineIcao: 'KLM',
      lateWindowMin: 10,
      payout: legEarnings(pay, flight.distanceNm),
    });
    // Two legs of 90 minutes make the 3 flight hours that the employment history shows at the end.
    const { flightLogId } = await career.fly({ minutes: 90 });
    expect(block().legs[index]).toMatchObject({ status: 'completed', flightLogId });
    career.expectLedgerToBalance();
  }
  // A count of 2 means that somebody was aboard on both legs.
  const legsTogether = (await career.request('crew:pool')).map(({ legsWithPlayer }) => legsWithPlayer);
  expect(Math.max(...legsTogether), 'a block keeps its crew').toBe(2);
  expect(career.repos.charterContracts.listAvailable(Date.now()), 'onward jobs follow charters only').toEqual([]);

  // The first skip in this block of four legs must leave the whole pilot as it was. The second
  // costs 2,500 and 5 points of reputation.
  const beforeSkips = career.pilot;
  await career.request('schedule:skip-leg', 2);
  expect(career.pilot).toEqual(beforeSkips);
  await career.request('schedule:skip-leg', 3);
  expect(career.pilot).toMatchObject({ money: beforeSkips.money - 2_500, reputation: beforeSkips.reputation - 5 });
  career.expectLedgerToBalance();

  const resigned = await career.request('pilot:resign');
  // The 5 points are from the paid skip, the 7 from resigning, so the pilot ends 12 below the
  // figure taken before the skips.
  expect(resigned).toMatchObject({ currentAirlineId: null, reputation: beforeSkips.reputation - 5 - 7 });
  expect(career.ledger.at(-1)).toMatchObject({ amount: -10_000, description: `Resigned from ${klm.name}` });
  expect(await career.request('pilot:airline-history')).toMatchObject([{ flightHours: 3, resignedAt: Date.now() }]);
  expect(await career.request('schedule:get')).toBeNull();
  expect(career.told).toEqual(expect.arrayContaining(['airlineSigned', 'scheduleChanged', 'airlineResigned']));
  career.expectLedgerToBalance();
});

it('refuses to sign a pilot who falls short, at a base that is no hub, or twice', async () => {
  const { id, name, minPilotLevel } = career.airline('UAE');
  await expect(career.request('pilot:apply-for-airline', id)).rejects.toThrow(
    `${name} requires level ${minPilotLevel}; you are level 12.`,
  );
  // Level and rating are put right first, because they are checked before reputation and would
  // hide the refusal wanted here. Taking 40 from 70 leaves the 30 that the message quotes.
  setLevel(career, 30);
  career.repos.pilot.addLicense(career.pilot.id, 'B789');
  await career.request('pilot:adjust-reputation', -40);
  // An application that fails on reputation alone is answered by mail and does not throw; signing
  // without an offer does.
  expect(await career.request('pilot:apply-for-airline', id)).toBe('mail-rejected');
  await expect(sign('UAE')).rejects.toThrow(/has not made you an offer\. .* yours stands at 30\./);

  await career.request('pilot:adjust-reputation', 70);
  expect(await career.request('pilot:apply-for-airline', id)).toBe('mail-offer');
  await expect(sign('UAE', 'EHAM')).rejects.toThrow(`EHAM is not a hub of ${name}`);
  await sign('UAE');
  await expect(sign('UAE')).rejects.toThrow(`You already fly for ${name}.`);
  // One entry shows that the refused attempts left no employment behind.
  expect(await career.request('pilot:airline-history')).toHaveLength(1);
});

it('names the tiers that a pilot must earn before applying or signing', async () => {
  // The setup has already created a pilot with a B738 licence. This test needs one without it, so
  // that the lower tiers are missing.
  await career.request('pilot:reset');
  await career.createPilot();
  setLevel(career, 30);
  const { id, name } = career.airline('EZY');
  // A string given to `toThrow` may match any part of the message, so this one pins the first
  // missing tier, and the pattern for signing pins the last.
  const refusal = `${name} requires you to complete prior type-rating tiers first: Twin piston, `;
  await expect(career.request('pilot:apply-for-airline', id)).rejects.toThrow(refusal);
  await expect(sign('EZY')).rejects.toThrow(/, Regional jet\. Earn them in Training before signing\.$/);
  expect(career.pilot.currentAirlineId).toBeNull();
});

it('switches airlines as one step: the held leg is cancelled and the old employer paid off', async () => {
  await sign('KLM');
  await acceptLeg(0);
  await career.fly();
  await acceptLeg(1);
  setLevel(career, 30);
  // Leaves a KLM preview waiting, which must not be accepted once the pilot works for RYR.
  await career.request('schedule:preview', {});

  const before = career.pilot;
  // Fails only the next call. The second attempt to sign runs the real method.
  vi.spyOn(career.repos.pilot, 'signWithAirline').mockImplementationOnce(() => {
    throw new Error('disk full');
  });
  await expect(sign('RYR')).rejects.toThrow('disk full');
  // The first attempt must leave no trace: no penalty, and leg 1 still active.
  expect([career.pilot, statuses()[1]]).toEqual([before, 'active']);

  await sign('RYR');
  expect(career.ledger.slice(-2).map(({ category }) => category)).toEqual(['cancel_penalty', 'resign_penalty']);
  // The 16 points cover the cancelled leg and the resignation together. Hours start again from
  // zero, and pay is fixed at the level held on signing.
  expect(career.pilot).toMatchObject({ reputation: before.reputation - 16, airlineFlightHours: 0, payLevel: 30 });
  // The newest employment comes first. Its hours are null while it lasts; the ended one shows the
  // single hour flown on leg 0.
  expect((await career.request('pilot:airline-history')).map(({ flightHours }) => flightHours)).toEqual([null, 1]);
  expect(block().airlineId).toBe(career.airline('RYR').id);
  await expect(career.request('schedule:accept')).rejects.toThrow('You are no longer with the airline');
  // The message differs the second time because the first refusal also discarded the stale
  // preview.
  await expect(career.request('schedule:accept')).rejects.toThrow('no longer on the table');
});

// The ways of leaving are functions because `career` is still unset when this table is built; it
// is read only when the test runs.
it.each([
  ['resigning', () => career.request('pilot:resign')],
  ['signing elsewhere', () => sign('RYR')],
])('charges severance and the rest of the training bond for %s, and leaves a charter alone', async (_name, leave) => {
  await sign('EZY');
  career.repos.pilot.markAirlineTrainingGranted();
  career.repos.pilot.addAirlineFlightHours(15);
  const takeCharter = () => {
    // Posted from wherever the pilot stands, so no paid trip needs consent, also for the second
    // charter after the first has moved the pilot.
    const contractId = postCharter(career.repos, { departureIcao: career.pilot.currentLocationIcao ?? '' });
    return career.request('active-flight:accept', { contractId, travelConsent: false });
  };
  // Charter hours do not work the bond off.
  await takeCharter();
  await career.fly();
  const { contractId } = await takeCharter();
  // Read after the second charter is accepted, so the difference is what leaving costs: 10,000
  // severance and 36,000 of the bond, 46,000 in all.
  const { money } = career.pilot;
  await leave();
  expect(career.pilot).toMatchObject({ money: money - 10_000 - 36_000, airlineTrainingGranted: false });
  expect(career.repos.activeFlight.get()?.contractId).toBe(contractId);
});

it('counts the hours of a leg that outlasted its employment for no other airline', async () => {
  await sign('KLM');
  await acceptLeg(0);
  // Writes to the repository directly. The signing request would cancel the held leg, and then no
  // leg could outlast its employment.
  career.repos.pilot.signWithAirline(career.airline('RYR').id, 'EIDW');
  await career.fly();
  expect(career.pilot.airlineFlightHours).toBe(0);
});

it('has the airline pay the trip to a leg, except after a dropped one', async () => {
  await sign('KLM');
  // Puts the pilot far from the first departure, so that accepting the leg needs a trip.
  await career.request('pilot:set-current-location', 'NZAA');
  await acceptLeg(0);
  expect(career.shell.pushed('pilot:positioned')).toMatchObject([
    [{ cost: 0, coverage: 'airline', payerName: career.airline('KLM').name }],
  ]);
  await expect(career.request('schedule:skip-leg', 1)).rejects.toThrow('Cancel the active flight first');
  // Releasing hands the leg back as pending: leg 0 is still the current one, leg 1 cannot be
  // skipped yet, and leg 0 can be accepted again.
  await career.request('active-flight:release');
  await expect(career.request('schedule:skip-leg', 1)).rejects.toThrow('You can only skip the current leg');

  await acceptLeg(0);
  await career.request('active-flight:set-simbrief-ofp', samplePlan());
  // Cancelling, unlike releasing, uses the leg up: it becomes skipped and cannot be started again.
  await career.request('active-flight:cancel');
  expect(block().legs[0]).toMatchObject({ status: 'skipped', depT: '09:00', arrT: '10:00' });
  await expect(acceptLeg(0)).rejects.toThrow("Leg 0 is skipped, only 'pending' legs can be started");
  // After the dropped leg the airline no longer covers the trip, so it needs the player's consent.
  // The refusal must leave leg 1 pending.
  await expect(acceptLeg(1)).rejects.toThrow('required but not confirmed by the player.');
  expect(statuses()[1]).toBe('pending');

  await career.request('pilot:adjust-money', 100_000);
  await acceptLeg(1, true);
  expect(career.ledger.at(-1)?.description).toMatch(/positioning for roster leg\)$/);
});

it('refuses a change of state that the roster does not allow', async () => {
  const skip = (index: number) => career.request('schedule:skip-leg', index);
  await expect(skip(0)).rejects.toThrow('No active schedule');
  await sign('KLM');
  await skip(0);
  await expect(skip(0)).rejects.toThrow('Leg 0 is skipped, cannot skip');
  // Legs count from 0, so 10 is the first index outside a block of ten.
  await expect(skip(10)).rejects.toThrow('Leg 10 out of range');
  expect(() => markLegActive(career.repos, 10)).toThrow('Leg 10 out of range (block has 10)');
  // Marks the leg without creating a held flight, so the refusal below has to come from the roster
  // itself.
  markLegActive(career.repos, 1);
  await expect(acceptLeg(2)).rejects.toThrow('Another leg is already active, finish or skip it first');
  expect(statuses().slice(0, 3)).toEqual(['skipped', 'active', 'pending']);
});

it('stores the restrictions that a roster leg is booked with', async () => {
  await sign('KLM');
  // Set after signing, so the roster is built with the usual draws and only the booking sees
  // zeros, which here bring on both restrictions.
  vi.mocked(Math.random).mockReturnValue(0);
  const booked = await acceptLeg(0);
  expect(booked).toMatchObject({ apuRestricted: true, flapsRestricted: true });
  expect(await career.request('active-flight:get')).toEqual(booked);
});

it('remembers a picked type only when the block was built with it', async () => {
  await sign('KLM');
  career.repos.pilot.addLicense(career.pilot.id, 'B77W');
  // Not valid JSON. Building and remembering must get past an unreadable stored preference.
  career.repos.settings.set('schedule.preferred_aircraft', '[broken');
  const staleLeg = scheduleContractId(block().airlineId, block().generatedAt, 0);
  // One millisecond is enough to give the next roster another generation time, and with it other
  // contract ids.
  vi.setSystemTime(Date.now() + 1);

  // B77W can be built and is remembered. CONC cannot, so the block falls back to another type, and
  // that fallback must not replace the remembered pick. The preview without a pick then returns to
  // B77W.
  for (const aircraftCode of ['B77W', 'CONC']) {
    await career.request('schedule:preview', { aircraftCode });
    await career.request('schedule:accept');
  }
  expect(block().aircraftCode).not.toBe('B77W');
  expect((await career.request('schedule:preview', {}))?.aircraftCode).toBe('B77W');
  await expect(career.request('active-flight:accept', { contractId: staleLeg, travelConsent: true })).rejects.toThrow(
    'That leg is not on your current roster.',
  );
});

it('moves the base of an employed pilot, noting only a real move', async () => {
  await expect(career.request('pilot:set-airline-base', 'EHRD')).rejects.toThrow('Not employed by an airline');
  await sign('KLM', 'EHAM');
  // EHAM is already the base and the second EHRD repeats the first, so three requests leave one
  // career event.
  for (const icao of ['EHAM', 'EHRD', 'EHRD']) await career.request('pilot:set-airline-base', icao);
  expect(career.pilot).toMatchObject({ airlineBaseIcao: 'EHRD', currentLocationIcao: 'EHRD' });
  const moves = (await career.request('pilot:career-events')).filter(({ type }) => type === 'base_changed');
  expect(moves).toMatchObject([{ title: 'Relocated to EHRD' }]);
});

it('leaves the career as it was when a skip, hand-back, resignation or reset fails at its last write', async () => {
  const { repos } = career;
  const state = () => [career.pilot, career.ledger, block(), repos.activeFlight.get()];
  // Checks both halves of a rollback: the request reports the failure, and pilot, ledger, roster
  // and held flight equal the snapshot taken before it.
  const expectUndone = async (request: () => Promise<unknown>) => {
    const before = state();
    await expect(request()).rejects.toThrow('disk full');
    expect(state()).toEqual(before);
  };
  const diskFull = () => {
    throw new Error('disk full');
  };
  await sign('KLM');
  for (const freeSkip of [0, 1]) await career.request('schedule:skip-leg', freeSkip);

  // Each spy throws once, so the steps after it work on a store that behaves normally again.
  vi.spyOn(repos.airlineSchedule, 'saveLegs').mockImplementationOnce(diskFull);
  await expectUndone(() => career.request('schedule:skip-leg', 2));

  // Leg 2 is pending again after the undone skip, yet leg 3 can be accepted. It stays held to the
  // end, so the resignation and the reset also have a flight to restore.
  await acceptLeg(3);
  vi.spyOn(repos.activeFlight, 'clear').mockImplementationOnce(diskFull);
  await expectUndone(() => career.request('active-flight:release'));

  vi.spyOn(repos.careerEvent, 'insert').mockImplementationOnce(diskFull);
  await expectUndone(() => career.request('pilot:resign'));

  vi.spyOn(repos.pilot, 'reset').mockImplementationOnce(diskFull);
  await expectUndone(() => career.request('pilot:reset'));
});
