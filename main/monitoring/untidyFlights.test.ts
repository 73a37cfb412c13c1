/*
 * Flies an accepted charter through many kinds of disturbance and checks that the debrief and the
 * logbook still describe the flight that took place. An entry in the table may prepare the app,
 * alter the script, replace the way the frames are played, and state how the debrief differs from
 * a clean one. The test at the end runs these in that order, expects a single completion, and then
 * compares the logbook's times with the frames. The helpers before the table cut, change or
 * re-stamp frames by their position relative to the last touchdown, or interrupt the link or the
 * program between two stretches of frames.
 */
import { expect, it, vi } from 'vitest';
import { postCharter, samplePlan } from '#main/career/testing/sampleJobs.ts';
import { startTestApp, type TestApp } from '#main/host/testing/testApp.ts';
import type { FlightCompletionResult } from '#shared/flights/flightEndings.ts';
import { HOUR_MS, MINUTE_MS, ONE_YEAR_MS, SECOND_MS } from '#shared/math/durations.ts';
import type { SimSnapshot } from '#shared/sim/snapshot.ts';
import {
  airportOf,
  areasThatCost,
  flyHeldLeg,
  framesOfHeldLeg,
  type LegScript,
  playFrames,
} from './testing/flyHeldLeg.ts';
import { startWithCharter } from './testing/heldCharter.ts';

const AIRLINER = { aircraftCode: 'A320' };
const TOUCHDOWN_FPM = -120;

/** Answers the program that is running at the end, if that is another. */
type Flying = (app: TestApp, frames: SimSnapshot[]) => Promise<TestApp | undefined>;

interface UntidyFlight {
  /** What the player does before the flight that is judged. */
  before?: (app: TestApp) => Promise<unknown>;
  script?: LegScript;
  fly?: Flying;
  /** How the debrief differs from that of a clean flight. */
  debrief?: Partial<FlightCompletionResult> & { costs?: string[] };
}

/**
 * One past the last airborne frame, so after a go-around, bounce or touch-and-go it is the final
 * landing that counts.
 */
const lastLandingIn = (frames: SimSnapshot[]) => frames.findLastIndex(({ onGround }) => !onGround) + 1;

/** `landing` is the index of the last touchdown. */
function edited(edit: (frames: SimSnapshot[], landing: number) => SimSnapshot[]): Flying {
  // `void` drops the result, which tells the test to go on with the app it started.
  return async (app, frames) => void (await playFrames(app, edit(frames, lastLandingIn(frames))));
}

/**
 * The fake clock follows the original stamps while the frames carry shifted ones, so the Bridge
 * and the program disagree by a constant offset.
 */
function stampedBy(offsetMs: number): Flying {
  return async ({ simulator }, frames) => {
    for (const frame of frames) {
      vi.advanceTimersByTime(frame.timestamp - Date.now());
      simulator.send({ ...frame, timestamp: frame.timestamp + offsetMs });
    }
  };
}

function withClockSetBy(stepMs: number): Flying {
  return async (app, frames) => {
    // The step comes 60 frames before the last touchdown, so the landing itself is timed by the
    // changed clock.
    const onFinal = lastLandingIn(frames) - 60;
    await playFrames(app, frames.slice(0, onFinal));
    // Moves the date without running timers. The remaining frames shift by the same step, so their
    // stamps still agree with the clock and the spacing between them is unchanged.
    vi.setSystemTime(Date.now() + stepMs);
    await playFrames(
      app,
      frames.slice(onFinal).map((frame) => ({ ...frame, timestamp: frame.timestamp + stepMs })),
    );
  };
}

const withLinkLostOverLanding: Flying = async (app, frames) => {
  const landing = lastLandingIn(frames);
  // The ten frames from 5 before the touchdown to 4 after it are not sent, so the program sees the
  // aircraft in the air and next on the ground.
  await playFrames(app, frames.slice(0, landing - 5));
  await playFrames(await dropLink(app), frames.slice(landing + 5));
};

