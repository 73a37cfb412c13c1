/*
 * Sends requests through a rig and holds the careers saved on disk after each one against those
 * saved before it. `attempt` sorts the outcome, `judge` adds the comparison, and `judgeStrictly`
 * runs `judge` under a watch for commits. The state read by the last comparison is the baseline of
 * the next, so steps must be judged one after another. A caller that uses `attempt` alone has to
 * call `compare` itself, or the next step is blamed for what this one changed.
 */
import { inspect } from 'node:util';
import { errorMessage } from '#shared/errorMessage.ts';
import type { Findings } from '../Findings.ts';
import { ProgramGoneError } from '../rigs/ProcessRig.ts';
import type { Call, Rig } from '../rigs/Rig.ts';
import { findDamage, hasFileSetAside, readCareers, type SavedCareers, writesDuring } from './careersOnDisk.ts';
import { findLosses, type Step } from './findLosses.ts';
import { rawFailure } from './rawFailure.ts';

interface Verdict extends Step {
  result: unknown;
  /** Empty unless the request was refused. */
  refusal: string;
}

const describe = ({ channel, args }: Call) =>
  `${channel} ${inspect(args, { depth: 3, breakLength: Infinity, maxStringLength: 40 })}`;

/** Follows one data folder from step to step, and reports whatever a step loses. */
export class Referee {
  flightsLogged = 0;
  readonly #dataDir: string;
  readonly #findings: Findings;
  #saved: SavedCareers;

  constructor(dataDir: string, findings: Findings) {
    this.#dataDir = dataDir;
    this.#findings = findings;
    this.#saved = readCareers(dataDir);
  }

  /** Sends a request and checks only the wording of its refusal. */
  async attempt(rig: Rig, call: Call): Promise<Verdict> {
    const { channel } = call;
    try {
      return { channel, outcome: 'answered', result: await rig.send(call), refusal: '' };
    } catch (failure) {
      // Whether the request took effect is unknown here, so this is neither a fault nor a refusal.
      // `judge` turns it into an error; a caller of `attempt` that expects the program to end can
      // carry on.
      if (failure instanceof ProgramGoneError) return { channel, outcome: 'cut short', result: null, refusal: '' };
      const [raw, refusal] = [rawFailure(failure), errorMessage(failure)];
      if (raw) this.#findings.fault(`${channel} shows a raw error (${raw})`, `${refusal} ← ${describe(call)}`);
      return { channel, outcome: 'refused', result: null, refusal };
    }
  }

  async judge(rig: Rig, call: Call): Promise<Verdict> {
    const verdict = await this.attempt(rig, call);
    if (verdict.outcome === 'cut short') throw new Error(`The program ended by itself during ${describe(call)}`);
    this.compare(verdict, `${verdict.refusal} ← ${describe(call)}`);
    return verdict;
  }

  /** As `judge`, and a refusal must have written nothing at all. */
  async judgeStrictly(rig: Rig, call: Call): Promise<Verdict> {
    // `writesDuring` answers only whether something was written, so the verdict leaves by this
    // promise. If `judge` throws, `writesDuring` rejects first and `judged` is never awaited.
    const { promise: judged, resolve } = Promise.withResolvers<Verdict>();
    const wrote = await writesDuring(this.#dataDir, () => this.judge(rig, call).then(resolve));
    const verdict = await judged;
    if (wrote && verdict.outcome === 'refused') {
      this.#findings.fault(`${call.channel} wrote and then refused`, `${verdict.refusal} ← ${describe(call)}`);
    }
    return verdict;
  }

  /** Holds what is saved now against what was saved before the step. */
  compare(step: Step, example: string): void {
    const saved = readCareers(this.#dataDir);
    for (const loss of findLosses(this.#saved, saved, step)) {
      this.#findings.fault(loss, `${step.channel} ${step.outcome}: ${example}`);
    }
    for (const [id, { payouts }] of saved) {
      // Payouts going from 5 to 7 add 2. A fall, as after a reset, adds 0, and so does a career
      // that was not there before, whatever it brings along.
      this.flightsLogged += Math.max(0, payouts - (this.#saved.get(id)?.payouts ?? payouts));
    }
    // The baseline moves on even after a loss, so a row that vanished is reported for one step and
    // not for those that follow.
    this.#saved = saved;
  }

  checkFiles(occasion: string): void {
    for (const damage of findDamage(this.#dataDir)) this.#findings.fault(damage, occasion);
    if (hasFileSetAside(this.#dataDir)) this.#findings.fault('a file was set aside as corrupt', occasion);
  }
}
