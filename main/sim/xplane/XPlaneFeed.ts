/*
 * Opens one connection, stores the latest value of each subscribed dataref by name and builds
 * frames from the whole store, not from single updates. Updates carry numeric ids, which `#byId`
 * turns into names. The store then passes through the checks for a new aircraft, a reload and a
 * jump, the touchdown tracker and the frame reader, in that order. A new aircraft may also bring a
 * profile, whose extra datarefs are subscribed in the background. Once the handlers are detached,
 * neither frames nor a close reason get out.
 */
import { greatCircleNm } from '#shared/geo/distance.ts';
import { HOUR_MS } from '#shared/math/durations.ts';
import { isMeaningfulSnapshot, type SimSnapshot } from '#shared/sim/snapshot.ts';
import { roundSnapshot } from '../roundSnapshot.ts';
import { DR, REQUIRED_DATAREFS, STANDARD_DATAREFS } from './datarefs.ts';
import { type DatarefValue, num, text } from './datarefValues.ts';
import { profileDatarefs, profileFor, type XPlaneProfile } from './profiles.ts';
import { readGearContact, readPaused, readXPlaneFrame } from './readXPlaneFrame.ts';
import { TouchdownTracker } from './TouchdownTracker.ts';
import { XPlaneApiError } from './XPlaneApiError.ts';
import { type ResolvedDataref, type XPlaneApiOptions, type XPlaneProbeResult, XPlaneWebApi } from './XPlaneWebApi.ts';

const REPEAT_WHEN_QUIET_MS = 500;
/** Three times the speed of sound: anything faster was moved, not flown. */
const TELEPORT_KNOTS = 3 * 661;

interface XPlaneFeedHandlers {
  onSnapshot(frame: SimSnapshot): void;
  /** Called at most once, and never after `close`. */
  onClose(reason: string): void;
}

/** One connection's worth of X-Plane state, turned into frames. */
export class XPlaneFeed {
  readonly #api: XPlaneWebApi;
  readonly #byId = new Map<number, string>();
  readonly #subscribed = new Set<string>();
  readonly #values = new Map<string, DatarefValue>();
  readonly #touchdown = new TouchdownTracker();
  #handlers: XPlaneFeedHandlers | null = null;
  #profile: XPlaneProfile | null = null;
  #aircraftKey = '';
  /**
   * Kept between updates because the quiet timer emits frames without giving the tracker a new
   * sample.
   */
  #heldTouchdown = 0;
  #lastFlightTime: number | null = null;
  #lastPosition: { lat: number; lon: number; at: number } | null = null;
  #quietTimer: NodeJS.Timeout | undefined;
  #lastEmitAt = 0;

  constructor(options: XPlaneApiOptions) {
    this.#api = new XPlaneWebApi(options);
  }

  async open(handlers: XPlaneFeedHandlers): Promise<XPlaneProbeResult> {
    const probe = await this.#api.probe();
    // The main menu knows no names. Asked apart, so that a flight loading meanwhile leaves no gaps in the full lookup.
    if ((await this.#api.resolve(REQUIRED_DATAREFS)).size === 0) throw XPlaneApiError.noFlight();
    const found = await this.#api.resolve(STANDARD_DATAREFS);
    // Only a required name stops the opening. Other standard names may be absent and are simply
    // not subscribed.
    const lacking = REQUIRED_DATAREFS.find((name) => !found.has(name));
    if (lacking) throw new XPlaneApiError('too-old', `X-Plane does not offer ${lacking}. Update X-Plane 12.`);
    // Set before the socket opens, since values or a close can arrive while the subscription is
    // still awaited.
    this.#handlers = handlers;
    await this.#api.connect({
      onValues: (changed) => this.#onValues(changed),
      onClose: (reason) => this.#ended(reason),
    });
    await this.#subscribe([...found.values()]);
    this.#quietTimer = setInterval(() => this.#repeatIfQuiet(), REPEAT_WHEN_QUIET_MS);
    return probe;
  }

  close(): void {
    // Detached first, so that a close reported by the socket as a result of this call finds no
    // handler.
    this.#detach();
    this.#api.close();
  }

