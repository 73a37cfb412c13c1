import { expect, onTestFinished, vi } from 'vitest';
import { sampleSnapshot } from '#main/sim/testing/sampleSnapshot.ts';
import { closeTestCareer, openTestCareer } from '#main/store/testing/testCareer.ts';
import type { Airline } from '#shared/airlines/airline.ts';
import type { Transaction } from '#shared/finance/transaction.ts';
import type { ActiveFlight, FoqaTotals, WarningTotals } from '#shared/flights/activeFlight.ts';
import type { FlightCompletionResult } from '#shared/flights/flightEndings.ts';
import type { TrackTuple } from '#shared/flights/track.ts';
import type { Airport } from '#shared/geo/airport.ts';
import { MINUTE_MS } from '#shared/math/durations.ts';
import type { CreatePilotInput } from '#shared/pilot/createPilotInput.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import { INITIAL_SIM_STATE } from '#shared/sim/simState.ts';
import type { SimSnapshot } from '#shared/sim/snapshot.ts';
import { registerScheduleIpc } from '../airlines/scheduleIpc.ts';
import { registerContractsIpc } from '../boards/contractsIpc.ts';
import { registerCrewIpc } from '../crew/crewIpc.ts';
import { registerActiveFlightIpc } from '../flights/activeFlightIpc.ts';
import { registerLogbookIpc } from '../logbook/logbookIpc.ts';
import { registerAircraftShopIpc } from '../market/aircraftShopIpc.ts';
import { requirePilot } from '../pilot/currentPilot.ts';
import { registerPilotIpc } from '../pilot/pilotIpc.ts';
import type { CareerInbox } from '../ports.ts';
import { registerLicensesIpc } from '../ratings/licensesIpc.ts';
import { registerRoutesIpc, registerWorldIpc } from '../world/worldIpc.ts';
import { seedRandom } from './seedRandom.ts';

/**
 * Months count from 0 in Date.UTC, so the 2 means March. The clock stays at this moment until a
 * test or land moves it.
 */
export const CAREER_START = Date.UTC(2026, 2, 14, 9);

/**
 * The defaults for createPilot, which lets a test name just the fields it cares about.
 */
export const NEW_PILOT: CreatePilotInput = {
  name: 'Ada Marsh',
  avatarId: null,
  callsign: null,
  nationality: 'NL',
  homeBaseIcao: 'EHAM',
  careerPath: 'zero',
  airlineLicense: null,
  hangarCodes: [],
  ladderLicenses: [],
};

interface Flying {
  minutes?: number;
  /** Null: no touchdown was recorded. */
  touchdown?: { fpm: number; gForce: number } | null;
  /** The flight's arrival by default. */
  landAt?: string;
}

/** The career engine's channels over a real career file, with a stopped clock, seeded luck and stand-in neighbours. */
export class CareerHarness {
  /**
   * Must stay the first field, because initialisers run in order and the next three read from it.
   * They also run before the constructor's body, so the career is opened while the clock is still
   * the real one.
   */
  readonly #career = openTestCareer();
  readonly shell = this.#career.shell;
  readonly repos = this.#career.repos;
  readonly request = this.shell.request;

  /** What the neighbouring services were told, in order. */
  readonly told: string[] = [];

  /** The simulator's latest frame; the link is down while there is none. */
  snapshot: SimSnapshot | null = null;
  fuelKg: number | null = null;
  /**
   * Tests change the numbers inside; the object itself stays, because the warning tracker below
   * returns this same one.
   */
  readonly warnings: WarningTotals = { overspeedSec: 0, stallSec: 0 };
  readonly foqa: FoqaTotals = {
    seatbeltViolationSec: 0,
    beaconViolationSec: 0,
    taxiOverspeedSec: 0,
    apuViolationSec: 0,
    flapsViolationSec: 0,
  };

  constructor() {
    // Fakes Date alone, so timers keep working and awaited requests can finish.
    vi.useFakeTimers({ toFake: ['Date'], now: CAREER_START });
    seedRandom();
    // Registers the clean-up with the running test, so a harness has to be created within a test
    // or its beforeEach.
    onTestFinished(() => {
      closeTestCareer();
      vi.useRealTimers();
      vi.restoreAllMocks();
    });
    this.#registerChannels();
  }

  createPilot(input: Partial<CreatePilotInput> = {}): Promise<Pilot> {
    return this.request('pilot:create', { ...NEW_PILOT, ...input });
  }

  /**
   * Reads the stored pilot at each access. A test that compares with an earlier balance must keep
   * that number first.
   */
  get pilot(): Pilot {
    return requirePilot(this.repos);
  }

  /** Oldest row first. */
  get ledger(): Transaction[] {
    // The repository's list is turned round, which puts the newest row last, where tests read it
    // with at(-1).
    return this.repos.transactions.listForPilot(this.pilot.id, null, null).reverse();
  }

  /**
   * Adds up the rows from 0, so the opening money has to be a row as well. Rows of 25,000 and
   * -12,000 must carry balances of 25,000 and 13,000, and the pilot must end with 13,000.
   */
  expectLedgerToBalance(): void {
    let balance = 0;
    for (const { amount, balanceAfter } of this.ledger) {
      balance += amount;
      expect(balanceAfter).toBe(balance);
    }
    expect(this.pilot.money).toBe(balance);
  }

