import type { ActiveFlight, WarningTotals } from '#shared/flights/activeFlight.ts';
import { SecondsTracker, type Tally } from './SecondsTracker.ts';

interface WarningTally extends Tally {
  readonly totals: WarningTotals;
}

/** Counts the seconds for which the overspeed and stall warnings sound in flight. */
export class WarningTracker extends SecondsTracker<WarningTally> {
  /** Unrounded, and written to the store first. */
  getTotals(): WarningTotals {
    const tally = this.currentTally();
    tally?.store();
    return { overspeedSec: 0, stallSec: 0, ...tally?.totals };
  }

  protected tallyFor({ overspeedSec, stallSec }: ActiveFlight): WarningTally {
    const totals = { overspeedSec, stallSec };
    // Read once: switching the check in the middle of a leg does not change that leg.
    const checked = this.repos.settings.get('foqa.check_warnings') !== 'off';
    return {
      totals,
      count({ overspeedWarning, stallWarning }, seconds) {
        if (!checked || seconds === 0) return false;
        if (overspeedWarning) totals.overspeedSec += seconds;
        if (stallWarning) totals.stallSec += seconds;
        return overspeedWarning || stallWarning;
      },
      store: () => this.repos.activeFlight.setWarningSeconds(totals.overspeedSec, totals.stallSec),
    };
  }
}
