import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { ROOT } from '#tools/build/paths.ts';
import manifest from '../../../package.json' with { type: 'json' };

const [, ...START_ARGUMENTS] = manifest.scripts.start.split(' ');

const WINDOW_PROBE = `--import=${new URL('../probes/windowProbe.mjs', import.meta.url)}`;

interface Options {
  /** Lets it start as for its window. The launch address then comes at the moment that it would start the browser. */
  window?: boolean;
  env?: Record<string, string>;
}

/** The built program as `npm start` runs it. The browser is left to the caller. */
export class BuiltProgram {
  readonly process: ChildProcess;
  readonly launchAddress: Promise<string>;
  /** Everything it has printed. */
  output = '';

  constructor(userDataDir: string, { window, env }: Options = {}) {
    const args = window ? [WINDOW_PROBE, ...START_ARGUMENTS] : [...START_ARGUMENTS, '--no-window'];
    this.process = spawn(process.execPath, [...args, '--user-data', userDataDir], {
      cwd: ROOT,
      env: { ...process.env, ...env },
      stdio: ['ignore', 'pipe', 'pipe', 'ipc'],
    });
    const ready = Promise.withResolvers<string>();
    this.launchAddress = ready.promise;
    for (const stream of [this.process.stdout, this.process.stderr]) {
      stream?.on('data', (text) => {
        this.output += text;
        const address = /http:\S+launch\S+(?=\s)/.exec(this.output)?.[0];
        if (address) ready.resolve(address);
      });
    }
    this.process.on('close', this.#endedEarly);
    process.on('exit', this.#kill);
  }

  async [Symbol.asyncDispose](): Promise<void> {
    this.process.off('close', this.#endedEarly);
    process.off('exit', this.#kill);
    this.#kill();
    await once(this.process, 'close');
  }

  readonly #kill = () => this.process.kill();

  readonly #endedEarly = () => {
    throw new Error(`The program ended while it was being measured:\n${this.output}`);
  };
}
