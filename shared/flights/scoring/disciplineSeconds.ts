import type { FoqaTotals } from '../activeFlight.ts';

/** A leg's discipline totals under the names that the score and the check-ride standard give them. */
export function disciplineSeconds(foqa: FoqaTotals) {
  return {
    seatbeltSec: foqa.seatbeltViolationSec,
    beaconSec: foqa.beaconViolationSec,
    taxiOverspeedSec: foqa.taxiOverspeedSec,
    apuSec: foqa.apuViolationSec,
    flapsSec: foqa.flapsViolationSec,
  };
}
