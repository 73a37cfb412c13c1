/*
 * Turns chance into one request at a time for the program that a rig runs. `next` reads the
 * current pilot, hands it to a randomly picked move and returns the call that the move chose, so
 * the caller decides how the call is sent and judged. Moves come back here for the shared random
 * source, the airport and airline lists read once in `join`, and the archive paths handed out so
 * far. Each draw comes from the trial's generator, so the order of draws is part of what a run
 * does.
 */
import { existsSync } from 'node:fs';
import { join } from 'node:path';
import type { Airline } from '#shared/airlines/airline.ts';
import type { Airport } from '#shared/geo/airport.ts';
import type { CreatePilotInput } from '#shared/pilot/createPilotInput.ts';
import type { Pilot } from '#shared/pilot/pilot.ts';
import type { NonEmpty, Rng } from '#shared/random/Rng.ts';
import { rawFailure } from '../checks/rawFailure.ts';
import { ProgramGoneError } from '../rigs/ProcessRig.ts';
import { type Call, call, type Rig } from '../rigs/Rig.ts';
import type { Trial } from '../Trial.ts';

/** Looks at the career as a screen would, and answers the request to make; none when there is nothing to do. */
export type Move = (player: Player, pilot: Pilot) => Promise<Call | null | undefined>;

/** A player who does anything, in any order. */
export class Player {
  rig: Rig;
  readonly rng: Rng;
  readonly airports: readonly Airport[];
  readonly airlines: readonly Airline[];
  readonly #trial: Trial;
  readonly #archives: string[] = [];

  static async join(rig: Rig, trial: Trial): Promise<Player> {
    return new Player(rig, trial, await rig.ask('airports:list'), await rig.ask('airlines:list'));
  }

  private constructor(rig: Rig, trial: Trial, airports: Airport[], airlines: Airline[]) {
    this.rig = rig;
    this.rng = trial.rng;
    this.airports = airports;
    this.airlines = airlines;
    this.#trial = trial;
  }

  /**
   * Without a pilot the moves are skipped, since they need one to look at. A move that answers
   * nothing becomes a plain read, so the caller gets a call to judge on each turn.
   */
  async next(moves: NonEmpty<Move>): Promise<Call> {
    const pilot = await this.rig.ask('pilot:get');
    if (!pilot) return call('pilot:create', this.newPilot());
    try {
      return (await this.rng.pick(moves)(this, pilot)) ?? call('active-flight:get');
    } catch (failure) {
      // A program that has gone can answer nothing more, so this failure must end the run and not
      // count as a refused move.
      if (failure instanceof ProgramGoneError) throw failure;
      const raw = rawFailure(failure);
      // An ordinary refusal during a move's own reads is dropped here; raw failures and type
      // errors become findings.
      if (raw || failure instanceof TypeError) this.#trial.findings.fault(`a screen shows ${failure}`, raw ?? '');
      return call('active-flight:get');
    }
  }

  chance(odds: number): boolean {
    return this.rng.next() < odds;
  }

  anyIcao(): string {
    return this.rng.pick(this.airports)?.icao ?? '';
  }

  newPilot(): CreatePilotInput {
    const careerPath = this.rng.pick(['zero', 'airline'] as const);
    return {
      name: `Pilot ${this.rng.int(1, 999)}`,
      avatarId: null,
      callsign: null,
      nationality: 'NL',
      homeBaseIcao: this.rng.pick(['EHAM', 'EGLL', 'KJFK']),
      careerPath,
      airlineLicense: careerPath === 'airline' ? this.rng.pick(['A320', 'B738']) : null,
      hangarCodes: [],
      ladderLicenses: [],
    };
  }

  /**
   * The count of earlier paths numbers the name: the first is export-0, the next export-1. The
   * path is remembered before any file exists, which is why `anyArchive` looks on disk before
   * offering one.
   */
  newArchivePath(): string {
    const path = join(this.#trial.folder, `export-${this.#archives.length}.vlcareer`);
    this.#archives.push(path);
    return path;
  }

  anyArchive(): string | undefined {
    return this.rng.pick(this.#archives.filter((path) => existsSync(path)));
  }
}
