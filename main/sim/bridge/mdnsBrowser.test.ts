/*
 * Feeds a real `bonjour-service` browser with hand-made mDNS answers through a bare emitter, and
 * checks that a second address is told although name, host and port stay the same.
 */
import { EventEmitter } from 'node:events';
import { Browser } from 'bonjour-service';
import { expect, it } from 'vitest';
import { type MdnsService, tellingNewAddresses } from './mdnsBrowser.ts';

it('tells of a Bridge that answers from another address', () => {
  const network = Object.assign(new EventEmitter(), { query() {} });
  const told: unknown[] = [];
  const tell = ({ addresses }: MdnsService) => void told.push(addresses);
  const library = new Browser(network, { type: 'velantra', protocol: 'tcp' });
  const browser = tellingNewAddresses(library.on('up', tell).on('srv-update', tell));

  const [type, name, host] = ['_velantra._tcp.local', 'Cockpit._velantra._tcp.local', 'cockpit.local'];
  for (const address of ['10.0.0.2', '10.0.0.7']) {
    // Must run before the answer: it sets a known service's port to 0, so that the unchanged 7891
    // looks new and raises `srv-update`.
    browser.update();
    const answers = [
      { type: 'PTR', name: type, ttl: 4500, data: name },
      { type: 'SRV', name, ttl: 120, data: { target: host, port: 7891 } },
      { type: 'A', name: host, ttl: 120, data: address },
    ];
    network.emit('response', { answers, additionals: [] }, { address });
  }
  expect(told).toEqual([['10.0.0.2'], ['10.0.0.7']]);
});