const withMoveToDestination: Flying = async (app, frames) => {
  const { latitude, longitude } = airportOf(app, 'EBBR');
  await playFrames(app, frames);
  // Repeats the last nine frames, which show the aircraft parked, at the right airport and a
  // minute later. The watcher needs four such frames in a row.
  await playFrames(
    app,
    frames.slice(-9).map((frame) => ({ ...frame, latitude, longitude, timestamp: frame.timestamp + MINUTE_MS })),
  );
};

/** On the way to the gate the simulator then loses the ground for two frames, as it may when scenery loads. */
function interruptedInRollOut(interrupt: (app: TestApp) => Promise<TestApp>): Flying {
  return async (app, frames) => {
    // The roll-out is cut 6 frames after the touchdown. `at` counts from the cut, so the two
    // airborne frames are 116 and 117 frames after the landing.
    const rollOut = lastLandingIn(frames) + 6;
    await playFrames(app, frames.slice(0, rollOut));
    const resumed = await interrupt(app);
    const rest = frames.slice(rollOut).map((frame, at) => ({ ...frame, onGround: at !== 110 && at !== 111 }));
    await playFrames(resumed, rest);
    // A restart makes a new app, and the completion is pushed there, not in the one that the test
    // started.
    return resumed;
  };
}

function restartProgram({ shell }: TestApp): Promise<TestApp> {
  shell.terminate();
  // The same data directory lets the new program find the leg that the old one stored.
  return startTestApp({ userDataDir: shell.userDataDir });
}

async function dropLink(app: TestApp): Promise<TestApp> {
  app.simulator.report({ type: 'disconnected' });
  app.simulator.report({ type: 'connected' });
  return app;
}

const fileDepartureAsAlternate = (app: TestApp) =>
  app.request(
    'active-flight:set-simbrief-ofp',
    samplePlan({ alternateIcao: 'EHAM', scheduledDepartureAt: 0, scheduledArrivalAt: 0 }),
  );

/**
 * Comes to rest at the filed alternate without having flown, so closing the leg must be refused.
 * The restart then gives the judged flight a fresh leg with that plan behind it.
 */
async function taxiBackAndRestart(app: TestApp): Promise<void> {
  await fileDepartureAsAlternate(app);
  await playFrames(app, framesOfHeldLeg(app, { faults: ['taxi-back'] }));
  await expect(app.request('active-flight:complete')).rejects.toThrow('A leg can only be closed at EBBR.');
  await app.request('active-flight:restart');
}

/**
 * Completes the first leg, then accepts a charter the other way under its own ID, so the judged
 * flight runs from EBBR to EHAM.
 */
async function flyEarlierLeg(app: TestApp): Promise<void> {
  await flyHeldLeg(app, { speed: 10 });
  const contractId = postCharter(app.repos, { ...AIRLINER, id: 'BACK', departureIcao: 'EBBR', arrivalIcao: 'EHAM' });
  await app.request('active-flight:accept', { contractId, travelConsent: true });
}

/**
 * Leaves out the frames before take-off, so the app's first sight of the aircraft is in the air,
 * on a flight that ends at the departure.
 */
async function flyToDeparture(app: TestApp): Promise<void> {
  const circuit = framesOfHeldLeg(app, { divertTo: 'EHAM' });
  await playFrames(app, circuit.slice(circuit.findIndex(({ onGround }) => !onGround)));
}

/**
 * EHEH is neither the arrival nor an alternate, so the leg stays open there until it is restarted.
 */
async function strandAndRestart(app: TestApp): Promise<void> {
  await playFrames(app, framesOfHeldLeg(app, { divertTo: 'EHEH', speed: 10 }));
  await app.request('active-flight:restart');
}

const taxiingOutUnbelted = edited((frames) => {
  // The first frame above 20 kt counts as the start of the take-off roll; the seat belt sign is
  // off in the frames before it.
  const takeOffRoll = frames.findIndex(({ groundSpeedKts }) => groundSpeedKts > 20);
  return frames.map((frame, at) => (at < takeOffRoll ? { ...frame, seatbeltSign: false } : frame));
});

