import { Bonjour, type Browser } from 'bonjour-service';
import { innerEmitter } from '../innerEmitter.ts';
import { surviveInterfaceChecks } from './surviveInterfaceChecks.ts';

export interface MdnsService {
  name: string;
  fqdn?: string;
  host?: string;
  port?: number;
  addresses?: string[];
  /** Where the response came from. */
  referer?: { address: string };
}

export interface MdnsBrowser {
  readonly services: readonly MdnsService[];
  /** Sends the query again. */
  update(): void;
}

export interface MdnsHandlers {
  onUp(service: MdnsService): void;
  onDown(service: MdnsService): void;
  onError(error: unknown): void;
}

export type BrowseMdns = (handlers: MdnsHandlers) => MdnsBrowser;

/** Browses the local network for `_velantra._tcp`. */
export const browseForBridges: BrowseMdns = ({ onUp, onDown, onError }) => {
  const context = new Bonjour({}, onError);
  surviveInterfaceChecks(innerEmitter(context, 'server', 'mdns'), onError);
  // The library does not pass on its socket's errors, such as another program holding the mDNS port.
  innerEmitter(context, 'server', 'mdns').on('error', onError);
  const browser = context.find({ type: 'velantra', protocol: 'tcp' });
  return tellingNewAddresses(browser.on('up', onUp).on('srv-update', onUp).on('down', onDown));
};

/** The library tells of a known service again only when its port or host name has changed, and never of an address. */
export function tellingNewAddresses(browser: Browser): MdnsBrowser {
  return {
    get services() {
      return browser.services;
    },
    update() {
      for (const service of browser.services) service.port = 0;
      browser.update();
    },
  };
}
