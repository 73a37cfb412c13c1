import type { Repositories } from '#main/store/repositories.ts';
import type { HeldLeg } from '#shared/flights/activeFlight.ts';
import { type SimEventSource, SimListener } from '../SimListener.ts';
import { isSameLeg } from './legState.ts';

interface PhaseSource extends SimEventSource {
  restartPhases(hasLanded: boolean): void;
}

/** Ties the phases to the leg: one connection may see several legs, and one leg several connections. */
export class LegPhaseKeeper extends SimListener {
  readonly #repos: Repositories;
  readonly #sim: PhaseSource;
  #leg: HeldLeg | null = null;

  constructor(repos: Repositories, sim: PhaseSource) {
    super(sim);
    this.#repos = repos;
    this.#sim = sim;
  }

  protected override onConnected(): void {
    this.#leg = this.#repos.activeFlight.getHeldLeg();
    this.#restartPhases();
  }

  protected onFrame(): void {
    const leg = this.#repos.activeFlight.getHeldLeg();
    const changed = !isSameLeg(leg, this.#leg) || leg?.status !== this.#leg?.status;
    this.#leg = leg;
    // A leg that has just closed stays in its last phase.
    if (changed && leg) this.#restartPhases();
  }

  #restartPhases(): void {
    this.#sim.restartPhases(this.#repos.activeFlight.getLanding().fpm !== null);
  }
}
