import type { JobTerms } from '#shared/flights/flightContract.ts';
import type { Sector } from './fields.ts';

/** What tells two jobs on one route apart: the type's code or, on the own-aircraft board, the head count. */
type Load = string | number;

const keyOf = (departureIcao: string, arrivalIcao: string, load: Load) => `${departureIcao} ${arrivalIcao} ${load}`;

/** The jobs on a board and in the batch being drawn for it, so that none is posted twice. */
export class PostedJobs {
  readonly #keys = new Set<string>();

  static of<Job extends JobTerms>(board: readonly Job[], loadOf: (job: Job) => Load): PostedJobs {
    const posted = new PostedJobs();
    for (const job of board) posted.#keys.add(keyOf(job.departureIcao, job.arrivalIcao, loadOf(job)));
    return posted;
  }

  add({ origin, arrival }: Sector, load: Load): void {
    this.#keys.add(keyOf(origin.icao, arrival.icao, load));
  }

  /** Copies are ruled out before the draw, so that an origin is given up only when it has nowhere new to go. */
  stillFree(sectors: readonly Sector[], load: Load): Sector[] {
    return sectors.filter(({ origin, arrival }) => !this.#keys.has(keyOf(origin.icao, arrival.icao, load)));
  }
}