  #ended(reason: string): void {
    this.#detach()?.onClose(reason);
  }

  /**
   * Hands the handlers out once; a second call gets `null`, which is what limits `onClose` to a
   * single call.
   */
  #detach(): XPlaneFeedHandlers | null {
    const handlers = this.#handlers;
    clearInterval(this.#quietTimer);
    this.#handlers = null;
    return handlers;
  }

  // A name counts only once X-Plane has agreed to send it; until then its switch would read "off" and cost score.
  async #subscribe(datarefs: ResolvedDataref[]): Promise<void> {
    // The ids are mapped before the request goes out, so that the first values can be named as
    // soon as they arrive.
    for (const { id, name } of datarefs) this.#byId.set(id, name);
    await this.#api.subscribe(datarefs.map(({ id }) => id));
    for (const { name } of datarefs) this.#subscribed.add(name);
  }

  #onValues(changed: ReadonlyMap<number, DatarefValue>): void {
    for (const [id, value] of changed) {
      const name = this.#byId.get(id);
      if (name) this.#values.set(name, value);
    }
    const now = Date.now();
    // The three checks run before the tracker because each can discard the approach in progress:
    // ground contact that arrives together with a jump must not count as a landing. The first also
    // picks the profile that the contact reading uses.
    this.#noticeAircraft();
    this.#noticeReload();
    this.#noticeJumps(now);
    this.#heldTouchdown = this.#touchdown.update({
      timestamp: now,
      localVyMps: num(this.#values, DR.localVy),
      pitchDeg: num(this.#values, DR.pitch),
      contact: readGearContact(this.#values, this.#profile),
      frozen: readPaused(this.#values),
    });
    this.#emit(now);
  }

  #noticeAircraft(): void {
    const relativePath = text(this.#values, DR.relativePath);
    const uiName = text(this.#values, DR.uiName);
    const key = `${relativePath}|${uiName}`;
    if (key === this.#aircraftKey) return;
    this.#aircraftKey = key;
    this.#touchdown.reset();
    this.#profile = profileFor(relativePath, uiName);
    // Not awaited, so frames keep flowing meanwhile, with the profile's names listed as missing
    // until they are subscribed.
    if (this.#profile) void this.#subscribeProfile(this.#profile);
  }

  async #subscribeProfile(profile: XPlaneProfile): Promise<void> {
    try {
      const found = await this.#api.resolve(this.#missingProfileDatarefs());
      await this.#subscribe([...found.values()]);
    } catch (error) {
      console.warn(`[xplane] profile ${profile.id} datarefs unavailable:`, error);
    }
  }

  #missingProfileDatarefs(): string[] {
    return this.#profile ? profileDatarefs(this.#profile).filter((name) => !this.#subscribed.has(name)) : [];
  }

  #noticeReload(): void {
    const flightTime = num(this.#values, DR.flightTime);
    if (flightTime === null) return;
    // Flight time that runs backwards, say from 600 to 0, means another flight was started.
    if (this.#lastFlightTime !== null && flightTime < this.#lastFlightTime) this.#touchdown.reset();
    this.#lastFlightTime = flightTime;
  }

  #noticeJumps(now: number): void {
    const lat = num(this.#values, DR.latitude);
    const lon = num(this.#values, DR.longitude);
    if (lat === null || lon === null) return;
    const previous = this.#lastPosition;
    this.#lastPosition = { lat, lon, at: now };
    // With no time elapsed, any movement would divide to an infinite speed.
    if (!previous || now <= previous.at) return;
    // In whole miles: an update that was held up comes within a millisecond of the next, which would look like a jump.
    const movedNm = greatCircleNm(previous.lat, previous.lon, lat, lon);
    // One mile in one second is 3600 knots, over the limit of 1983; the same mile in two seconds
    // is 1800 and passes.
    const knots = movedNm / ((now - previous.at) / HOUR_MS);
    if (knots > TELEPORT_KNOTS) this.#touchdown.reset();
  }

  // X-Plane sends only what changes, so a parked or paused aircraft would otherwise fall silent.
  #repeatIfQuiet(): void {
    const now = Date.now();
    // Updates do not restart the timer. A frame sent 200 ms before a tick is repeated only at the
    // following tick, 700 ms after it was sent.
    if (now - this.#lastEmitAt >= REPEAT_WHEN_QUIET_MS) this.#emit(now);
  }

  #emit(now: number): void {
    const frame = readXPlaneFrame({
      values: this.#values,
      profile: this.#profile,
      missing: new Set(this.#missingProfileDatarefs()),
      touchdownVerticalSpeedFpm: this.#heldTouchdown,
      timestamp: now,
    });
    // A rejected frame leaves `#lastEmitAt` alone, so the next tick tries again.
    if (!frame || !isMeaningfulSnapshot(frame)) return;
    this.#lastEmitAt = now;
    this.#handlers?.onSnapshot(roundSnapshot(frame));
  }
}
