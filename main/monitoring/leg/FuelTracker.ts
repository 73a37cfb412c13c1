import { broadcast } from '#main/platform/broadcast.ts';
import type { Repositories } from '#main/store/repositories.ts';
import type { HeldLeg } from '#shared/flights/activeFlight.ts';
import type { SimSnapshot } from '#shared/sim/snapshot.ts';
import { type SimEventSource, SimListener } from '../SimListener.ts';
import { isSameLeg, type LegStateHolder } from './legState.ts';

/** Stores the fuel on board at the leg's first engine start, and remembers the latest reading. */
export class FuelTracker extends SimListener implements LegStateHolder {
  readonly #repos: Repositories;
  #leg: HeldLeg | null = null;
  #latestFuelKg: number | null = null;
  #anchored = false;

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

  protected onFrame({ fuelTotalKg, enginesRunning }: SimSnapshot): void {
    if (fuelTotalKg === null) return;
    const leg = this.#repos.activeFlight.getHeldLeg();
    if (!isSameLeg(leg, this.#leg)) this.#adopt(leg);
    if (!leg) return;
    this.#latestFuelKg = fuelTotalKg;
    if (this.#anchored || !enginesRunning) return;
    this.#repos.activeFlight.setStartFuelKg(fuelTotalKg);
    this.#anchored = true;
    broadcast('active-flight:changed');
  }

  #adopt(leg: HeldLeg | null): void {
    this.#anchored = leg !== null && this.#repos.activeFlight.getStartFuelKg() !== null;
    this.#leg = leg;
    this.#latestFuelKg = null;
  }
}
