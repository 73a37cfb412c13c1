import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { mock } from 'node:test';
import { setImmediate as nextTurn } from 'node:timers/promises';
import { startHost } from '#main/host/startHost.ts';
import { installMemoryShell, type MemoryShell, type MemoryShellOptions } from '#main/platform/memory/MemoryShell.ts';
import { SimManager } from '#main/sim/SimManager.ts';
import { ScriptedProvider } from '#main/sim/testing/ScriptedProvider.ts';
import { closeTestCareer } from '#main/store/testing/testCareer.ts';
import { MINUTE_MS } from '#shared/math/durations.ts';
import { Rng } from '#shared/random/Rng.ts';
import type { SimSnapshot } from '#shared/sim/snapshot.ts';
import type { Trial } from '../Trial.ts';
import { type Call, Rig } from './Rig.ts';

let now = Date.UTC(2026, 2, 14, 9);

interface RigOptions extends Omit<MemoryShellOptions, 'userDataDir'> {
  /** Whether `pass` runs the timers that fire once, too. */
  movesTimeouts?: boolean;
}

/** The whole main process inside this one, with a clock and a chance that repeat from run to run. */
export class MemoryRig extends Rig {
  shell: MemoryShell;
  readonly #options: MemoryShellOptions;
  #simulator = new ScriptedProvider();

  static async start(
    { folder, rng }: Trial,
    { movesTimeouts = false, ...options }: RigOptions = {},
  ): Promise<MemoryRig> {
    takeOverProcess(rng, movesTimeouts);
    const userDataDir = join(folder, 'data');
    mkdirSync(userDataDir);
    const rig = new MemoryRig({ ...options, userDataDir });
    await rig.#launch();
    return rig;
  }

  private constructor(options: MemoryShellOptions & { userDataDir: string }) {
    super(options.userDataDir);
    this.#options = options;
    this.shell = installMemoryShell(options);
  }

  async restart(): Promise<void> {
    this.shell.terminate();
    // A start that failed has closed nothing.
    closeTestCareer();
    this.shell = installMemoryShell(this.#options);
    this.#simulator = new ScriptedProvider();
    await this.#launch();
  }

  async #launch(): Promise<void> {
    // Here the clock is set to let time pass, never to correct it.
    this.shell.uptimeMs = Date.now;
    const services = await startHost(this.shell, () => new SimManager(this.#simulator.managerOptions));
    if (!services) throw new Error(`The program did not start: ${this.shell.errorBoxes[0]?.text}`);
  }

  async send({ channel, args }: Call): Promise<unknown> {
    now += 1;
    this.shell.pushes.length = 0;
    return this.shell.router.answer(channel, args);
  }

  async show(frame: SimSnapshot): Promise<void> {
    if (!this.#simulator.isConnected()) await this.ask('sim:apply-config', { kind: 'simconnect' });
    now = Math.max(now, frame.timestamp);
    this.#simulator.send(frame);
  }

  /** Takes a frame as a provider gave it, leaving the clock alone. */
  hear(frame: SimSnapshot): void {
    this.#simulator.report({ type: 'snapshot', data: frame });
  }

  choose(path: string): void {
    this.shell.pickedPaths.splice(0, Infinity, path);
  }

  /** Moves the clock on. The repeating timers run for the last minute only, as after a night's sleep. */
  async pass(ms: number): Promise<void> {
    now += ms;
    mock.timers.tick(Math.min(ms, MINUTE_MS));
    await nextTurn();
  }
}

function takeOverProcess(rng: Rng, movesTimeouts: boolean): void {
  const chance = new Rng(rng.int(1, 2 ** 31));
  Math.random = () => chance.next() % 1;
  Date.now = () => now;
  mock.timers.enable({ apis: movesTimeouts ? ['setInterval', 'setTimeout'] : ['setInterval'] });
  // The program logs every refusal, and there are thousands.
  for (const level of ['debug', 'log', 'info', 'warn', 'error'] as const) console[level] = () => {};
}
