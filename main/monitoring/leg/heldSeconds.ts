import { TAXI_SPEED_LIMIT_KTS } from '#shared/balancing/flightRules.ts';
import type { SimSnapshot } from '#shared/sim/snapshot.ts';

// Counters that hold seconds back until it is certain that they were a violation. Held seconds are never stored.

/** A switch that some aircraft never report. Its seconds count only once it has been seen on during the leg. */
export class ReportedSwitch {
  totalSec: number;
  #heldSec = 0;
  #seenOn: boolean;

  constructor(storedSec: number) {
    this.totalSec = storedSec;
    this.#seenOn = storedSec > 0;
  }

  count(isOn: boolean, mustBeOn: boolean, seconds: number): void {
    if (isOn) this.#seenOn = true;
    else if (mustBeOn) this.#heldSec += seconds;
    if (!this.#seenOn) return;
    this.totalSec += this.#heldSec;
    this.#heldSec = 0;
  }
}

/** Time above the taxi limit. It counts once the aircraft slows down again, which a take-off roll never does. */
export class FastTaxi {
  totalSec: number;
  #heldSec = 0;
  #wasOnGround = true;
  #rollingOut: boolean;

  /** A leg that is taken up after its landing may still be rolling out. */
  constructor(storedSec: number, hasLanded: boolean) {
    this.totalSec = storedSec;
    this.#rollingOut = hasLanded;
  }

  /** Wants every frame, counted or not: the roll-out after a touchdown is not taxiing. */
  watchForTouchdown({ onGround }: SimSnapshot): void {
    if (onGround && !this.#wasOnGround) this.#rollingOut = true;
    this.#wasOnGround = onGround;
  }

  count({ onGround, phase, groundSpeedKts }: SimSnapshot, seconds: number): void {
    if (!onGround || phase === 'takeoff') {
      this.#heldSec = 0;
    } else if (groundSpeedKts <= TAXI_SPEED_LIMIT_KTS) {
      this.#rollingOut = false;
      this.commit();
    } else if (!this.#rollingOut) {
      this.#heldSec += seconds;
    }
  }

  commit(): void {
    this.totalSec += this.#heldSec;
    this.#heldSec = 0;
  }
}
