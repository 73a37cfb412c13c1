import type { FuelReadings, SimLink } from '#main/career/ports.ts';
import { broadcast } from '#main/platform/broadcast.ts';
import type { Repositories } from '#main/store/repositories.ts';
import { ROLLING_THRESHOLD_KTS } from '#shared/balancing/flightRules.ts';
import type { OccSnapshot } from '#shared/occ/occSnapshot.ts';
import type { SimSnapshot } from '#shared/sim/snapshot.ts';
import { type SimEventSource, SimListener } from '../SimListener.ts';
import type { WeatherClient } from '../weather/WeatherClient.ts';
import { isPressing } from './consoleStatus.ts';
import { deriveOccSnapshot } from './deriveOccSnapshot.ts';
import { liveReadings, storedInputs, weatherStations } from './gatherInputs.ts';
import { LegMemory } from './LegMemory.ts';
import { previewOccSnapshot } from './preview/previewConsole.ts';

const TICK_MS = 20_000;

interface OccNeighbours {
  fuelTracker: FuelReadings;
  startWatcher: { willOpen(frame: SimSnapshot): boolean };
  weather: WeatherClient;
  notifier: { push(source: 'occ', title: string, body: string): void };
}

/** Keeps the operations-centre console current and tells the player of what is new on it. It stores nothing. */
export class OccService extends SimListener {
  readonly #repos: Repositories;
  readonly #neighbours: OccNeighbours;
  #memory = new LegMemory(null);
  #latest: SimSnapshot | null = null;
  #simConnected: boolean;
  #needsManualStart = false;
  #rollingChecked = false;
  #timer: NodeJS.Timeout | undefined;
  /** Raised by every refresh and by `stop`, which overtakes the derivations still waiting for the weather. */
  #generation = 0;
  /** Null until the first refresh of a career, which is silent: what was already open is not news. */
  #lastChangeKey: string | null = null;
  #previewSelection: string[] | null = null;

  constructor(repos: Repositories, sim: SimEventSource & SimLink, neighbours: OccNeighbours) {
    super(sim);
    this.#repos = repos;
    this.#neighbours = neighbours;
    this.#simConnected = sim.getState().status === 'connected';
  }

  override start(): void {
    if (this.#timer) return;
    super.start();
    this.#timer = setInterval(() => this.refreshQuietly(), TICK_MS);
    this.refreshQuietly();
  }

  override stop(): void {
    super.stop();
    clearInterval(this.#timer);
    this.#timer = undefined;
    this.#generation++;
  }

  resetForCareerSwitch(): void {
    this.#memory = new LegMemory(null);
    this.#rollingChecked = false;
    this.#lastChangeKey = null;
    this.refreshQuietly();
  }

  /** Derives the console without pushing or announcing anything. */
  async get(): Promise<OccSnapshot> {
    return this.#compute();
  }

  acknowledge(messageId: string): Promise<OccSnapshot> {
    this.#followStoredLeg().statuses.set(messageId, 'acknowledged');
    return this.#refresh();
  }

  /** For callers that do not wait: an unhandled failure would end the program. */
  refreshQuietly(): void {
    this.#refresh().catch((error) => console.error('[occ] refresh failed:', error));
  }

  /** Shows the chosen sample messages in place of the real ones; null ends the preview. */
  setPreview(sampleIds: string[] | null): Promise<OccSnapshot> {
    this.#previewSelection = sampleIds;
    return this.#refresh();
  }

  previewState(): string[] | null {
    return this.#previewSelection;
  }

  protected override onConnected(): void {
    this.#simConnected = true;
  }

  protected override onDisconnected(): void {
    this.#simConnected = false;
    this.#latest = null;
    this.refreshQuietly();
  }

  protected onFrame(frame: SimSnapshot): void {
    this.#simConnected = true;
    this.#latest = frame;
    const briefed = this.#repos.activeFlight.getHeldLeg()?.status === 'briefing';
    this.#needsManualStart = briefed && !this.#neighbours.startWatcher.willOpen(frame);
    const rolling = this.#needsManualStart && frame.onGround && frame.groundSpeedKts >= ROLLING_THRESHOLD_KTS;
    const startedRolling = rolling && !this.#rollingChecked;
    this.#rollingChecked = rolling;
    // The taxi to the runway can be over within one tick, too late to warn that the leg is not open.
    if (startedRolling) this.refreshQuietly();
  }

  #refresh(): Promise<OccSnapshot> {
    this.#generation++;
    return this.#compute((snapshot) => this.#publish(snapshot));
  }

  /** An overtaken derivation still answers its caller, but stamps nothing and never reaches `whenCurrent`. */
  async #compute(whenCurrent?: (snapshot: OccSnapshot) => void): Promise<OccSnapshot> {
    const generation = this.#generation;
    const memory = this.#followStoredLeg();
    const derived = await this.#deriveReal(memory);
    const current = generation === this.#generation && this.#timer !== undefined;
    if (current) memory.stampArrivals(derived);
    const real = memory.withFirstSeenTimes(derived);
    const snapshot = this.#previewSelection ? previewOccSnapshot(real, Date.now(), this.#previewSelection) : real;
    if (current) whenCurrent?.(snapshot);
    return snapshot;
  }

  async #deriveReal({ statuses }: LegMemory): Promise<OccSnapshot> {
    const stored = storedInputs(this.#repos);
    const weather = stored.flight ? await this.#neighbours.weather.fetchWeather(weatherStations(stored.flight)) : [];
    return deriveOccSnapshot({
      ...stored,
      ...liveReadings(this.#latest, stored),
      weather,
      simConnected: this.#simConnected,
      needsManualStart: this.#needsManualStart,
      fuelOnBoardKg: this.#neighbours.fuelTracker.getLatestFuelKg(),
      statuses,
      now: Date.now(),
    });
  }

  #followStoredLeg(): LegMemory {
    const contractId = this.#repos.activeFlight.getHeldLeg()?.contractId ?? null;
    if (contractId !== this.#memory.contractId) this.#memory = new LegMemory(contractId);
    return this.#memory;
  }

  #publish(snapshot: OccSnapshot): void {
    const primed = this.#lastChangeKey !== null;
    const key = changeKey(snapshot);
    if (key !== this.#lastChangeKey) broadcast('occ:changed');
    this.#lastChangeKey = key;

    const fresh = this.#memory.takeFresh(snapshot.messages);
    if (!primed || fresh.length === 0) return;
    broadcast('occ:message', fresh);
    for (const { title, body } of fresh.filter(isPressing)) this.#neighbours.notifier.push('occ', title, body);
  }
}

/** Leaves out the times, so that a console that merely aged is not pushed again. */
function changeKey({ state, flight, systems, messages }: OccSnapshot): string {
  const shown = messages.map(({ id, severity, title, body, status }) => [id, severity, title, body, status]);
  return JSON.stringify({ state, flight, systems, shown });
}
