import { type ActiveFlight, type FoqaTotals, NO_VIOLATIONS } from '#shared/flights/activeFlight.ts';
import { DisciplineTally } from './DisciplineTally.ts';
import { SecondsTracker } from './SecondsTracker.ts';

/** Counts the raw seconds of poor airmanship in flight; the allowances belong to the scoring. */
export class FoqaTracker extends SecondsTracker<DisciplineTally> {
  /** For completion. A check that is off by now counts nothing, although the store keeps its seconds. */
  getTotals(): FoqaTotals {
    return this.currentTally()?.close() ?? NO_VIOLATIONS;
  }

  protected tallyFor(flight: ActiveFlight): DisciplineTally {
    return new DisciplineTally(this.repos, flight);
  }
}
