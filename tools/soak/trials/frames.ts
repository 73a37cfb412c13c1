/*
 * Flies legs second by second over three protocols, one after the other, with a hostile simulator
 * at one end and the in-memory program at the other. A Link between them dials the simulator and
 * hands over what the real provider makes of its frames. The sound frame that follows a mangled
 * one doubles as a probe: its title is unique, and the trial waits until it comes out of the
 * provider. Rig, player and referee are shared by the three protocols, so a flight left open by
 * one would carry over to the next.
 */
import { setTimeout as delay } from 'node:timers/promises';
import { inspect } from 'node:util';
import { createSimProvider } from '#main/sim/createSimProvider.ts';
import { SECOND_MS } from '#shared/math/durations.ts';
import type { ProviderKind } from '#shared/sim/providerConfig.ts';
import type { SimSnapshot } from '#shared/sim/snapshot.ts';
import { LOOPBACK } from '#tools/fake-sim/wire/loopback.ts';
import { Referee } from '../checks/Referee.ts';
import { HOSTILE_SIMULATORS, type HostileSimulator } from '../junk/hostileSimulators.ts';
import { Mangler } from '../junk/Mangler.ts';
import { advanceFlight, framesOf } from '../play/flying.ts';
import { Player } from '../play/Player.ts';
import { MemoryRig } from '../rigs/MemoryRig.ts';
import type { Trial } from '../Trial.ts';

const KINDS = ['simconnect', 'xplane', 'bridge'] as const;
/** A link that has swallowed a frame for this long has lost its place in the stream. */
const PATIENCE_MS = 150;
const REDIALS = 40;

/** A real provider on a real socket, whose frames are handed on to the program. */
class Link {
  readonly #kind: ProviderKind;
  readonly #simulator: HostileSimulator;
  readonly #hear: (frame: SimSnapshot) => void;
  #provider: ReturnType<typeof createSimProvider> | null = null;
  /**
   * What carry is waiting for. The subscription reads it when a frame arrives, so a late frame
   * with an older title wakes nobody.
   */
  #marker = { title: '', arrived: () => {} };
  #markers = 0;

  constructor(kind: ProviderKind, simulator: HostileSimulator, hear: (frame: SimSnapshot) => void) {
    this.#kind = kind;
    this.#simulator = simulator;
    this.#hear = hear;
  }

  /** Sends a sound frame and waits for it, so that whatever went before has been dealt with. */
  async carry(frame: SimSnapshot): Promise<void> {
    const { promise: arrival, resolve } = Promise.withResolvers<boolean>();
    this.#marker = { title: `Frame ${this.#markers++}`, arrived: () => resolve(true) };
    // The frame is sent once. Later attempts merely redial and rely on the simulator to deliver it
    // to the new connection.
    this.#simulator.send({ ...frame, aircraftTitle: this.#marker.title });
    // The wait grows by 150 ms an attempt, from 150 ms up to 6 s, so a dead link is given up after
    // about 123 s of waiting. On the first call there is no provider yet, and the redial after the
    // first wait makes the first connection.
    for (let attempt = 0; attempt < REDIALS; attempt++) {
      if (await Promise.race([arrival, delay(PATIENCE_MS * (attempt + 1), false)])) return;
      await this.#redial();
    }
    throw new Error(`The ${this.#kind} link does not recover.`);
  }

  async close(): Promise<void> {
    await this.#provider?.stop();
  }

  async #redial(): Promise<void> {
    await this.close();
    this.#provider = createSimProvider({ kind: this.#kind, host: LOOPBACK, port: this.#simulator.port });
    this.#provider.subscribe((event) => {
      if (event.type !== 'snapshot') return;
      // The program hears the frame before carry is released, so the caller can count on its
      // having been handed over.
      this.#hear(event.data);
      if (event.data.aircraftTitle === this.#marker.title) this.#marker.arrived();
    });
    await this.#provider.start();
  }
}

/**
 * NaN and infinities fail in any numeric field. Longitude may run to 360 either way, so 270 passes
 * as well as -90.
 */
function isPossible(frame: SimSnapshot): boolean {
  const numbers = Object.values(frame).filter((value) => typeof value === 'number');
  return numbers.every(Number.isFinite) && Math.abs(frame.latitude) <= 90 && Math.abs(frame.longitude) <= 360;
}

/** Flies whole legs over each protocol with a mangled frame before every sound one. Each leg must end in the logbook. */
export async function mangleFrames(trial: Trial): Promise<void> {
  const { rounds, rng, findings } = trial;
  const rig = await MemoryRig.start(trial);
  const player = await Player.join(rig, trial);
  const referee = new Referee(rig.dataDir, findings);
  const mangler = new Mangler(rng);

  async function startedFlight() {
    for (;;) {
      const flight = await rig.ask('active-flight:get');
      if (flight?.status === 'in_flight') return flight;
      await referee.judge(rig, await player.next([advanceFlight]));
    }
  }

  async function closeFlight(kind: ProviderKind): Promise<void> {
    // Frames rather than a request moved the flight on, so the referee is given an answered read
    // as the step to compare.
    referee.compare({ channel: 'active-flight:get', outcome: 'answered' }, `${kind} frames`);
    // Without an active flight the leg is already closed. Otherwise one more move must complete
    // it, and if that is refused the flight is cancelled, or startedFlight would hand out the same
    // stuck flight again.
    if (!(await rig.ask('active-flight:get'))) return;
    const { refusal } = await referee.judge(rig, await player.next([advanceFlight]));
    if (!refusal) return;
    findings.fault(`mangled ${kind} frames left a flight that cannot be completed`, refusal);
    await referee.judge(rig, { channel: 'active-flight:cancel', args: [] });
  }

  for (const kind of KINDS) {
    const simulator = await HOSTILE_SIMULATORS[kind](mangler, rng);
    const link = new Link(kind, simulator, (frame) => {
      if (!isPossible(frame)) findings.fault(`an impossible ${kind} frame got through`, inspect(frame, { compact: 9 }));
      rig.hear(frame);
    });
    // Counts mangled frames, not legs: 100 rounds give 34 to each protocol. When they run out in
    // mid-flight, the leg is still flown to its end with sound frames.
    for (let left = Math.ceil(rounds / KINDS.length); left > 0; ) {
      for (const frame of framesOf(player, await startedFlight(), SECOND_MS)) {
        await rig.pass(SECOND_MS);
        if (left-- > 0) {
          simulator.sendMangled(frame);
          findings.count('mangled inputs');
          findings.count(`mangled inputs, ${kind} frames`);
        }
        await link.carry(frame);
      }
      await closeFlight(kind);
    }
    await link.close();
    await simulator.close();
  }
  referee.checkFiles('after mangled frames');
}
