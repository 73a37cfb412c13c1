import { round, roundToDecimals } from '#shared/math/rounding.ts';
import type { SimSnapshot } from '#shared/sim/snapshot.ts';

const G_PEAK_WINDOW_MS = 300;
const TOUCHDOWN_WAIT_MS = 1_000;
/** A contact this soon after lifting off from a landing is a bounce. */
const BOUNCE_MAX_AIRBORNE_MS = 15_000;

export interface Touchdown {
  rateFpm: number;
  gForce: number;
}

/** A contact whose figures are still coming in. */
interface Contact {
  at: number;
  /** The simulator's own measurement, which may arrive a few frames late. */
  freshFpm: number | null;
  fallbackFpm: number;
  peakG: number;
}

/** Finds the touchdowns in the unpaused frames of one leg. A bounced landing is judged by its first contact. */
export class TouchdownFinder {
  /** Null while the aircraft is on the ground. */
  #airborneVerticalSpeedFpm: number | null = null;
  #liftOffAt = 0;
  #staleFpm: number | null = null;
  #contact: Contact | null = null;
  #hasLanded = false;

  /** Answers a touchdown on the frame that settles its figures. */
  observe(frame: SimSnapshot): Touchdown | null {
    return frame.onGround ? this.#onGround(frame) : this.#airborne(frame);
  }

  #airborne(frame: SimSnapshot): Touchdown | null {
    if (this.#airborneVerticalSpeedFpm === null) {
      this.#liftOffAt = frame.timestamp;
      this.#staleFpm = frame.touchdownVerticalSpeedFpm;
    }
    this.#airborneVerticalSpeedFpm = frame.verticalSpeedFpm;
    return this.#contact && this.#finishTouchdown(this.#contact);
  }

  #onGround(frame: SimSnapshot): Touchdown | null {
    const fallbackFpm = this.#airborneVerticalSpeedFpm;
    this.#airborneVerticalSpeedFpm = null;
    if (fallbackFpm === null) return this.#contact && this.#follow(this.#contact, frame);

    const isBounce = this.#hasLanded && frame.timestamp - this.#liftOffAt < BOUNCE_MAX_AIRBORNE_MS;
    if (isBounce) return null;
    this.#contact = { at: frame.timestamp, freshFpm: this.#freshTouchdownFpm(frame), fallbackFpm, peakG: frame.gForce };
    return null;
  }

  #follow(contact: Contact, frame: SimSnapshot): Touchdown | null {
    const elapsedMs = frame.timestamp - contact.at;
    contact.freshFpm ??= this.#freshTouchdownFpm(frame);
    if (elapsedMs <= G_PEAK_WINDOW_MS) contact.peakG = Math.max(contact.peakG, frame.gForce);
    const awaitingRate =
      contact.freshFpm === null && frame.touchdownVerticalSpeedFpm !== null && elapsedMs < TOUCHDOWN_WAIT_MS;
    return elapsedMs < G_PEAK_WINDOW_MS || awaitingRate ? null : this.#finishTouchdown(contact);
  }

  // The simulator holds this value until the next touchdown, so one unchanged since lift-off is stale.
  #freshTouchdownFpm({ touchdownVerticalSpeedFpm }: SimSnapshot): number | null {
    return touchdownVerticalSpeedFpm === this.#staleFpm ? null : touchdownVerticalSpeedFpm;
  }

  #finishTouchdown({ freshFpm, fallbackFpm, peakG }: Contact): Touchdown {
    this.#contact = null;
    this.#hasLanded = true;
    return { rateFpm: round(freshFpm ?? fallbackFpm), gForce: roundToDecimals(peakG, 2) };
  }
}