  airport(icao: string): Airport {
    // A wrong code fails here with its name, not later with an undefined position.
    const airport = this.repos.airports.findByIcao(icao);
    if (!airport) throw new Error(`The world data has no ${icao}.`);
    return airport;
  }

  airline(icao: string): Airline {
    const airline = this.repos.airlines.listAll().find((candidate) => candidate.icao === icao);
    if (!airline) throw new Error(`The world data has no ${icao}.`);
    return airline;
  }

  /** Stands the simulator's aircraft still at an airport. */
  park(icao: string, frame: Partial<SimSnapshot> = {}): void {
    const { latitude, longitude } = this.airport(icao);
    // The given frame comes last, so a test can override the position or the standstill.
    this.snapshot = sampleSnapshot({ latitude, longitude, onGround: true, groundSpeedKts: 0, ...frame });
  }

  /** Starts the accepted flight at its departure. */
  takeOff(): Promise<ActiveFlight> {
    // Parking comes first, because it sets the snapshot that makes the simulator count as
    // connected when the start is requested.
    this.park(this.#flight().departureIcao);
    return this.request('active-flight:start');
  }

  /** Leaves the started flight parked, with what the per-leg services would have stored on the way. */
  land({ minutes = 60, touchdown = { fpm: -150, gForce: 1.05 }, landAt }: Flying = {}): void {
    // The default touchdown applies when none is given, whereas an explicit null skips the landing
    // record altogether.
    const { departureIcao, arrivalIcao } = this.#flight();
    // Must be taken before the clock moves, because the track point carries the current time. The
    // two points then lie the given minutes apart.
    const offBlocks = this.#trackPointAt(departureIcao);
    vi.setSystemTime(Date.now() + minutes * MINUTE_MS);
    // The diversion airport replaces the arrival both here and in the parked position, so the
    // track and the snapshot agree.
    this.repos.activeFlight.setTrack([offBlocks, this.#trackPointAt(landAt ?? arrivalIcao)]);
    if (touchdown) this.repos.activeFlight.setLanding(touchdown.fpm, touchdown.gForce);
    this.park(landAt ?? arrivalIcao);
  }

  /** Flies the accepted flight from gate to gate and closes it. */
  async fly(flying?: Flying): Promise<FlightCompletionResult> {
    // The start has to finish before land moves the clock, or the flight would begin at its
    // arrival time.
    await this.takeOff();
    this.land(flying);
    return this.request('active-flight:complete');
  }

  #flight(): ActiveFlight {
    const flight = this.repos.activeFlight.get();
    if (!flight) throw new Error('No flight has been accepted.');
    return flight;
  }

  #trackPointAt(icao: string): TrackTuple {
    const { latitude, longitude } = this.airport(icao);
    // Time and position are real; the other readings are left at 0.
    return [Date.now(), latitude, longitude, 0, 0, 0, 0, 0];
  }

  #registerChannels(): void {
    const { repos } = this;
    // Makes a callback that ignores its arguments and notes its name, so tests can check which
    // notices came and in what order.
    const tell = (what: string) => () => void this.told.push(what);
    const inbox: CareerInbox = {
      // Notes the event itself, so game events such as 'licenseEarned' stand in the same list as
      // the named notices.
      onGameEvent: (event) => void this.told.push(event),
      onFlightAccepted: tell('flightAccepted'),
      onSimBriefFiled: tell('simBriefFiled'),
      // Has to answer with a value, so it returns one that shows the outcome and notes nothing.
      onAirlineApplication: (_airlineId, outcome) => `mail-${outcome}`,
      onCheckrideAccepted: tell('checkrideAccepted'),
      onAircraftBought: tell('aircraftBought'),
      onAircraftSold: tell('aircraftSold'),
      deliverCrewMail: () => {},
      // Reports no cooldown, so crew mail is never held back for that reason in tests.
      withinCrewMailCooldown: () => false,
    };

    registerActiveFlightIpc(repos, {
      sim: {
        // The state and the snapshot are read at the moment of the call, so a test can drop the
        // link at any time by setting the snapshot to null.
        getState: () => ({ ...INITIAL_SIM_STATE, status: this.snapshot ? 'connected' : 'disconnected' }),
        getLatestSnapshot: () => this.snapshot,
      },
      trackRecorder: { flush: () => {} },
      landingDetector: { flush: () => {} },
      fuelTracker: { getLatestFuelKg: () => this.fuelKg },
      warningTracker: { getTotals: () => this.warnings },
      foqaTracker: { getTotals: () => this.foqa },
      legStateHolders: [{ resetForRestart: tell('resetForRestart') }],
      inbox,
    });
    // The channels that send notices get the same inbox as the flights, so all of them add to one
    // list in the order they happen.
    registerPilotIpc(repos, inbox);
    registerScheduleIpc(repos, inbox);
    registerWorldIpc(repos);
    registerRoutesIpc(repos);
    registerLogbookIpc(repos);
    registerContractsIpc(repos);
    registerCrewIpc(repos);
    registerAircraftShopIpc(repos, inbox);
    registerLicensesIpc(repos, inbox);
  }
}