/** The simulator puts the aircraft back at its departure gate, and the leg stays open. */
const startedOverInClimb: Flying = async (app, frames) => {
  // The first attempt ends 70 frames after lift-off.
  const aborted = frames.slice(0, frames.findIndex(({ onGround }) => !onGround) + 70);
  await playFrames(app, aborted);
  // Counts a second for each frame played, so that the whole flight, sent again from its first
  // frame, follows the aborted one in time.
  const elapsedMs = aborted.length * SECOND_MS;
  await taxiingOutUnbelted(
    app,
    frames.map((frame) => ({ ...frame, timestamp: frame.timestamp + elapsedMs })),
  );
};

/**
 * The key becomes part of the test's name, and an entry without `debrief` must end like a clean
 * flight. For the landing that only the simulator saw, 30 frames are cut from 20 before the
 * touchdown to 9 after it: the rate must still be known, but not the load.
 */
const FLIGHTS: Record<string, UntidyFlight> = {
  'a go-around': { script: { faults: ['go-around'] } },
  'a touch-and-go': { script: { faults: ['touch-and-go'] } },
  'a bounce': { script: { faults: ['bounce'] } },
  'a replay of the landing': { script: { faults: ['replay'] } },
  'a crash that stops the aircraft at once': {
    script: { faults: ['crash'], touchdownFpm: undefined, frameIntervalMs: 50, speed: 20 },
    debrief: { landingRateFpm: -1500, costs: ['landing'] },
  },
  'the mistakes of a flight that is over in a minute': {
    script: { faults: ['fast-taxi', 'overspeed', 'stall', 'touch-and-go'], frameIntervalMs: 50, speed: 100_000 },
    debrief: { costs: ['speed', 'stall', 'taxi'] },
  },
  'a simulator lost in the descent and reloaded at the gate': {
    script: { faults: ['reload-at-gate'] },
    debrief: { landingRateFpm: null, landingGForce: null },
  },
  'a move to the gate made during a pause': {
    fly: edited((frames, landing) =>
      frames.map((frame, at) => {
        if (at < landing - 200) return frame;
        // The last frame supplies the position and state at the gate, while the frame's own stamp
        // keeps time running.
        const atGate = { ...frame, ...frames.at(-1), timestamp: frame.timestamp };
        // The pause ends where the touchdown would have been, and a rate of 0 leaves no landing to
        // report.
        return { ...atGate, paused: at < landing, touchdownVerticalSpeedFpm: 0 };
      }),
    ),
    debrief: { landingRateFpm: null, landingGForce: null },
  },
  'a slew to the gate': {
    fly: edited((frames, landing) =>
      frames.map((frame, at) =>
        at < landing - 200 ? frame : { ...frame, groundSpeedKts: 0, verticalSpeedFpm: 0, touchdownVerticalSpeedFpm: 0 },
      ),
    ),
    debrief: { landingRateFpm: null, landingGForce: null },
  },
  'a landing at another airport, and a move to the right one': {
    script: { divertTo: 'EHEH' },
    fly: withMoveToDestination,
    debrief: { landingRateFpm: null, landingGForce: null },
  },
  'a landing that only the simulator saw': {
    fly: edited((frames, landing) => frames.toSpliced(landing - 20, 30)),
    debrief: { landingGForce: null },
  },
  'a reload in the air, and a rate that comes a frame late': {
    script: { faults: ['reload-in-air'] },
    fly: edited((frames, landing) =>
      frames.map((frame, at) => (at === landing ? { ...frame, touchdownVerticalSpeedFpm: 0 } : frame)),
    ),
  },
  'a return to the departure, filed as the alternate': {
    before: fileDepartureAsAlternate,
    script: { divertTo: 'EHAM' },
    debrief: { divertedToIcao: 'EHAM' },
  },
  'a second try after taxiing back to that alternate': { before: taxiBackAndRestart },
  'a job taken on the way to its departure': { before: flyToDeparture },
  'a rejected take-off on the second leg of the day': {
    before: flyEarlierLeg,
    script: { faults: ['rejected-takeoff'] },
    // Only the braking from 50 kt to the taxi limit counts.
    debrief: { costs: ['taxi'], scoreTotal: 98 },
  },
  'the sign left off on the second leg of the day': {
    before: flyEarlierLeg,
    fly: taxiingOutUnbelted,
    debrief: { costs: ['seatbelt'] },
  },
  'the sign left off after a restart of the leg': {
    before: strandAndRestart,
    fly: taxiingOutUnbelted,
    debrief: { costs: ['seatbelt'] },
  },
  'the sign left off after starting over in the simulator': {
    fly: startedOverInClimb,
    debrief: { costs: ['seatbelt'] },
  },
  'a restart of the program in the roll-out': { fly: interruptedInRollOut(restartProgram) },
  'a link that drops in the roll-out': { fly: interruptedInRollOut(dropLink) },
  'a link lost over the landing': { fly: withLinkLostOverLanding, debrief: { landingGForce: null } },
  'a hop that stays low': {
    fly: edited((frames) =>
      frames.map((frame) => ({ ...frame, altitudeAglFt: Math.min(frame.altitudeAglFt ?? 0, 1200) })),
    ),
  },
  'a Bridge whose clock is behind': { fly: stampedBy(-2 * HOUR_MS) },
  'a Bridge whose clock is ahead': { fly: stampedBy(2 * HOUR_MS) },
  'a clock set back after a touch-and-go': { script: { faults: ['touch-and-go'] }, fly: withClockSetBy(-HOUR_MS) },
  'a clock set forward from an empty board battery': { fly: withClockSetBy(16 * ONE_YEAR_MS) },
};

