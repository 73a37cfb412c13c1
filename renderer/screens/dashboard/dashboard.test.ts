/*
 * Checks the pure functions behind the dashboard's cards, from wording and leg selection to the
 * figures and chart paths. Nothing is rendered: each test passes plain objects and compares the
 * returned values. Small builders create partial fixtures, cast to the full types, and some
 * expectations depend on the constants inside those builders.
 */
import { describe, expect, it } from 'vitest';
import { WORLD_TYPES_BY_CODE } from '#shared/aircraft/testing/worldTypes.ts';
import type { Airline } from '#shared/airlines/airline.ts';
import type { AirlineSchedule, ScheduleLegStatus } from '#shared/airlines/airlineSchedule.ts';
import type { ActiveFlight } from '#shared/flights/activeFlight.ts';
import { scheduleContractId } from '#shared/flights/rotation.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { DAY_MS, MINUTE_MS } from '#shared/math/durations.ts';
import type { ObjectiveTaskState } from '#shared/objectives/objectivesSnapshot.ts';
import type { MetarReport } from '#shared/weather/weatherSnapshot.ts';
import { greetingFor } from './greeting.ts';
import { elsewhereWarning, operatorAndTimes } from './nextFlight/nextFlightWording.ts';
import { chooseNextFlight } from './nextFlight/useNextFlight.ts';
import { progressLabel, taskTitle } from './objectives/taskWording.ts';
import { balanceChange, plotBalances } from './progress/balancePlot.ts';
import { landingSummary, weekCaption } from './progress/logbookFigures.ts';
import { nextMilestone } from './progress/milestone.ts';
import { chooseStations, metarReadings } from './weather/stations.ts';
import { boardSummary, upcomingLegs } from './work/workFigures.ts';

/**
 * Every entry is a gain of 500, so the balance before an entry is its balanceAfter less 500.
 * Entries are listed newest first.
 */
const ledger = (...balances: number[]) =>
  balances.map((balanceAfter) => ({ balanceAfter, amount: 500, occurredAt: 0 }));

/**
 * The id equals the minimum level, which is how a test can name an airline as the employer:
 * currentAirlineId 8 means the one built with level 8.
 */
function airline(name: string, minPilotLevel: number, aircraftCode = 'C172'): Airline {
  return { id: minPilotLevel, name, minPilotLevel, iata: 'XY', icao: 'XYZ', fleet: [{ aircraftCode }] } as Airline;
}

/**
 * The airline id 10 and generatedAt 77 reappear in the contract ids below, which match a held
 * flight to this block.
 */
function block(...statuses: ScheduleLegStatus[]): AirlineSchedule {
  const legs = statuses.map((status) => ({
    fl: 'XY123',
    dep: 'AMS',
    arr: 'QQQ',
    depT: '23:30',
    arrT: '01:15',
    distanceNm: 100,
    status,
  }));
  return { pilotId: 1, airlineId: 10, aircraftCode: 'B738', registration: 'PH-XYA', generatedAt: 77, legs };
}

it('greets by the hour', () => {
  // Drops the first five characters to compare just the time of day. The hours sit on both sides
  // of the changes at 12 and 18.
  expect([0, 11, 12, 17, 18].map((hour) => greetingFor(hour).slice(5))).toEqual([
    'morning',
    'morning',
    'afternoon',
    'afternoon',
    'evening',
  ]);
});

