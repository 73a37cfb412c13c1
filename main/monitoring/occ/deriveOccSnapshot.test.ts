/*
 * Checks the derivation as a pure function: a situation is laid over the sample input, and the
 * resulting messages, header and tiles are compared. The clock is a constant and no app is
 * started. The tables pair situations that raise exactly one message with near misses that raise
 * none, which pins the thresholds of the rules from both sides.
 */
import { describe, expect, it } from 'vitest';
import { HOUR_MS, MINUTE_MS } from '#shared/math/durations.ts';
import { deriveOccSnapshot } from './deriveOccSnapshot.ts';
import { previewOccMessages } from './preview/previewConsole.ts';
import { SAMPLE_FLEET, type Situation, sampleInput } from './preview/samples.ts';

const NOW = 1_700_000_000_000;
/**
 * Adds up to 9,800 kg: a block of 10,000 kg covers it with little to spare, and one of 9,700 kg
 * falls short.
 */
const TRIP = { fuelTripKg: 8_000, fuelTaxiKg: 200, fuelAlternateKg: 1_600 };

const derive = (situation: Situation) => deriveOccSnapshot(sampleInput(NOW, situation));

/**
 * A leg in cruise with 1,000 nm to go at 500 knots, so two hours from arrival. The window is taken
 * to close 15 minutes after the scheduled arrival: closing in 117 minutes means a schedule 102
 * minutes ahead, missed by 3 minutes. The readings come last and can replace any of these values;
 * a flight among them would replace the whole flight object.
 */
function enRoute(windowClosesInMin: number, cruiseCostIndex: number, readings: Situation): Situation {
  const scheduledArrivalAt = NOW + (windowClosesInMin - 15) * MINUTE_MS;
  const flight = { status: 'in_flight', scheduledArrivalAt, cruiseCostIndex } as const;
  return { flight, distanceToArrivalNm: 1_000, groundSpeedKts: 500, phase: 'cruise', altitudeFt: 32_100, ...readings };
}

