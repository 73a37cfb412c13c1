import { broadcast } from '#main/platform/broadcast.ts';
import type { Repositories } from '#main/store/repositories.ts';
import type { HeldLeg } from '#shared/flights/activeFlight.ts';
import type { SimSnapshot } from '#shared/sim/snapshot.ts';
import { type SimEventSource, SimListener } from '../SimListener.ts';
import { isSameLeg, type LegStateHolder } from './legState.ts';
import { type Touchdown, TouchdownFinder } from './TouchdownFinder.ts';

/** Writes each touchdown of the leg in flight over the one before, so that the last landing is the one scored. */
export class LandingDetector extends SimListener implements LegStateHolder {
  readonly #repos: Repositories;
  #flying: { leg: HeldLeg; finder: TouchdownFinder } | null = null;

  constructor(repos: Repositories, sim: SimEventSource) {
    super(sim);
    this.#repos = repos;
  }

  override stop(): void {
    super.stop();
    this.flush();
  }

  /**
   * Stores a touchdown whose figures are still coming in: a crash can end the leg before they have. Drops one made
   * elsewhere, from where the player has moved the aircraft.
   */
  flush(): void {
    const { activeFlight } = this.#repos;
    if (!this.#flying || !isSameLeg(activeFlight.getHeldLeg(), this.#flying.leg)) return;
    const { finder } = this.#flying;
    const touchdown = finder.finishTouchdown();
    if (touchdown) this.#record(touchdown);
    if (finder.hasLeftItsLanding()) activeFlight.setLanding(null, null);
  }

  resetForRestart(): void {
    this.#flying = null;
  }

  protected onFrame(frame: SimSnapshot): void {
    const leg = this.#repos.activeFlight.getHeldLeg();
    if (leg?.status !== 'in_flight') {
      this.#flying = null;
      return;
    }
    if (!this.#flying || !isSameLeg(leg, this.#flying.leg)) {
      this.#flying = { leg, finder: new TouchdownFinder(this.#repos.activeFlight.getLanding().fpm !== null) };
    }
    const touchdown = this.#flying.finder.observe(frame);
    if (touchdown) this.#record(touchdown);
  }

  #record({ rateFpm, gForce }: Touchdown): void {
    const { activeFlight } = this.#repos;
    try {
      activeFlight.setLanding(rateFpm, gForce);
      broadcast('active-flight:changed');
      const load = gForce === null ? 'unseen' : `${gForce.toFixed(2)} g`;
      console.log(`[landing] ${activeFlight.get()?.callsign} touched down at ${rateFpm} fpm, ${load}`);
    } catch (error) {
      console.error('[landing] failed to store the touchdown:', error);
    }
  }
}