it.each(Object.entries(FLIGHTS))('scores and times %s truly', async (_name, { before, script, fly, debrief }) => {
  const started = await startWithCharter(AIRLINER);
  await before?.(started);
  // Forgets what the preparation pushed, such as the completion of an earlier leg.
  started.shell.pushes.length = 0;
  // Built after the preparation, because that may have replaced the accepted flight. The script is
  // spread last, so the crash can undo the default rate with an explicit undefined.
  const frames = framesOfHeldLeg(started, { touchdownFpm: TOUCHDOWN_FPM, ...script });
  const { shell, request } = (await (fly ?? edited((all) => all))(started, frames)) ?? started;

  const results = shell.pushed('flight-completed').flat();
  // Matching against an array of one also proves that the flight was completed once, not twice or
  // not at all.
  expect(results.map((result) => ({ ...result, costs: areasThatCost(result) }))).toMatchObject([
    {
      landingRateFpm: TOUCHDOWN_FPM,
      landingGForce: expect.any(Number),
      divertedToIcao: null,
      costs: [],
      payout: 1_250,
      ...debrief,
    },
  ]);

  const entry = await request('logbook:get', results[0]?.flightLogId ?? 0);
  const stamps = [entry?.actualDepartureAt, ...(entry?.track.map(({ ts }) => ts) ?? []), entry?.actualArrivalAt];
  // Without a comparator this sorts as text, which is the order in time for stamps of equal
  // length. A missing departure would sort to the end and fail the comparison.
  expect(stamps).toEqual(stamps.toSorted());
  // Taken from the frames as they were built, before a helper shifted them, so a wrong or changed
  // clock must not alter the block time.
  const offBlocks = frames.find(({ groundSpeedKts }) => groundSpeedKts > 0)?.timestamp ?? 0;
  const flownMinutes = ((frames.at(-1)?.timestamp ?? 0) - offBlocks) / MINUTE_MS;
  // A precision of -1 allows a difference of less than 5 minutes.
  expect(entry?.blockMinutes).toBeCloseTo(flownMinutes, -1);
});
