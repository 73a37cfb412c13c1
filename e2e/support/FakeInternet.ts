import { renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import type { MdnsService } from '#main/sim/bridge/mdnsBrowser.ts';

type ScriptedAnswer = { addressPrefix: string } & ({ status: number; body: unknown } | { loopbackPort: number });

export interface Script {
  answers: ScriptedAnswer[];
  bridges: MdnsService[];
}

const STAND_INS = ['./scriptedFetch.ts', './scriptedDiscovery.ts'];

/** The web and the local network as the main process sees them in a journey: silent, but for what is given here. */
export class FakeInternet {
  readonly #file: string;
  readonly #script: Script = { answers: [], bridges: [] };

  constructor(folder: string) {
    this.#file = join(folder, 'fake-internet.json');
    this.#save();
  }

  /** Makes Node load the stand-ins ahead of the program. */
  get env(): Record<string, string> {
    const imports = STAND_INS.map((file) => `--import=${new URL(file, import.meta.url)}`).join(' ');
    return { NODE_OPTIONS: `${process.env.NODE_OPTIONS ?? ''} ${imports}`, FAKE_INTERNET_FILE: this.#file };
  }

  /** From now on, addresses that start so get this JSON. The latest answer for an address holds. */
  answer(addressPrefix: string, body: unknown, status = 200): void {
    this.#script.answers.unshift({ addressPrefix, status, body });
    this.#save();
  }

  /** From now on, requests to addresses that start so go to the journey's own server on this port. */
  forward(addressPrefix: string, loopbackPort: number): void {
    this.#script.answers.unshift({ addressPrefix, loopbackPort });
    this.#save();
  }

  /** From now on, a Bridge at this address answers when the program searches the network. */
  announceBridge(name: string, { host, port }: { host: string; port: number }): void {
    this.#script.bridges.push({ name, port, addresses: [host] });
    this.#save();
  }

  #save(): void {
    // The program may be reading: it must see the old list or the new one, never half of one.
    writeFileSync(`${this.#file}.next`, JSON.stringify(this.#script));
    renameSync(`${this.#file}.next`, this.#file);
  }
}
