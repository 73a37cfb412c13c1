// Loaded into the program's own process by `FakeInternet`, so that no query for Bridges reaches the real network.
import { EventEmitter } from 'node:events';
import { readFileSync } from 'node:fs';
import { Bonjour } from 'bonjour-service';
import type { MdnsBrowser, MdnsService } from '#main/sim/bridge/mdnsBrowser.ts';
import type { Script } from './FakeInternet.ts';

class ScriptedBrowser extends EventEmitter implements MdnsBrowser {
  readonly services: MdnsService[] = [];

  constructor() {
    super();
    this.update();
  }

  /** As on a network, the answers come later, and one that is known with its port is no news. */
  update(): void {
    setImmediate(() => {
      const { bridges }: Script = JSON.parse(readFileSync(process.env.FAKE_INTERNET_FILE ?? '', 'utf8'));
      for (const [index, bridge] of bridges.entries()) {
        const known = this.services[index];
        if (known?.port === bridge.port) continue;
        this.services[index] = bridge;
        this.emit(known ? 'srv-update' : 'up', bridge);
      }
    });
  }
}

Object.assign(Bonjour.prototype, { find: () => new ScriptedBrowser() });
