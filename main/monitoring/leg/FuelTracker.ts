/*
 * Anchors the start fuel for the leg in the store and keeps the newest reading in memory. Each
 * frame is first matched against the stored leg, and a different leg drops the old reading. While
 * the leg is in briefing, stopped engines or a possible reload clear the anchor, and the next
 * frame with engines running sets it again. Once the leg is in flight, the anchor stays as it is.
 */
import { broadcast } from '#main/platform/broadcast.ts';
import type { Repositories } from '#main/store/repositories.ts';
import type { HeldLeg } from '#shared/flights/activeFlight.ts';
import type { SimSnapshot } from '#shared/sim/snapshot.ts';
import { type SimEventSource, SimListener } from '../SimListener.ts';
import { isSameLeg, type LegStateHolder } from './legState.ts';
import { mayBeReloaded } from './mayBeReloaded.ts';

/** Stores the fuel on board at the engine start that begins the leg, and remembers the latest reading. */
export class FuelTracker extends SimListener implements LegStateHolder {
  readonly #repos: Repositories;
  #leg: HeldLeg | null = null;
  #latestFuelKg: number | null = null;
  #anchored = false;
  #previous: SimSnapshot | null = null;

  constructor(repos: Repositories, sim: SimEventSource) {
    super(sim);
    this.#repos = repos;
  }

  override stop(): void {
    super.stop();
    this.resetForRestart();
  }

  resetForRestart(): void {
    this.#adopt(null);
  }

  getLatestFuelKg(): number | null {
    return this.#latestFuelKg;
  }

  protected onFrame(frame: SimSnapshot): void {
    const previous = this.#previous ?? frame;
    this.#previous = frame;
    const { fuelTotalKg, enginesRunning } = frame;
    if (fuelTotalKg === null) return;
    const leg = this.#repos.activeFlight.getHeldLeg();
    if (!isSameLeg(leg, this.#leg)) this.#adopt(leg);
    if (!leg) return;
    this.#latestFuelKg = fuelTotalKg;
    // Until the leg opens, the engines may have run in an aircraft that an earlier flight left behind.
    const startsOver = leg.status === 'briefing' && (!enginesRunning || mayBeReloaded(previous, frame));
    // The order matters: after a reload with engines running, 300 kg is cleared here and the new
    // 900 kg is stored below on the same frame.
    if (this.#anchored && startsOver) this.#anchor(null);
    if (!this.#anchored && enginesRunning) this.#anchor(fuelTotalKg);
  }

  #anchor(kg: number | null): void {
    this.#repos.activeFlight.setStartFuelKg(kg);
    this.#anchored = kg !== null;
    broadcast('active-flight:changed');
  }

  #adopt(leg: HeldLeg | null): void {
    // A start fuel already stored counts as anchored, so taking up a leg midway does not replace
    // it with a later reading.
    this.#anchored = leg !== null && this.#repos.activeFlight.getStartFuelKg() !== null;
    this.#leg = leg;
    this.#latestFuelKg = null;
  }
}