describe('the next flight', () => {
  const inputs = {
    activeFlight: null,
    schedule: block('completed', 'skipped', 'pending', 'pending'),
    currentAirline: airline('Xylo', 10),
    pilotLevel: 12,
    airports: [{ icao: 'EHAM', iata: 'AMS' } as Airport],
  };
  // Departure is at 0, so the arrival time is also the block time in milliseconds.
  const held = (contractId: string, scheduledArrivalAt: number) =>
    ({ contractId, status: 'briefing', scheduledDepartureAt: 0, scheduledArrivalAt }) as ActiveFlight;

  it('is the first leg still to fly, at the pay level', () => {
    // Completed and skipped legs are passed over, which leaves the third of four. AMS resolves to
    // EHAM through the airport list, while QQQ is not in it and stays as written. The flight
    // number swaps the airline's XY for XYZ. From 23:30 to 01:15 crosses midnight and gives 30 +
    // 75 = 105 minutes.
    const flight = chooseNextFlight(inputs);
    expect(flight).toMatchObject({
      state: 'ready',
      legHint: 'Leg 3 / 4',
      depIcao: 'EHAM',
      arrIcao: 'QQQ',
      arr: null,
      flightNo: 'XYZ123',
      payout: 877,
      blockMinutes: 105,
    });
    expect(flight && operatorAndTimes(flight)).toBe('Xylo · 23:30-01:15L');
    expect(flight && elsewhereWarning(flight, 'EGLL')).toBe('You are at EGLL. This departs EHAM.');
    // With no employer there is no ICAO prefix to put in and no pay to work out.
    expect(chooseNextFlight({ ...inputs, currentAirline: null })).toMatchObject({ flightNo: 'XY123', payout: null });
    expect(chooseNextFlight({ ...inputs, schedule: block('completed', 'skipped') })).toBeNull();
  });

  it('is a leg under way before an earlier pending one, wherever the pilot is on record', () => {
    const flight = chooseNextFlight({ ...inputs, schedule: block('pending', 'active', 'pending') });
    expect(flight).toMatchObject({ state: 'in_flight', legHint: 'Leg 2 / 3' });
    expect(flight && elsewhereWarning(flight, 'EGLL')).toBeNull();
  });

  // Leg index 2 is shown as leg 3, and 89.5 minutes round up to 90. The second contract names
  // block 76 instead of 77, so its leg gets no number, and its zero duration is reported as null
  // rather than 0.
  it.each([
    [held(scheduleContractId(10, 77, 2), 89.5 * MINUTE_MS), 'Leg 3 / 4', 90],
    [held(scheduleContractId(10, 76, 2), 0), null, null],
  ])('is the held flight, numbered only within the current block', (activeFlight, legHint, blockMinutes) => {
    expect(chooseNextFlight({ ...inputs, activeFlight })).toMatchObject({ state: 'briefing', legHint, blockMinutes });
  });
});

it('leaves a leg out of the rotation only while the next-flight card shows it', () => {
  // Legs 2 to 5 are pending. With leg 2 on the card, 3 and 4 are listed and one remains beyond;
  // without it, 2 and 3 are listed and two remain.
  const { legs } = block('completed', 'pending', 'pending', 'pending', 'pending');
  expect(upcomingLegs(legs, true, 2)).toMatchObject({ listed: [{ number: 3 }, { number: 4 }], beyond: 1 });
  expect(upcomingLegs(legs, false, 2)).toMatchObject({ listed: [{ number: 2 }, { number: 3 }], beyond: 2 });
});

it('counts the jobs that leave from where the pilot is', () => {
  const jobs = [
    { departureIcao: 'EHAM', payout: 900 },
    { departureIcao: 'EGLL', payout: 400 },
  ];
  expect(boardSummary(jobs, 'EGLL')).toEqual({ count: 1, best: 400, caption: 'from EGLL · 2 on the board' });
  // An unknown location counts the whole board instead of nothing.
  expect(boardSummary(jobs, null)).toEqual({ count: 2, best: 900, caption: 'across the network' });
  expect(boardSummary([], 'EGLL')).toEqual({ count: 0, best: 0, caption: 'Board is empty' });
});

it('writes money into a task as it stands', () => {
  const task = {
    title: 'Earn {amount} flying',
    amount: 5,
    progress: { current: 2, goal: 5 },
    done: false,
  } as ObjectiveTaskState;
  // The doubled dollar sign is deliberate: as a replacement string in String.replace, "$$" would
  // shrink to "$", so this catches an amount inserted that way.
  const format = { currency: (amount: number) => `$$${amount}` };
  expect([taskTitle(task, format), progressLabel(task, format)]).toEqual(['Earn $$5 flying', '$$2']);
});

