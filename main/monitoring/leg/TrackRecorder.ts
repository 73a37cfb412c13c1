import { broadcast } from '#main/platform/broadcast.ts';
import { desktop } from '#main/platform/shell.ts';
import type { Repositories } from '#main/store/repositories.ts';
import type { HeldLeg } from '#shared/flights/activeFlight.ts';
import type { TrackTuple } from '#shared/flights/track.ts';
import { MINUTE_MS } from '#shared/math/durations.ts';
import { round } from '#shared/math/rounding.ts';
import type { SimSnapshot } from '#shared/sim/snapshot.ts';
import { type SimEventSource, SimListener } from '../SimListener.ts';
import { isSameLeg, type LegStateHolder } from './legState.ts';
import { shouldKeepTrackSample } from './trackFilter.ts';

const FLUSH_INTERVAL_MS = 30_000;
/** A smaller correction hardly shows in a flight's length. */
const LEAST_CLOCK_STEP_MS = MINUTE_MS;

/** Keeps the trail of the leg in flight: each kept point goes to the page at once, and to the store in batches. */
export class TrackRecorder extends SimListener implements LegStateHolder {
  readonly #repos: Repositories;
  #leg: HeldLeg | null = null;
  #trail: TrackTuple[] = [];
  #savedCount = 0;
  /** When the PC was started, by its own clock: this moves only when that clock is set. */
  #bootedAt: number | null = null;
  #timer: NodeJS.Timeout | undefined;

  constructor(repos: Repositories, sim: SimEventSource) {
    super(sim);
    this.#repos = repos;
  }

  override start(): void {
    super.start();
    this.#timer ??= setInterval(() => this.flush(), FLUSH_INTERVAL_MS);
  }

  override stop(): void {
    super.stop();
    clearInterval(this.#timer);
    this.#timer = undefined;
    this.flush();
  }

  resetForRestart(): void {
    this.#switchTo(null);
  }

  /** Never fails: samples that could not be written stay unsaved for the next flush. */
  flush(): void {
    if (this.#savedCount === this.#trail.length) return;
    try {
      if (!isSameLeg(this.#repos.activeFlight.getHeldLeg(), this.#leg)) return;
      if (this.#savedCount === 0) this.#repos.activeFlight.setTrack(this.#trail);
      else this.#repos.activeFlight.appendTrack(this.#trail.slice(this.#savedCount));
      this.#savedCount = this.#trail.length;
    } catch (error) {
      console.error('[track-recorder] failed to write the trail:', error);
    }
  }

  protected override onDisconnected(): void {
    this.flush();
  }

  protected onFrame(frame: SimSnapshot): void {
    const leg = this.#repos.activeFlight.getHeldLeg();
    if (!isSameLeg(leg, this.#leg)) this.#switchTo(leg);
    if (leg?.status !== 'in_flight') return;
    // Block time ends by this PC's clock, so it must begin by it; a relayed frame carries the Bridge's.
    const stamped = { ...frame, timestamp: Date.now() };
    this.#followClock(stamped.timestamp);
    if (frame.paused || !shouldKeepTrackSample(this.#trail.at(-1), stamped)) return;
    this.#trail.push(sampleOf(stamped));
    broadcast('flight-trail:appended', frame.latitude, frame.longitude);
  }

  /** When the clock is set the trail goes with it, so that it stays in order and keeps its length in time. */
  #followClock(now: number): void {
    const bootedAt = round(now - desktop().uptimeMs());
    const setByMs = bootedAt - (this.#bootedAt ?? bootedAt);
    this.#bootedAt = bootedAt;
    const sinceLastSampleMs = now - (this.#trail.at(-1)?.[0] ?? now);
    const stepMs = Math.min(Math.abs(setByMs) < LEAST_CLOCK_STEP_MS ? 0 : setByMs, sinceLastSampleMs);
    if (stepMs === 0) return;
    this.#trail = this.#trail.map(([ts, ...readings]) => [ts + stepMs, ...readings]);
    this.#savedCount = 0;
    // The page reads the stored trail to tell how long the flight has lasted.
    this.flush();
  }

  #switchTo(leg: HeldLeg | null): void {
    this.#trail = leg ? this.#repos.activeFlight.getTrack() : [];
    this.#leg = leg;
    this.#savedCount = this.#trail.length;
    broadcast('flight-trail:reset');
  }
}

function sampleOf(frame: SimSnapshot): TrackTuple {
  return [
    frame.timestamp,
    frame.latitude,
    frame.longitude,
    frame.altitudeFt,
    frame.indicatedAirspeedKts,
    frame.groundSpeedKts,
    frame.headingTrue,
    frame.verticalSpeedFpm,
  ];
}
