/*
 * Counts, in seconds, how long a flight breaks each discipline rule, and keeps those totals with
 * the active flight. The counters start from the totals stored on the flight, so a leg picked up
 * again carries on where it stood. `count` takes each frame with the seconds it stands for and
 * tells whether a total grew, `store` writes the totals, and `close` settles them at the end. The
 * settings decide which rules count; they are cached between frames and read afresh at the close.
 */
import type { Repositories } from '#main/store/repositories.ts';
import type { ActiveFlight, FoqaTotals } from '#shared/flights/activeFlight.ts';
import { aircraftHasSeatbeltSign, flapsBeyondRestriction } from '#shared/flights/restrictions.ts';
import { isWaiting } from '#shared/math/isWaiting.ts';
import type { FlightPhase } from '#shared/sim/flightPhase.ts';
import type { SimSnapshot } from '#shared/sim/snapshot.ts';
import { FastTaxi, ReportedSwitch } from './heldSeconds.ts';
import type { Tally } from './SecondsTracker.ts';

const SEATBELT_REQUIRED_PHASES: ReadonlySet<FlightPhase> = new Set(['taxi', 'takeoff', 'approach', 'landing']);
/**
 * Frames can come many times a second, so a changed setting may take up to this long to have an
 * effect.
 */
const SETTINGS_REFRESH_MS = 1_000;

/**
 * A check is off only when its setting is exactly 'off'; a missing or other value leaves it on.
 */
function readChecks({ settings }: Repositories) {
  return {
    readAt: Date.now(),
    seatbelt: settings.get('foqa.check_seatbelt') !== 'off',
    beacon: settings.get('foqa.check_beacon') !== 'off',
    taxi: settings.get('foqa.check_taxi') !== 'off',
    restrictions: settings.get('foqa.check_restrictions') !== 'off',
  };
}

/** The five flight-discipline counters of one leg. */
export class DisciplineTally implements Tally {
  readonly #repos: Repositories;
  readonly #flight: ActiveFlight;
  readonly #hasSeatbeltSign: boolean;
  readonly #seatbelt: ReportedSwitch;
  readonly #beacon: ReportedSwitch;
  readonly #taxi: FastTaxi;
  #apuSec: number;
  #flapsSec: number;
  #checks: ReturnType<typeof readChecks>;

  constructor(repos: Repositories, flight: ActiveFlight) {
    const aircraft = repos.aircraft.findByCode(flight.aircraftCode);
    this.#repos = repos;
    this.#flight = flight;
    // An aircraft that is not in the data is treated as having the sign.
    this.#hasSeatbeltSign = aircraft === null || aircraftHasSeatbeltSign(aircraft);
    this.#seatbelt = new ReportedSwitch(flight.seatbeltViolationSec);
    this.#beacon = new ReportedSwitch(flight.beaconViolationSec);
    // A stored landing rate means that the touchdown has already happened, which the taxi counter
    // must know when it resumes after landing.
    this.#taxi = new FastTaxi(flight.taxiOverspeedSec, flight.landingRateFpm !== null);
    this.#apuSec = flight.apuViolationSec;
    this.#flapsSec = flight.flapsViolationSec;
    this.#checks = readChecks(repos);
  }

  count(frame: SimSnapshot, seconds: number): boolean {
    if (!isWaiting(this.#checks.readAt, SETTINGS_REFRESH_MS, Date.now())) this.#checks = readChecks(this.#repos);
    // Comes before the return for 0 seconds, so a touchdown is noticed even in a frame that adds
    // no time.
    this.#taxi.watchForTouchdown(frame);
    if (seconds === 0) return false;

    const { seatbelt, beacon, taxi, restrictions } = this.#checks;
    const sumBefore = this.#sum();
    const signRequired = this.#hasSeatbeltSign && SEATBELT_REQUIRED_PHASES.has(frame.phase);
    // The switch is told of each timed frame, even when the sign is not required. The second
    // argument decides whether the frame counts.
    this.#seatbelt.count(frame.seatbeltSign, seatbelt && signRequired, seconds);
    this.#beacon.count(frame.beaconLight, beacon && frame.enginesRunning, seconds);
    if (taxi) this.#taxi.count(frame, seconds);
    if (restrictions && this.#breaksApuRestriction(frame)) this.#apuSec += seconds;
    if (restrictions && this.#breaksFlapsRestriction(frame)) this.#flapsSec += seconds;
    // Compares the sums, so one answer covers all five counters: 12 seconds before and 14 after
    // gives true.
    return this.#sum() > sumBefore;
  }

  store(): void {
    this.#repos.activeFlight.setFoqaSeconds({
      seatbeltViolationSec: this.#seatbelt.totalSec,
      beaconViolationSec: this.#beacon.totalSec,
      taxiOverspeedSec: this.#taxi.totalSec,
      apuViolationSec: this.#apuSec,
      flapsViolationSec: this.#flapsSec,
    });
  }

  /** Stores the final totals and answers those whose check is on. */
  close(): FoqaTotals {
    // Has to precede `store`, so that what the taxi counter commits is in both the stored and the
    // returned totals.
    this.#taxi.commit();
    this.store();
    // Bypasses the cache, so a check switched off just before the end is respected. The stored
    // totals keep the seconds counted either way; only the answer shows 0 for a check that is off.
    const { seatbelt, beacon, taxi, restrictions } = readChecks(this.#repos);
    return {
      seatbeltViolationSec: seatbelt ? this.#seatbelt.totalSec : 0,
      beaconViolationSec: beacon ? this.#beacon.totalSec : 0,
      taxiOverspeedSec: taxi ? this.#taxi.totalSec : 0,
      apuViolationSec: restrictions ? this.#apuSec : 0,
      flapsViolationSec: restrictions ? this.#flapsSec : 0,
    };
  }

  /** An examiner allows the APU on the ground; a company does not allow it at all. */
  #breaksApuRestriction({ apuRunning, onGround }: SimSnapshot): boolean {
    const { apuRestricted, checkrideGroupKey } = this.#flight;
    // With a restriction and the APU running on the ground, a checkride gives false and a company
    // flight true. In the air both give true.
    return apuRestricted && apuRunning && (checkrideGroupKey === null || !onGround);
  }

  #breaksFlapsRestriction({ flapsPosition, flapsHandlePositions: handlePositions }: SimSnapshot): boolean {
    const { flapsRestricted, flapsMaxIndex } = this.#flight;
    return flapsRestricted && flapsBeyondRestriction({ flapsPosition, handlePositions, flapsMaxIndex });
  }

  #sum(): number {
    return this.#seatbelt.totalSec + this.#beacon.totalSec + this.#taxi.totalSec + this.#apuSec + this.#flapsSec;
  }
}
