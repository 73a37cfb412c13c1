import { type ChildProcessWithoutNullStreams, spawn } from 'node:child_process';
import { once } from 'node:events';
import { ROOT } from '#tools/build/paths.ts';

const STOP_ON_REQUEST = `--import=${new URL('./stopOnRequest.ts', import.meta.url)}`;
const HEADLESS_DESKTOP = `--import=${new URL('./headlessDesktop.ts', import.meta.url)}`;

export interface ProgramOptions {
  /** Runs the main process as a development build, which answers the debug channels. */
  development?: boolean;
  /** Lets it open its window, or else a tab, on a desktop without a display. */
  window?: boolean;
  env?: Record<string, string>;
}

/** The real program as a process of its own. */
export class Program {
  /** Everything it has printed. */
  output = '';
  readonly exited: Promise<number | null>;
  readonly #process: ChildProcessWithoutNullStreams;
  readonly #launch: RegExp;

  constructor(userDataDir: string, { development, window, env }: ProgramOptions = {}) {
    // A tab is sent to a page of its own, and the printed address is for a player whose browser did not open.
    this.#launch = window ? /(?<=opened .*)file:\S+(?=\s)/ : /http:\S+\/launch\S+(?=\s)/;
    // VL_PAGE=still runs the journeys on the sources, with no build first.
    const script = development || process.env.VL_PAGE ? 'tools/dev.ts' : 'dist/main/browser.js';
    const args = window ? [HEADLESS_DESKTOP, script] : [script, '--no-window'];
    this.#process = spawn(process.execPath, [STOP_ON_REQUEST, ...args, '--user-data', userDataDir], {
      cwd: ROOT,
      env: { VL_PAGE: 'built', ...process.env, ...env },
      stdio: ['pipe', 'pipe', 'pipe', 'ipc'],
    }) as ChildProcessWithoutNullStreams;
    for (const stream of [this.#process.stdout, this.#process.stderr]) {
      stream.on('data', (text) => {
        this.output += text;
      });
    }
    this.exited = once(this.#process, 'close').then(([code]) => code);
  }

  async launchAddress(): Promise<string> {
    const ended = this.exited.then(() => true);
    for (;;) {
      const address = this.#launch.exec(this.output)?.[0];
      if (address) return address;
      const printed = once(this.#process.stdout, 'data').then(() => false);
      if (await Promise.race([printed, ended]))
        throw new Error(`The program ended before it was ready:\n${this.output}`);
    }
  }

  /** Fails somewhere that no handler covers. */
  breakDown(how: 'throw' | 'reject'): void {
    this.#process.send(how);
  }

  /** Closes the terminal that it was started in, so that what it then prints finds no reader. */
  loseTerminal(): void {
    this.#process.stdout.destroy();
    this.#process.stderr.destroy();
    this.#process.send('print');
  }

  /** Shuts it down in good order, on every system. */
  stop(): Promise<number | null> {
    // The message fails to go out only when the program has ended already.
    this.#process.send('stop', () => {});
    return this.exited;
  }
}
