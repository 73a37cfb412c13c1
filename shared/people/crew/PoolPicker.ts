import type { Rng } from '#shared/random/Rng.ts';
import type { CrewMember } from '../crewMember.ts';
import type { CrewSeat } from '../portraits.ts';

/** Hands out the members of a standing pool for one flight, each at most once. */
export class PoolPicker {
  readonly #rng: Rng;
  #free: readonly CrewMember[];

  constructor(rng: Rng, pool: readonly CrewMember[]) {
    this.#rng = rng;
    this.#free = pool;
  }

  /** Somebody of that rank if possible, else anybody of the seat; null when the seat has nobody left. */
  take(seat: CrewSeat, rank: string): CrewMember | null {
    const ofSeat = this.#free.filter((member) => member.seat === seat);
    if (ofSeat.length === 0) return null;
    const ofRank = ofSeat.filter((member) => member.rank === rank);
    const chosen = this.#rng.pick(ofRank.length > 0 ? ofRank : ofSeat);
    this.#free = this.#free.filter((member) => member !== chosen);
    return chosen ?? null;
  }
}