describe('the rules', () => {
  // Each row holds a situation and a part of the one message it must raise, usually led by the
  // severity.
  it.each<[Situation, string]>([
    [{ flight: { simbriefFetchedAt: NOW - 6 * HOUR_MS - MINUTE_MS } }, 'advisory: Plan on file was built 6 hours ago.'],
    [{ flight: { status: 'in_flight', simbriefFetchedAt: null } }, 'File it in SimBrief and fetch it here now.'],
    [{ flight: { ...TRIP, fuelBlockKg: 10_000 } }, 'advisory: Trip, taxi and alternate take 9,800 kg of a 10,000 kg'],
    [{ flight: { ...TRIP, fuelBlockKg: 9_700 }, weightUnit: 'lb' }, 'critical: Filed block of 21,385 lb is short'],
    [{ flight: { fuelBlockKg: 10_000, startFuelKg: 9_699 } }, 'advisory: Off blocks with 9,699 kg'],
    [{ metars: { EGLL: { windSpeedKt: 25, windDirDeg: 50 } } }, 'advisory: Latest observation 050 at 25 knots.'],
    [{ metars: { EGLL: { windSpeedKt: 25, windDirDeg: null } } }, 'advisory: Latest observation --- at 25 knots.'],
    [
      { simConnected: false, distanceToDepartureNm: 40, groundSpeedKts: 9 },
      'actionRequired: Operations has no picture',
    ],
    [{ flight: { overspeedSec: 29.6, stallSec: 0.4 } }, 'actionRequired: 30 seconds above Vmo'],
    [{ flight: { stallSec: 15 } }, 'critical: 15 seconds of stall warning'],
    [{ flight: { scheduledDepartureAt: NOW - 100 * MINUTE_MS } }, 'advisory: Off-blocks was planned 2 hours ago'],
    [{ flight: { deadlineAt: NOW + 20 * MINUTE_MS } }, 'actionRequired: The client expects this flight within 1 hour.'],
    [enRoute(117, 10, {}), 'advisory: Set cost index 60 to'],
    [enRoute(100, 30, { phase: 'descent' }), 'advisory: Cost index 99 will not recover'],
    [enRoute(-1, 30, {}), 'advisory: Current speed puts the arrival outside'],
    [{ flight: { apuRestricted: true }, apuRunning: true }, 'critical: This flight is booked without APU use.'],
    [
      { flight: { flapsRestricted: true }, flapsPosition: 4, flapsHandlePositions: 5 },
      'critical: The lever is on full',
    ],
    [{ flight: { taxiOverspeedSec: 10 } }, 'advisory: 10 seconds on this leg. Ground movement is limited to 30 knots.'],
  ])('answer %j with "%s"', (situation, start) => {
    // The comparison is with a list of one, so a row also fails when its situation sets off a
    // second rule.
    const raised = derive(situation).messages.map(({ severity, body }) => `${severity}: ${body}`);
    expect(raised).toEqual([expect.stringContaining(start)]);
  });

  // Many rows sit just short of a threshold: 9,700 kg off blocks is quiet where 9,699 kg is not,
  // and 24 knots of wind where 25 is not. The last three would arrive far too late for a window
  // closing in 10 minutes, but altitude, speed or phase keeps the estimate from being made.
  it.each<Situation>([
    { flight: { status: 'in_flight', simbriefFetchedAt: NOW - 7 * HOUR_MS }, simConnected: false },
    { flight: { fuelBlockKg: 10_000, startFuelKg: 9_700 }, fuelOnBoardKg: 1 },
    { metars: { EGLL: { windSpeedKt: 24, fltCat: 'MVFR' }, EGKK: { fltCat: 'LIFR' } } },
    { flight: { scheduledDepartureAt: NOW - 15 * MINUTE_MS } },
    { flight: { airlineId: 1, deadlineAt: NOW + HOUR_MS } },
    enRoute(10, 10, { altitudeFt: 31_900 }),
    enRoute(10, 10, { groundSpeedKts: 119 }),
    enRoute(10, 10, { phase: 'climb' }),
  ])('have nothing to say about %j', (situation) => {
    expect(derive(situation)).toMatchObject({ state: 'normal', messages: [] });
  });

  it('brief a check ride in place of its restrictions', () => {
    // The APU is restricted and running, which raises a critical message on an ordinary leg; here
    // it must add nothing to the two briefings.
    const flight = { checkrideGroupKey: 'family:a320', apuRestricted: true };
    const { state, messages } = derive({ flight, aircraft: SAMPLE_FLEET[0], apuRunning: true });
    expect(state).toBe('advisory');
    // The pattern asks for exactly three weighted items, two followed by a comma and one by a full
    // stop.
    expect(messages.map(({ body }) => body)).toEqual([
      expect.stringMatching(/marked mostly on ([a-z ]+ \d+%, ){2}[a-z ]+ \d+%\. Finish on 70 or better/),
      expect.stringContaining('400 fpm and 1.60g. No more than 10s with an overspeed warning, or 5s with a stall'),
    ]);
  });

  it('are each shown once in the preview catalogue', () => {
    // Strips both ends of an id, so that preview.fuel.thin-reserve:PREVIEW becomes thin-reserve.
    const slugs = previewOccMessages(NOW).map(({ id }) => id.replace(/^preview\.\w+\.|:PREVIEW$/g, ''));
    // Comparing one joined string checks the order too, and catches a slug that is missing or
    // appears twice. A new sample has to be added here.
    expect(slugs.join(' ')).toBe(
      'missing stale thin-reserve under-block arrival-ifr departure-ifr arrival-wind no-alternate arrival-lifr ' +
        'departure-lifr sim-offline off-stand overspeed stall behind-schedule deadline alternate-marginal ' +
        'into-reserve wrong-type apu-restriction flaps-restriction checkride-weighting checkride-limits ' +
        'foqa-seatbelt foqa-beacon foqa-taxi foqa-apu foqa-flaps late-arrival',
    );
  });
});

it('lists the most severe first, and shows only unread messages in the header and on the tiles', () => {
  // Two acknowledgements are on record, but only the one for fuel takes effect: the APU
  // restriction is a standing message, which ignores stored statuses.
  const { state, messages, systems } = derive({
    flight: { simbriefFetchedAt: null, fuelBlockKg: 4_000, overspeedSec: 3, apuRestricted: true },
    metars: { EHAM: { fltCat: 'IFR' } },
    distanceToDepartureNm: null,
    statuses: new Map([
      ['fuel.thin-reserve:PREVIEW', 'acknowledged'],
      ['aircraft.apu-restriction:PREVIEW', 'acknowledged'],
    ]),
  });
  // The acknowledged fuel message still comes first, because sorting looks at severity and time,
  // not at status.
  expect(messages.map(({ system, status }) => `${system} ${status}`)).toEqual([
    'fuel acknowledged',
    'flightPlan unread',
    'aircraft unread',
    'weather unread',
    'aircraft unread',
  ]);
  // Set by the flight plan message, the first of the unread ones.
  expect(state).toBe('actionRequired');
  // Missing data outranks open items: the flight plan tile reads unavailable although its message
  // is unread. Fuel is back to normal because its one message is acknowledged.
  expect(systems.map(({ status, detail }) => `${status}: ${detail}`)).toEqual([
    'advisory: IFR conditions at EHAM',
    'unavailable: No data',
    'normal: On plan',
    'normal: Normal',
    'unavailable: No data',
    'advisory: 2 open items',
  ]);
});
