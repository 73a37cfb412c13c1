import { toRad } from '#shared/geo/distance.ts';
import { MPS_TO_FPM } from './datarefs.ts';

const BUFFER_SIZE = 10;
/** Which sample becomes the touchdown rate, counted back from the last one before contact. */
const SAMPLES_BEFORE_CONTACT = 0;
/** A contact after less time in the air than this is a bounce or a hop, not a landing. */
const MIN_AIRBORNE_MS = 15_000;

interface TouchdownSample {
  timestamp: number;
  /** Positive up. */
  localVyMps: number | null;
  pitchDeg: number | null;
  contact: boolean;
  /** X-Plane is paused or replaying. */
  frozen: boolean;
}

/** Reconstructs the touchdown rate, which X-Plane does not publish, and holds it until the next landing as MSFS does. */
export class TouchdownTracker {
  #buffer: number[] = [];
  #airborneSince: number | null = null;
  #held = 0;

  /** Takes a sample in and answers with the held rate in feet per minute. */
  update(sample: TouchdownSample): number {
    if (sample.frozen) return this.#held;
    if (sample.contact) this.#touch(sample.timestamp);
    else this.#fly(sample);
    return this.#held;
  }

  /** Forgets the approach in progress; the held rate survives. */
  reset(): void {
    this.#buffer = [];
    this.#airborneSince = null;
  }

  #fly(sample: TouchdownSample): void {
    this.#airborneSince ??= sample.timestamp;
    const fpm = normalFpm(sample);
    if (fpm !== null) this.#buffer.push(fpm);
    if (this.#buffer.length > BUFFER_SIZE) this.#buffer.shift();
  }

  #touch(now: number): void {
    if (this.#airborneSince === null) return;
    if (now - this.#airborneSince >= MIN_AIRBORNE_MS)
      this.#held = this.#buffer.at(-1 - SAMPLES_BEFORE_CONTACT) ?? this.#held;
    this.reset();
  }
}

function normalFpm({ localVyMps, pitchDeg }: TouchdownSample): number | null {
  return localVyMps === null ? null : localVyMps * Math.cos(toRad(pitchDeg ?? 0)) * MPS_TO_FPM;
}
