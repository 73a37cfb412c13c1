import type { Repositories } from '#main/store/repositories.ts';
import type { ActiveFlight, HeldLeg } from '#shared/flights/activeFlight.ts';
import { SECOND_MS } from '#shared/math/durations.ts';
import { isWaiting } from '#shared/math/isWaiting.ts';
import { clamp } from '#shared/math/rounding.ts';
import type { SimSnapshot } from '#shared/sim/snapshot.ts';
import { type SimEventSource, SimListener } from '../SimListener.ts';
import { isSameLeg, type LegStateHolder } from './legState.ts';

/** A stalled link must not be charged to the pilot as time flown. */
const MAX_FRAME_DELTA_MS = 2_000;
const FLUSH_INTERVAL_MS = 5_000;

/** What one tracker counts over one leg. */
export interface Tally {
  /** `seconds` is the frame's share of the flight, 0 when paused. Answers whether a stored total has grown. */
  count(frame: SimSnapshot, seconds: number): boolean;
  store(): void;
}

/** Shares the time in flight out among the frames, and keeps the totals on the stored leg so that they survive a quit. */
export abstract class SecondsTracker<LegTally extends Tally> extends SimListener implements LegStateHolder {
  protected readonly repos: Repositories;
  #leg: HeldLeg | null = null;
  #tally: LegTally | null = null;
  #previousTimestamp: number | null = null;
  #lastWriteAt = 0;

  constructor(repos: Repositories, sim: SimEventSource) {
    super(sim);
    this.repos = repos;
  }

  override stop(): void {
    super.stop();
    this.#flush();
    this.resetForRestart();
  }

  resetForRestart(): void {
    this.#adopt(null);
  }

  /** A tally that continues from the flight's stored totals. */
  protected abstract tallyFor(flight: ActiveFlight): LegTally;

  /** The tally of the stored leg, even if no frame of it has arrived since the program started. */
  protected currentTally(): LegTally | null {
    this.#followStoredLeg();
    return this.#tally;
  }

  protected override onDisconnected(): void {
    this.#previousTimestamp = null;
    this.#flush();
  }

  protected onFrame(frame: SimSnapshot): void {
    if (this.#followStoredLeg()?.status !== 'in_flight') {
      this.#previousTimestamp = null;
      return;
    }
    const elapsedMs = frame.paused ? 0 : frame.timestamp - (this.#previousTimestamp ?? frame.timestamp);
    this.#previousTimestamp = frame.timestamp;
    const grown = this.#tally?.count(frame, clamp(elapsedMs, 0, MAX_FRAME_DELTA_MS) / SECOND_MS);
    if (grown && !isWaiting(this.#lastWriteAt, FLUSH_INTERVAL_MS, Date.now())) this.#flush();
  }

  #followStoredLeg(): HeldLeg | null {
    const leg = this.repos.activeFlight.getHeldLeg();
    if (!isSameLeg(leg, this.#leg)) this.#adopt(this.repos.activeFlight.get());
    return leg;
  }

  #adopt(flight: ActiveFlight | null): void {
    this.#tally = flight && this.tallyFor(flight);
    this.#leg = flight;
    this.#previousTimestamp = null;
    this.#lastWriteAt = Date.now();
  }

  #flush(): void {
    if (!this.#tally || !isSameLeg(this.repos.activeFlight.getHeldLeg(), this.#leg)) return;
    this.#tally.store();
    this.#lastWriteAt = Date.now();
  }
}
