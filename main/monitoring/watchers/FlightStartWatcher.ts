/*
 * Moves a held leg from 'briefing' to 'in_flight' once the simulator's frames show a departure.
 * Each frame first goes through `#followBriefedLeg`, which clears the counters when another leg is
 * held, and then through the arrival check and the count of rolling frames. When the count is full
 * and the setting is on, `#open` stores the status and tells the windows. `willOpen` reads the
 * airport that `onFrame` has looked up, so the frame must have been heard here first.
 */
import { broadcast } from '#main/platform/broadcast.ts';
import type { Repositories } from '#main/store/repositories.ts';
import { ROLLING_THRESHOLD_KTS, TAXI_SPEED_LIMIT_KTS } from '#shared/balancing/flightRules.ts';
import type { ActiveFlight } from '#shared/flights/activeFlight.ts';
import { isRollingAtDeparture } from '#shared/flights/departure.ts';
import type { Airport } from '#shared/geo/airport.ts';
import type { SimSnapshot } from '#shared/sim/snapshot.ts';
import { isSameLeg } from '../leg/legState.ts';
import { type SimEventSource, SimListener } from '../SimListener.ts';

const REQUIRED_CONSECUTIVE_SAMPLES = 3;

/** Opens a briefed leg when the aircraft rolls under its own power at the departure airport. */
export class FlightStartWatcher extends SimListener {
  readonly #repos: Repositories;
  #briefed: ActiveFlight | null = null;
  #departure: Airport | null = null;
  #rollingFrames = 0;
  /** From another flight, on which the job was taken. It ends where the aircraft first stands still. */
  #isArriving = false;
  #hasFailed = false;

  constructor(repos: Repositories, sim: SimEventSource) {
    super(sim);
    this.#repos = repos;
  }

  /** Whether the watcher will open the briefed leg by itself, given a frame that it has heard. */
  willOpen(frame: SimSnapshot): boolean {
    return !this.#hasFailed && isRollingAtDeparture(frame, this.#departure) && this.#isSwitchedOn();
  }

  protected onFrame(frame: SimSnapshot): void {
    const flight = this.#followBriefedLeg();
    // A paused frame leaves before the count is touched, so it neither adds to a run nor breaks
    // it.
    if (!flight || frame.paused) return;
    // Between the two speeds the flag keeps its value, so the roll-out after a landing does not
    // count as a departure.
    if (!frame.onGround && frame.groundSpeedKts > TAXI_SPEED_LIMIT_KTS) this.#isArriving = true;
    else if (frame.groundSpeedKts < ROLLING_THRESHOLD_KTS) this.#isArriving = false;
    const departing = !this.#isArriving && isRollingAtDeparture(frame, this.#departure);
    this.#rollingFrames = departing ? this.#rollingFrames + 1 : 0;
    // The count goes on while the setting is off, so after nine rolling frames the first one after
    // switching on opens the leg.
    if (this.#rollingFrames < REQUIRED_CONSECUTIVE_SAMPLES || !this.#isSwitchedOn()) return;
    this.#rollingFrames = 0;
    this.#open(flight);
  }

  #followBriefedLeg(): ActiveFlight | null {
    const { activeFlight, airports } = this.#repos;
    const leg = activeFlight.getHeldLeg();
    if (leg?.status !== 'briefing') {
      this.#briefed = null;
    } else if (!isSameLeg(leg, this.#briefed)) {
      // The full flight is read just when the leg changes, as this runs for every frame.
      this.#briefed = activeFlight.get();
      this.#departure = this.#briefed && airports.findByIcao(this.#briefed.departureIcao);
      this.#rollingFrames = 0;
      this.#isArriving = false;
      this.#hasFailed = false;
    }
    return this.#briefed;
  }

  #isSwitchedOn(): boolean {
    return this.#repos.settings.get('flight.auto_start') === 'on';
  }

  #open({ callsign, departureIcao, arrivalIcao }: ActiveFlight): void {
    try {
      this.#repos.activeFlight.setStatus('in_flight');
      console.log(`[start] ${callsign} is rolling, ${departureIcao} → ${arrivalIcao} opened`);
      broadcast('active-flight:changed');
    } catch (error) {
      this.#hasFailed = true;
      console.error('[start] auto-start failed:', error);
    }
  }
}
