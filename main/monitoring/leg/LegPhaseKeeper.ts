import { pointFor } from '#main/career/flights/flightGates.ts';
import type { Repositories } from '#main/store/repositories.ts';
import { START_FLIGHT_PROXIMITY_NM } from '#shared/balancing/flightRules.ts';
import type { HeldLeg } from '#shared/flights/activeFlight.ts';
import { wholeNmBetween } from '#shared/geo/distance.ts';
import type { SimSnapshot } from '#shared/sim/snapshot.ts';
import { type SimEventSource, SimListener } from '../SimListener.ts';
import { isSameLeg } from './legState.ts';
import { mayBeReloaded } from './mayBeReloaded.ts';

interface PhaseSource extends SimEventSource {
  restartPhases(hasLanded: boolean): void;
}

/** Ties the phases to the leg: one connection may see several legs, and one leg several connections and reloads. */
export class LegPhaseKeeper extends SimListener {
  readonly #repos: Repositories;
  readonly #sim: PhaseSource;
  #leg: HeldLeg | null = null;
  /** Null until the connection's first frame. */
  #previous: SimSnapshot | null = null;

  constructor(repos: Repositories, sim: PhaseSource) {
    super(sim);
    this.#repos = repos;
    this.#sim = sim;
  }

  protected override onConnected(): void {
    this.#previous = null;
  }

  protected onFrame(frame: SimSnapshot): void {
    const previous = this.#previous;
    this.#previous = frame;
    const leg = this.#repos.activeFlight.getHeldLeg();
    const changed = !isSameLeg(leg, this.#leg) || leg?.status !== this.#leg?.status;
    this.#leg = leg;
    // A leg that has just closed stays in its last phase.
    if (!leg) return;

    const reloaded = frame.onGround && (previous === null || mayBeReloaded(previous, frame));
    const cameDown = frame.onGround && (reloaded || !previous?.onGround);
    if (cameDown && this.#isAwayFromDeparture(frame)) this.#sim.restartPhases(true);
    else if (reloaded || changed) this.#sim.restartPhases(this.#repos.activeFlight.getLanding().fpm !== null);
  }

  /** On the ground there, a leg in flight has arrived, whether or not its landing was seen. */
  #isAwayFromDeparture(frame: SimSnapshot): boolean {
    const flight = this.#repos.activeFlight.get();
    const departure = flight?.status === 'in_flight' ? pointFor(this.#repos, flight.departureIcao) : null;
    return departure !== null && wholeNmBetween(frame, departure) > START_FLIGHT_PROXIMITY_NM;
  }
}
