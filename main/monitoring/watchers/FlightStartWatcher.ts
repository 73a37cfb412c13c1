import type { PowerSave } from '#main/career/ports.ts';
import { broadcast } from '#main/platform/broadcast.ts';
import type { Repositories } from '#main/store/repositories.ts';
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
  readonly #powerSave: PowerSave;
  #briefed: ActiveFlight | null = null;
  #departure: Airport | null = null;
  #rollingFrames = 0;
  #hasFailed = false;

  constructor(repos: Repositories, sim: SimEventSource, powerSave: PowerSave) {
    super(sim);
    this.#repos = repos;
    this.#powerSave = powerSave;
  }

  /** Whether more frames like this one, which the watcher has heard, will open the briefed leg. */
  willOpen(frame: SimSnapshot): boolean {
    return !this.#hasFailed && isRollingAtDeparture(frame, this.#departure) && this.#isSwitchedOn();
  }

  protected onFrame(frame: SimSnapshot): void {
    const flight = this.#followBriefedLeg();
    if (!flight || frame.paused) return;
    this.#rollingFrames = isRollingAtDeparture(frame, this.#departure) ? this.#rollingFrames + 1 : 0;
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
      this.#briefed = activeFlight.get();
      this.#departure = this.#briefed && airports.findByIcao(this.#briefed.departureIcao);
      this.#rollingFrames = 0;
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
      this.#powerSave.sync();
      broadcast('active-flight:changed');
    } catch (error) {
      this.#hasFailed = true;
      console.error('[start] auto-start failed:', error);
    }
  }
}
