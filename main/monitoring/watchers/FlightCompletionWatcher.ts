/*
 * Follows the simulator's frames and closes the leg in flight by itself once the aircraft is
 * parked where it may end. A frame first brings the watcher's state in line with the stored leg,
 * then records movement, and then counts towards a run of parked frames. When the run is full and
 * the settings allow it, the flight is completed and its events go to the inbox. Movement and
 * count belong to one leg and start afresh with another.
 */
import {
  type CompletionServices,
  completeActiveFlight,
  raiseCompletionEvents,
} from '#main/career/flights/completion/completeFlight.ts';
import { pointFor } from '#main/career/flights/flightGates.ts';
import type { Repositories } from '#main/store/repositories.ts';
import { END_FLIGHT_PROXIMITY_NM } from '#shared/balancing/flightRules.ts';
import type { ActiveFlight, HeldLeg } from '#shared/flights/activeFlight.ts';
import { type ArrivalFix, resolveArrival, usableAlternateIcao } from '#shared/flights/arrival.ts';
import type { SimSnapshot } from '#shared/sim/snapshot.ts';
import { isSameLeg } from '../leg/legState.ts';
import { type SimEventSource, SimListener } from '../SimListener.ts';

const STATIONARY_KTS = 3;
const MOVED_THRESHOLD_KTS = 10;
const REQUIRED_CONSECUTIVE_SAMPLES = 4;

/** Closes the leg in flight when the aircraft, having moved, stands with its engines off at the arrival or alternate. */
export class FlightCompletionWatcher extends SimListener {
  readonly #repos: Repositories;
  readonly #services: CompletionServices;
  #leg: HeldLeg | null = null;
  #hasMoved = false;
  #parkedFrames = 0;
  #failedLeg: HeldLeg | null = null;

  constructor(repos: Repositories, sim: SimEventSource, services: CompletionServices) {
    super(sim);
    this.#repos = repos;
    this.#services = services;
  }

  protected onFrame(frame: SimSnapshot): void {
    // A paused frame returns before the count, so it neither adds to a run nor breaks it.
    if (this.#followStoredLeg()?.status !== 'in_flight' || frame.paused) return;
    if (!frame.onGround || frame.groundSpeedKts >= MOVED_THRESHOLD_KTS) this.#hasMoved = true;

    const stationary = frame.onGround && !frame.enginesRunning && frame.groundSpeedKts < STATIONARY_KTS;
    // Read afresh, because a plan fetched in flight may name another alternate.
    const flight = stationary && this.#hasMoved ? this.#repos.activeFlight.get() : null;
    const landedAt = flight && this.#locate(flight, frame);
    // An `icao` of null means that the aircraft stands at neither airport, which breaks the run. A
    // null `landedAt` means that the arrival is not in the world data, and it passes this test.
    if (!flight || landedAt?.icao === null) {
      this.#parkedFrames = 0;
      return;
    }
    // Runs 1, 2, 3, 0, so the fourth parked frame in a row acts. While completion is not allowed,
    // the check comes round again every four frames, and a setting switched on at the gate still
    // takes effect.
    this.#parkedFrames = (this.#parkedFrames + 1) % REQUIRED_CONSECUTIVE_SAMPLES;
    if (this.#parkedFrames === 0 && this.#mayComplete(flight)) this.#complete(flight, landedAt);
  }

  #followStoredLeg(): HeldLeg | null {
    const { activeFlight } = this.#repos;
    const leg = activeFlight.getHeldLeg();
    if (leg?.status !== 'in_flight' || !isSameLeg(leg, this.#leg)) {
      this.#leg = leg;
      this.#parkedFrames = 0;
      // After a program restart in mid-leg, the stored trail is the proof of movement.
      this.#hasMoved = leg?.status === 'in_flight' && activeFlight.getTrack().length > 0;
    }
    return leg;
  }

  /** Null when the world data lacks the arrival airport: then the aircraft may stand anywhere. */
  #locate(flight: ActiveFlight, frame: SimSnapshot): ArrivalFix | null {
    const arrival = pointFor(this.#repos, flight.arrivalIcao);
    const alternate = pointFor(this.#repos, usableAlternateIcao(flight));
    return arrival && resolveArrival(frame, arrival, alternate, END_FLIGHT_PROXIMITY_NM);
  }

  /**
   * A leg whose completion failed is not tried again here; otherwise the same error would return
   * every four parked frames.
   */
  #mayComplete(leg: HeldLeg): boolean {
    return this.#repos.settings.get('flight.auto_complete') === 'on' && !isSameLeg(leg, this.#failedLeg);
  }

  #complete(flight: ActiveFlight, landedAt: ArrivalFix | null): void {
    try {
      const result = completeActiveFlight(this.#repos, { auto: true, landedAt }, this.#services);
      raiseCompletionEvents(this.#services.inbox, result);
      console.log(
        `[completion] auto-completed ${result.departureIcao} → ${result.arrivalIcao} · paid ${result.payout}`,
      );
    } catch (error) {
      this.#failedLeg = flight;
      console.error('[completion] auto-complete failed, leaving it to the player:', error);
    }
  }
}
