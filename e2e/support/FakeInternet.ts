import { renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

export type ScriptedAnswer = { addressPrefix: string } & ({ status: number; body: unknown } | { loopbackPort: number });

/** The web as the main process sees it during a journey: unreachable, but for the answers given here. */
export class FakeInternet {
  readonly #file: string;
  readonly #answers: ScriptedAnswer[] = [];

  constructor(folder: string) {
    this.#file = join(folder, 'fake-internet.json');
    this.#save();
  }

  /** Makes Node load the stand-in ahead of the program. */
  get env(): Record<string, string> {
    const standIn = new URL('./scriptedFetch.ts', import.meta.url);
    return { NODE_OPTIONS: `${process.env.NODE_OPTIONS ?? ''} --import=${standIn}`, FAKE_INTERNET_FILE: this.#file };
  }

  /** From now on, addresses that start so get this JSON. The latest answer for an address holds. */
  answer(addressPrefix: string, body: unknown, status = 200): void {
    this.#answers.unshift({ addressPrefix, status, body });
    this.#save();
  }

  /** From now on, requests to addresses that start so go to the journey's own server on this port. */
  forward(addressPrefix: string, loopbackPort: number): void {
    this.#answers.unshift({ addressPrefix, loopbackPort });
    this.#save();
  }

  #save(): void {
    // The program may be reading: it must see the old list or the new one, never half of one.
    writeFileSync(`${this.#file}.next`, JSON.stringify(this.#answers));
    renameSync(`${this.#file}.next`, this.#file);
  }
}
