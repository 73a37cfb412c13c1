import { type ChildProcessWithoutNullStreams, spawn } from 'node:child_process';
import { once } from 'node:events';
import { join } from 'node:path';
import { ROOT } from '#tools/build/paths.ts';

const NO_INTERNET = 'data:text/javascript,globalThis.fetch = () => Promise.reject(new TypeError("fetch failed"))';

/** POSIX only. */
export interface Restraints {
  /** No file may be written beyond this many blocks of 512 bytes. */
  fileBlocks?: number;
  uid?: number;
}

/** The real program, from its sources, as a process of its own. */
export class ProgramProcess {
  output = '';
  /** The exit code; none when a signal ended it. */
  readonly exited: Promise<number | null>;
  readonly #child: ChildProcessWithoutNullStreams;

  constructor(dataDir: string, { fileBlocks, uid }: Restraints = {}) {
    const args = ['--import', NO_INTERNET, 'tools/dev.ts', '--no-window', '--user-data', dataDir];
    const env = { ...process.env, VL_PAGE: 'none', NODE_COMPILE_CACHE: join(dataDir, '../compile-cache') };
    const options = { cwd: ROOT, env, uid };
    this.#child =
      fileBlocks === undefined
        ? spawn(process.execPath, args, options)
        : spawn('sh', ['-c', `ulimit -f ${fileBlocks} && exec "$0" "$@"`, process.execPath, ...args], options);
    for (const stream of [this.#child.stdout, this.#child.stderr]) {
      stream.on('data', (text) => {
        this.output += text;
      });
    }
    const orphanGuard = () => this.#child.kill('SIGKILL');
    process.once('exit', orphanGuard);
    this.exited = once(this.#child, 'close').then(([code]) => {
      process.off('exit', orphanGuard);
      return code;
    });
  }

  /** None when the program ended before it was ready. */
  async launchAddress(): Promise<string | null> {
    const ended = this.exited.then(() => true);
    for (;;) {
      const address = /http:\/\/\S+\/launch\S+(?=\s)/.exec(this.output)?.[0];
      if (address) return address;
      if (await Promise.race([once(this.#child.stdout, 'data').then(() => false), ended])) return null;
    }
  }

  stop(signal: 'SIGKILL' | 'SIGTERM'): Promise<number | null> {
    this.#child.kill(signal);
    return this.exited;
  }
}
