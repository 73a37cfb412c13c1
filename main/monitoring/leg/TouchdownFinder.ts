import { centralAngle, EARTH_RADIUS_NM } from '#shared/geo/distance.ts';
import { round, roundToDecimals } from '#shared/math/rounding.ts';
import type { SimSnapshot } from '#shared/sim/snapshot.ts';

const G_PEAK_WINDOW_MS = 300;
const TOUCHDOWN_WAIT_MS = 1_000;
/** A contact this soon after lifting off from a landing is a bounce. */
const BOUNCE_MAX_AIRBORNE_MS = 15_000;
/** Between frames farther apart than these, the flight may have been reloaded. */
const MAX_GAP_MS = 5_000;
const MAX_JUMP_NM = 1;

export interface Touchdown {
  rateFpm: number;
  /** Null when the contact itself was not seen. */
  gForce: number | null;
}

/** A contact whose figures are still coming in. */
interface Contact {
  at: number;
  /** The simulator's own measurement, which may arrive a few frames late. */
  freshFpm: number | null;
  fallbackFpm: number;
  peakG: number | null;
}

/** Finds the touchdowns in the frames of one leg. A bounced landing is judged by its first contact. */
export class TouchdownFinder {
  #previous: SimSnapshot | null = null;
  /** The frames' time, except that it never runs backwards. */
  #nowMs = 0;
  /** Something was missed since the last unpaused frame. */
  #lostSight = false;
  /** Null while the aircraft is on the ground. */
  #airborneVerticalSpeedFpm: number | null = null;
  #liftOffAt = 0;
  #staleFpm: number | null = null;
  #contact: Contact | null = null;
  #hasLanded: boolean;

  constructor(hasLanded = false) {
    this.#hasLanded = hasLanded;
  }

  /** Answers a touchdown on the frame that settles its figures. */
  observe(frame: SimSnapshot): Touchdown | null {
    const previous = this.#previous ?? frame;
    this.#previous = frame;
    this.#nowMs += Math.max(0, frame.timestamp - previous.timestamp);
    this.#lostSight ||= areFarApart(previous, frame);
    if (frame.paused) return null;
    const touchdown = frame.onGround ? this.#onGround(frame) : this.#airborne(frame);
    this.#lostSight = false;
    return touchdown;
  }

  /** Settles a contact, if there is one, on the figures seen so far. */
  finishTouchdown(): Touchdown | null {
    if (!this.#contact) return null;
    const { freshFpm, fallbackFpm, peakG } = this.#contact;
    this.#contact = null;
    this.#hasLanded = true;
    return { rateFpm: round(freshFpm ?? fallbackFpm), gForce: peakG === null ? null : roundToDecimals(peakG, 2) };
  }

  #airborne(frame: SimSnapshot): Touchdown | null {
    const liftingOff = this.#airborneVerticalSpeedFpm === null;
    if (liftingOff) this.#liftOffAt = this.#nowMs;
    if (liftingOff || this.#lostSight) this.#staleFpm = frame.touchdownVerticalSpeedFpm;
    this.#airborneVerticalSpeedFpm = frame.verticalSpeedFpm;
    return this.finishTouchdown();
  }

  #onGround(frame: SimSnapshot): Touchdown | null {
    const fallbackFpm = this.#airborneVerticalSpeedFpm;
    this.#airborneVerticalSpeedFpm = null;
    if (fallbackFpm === null) return this.#contact && this.#follow(this.#contact, frame);

    const isBounce = this.#hasLanded && this.#nowMs - this.#liftOffAt < BOUNCE_MAX_AIRBORNE_MS;
    const freshFpm = this.#freshTouchdownFpm(frame);
    if (isBounce || (this.#lostSight && freshFpm === null)) return null;
    this.#contact = { at: this.#nowMs, freshFpm, fallbackFpm, peakG: this.#lostSight ? null : frame.gForce };
    return null;
  }

  #follow(contact: Contact, frame: SimSnapshot): Touchdown | null {
    const elapsedMs = this.#nowMs - contact.at;
    contact.freshFpm ??= this.#freshTouchdownFpm(frame);
    if (contact.peakG !== null && elapsedMs <= G_PEAK_WINDOW_MS) contact.peakG = Math.max(contact.peakG, frame.gForce);
    const awaitingRate =
      contact.freshFpm === null && frame.touchdownVerticalSpeedFpm !== null && elapsedMs < TOUCHDOWN_WAIT_MS;
    return elapsedMs < G_PEAK_WINDOW_MS || awaitingRate ? null : this.finishTouchdown();
  }

  // The simulator holds this value until the next touchdown, so one unchanged since lift-off is stale. A reload zeroes it.
  #freshTouchdownFpm({ touchdownVerticalSpeedFpm: fpm }: SimSnapshot): number | null {
    return fpm === this.#staleFpm || (this.#lostSight && fpm === 0) ? null : fpm;
  }
}

// A lost link proves nothing either way: a Bridge stays connected when its simulator dies.
function areFarApart(earlier: SimSnapshot, later: SimSnapshot): boolean {
  const jumpNm = centralAngle(earlier.latitude, earlier.longitude, later.latitude, later.longitude) * EARTH_RADIUS_NM;
  return later.timestamp - earlier.timestamp > MAX_GAP_MS || jumpNm > MAX_JUMP_NM;
}
