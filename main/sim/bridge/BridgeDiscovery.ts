import type { DiscoveredBridge } from '#shared/sim/bridge.ts';
import { type BrowseMdns, browseForBridges, type MdnsBrowser, type MdnsService } from './mdnsBrowser.ts';

const REQUERY_INTERVAL_MS = 10_000;
/** Time given to the answers of a re-query. */
const SETTLE_DELAY_MS = 500;
/** More than any home has. A program that floods the network with names fills no list beyond this. */
const MAX_BRIDGES = 32;
const IPV4 = /^\d+\.\d+\.\d+\.\d+$/;

/** Keeps the list of Bridges on the local network. It only ever helps: an address can always be entered by hand. */
export class BridgeDiscovery {
  #browser: MdnsBrowser | null = null;
  readonly #bridges = new Map<string, DiscoveredBridge>();
  readonly #changed: (bridges: DiscoveredBridge[]) => void;
  readonly #browse: BrowseMdns;

  constructor(changed: (bridges: DiscoveredBridge[]) => void, browse: BrowseMdns = browseForBridges) {
    this.#changed = changed;
    this.#browse = browse;
  }

  start(): void {
    if (this.#browser) return;
    try {
      this.#browser = this.#browse({
        onUp: (service) => this.#handleUp(service),
        onDown: (service) => this.#handleDown(service),
        onError: (error) => console.error('[discovery] mdns error:', error),
      });
      this.#flushExistingServices();
      setInterval(() => this.refresh(), REQUERY_INTERVAL_MS).unref();
      console.log('[discovery] scanning for bridges on the LAN (_velantra._tcp)');
    } catch (error) {
      console.error('[discovery] failed to start:', error);
      this.#browser = null;
    }
  }

  refresh(): void {
    if (!this.#browser) return;
    try {
      this.#browser.update();
      setTimeout(() => this.#flushExistingServices(), SETTLE_DELAY_MS).unref();
    } catch (error) {
      console.error('[discovery] refresh failed:', error);
    }
  }

  list(): DiscoveredBridge[] {
    return [...this.#bridges.values()];
  }

  #flushExistingServices(): void {
    const countBefore = this.#bridges.size;
    for (const service of this.#browser?.services ?? []) {
      const bridge = serviceToBridge(service);
      if (bridge && !this.#bridges.has(bridge.id) && !this.#isFull()) this.#bridges.set(bridge.id, bridge);
    }
    if (this.#bridges.size > countBefore) this.#changed(this.list());
  }

  #handleUp(service: MdnsService): void {
    const bridge = serviceToBridge(service);
    if (!bridge) return;
    const known = this.#bridges.get(bridge.id);
    if (known ? isStillAt(known, bridge, service) : this.#isFull()) return;
    this.#bridges.set(bridge.id, bridge);
    console.log(`[discovery] bridge up: ${bridge.name} at ${bridge.host}:${bridge.port}`);
    this.#changed(this.list());
  }

  #isFull(): boolean {
    return this.#bridges.size >= MAX_BRIDGES;
  }

  #handleDown(service: MdnsService): void {
    if (!this.#bridges.delete(serviceId(service))) return;
    console.log(`[discovery] bridge down: ${service.name}`);
    this.#changed(this.list());
  }
}

function serviceId(service: MdnsService): string {
  return service.fqdn || service.name;
}

function serviceToBridge(service: MdnsService): DiscoveredBridge | null {
  const host = chooseHost(service);
  return host && service.port ? { id: serviceId(service), name: service.name, host, port: service.port } : null;
}

/** A Bridge with two addresses is heard from either, and would otherwise move to and fro. */
function isStillAt(known: DiscoveredBridge, heard: DiscoveredBridge, { addresses = [] }: MdnsService): boolean {
  return known.port === heard.port && (known.host === heard.host || addresses.includes(known.host));
}

/** The address a Bridge was heard from is known to be reachable, so it wins unless the Bridge announces only others. */
function chooseHost({ addresses = [], referer, host }: MdnsService): string | undefined {
  const announced = addresses.filter((address) => IPV4.test(address));
  const source = referer?.address ?? '';
  if (IPV4.test(source) && (announced.length === 0 || announced.includes(source))) return source;
  return announced[0] ?? host;
}