// In the first row, three missing levels count as one and a half tiers, which beats the airline
// whose level is met but whose aircraft is further up the ladder. Where no airline is left to aim
// for, the next level is the milestone, and at level 30 the career view takes over.
it.each([
  [
    'levels weigh half a tier',
    {},
    [airline('Props', 5, 'B738'), airline('Far', 8)],
    { headline: 'Far', detail: 'Unlocks after 3 more levels', view: 'airlines' },
  ],
  [
    'missing tiers lead to training',
    {},
    [airline('Props', 6, 'PC12')],
    { detail: 'Unlocks after 1 more level · Twin piston', view: 'training' },
  ],
  ['a tie goes to the first listed', {}, [airline('Aero', 8), airline('Bora', 8)], { headline: 'Aero' }],
  ['reputation alone', { level: 20, reputation: 40 }, [airline('Grand', 18)], { detail: 'Unlocks at reputation 55' }],
  [
    'never the employer',
    { level: 3, xp: 600, currentAirlineId: 8 },
    [airline('Own', 8)],
    { headline: 'Level 4', detail: '150 miles to go' },
  ],
  ['the ceiling', { level: 30 }, [], { headline: 'Chief Pilot', footer: 'Level 30', view: 'career' }],
])('picks the milestone: %s', (_, changes, airlines, expected) => {
  // Each row states only how its pilot differs from these defaults.
  const pilot = { level: 5, xp: 0, reputation: 60, licenses: ['C172'], currentAirlineId: null, ...changes };
  expect(nextMilestone(pilot, airlines, WORLD_TYPES_BY_CODE)).toMatchObject(expected);
});

it('sums the hours of a rolling week, and averages the measured landings', () => {
  // The week starts at exactly one minute, so the first flight just counts and the second, a
  // minute older, does not. Including both would give 119 minutes instead of 90.
  const flights = [
    { blockMinutes: 90, actualArrivalAt: MINUTE_MS },
    { blockMinutes: 29, actualArrivalAt: 0 },
  ];
  expect(weekCaption(flights, 7 * DAY_MS + MINUTE_MS)).toBe('+1.5h this week');
  // The null landing is left out, and signs are ignored: (120 + 180) / 2 = 150. The bars run in
  // reverse of the input, so 180 comes first.
  expect(landingSummary([-120, null, 180].map((landingRateFpm, id) => ({ id, landingRateFpm })))).toMatchObject({
    average: 150,
    tone: 'accent',
    caption: 'last 2 · smooth',
    bars: [
      { height: 15, tone: 'warning' },
      { height: 10, tone: 'accent' },
    ],
  });
});

it('plots the balance oldest first, and a level one across the middle', () => {
  const size = { width: 124, height: 154 };
  // The balance before the older entry was 4500 - 500 = 4000, and 10,000 - 4000 = 6000.
  expect(balanceChange(10_000, ledger(10_000, 4500))).toBe(6000);
  // The line starts at the older balance, 50, at the top and falls to -50. Zero lies halfway, at
  // 72.
  expect(plotBalances(ledger(-50, 50), size)).toMatchObject({
    line: 'M12.00,22.00L112.00,122.00',
    zeroY: 72,
    rising: false,
  });
  // Equal balances have no range to scale by, so the line runs through the middle. Zero is outside
  // the plot and gets no line.
  expect(plotBalances(ledger(70, 70), size)).toMatchObject({
    area: 'M12.00,72.00L112.00,72.00V132.00H12.00Z',
    zeroY: null,
  });
});

it('shows the weather at both ends of the flight, with the readings that a report has', () => {
  const roles = (location: string) =>
    chooseStations(location, { depIcao: 'EHAM', arrIcao: 'EGLL' }).map(({ role }) => role);
  // At EHAM the pilot's station and the departure merge into one. From LFPG, which is neither end,
  // the pilot's own station is not listed.
  expect([roles('EHAM'), roles('LFPG')]).toEqual([
    ['Here · departure', 'Arrival'],
    ['Departure', 'Arrival'],
  ]);
  const report = {
    windDirDeg: null,
    windSpeedKt: 5,
    visibility: '9',
    altimHpa: 998.4,
    tempC: -0.4,
    dewpC: -2.5,
  } as MetarReport;
  // A temperature of -0.4 shows as 0 without a minus sign, and -2.5 rounds to -2. Wind needs a
  // direction, so a speed alone yields null.
  expect(metarReadings(report)).toEqual({ temperature: '0°', wind: null, others: ['vis 9 SM', 'Q998', '0/-2'] });
  expect(metarReadings({ ...report, windDirDeg: 50 }).wind).toBe('050/05');
});
