import { type Position, wholeNmBetween } from '#shared/geo/distance.ts';
import { round, roundToDecimals } from '#shared/math/rounding.ts';
import type { SimSnapshot } from '#shared/sim/snapshot.ts';
import { mayBeReloaded } from './mayBeReloaded.ts';

const G_PEAK_WINDOW_MS = 300;
const TOUCHDOWN_WAIT_MS = 1_000;
/** A contact this soon after lifting off from a landing is a bounce. */
const BOUNCE_MAX_AIRBORNE_MS = 15_000;
/** An aircraft that hangs in the air more slowly than this is a helicopter, or is being loaded or slewed. */
const LEAST_FLYING_KTS = 5;
/** No airport is wider. */
const SAME_FIELD_NM = 5;

export interface Touchdown {
  rateFpm: number;
  /** Null when the contact itself was not seen. */
  gForce: number | null;
}

/** A contact whose figures are still coming in. */
interface Contact {
  at: number;
  place: Position;
  /** The simulator's own measurement, which may arrive a few frames late. */
  freshFpm: number | null;
  /** Null for an aircraft that did not fly down: then only the simulator can tell a landing. */
  fallbackFpm: number | null;
  peakG: number | null;
}

/** Finds the touchdowns in the frames of one leg. A bounced landing is judged by its first contact. */
export class TouchdownFinder {
  #previous: SimSnapshot | null = null;
  /** The frames' time, except that it never runs backwards. */
  #nowMs = 0;
  /** Something was missed since the last unpaused frame. */
  #lostSight = false;
  #isAirborne = false;
  /** Vertical speed of the last airborne frame; null if the aircraft hung there. */
  #airborneFpm: number | null = null;
  #liftOffAt = 0;
  #staleFpm: number | null = null;
  #contact: Contact | null = null;
  #hasLanded: boolean;
  /** The place of the first frame, for a landing made before it. */
  #landedAt: Position | null = null;

  constructor(hasLanded = false) {
    this.#hasLanded = hasLanded;
  }

  /** Answers a touchdown on the frame that settles its figures. */
  observe(frame: SimSnapshot): Touchdown | null {
    const previous = this.#previous ?? frame;
    this.#previous = frame;
    if (this.#hasLanded) this.#landedAt ??= frame;
    const elapsedMs = Math.max(0, frame.timestamp - previous.timestamp);
    this.#nowMs += elapsedMs;
    this.#lostSight ||= mayBeReloaded(previous, frame);
    if (frame.paused) {
      this.#liftOffAt += elapsedMs;
      return null;
    }
    const touchdown = frame.onGround ? this.#onGround(frame) : this.#airborne(frame);
    // A reloaded aircraft may hang above its stand until the scenery is there.
    this.#lostSight &&= !frame.onGround && this.#airborneFpm === null;
    return touchdown;
  }

  /** Settles a contact, if there is one, on the figures seen so far. */
  finishTouchdown(): Touchdown | null {
    if (!this.#contact) return null;
    const { place, freshFpm, fallbackFpm, peakG } = this.#contact;
    this.#contact = null;
    const rateFpm = freshFpm ?? fallbackFpm;
    if (rateFpm === null) return null;
    this.#hasLanded = true;
    this.#landedAt = place;
    return { rateFpm: round(rateFpm), gForce: peakG === null ? null : roundToDecimals(peakG, 2) };
  }

  /** Whether the latest landing was made at another field than the one where the aircraft is now. */
  hasLeftItsLanding(): boolean {
    return this.#previous && this.#landedAt ? wholeNmBetween(this.#previous, this.#landedAt) > SAME_FIELD_NM : false;
  }

  #airborne(frame: SimSnapshot): Touchdown | null {
    if (!this.#isAirborne) this.#liftOffAt = this.#nowMs;
    if (!this.#isAirborne || this.#lostSight) this.#staleFpm = frame.touchdownVerticalSpeedFpm;
    this.#isAirborne = true;
    this.#airborneFpm = frame.groundSpeedKts < LEAST_FLYING_KTS ? null : frame.verticalSpeedFpm;
    return this.finishTouchdown();
  }

  #onGround(frame: SimSnapshot): Touchdown | null {
    if (!this.#isAirborne) return this.#contact && this.#follow(this.#contact, frame);
    this.#isAirborne = false;

    const isBounce = this.#hasLanded && this.#nowMs - this.#liftOffAt < BOUNCE_MAX_AIRBORNE_MS;
    const freshFpm = this.#freshTouchdownFpm(frame);
    if (isBounce || (this.#lostSight && freshFpm === null)) return null;
    const peakG = this.#lostSight ? null : frame.gForce;
    this.#contact = { at: this.#nowMs, place: frame, freshFpm, fallbackFpm: this.#airborneFpm, peakG };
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
