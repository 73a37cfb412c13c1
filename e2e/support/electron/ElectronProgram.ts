import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { join } from 'node:path';
import type { Api } from '#api/createApi.ts';
import { ROOT } from '#tools/build/paths.ts';
import manifest from '../../../package.json' with { type: 'json' };
import type { BrowserWindow, desk } from './standIn.ts';

type Desktop = { desk: typeof desk; window: BrowserWindow; api: Api };

/** The built Electron entry and preload script, in a process where a stand-in plays Electron. */
export class ElectronProgram {
  /** Everything it has printed. */
  output = '';
  readonly userDataDir: string;
  readonly exited: Promise<number | null>;
  readonly #process: ChildProcess;

  constructor(homeDir: string) {
    this.userDataDir = join(homeDir, 'Velantra');
    this.#process = spawn(process.execPath, [`--import=${new URL('./boot.ts', import.meta.url)}`, manifest.main], {
      cwd: ROOT,
      env: { ...process.env, STAND_IN_HOME: homeDir },
      stdio: ['ignore', 'pipe', 'pipe', 'ipc'],
    });
    for (const stream of [this.#process.stdout, this.#process.stderr]) {
      stream?.on('data', (text) => {
        this.output += text;
      });
    }
    this.exited = once(this.#process, 'close').then(([code]) => code);
  }

  /** Makes requests through the `api` of the preload script. `calls` can use nothing but its two parameters. */
  call<Result, Argument = undefined>(
    calls: (api: Api, argument: Argument) => Promise<Result>,
    argument?: Argument,
  ): Promise<Result> {
    return this.#run(`({ api }) => (${calls})(api, ${JSON.stringify(argument)})`);
  }

  /** Looks at the desktop, or acts on it. `acts` too can use nothing but its parameters. */
  atDesktop<Result, Argument = undefined>(
    acts: (desktop: Desktop, argument: Argument) => Result | Promise<Result>,
    argument?: Argument,
  ): Promise<Result> {
    return this.#run(`(desktop) => (${acts})(desktop, ${JSON.stringify(argument)})`);
  }

  kill(): Promise<number | null> {
    this.#process.kill('SIGKILL');
    return this.exited;
  }

  async #run<Result>(source: string): Promise<Result> {
    this.#process.send(source);
    const ended = this.exited.then(() => [{ failure: `The program has ended:\n${this.output}` }]);
    const [{ result, failure }] = await Promise.race([once(this.#process, 'message'), ended]);
    if (failure !== undefined) throw new Error(failure);
    return result;
  }
}
