import { renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

export interface ScriptedAnswer {
  addressPrefix: string;
  status: number;
  body: unknown;
}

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

  #save(): void {
    // The program may be reading: it must see the old list or the new one, never half of one.
    writeFileSync(`${this.#file}.next`, JSON.stringify(this.#answers));
    renameSync(`${this.#file}.next`, this.#file);
  }
}
